/*
 * Plain arithmetic on triples of numbers; every function gives back a new value and leaves its
 * arguments as they were.
 */
import type { Point } from './solids';

export const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];

export const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];

export const cross = (a: Point, b: Point): Point => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];

export function unit(a: Point): Point {
  // A zero vector is divided by 1 instead of 0, so it stays zero and no NaN spreads.
  const length = Math.sqrt(dot(a, a)) || 1;
  return [a[0] / length, a[1] / length, a[2] / length];
}

/** What lies to the right of a direction, and above it. */
export function across(ahead: Point): [right: Point, up: Point] {
  const right = unit(cross([0, 1, 0], ahead));
  return [right, cross(ahead, right)];
}
