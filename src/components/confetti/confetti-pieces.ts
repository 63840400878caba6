import type { PictureName } from '@/assets/velmora-pictures';

/** Speeds, spin and delays count in this unit of time, in milliseconds. */
const UNIT = 600;
const SIZE = 12;
const COUNT = 100;
const TOP = -60;
const colours = ['confettiGreen', 'confettiBlue', 'confettiYellow'] satisfies PictureName[];

interface Piece {
  x: number;
  xSpeed: number;
  ySpeed: number;
  spin: number;
  delay: number;
  elasticity: number;
  picture: PictureName;
}

const between = (low: number, high: number) => low + Math.random() * (high - low);

/** Ten groups that start one after the other, from two points above the window. */
export const createConfetti = (width: number): Piece[] =>
  Array.from({ length: COUNT }, (_, index) => ({
    x: width * (index % 2 ? 0.25 : 0.75) - SIZE / 2,
    xSpeed: between(-200, 200),
    ySpeed: between(150, 300),
    spin: between(-1.5 * Math.PI, 1.5 * Math.PI),
    delay: Math.floor(index / 10) * 0.3,
    elasticity: between(0.1, 0.3),
    picture: colours[Math.floor(Math.random() * colours.length)],
  }));

const at = (x: number, y: number, angle: number) => ({
  transform: [
    { translateX: x },
    { translateY: y },
    { rotate: `${angle}rad` },
    { rotateX: `${angle}rad` },
    { rotateY: `${angle}rad` },
  ],
});

/**
 * A piece's way as an animation's steps, between which it moves evenly: it falls and turns at the
 * speeds that it was given, and loses most of its sideways speed at each side of the window.
 */
export function fallOf(piece: Piece, width: number, duration: number, rightToLeft = false) {
  const start = piece.delay * UNIT;
  const steps: Record<string, ReturnType<typeof at>> = {};
  const add = (time: number, x: number) => {
    const fallen = Math.max(0, time - start) / UNIT;
    const percent = `${+((time / duration) * 100).toFixed(3)}%`;
    steps[percent] = at(rightToLeft ? -x : x, TOP + piece.ySpeed * fallen, piece.spin * fallen);
  };
  add(0, piece.x);
  let { x, xSpeed } = piece;
  let time = start;
  while (time < duration) {
    add(time, x);
    const wall = xSpeed > 0 ? width - SIZE : 0;
    const end = Math.min(duration, time + ((wall - x) / xSpeed) * UNIT);
    x += (xSpeed * (end - time)) / UNIT;
    xSpeed *= -piece.elasticity;
    time = end;
  }
  add(duration, x);
  return steps;
}
