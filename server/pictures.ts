/*
 * Draws sample pictures on demand from nothing but their path. drawPicture reads kind and number
 * from the path, scene builds an SVG from them, and sharp turns it into a JPEG that is kept in
 * memory. The kinds in PROMOTIONS come from their own functions, the others from the shapes below
 * on a shared sky. The number seeds the random values, so a path gives the same picture after a
 * restart too.
 */
import sharp from 'sharp';

import { banner, corner, poster, strip, tile } from './promotions';

/**
 * The names of PROMOTIONS are part of the type, so a new promotion doesn't compile until SIZES has
 * an entry for it.
 */
export type PictureKind =
  | 'news'
  | 'lot'
  | 'mill'
  | 'yard'
  | 'machine'
  | 'person'
  | 'ad'
  | 'logo'
  | keyof typeof PROMOTIONS;

/** Pictures with words on them, drawn as a whole. */
const PROMOTIONS = { banner, strip, poster, tile, corner };

const SIZES: Record<PictureKind, [width: number, height: number]> = {
  news: [600, 400],
  lot: [600, 450],
  mill: [600, 400],
  yard: [600, 400],
  machine: [600, 450],
  person: [200, 200],
  ad: [750, 300],
  logo: [200, 200],
  banner: [1110, 430],
  strip: [1110, 177],
  poster: [960, 1158],
  tile: [168, 168],
  corner: [84, 42],
};

/** The address of a sample picture; the server puts its own origin in when it answers. */
export function picture(kind: PictureKind, number: number): string {
  return `@origin/pictures/${kind}/${number}.jpg`;
}

/**
 * Holds promises rather than finished pictures, so requests that come while a picture is being
 * drawn wait for the same drawing.
 */
const drawn = new Map<string, Promise<Buffer>>();

/** Draws the picture at that path; undefined when the path names none. */
export function drawPicture(path: string): Promise<Buffer> | undefined {
  // A suffix such as _200_200 is accepted but changes nothing in the drawing:
  // /pictures/lot/3_200_200.jpg looks like /pictures/lot/3.jpg.
  const [, kind, number] = /^\/pictures\/(\w+)\/(\d+)(?:_\d+_\d+)?\.jpg$/.exec(path) ?? [];
  // Asks for own keys only, since a word like constructor also fits the pattern and would be found
  // on the prototype.
  if (!kind || !Object.hasOwn(SIZES, kind)) return undefined;
  if (!drawn.has(path)) {
    const svg = scene(kind as PictureKind, Number(number));
    // Words need the higher quality, as JPEG smears the sharp edges of letters first.
    const quality = Object.hasOwn(PROMOTIONS, kind) ? 92 : 82;
    drawn.set(path, sharp(Buffer.from(svg)).jpeg({ quality }).toBuffer());
  }
  return drawn.get(path);
}

/** The same numbers for the same seed, between 0 and 1. */
function chance(seed: number): () => number {
  // The shift by 0 keeps the state an unsigned number of 32 bits, so dividing by 2 ** 32 gives at
  // least 0 and always less than 1. Seed 0 starts at 97 and first gives about 0.274.
  let state = (seed * 2654435761 + 97) >>> 0;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

function scene(kind: PictureKind, number: number): string {
  const [width, height] = SIZES[kind];
  if (Object.hasOwn(PROMOTIONS, kind)) {
    const drawing = PROMOTIONS[kind as keyof typeof PROMOTIONS](width, height, number);
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`;
  }
  // The length of the name sets kinds apart: lot 1 has seed 3001 and yard 1 has 4001, so their
  // heaps differ. The order of the calls to next matters from here on, since one more call changes
  // everything drawn after it.
  const next = chance(number + kind.length * 1000);
  // Gives 195 to 244, or 205 to 254 for ads. The sky ends 160 degrees lower, so a blue of 200
  // fades into a warm 40.
  const hue = Math.floor(next() * 50) + (kind === 'ad' ? 205 : 195);
  const ground = height * 0.72;
  // The kinds news, mill and ad have no entry in SHAPES and get the skyline.
  const things = (SHAPES[kind] ?? skyline)(width, height, ground, next, hue);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="hsl(${hue},55%,72%)"/><stop offset="1" stop-color="hsl(${hue - 160},60%,88%)"/>
    </linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>${things}</svg>`;
}

type Shapes = (
  width: number,
  height: number,
  ground: number,
  next: () => number,
  hue: number,
) => string;

const floor = (width: number, height: number, ground: number) =>
  `<rect y="${ground}" width="${width}" height="${height - ground}" fill="#6d6a66"/>`;

/** Halls and chimneys. */
const skyline: Shapes = (width, height, ground, next, hue) => {
  let shapes = '';
  // Starts left of the edge so that the first hall is cut off. Steps of 60 to 130 against widths
  // of 50 to 110 let some halls overlap and leave gaps between others.
  for (let x = -20; x < width; x += 60 + next() * 70) {
    const tall = ground * (0.2 + next() * 0.45);
    const wide = 50 + next() * 60;
    const light = 28 + next() * 20;
    shapes += `<rect x="${x}" y="${ground - tall}" width="${wide}" height="${tall}" fill="hsl(${hue},22%,${light}%)"/>`;
    if (next() > 0.5) {
      // The chimney ends 40 to 110 above the roof of its hall and reaches down to the ground in
      // front of it.
      const top = ground - tall - 40 - next() * 70;
      shapes += `<rect x="${x + wide / 3}" y="${top}" width="14" height="${ground - top}" fill="hsl(8,35%,42%)"/>
        <circle cx="${x + wide / 3 + 20}" cy="${top - 14}" r="${14 + next() * 10}" fill="white" opacity="0.6"/>`;
    }
  }
  return shapes + floor(width, height, ground);
};

/** A heap of scrap under a crane. */
const heap: Shapes = (width, height, ground, next) => {
  let pieces = '';
  for (let i = 0; i < 170; i++) {
    const x = width * (0.08 + next() * 0.84);
    // The heap is highest in the middle and falls off evenly to both sides. At a height of 450 the
    // rise is 189 in the middle, and about 30 at the outermost pieces, where x is 0.08 of the
    // width.
    const rise = (1 - Math.abs(x / width - 0.5) * 2) * height * 0.42;
    const y = ground + 24 - next() * rise;
    const turn = next() * 180;
    const rust = next() > 0.45;
    pieces += `<rect x="${x}" y="${y}" width="${14 + next() * 46}" height="${5 + next() * 13}"
      fill="hsl(${rust ? 18 : 210},${rust ? 48 : 10}%,${28 + next() * 34}%)" transform="rotate(${turn} ${x} ${y})"/>`;
  }
  // The pieces are put after the crane in the SVG, so the heap hides the foot of its mast.
  const arm = width * (0.15 + next() * 0.2);
  return `${floor(width, height, ground)}
    <path d="M${arm} ${ground}V${height * 0.14}H${width * 0.72}v${height * 0.14}" fill="none" stroke="#e0a21b" stroke-width="10"/>${pieces}`;
};

const machine: Shapes = (width, height, ground, next, hue) => `${floor(width, height, ground)}
  <rect x="${width * 0.18}" y="${ground - height * 0.36}" width="${width * 0.5}" height="${height * 0.36}" rx="10" fill="hsl(${next() * 360},50%,46%)"/>
  <rect x="${width * 0.62}" y="${ground - height * 0.22}" width="${width * 0.24}" height="${height * 0.22}" rx="6" fill="hsl(${hue},15%,35%)"/>
  <circle cx="${width * 0.33}" cy="${ground - height * 0.16}" r="${height * 0.1}" fill="#eee" stroke="#444" stroke-width="9"/>
  <path d="M${width * 0.46} ${ground - height * 0.28}h${width * 0.16}M${width * 0.46} ${ground - height * 0.21}h${width * 0.12}" stroke="white" stroke-width="9"/>`;

/**
 * Covers the shared sky with a ground of its own; only the hue of that ground depends on the
 * number.
 */
const person: Shapes = (width, height, _ground, next) => `
  <rect width="${width}" height="${height}" fill="hsl(${next() * 360},45%,78%)"/>
  <circle cx="${width / 2}" cy="${height * 0.4}" r="${width * 0.19}" fill="#f2d3b8"/>
  <path d="M${width * 0.29} ${height * 0.37}a${width * 0.21} ${width * 0.21} 0 0 1 ${width * 0.42} 0z" fill="#f2b51d"/>
  <path d="M${width * 0.16} ${height}c0-${height * 0.5} ${width * 0.68}-${height * 0.5} ${width * 0.68} 0z" fill="#3a5f97"/>`;

const logo: Shapes = (width, height, _ground, next) => `
  <rect width="${width}" height="${height}" fill="hsl(${next() * 360},58%,45%)"/>
  <path d="M${width * 0.25} ${height * 0.7} ${width * 0.45} ${height * 0.35}l${width * 0.1} ${height * 0.16} ${width * 0.1}-${height * 0.12} ${width * 0.14} ${height * 0.31}z" fill="white"/>`;

const SHAPES: Partial<Record<PictureKind, Shapes>> = { lot: heap, yard: heap, machine, person, logo };
