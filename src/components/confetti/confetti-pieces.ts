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

/** Where a piece is at a moment from 0 to 1 of the whole fall. */
interface Step {
  at: number;
  x: number;
  y: number;
  angle: number;
}

/**
 * A piece's way in steps, between which it moves evenly: it falls and turns at the
 * speeds that it was given, and loses most of its sideways speed at each side of the window.
 */
export function fallOf(piece: Piece, width: number, duration: number, rightToLeft = false): Step[] {
  const start = piece.delay * UNIT;
  const steps: Step[] = [];
  const add = (time: number, x: number) => {
    const fallen = Math.max(0, time - start) / UNIT;
    steps.push({
      at: time / duration,
      x: rightToLeft ? -x : x,
      y: TOP + piece.ySpeed * fallen,
      angle: piece.spin * fallen,
    });
  };
  if (start > 0) add(0, piece.x);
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
