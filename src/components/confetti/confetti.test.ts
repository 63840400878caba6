import { createConfetti, fallOf } from './confetti-pieces';

test('pieces start from two points, in ten groups', () => {
  const pieces = createConfetti(400);
  expect(pieces).toHaveLength(100);
  expect([pieces[0].x, pieces[1].x]).toEqual([294, 94]);
  expect(pieces[9].delay).toBe(0);
  expect(pieces[99].delay * 600).toBeCloseTo(1620);
});

test('a piece waits, falls evenly, and turns back slower at the side of the window', () => {
  const piece = { ...createConfetti(400)[10], x: 288, xSpeed: 100, ySpeed: 200, elasticity: 0.2 };
  const steps = fallOf(piece, 400, 1980);
  const places = steps.map(({ at, x, y }) => [+at.toFixed(3), Math.round(x), Math.round(y)]);
  // 180 ms of waiting; 100 points to the side take 600 ms; then 1200 ms at a fifth of the speed
  expect(places).toEqual([
    [0, 288, -60],
    [0.091, 288, -60],
    [0.394, 388, 140],
    [1, 348, 540],
  ]);
});
