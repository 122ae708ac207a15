import { chance } from '../../server/data/chance';

const SIDE = 256;
const COARSEST = 8;
const FINEST = 128;

const smooth = (share: number) => share * share * (3 - 2 * share);

/** Spots of all sizes, from 0 to 1, that repeat without a seam. */
const spots = drawSpots();

function drawSpots(): Float32Array {
  const next = chance(7);
  const sum = new Float32Array(SIDE * SIDE);
  let total = 0;
  for (let cells = COARSEST, weight = 1; cells <= FINEST; cells *= 2, weight *= 0.62) {
    const grid = Float32Array.from({ length: cells * cells }, next);
    const at = (x: number, y: number) => grid[(y % cells) * cells + (x % cells)];
    total += weight;
    for (let cell = 0; cell < sum.length; cell++) {
      const x = ((cell % SIDE) / SIDE) * cells;
      const y = (Math.floor(cell / SIDE) / SIDE) * cells;
      const [left, top] = [Math.floor(x), Math.floor(y)];
      const [right, down] = [smooth(x - left), smooth(y - top)];
      const above = at(left, top) * (1 - right) + at(left + 1, top) * right;
      const below = at(left, top + 1) * (1 - right) + at(left + 1, top + 1) * right;
      sum[cell] += weight * (above * (1 - down) + below * down);
    }
  }
  return sum.map((value) => value / total);
}

/** How light the grain of a surface is at a place on it, from 0 to 1. */
export const grainAt = (x: number, y: number): number => spots[((Math.floor(y) & (SIDE - 1)) * SIDE) | (Math.floor(x) & (SIDE - 1))];
