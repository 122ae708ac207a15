/*
 * Draws ten kinds of scrap as one scene. Small functions draw a single piece around the point 0,
 * 0, and heapOf moves, turns and repeats it; bales and wrecks are stacked by fixed steps instead.
 * SCRAPS ties each kind to its drawing, and the order of its keys is what scrapNumber writes into
 * a picture's number and scrap reads back from it.
 */
import { floor, type Shapes } from './shapes';

/** One piece of a heap, around the point 0, 0, for a heap that is about 500 wide. */
type Piece = (next: () => number) => string;

/**
 * With next below 1, the result reaches least but stays under most.
 */
const between = (next: () => number, least: number, most: number) => least + next() * (most - least);

const plate: Piece = (next) =>
  `<rect width="${between(next, 40, 90)}" height="${between(next, 18, 34)}" fill="hsl(${next() > 0.5 ? 16 : 212},${between(next, 12, 40)}%,${between(next, 30, 55)}%)"/>`;

const bar: Piece = (next) =>
  `<rect width="${between(next, 90, 150)}" height="7" rx="3" fill="hsl(20,${between(next, 25, 45)}%,${between(next, 32, 52)}%)"/>`;

/**
 * Relative steps go right, then down, then back left, as the minus sign is part of the text, and z
 * closes the sheet. Each corner varies by itself, so no two sheets need look alike.
 */
const sheet: Piece = (next) =>
  `<path d="M0 0l${between(next, 30, 60)} ${between(next, -22, 8)} ${between(next, 14, 40)} ${between(next, 18, 34)} -${between(next, 30, 60)} ${between(next, 4, 22)}z" fill="hsl(${next() * 360},${between(next, 8, 38)}%,${between(next, 52, 76)}%)"/>`;

const shred: Piece = (next) =>
  `<path d="M0 0l16 -7 12 9 -8 12 -17 3z" fill="hsl(${next() > 0.7 ? 22 : 215},14%,${between(next, 26, 58)}%)"/>`;

const wire: Piece = (next) =>
  `<path d="M0 0c26 -34 52 30 84 -8s34 22 52 4" fill="none" stroke="hsl(${between(next, 17, 27)},72%,${between(next, 42, 62)}%)" stroke-width="6"/>`;

/**
 * Drawn around its centre, so turning it leaves it in place, while a plate or bar swings around
 * its corner.
 */
const wheel: Piece = (next) => {
  const grey = between(next, 66, 86);
  return `<circle r="30" fill="hsl(210,8%,${grey}%)" stroke="#7c858c" stroke-width="5"/>
    <path d="M0 -24V24M-21 -12L21 12M-21 12L21 -12" stroke="#7c858c" stroke-width="6"/><circle r="7" fill="#5d666d"/>`;
};

const ribbon: Piece = (next) =>
  `<path d="M0 0a22 14 0 1 1 34 12a18 11 0 1 0 24 14" fill="none" stroke="hsl(205,14%,${between(next, 66, 90)}%)" stroke-width="8"/>`;

/** Pieces that lie as they fell, higher in the middle. */
const heapOf =
  (piece: Piece, count: number): Shapes =>
  (width, height, ground, next) => {
    const pieces = Array.from({ length: count }, () => {
      const x = width * between(next, 0.06, 0.88);
      // 0.47 is the middle between 0.06 and 0.88, so both ends are equally low: 0.18 of the full
      // rise, which is half the height.
      const rise = (1 - Math.abs(x / width - 0.47) * 2) * height * 0.5;
      // Places are all drawn before sorting, and the pieces after it. Sorting by y puts lower
      // pieces last, so that they lie in front of those further up.
      return { x, y: ground + 36 - next() * rise, turn: next() * 360 };
    }).sort((one, other) => one.y - other.y);
    return (
      floor(width, height, ground) +
      pieces.map(({ x, y, turn }) => `<g transform="translate(${x} ${y}) rotate(${turn})">${piece(next)}</g>`).join('')
    );
  };

/** Pressed cubes in rows. */
const balesOf =
  (hue: number, saturation: number, light: number): Shapes =>
  (width, height, ground, next) => {
    let bales = '';
    for (let row = 0; row < 3; row++) {
      for (let at = 0; at < 5 - row; at++) {
        // Rows hold five, four and three bales. Each starts 0.08 of the width further right, about
        // half the step of 0.165, so that bales rest on two below. A level is 92 high for a bale
        // of 86, which leaves a gap of 6.
        const [x, y] = [width * (0.1 + at * 0.165 + row * 0.08), ground + 20 - (row + 1) * 92];
        const shade = between(next, light - 8, light + 8);
        bales += `<rect x="${x}" y="${y}" width="92" height="86" rx="5" fill="hsl(${hue},${saturation}%,${shade}%)"/>`;
        for (let line = 1; line < 5; line++) {
          // Four darker creases, 17 apart, stay inside the bale: the longest ends at 84 of its 92.
          bales += `<path d="M${x + 4} ${y + line * 17}l${between(next, 20, 80)} ${between(next, -7, 7)}" stroke="hsl(${hue},${saturation}%,${shade - 17}%)" stroke-width="4"/>`;
        }
      }
    }
    return floor(width, height, ground) + bales;
  };

const wrecks: Shapes = (width, height, ground, next) => {
  let cars = '';
  // Pairs of a share of the width and a level, from the bottom up. A car is 204 wide, so at a
  // width of 500 the first spans 40 to 244 and its neighbour starts at 250.
  for (const [x, y] of [[0.08, 0], [0.5, 0], [0.12, 1], [0.53, 1], [0.3, 2]]) {
    const place = `translate(${width * x} ${ground + 12 - y * 92})`;
    const color = `hsl(${next() * 360},${between(next, 15, 45)}%,${between(next, 38, 60)}%)`;
    cars += `<g transform="${place}"><path d="M0 -16v-30l34 -7 30 -30h72l32 32 36 8v27z" fill="${color}"/>
      <path d="M46 -55l23 -21h28v21zM107 -55v-21h25l22 21z" fill="#2f3a44"/>
      <circle cx="44" cy="-14" r="17" fill="#26292c"/><circle cx="158" cy="-14" r="17" fill="#26292c"/></g>`;
  }
  return floor(width, height, ground) + cars;
};

/** The kinds of scrap that are drawn. */
const SCRAPS = {
  plates: heapOf(plate, 90),
  bars: heapOf(bar, 110),
  sheets: heapOf(sheet, 90),
  shreds: heapOf(shred, 520),
  bales: balesOf(212, 12, 50),
  copper: heapOf(wire, 110),
  aluminium: heapOf(wheel, 60),
  stainless: heapOf(ribbon, 120),
  paper: balesOf(33, 42, 62),
  cars: wrecks,
} satisfies Record<string, Shapes>;

export type Scrap = keyof typeof SCRAPS;

/**
 * New kinds belong at the end, as a key put in between moves the numbers of those after it, and
 * any addition changes the divisor.
 */
const names = Object.keys(SCRAPS) as Scrap[];

/** The number of the picture that shows this kind of scrap, one of many. */
export const scrapNumber = (scrap: Scrap, variant: number) => variant * names.length + names.indexOf(scrap);

/**
 * Takes the kind back out of the number: bales as variant 2 is 2 * 10 + 4 = 24, and 24 % 10 is 4
 * again.
 */
export const scrap: Shapes = (width, height, ground, next, hue, number) =>
  SCRAPS[names[number % names.length]](width, height, ground, next, hue, number);
