import sharp from 'sharp';

import { chance } from '../data/chance';
import { type MachineLook, machineNumber } from './machines';
import { bars, code, cover, document, film, receipt } from './papers';
import { banner, board, corner, poster, strip, tile, tileNumber } from './promotions';
import { SCENES, skyline } from './scenes';
import { type Scrap, scrapNumber } from './scrap';

export type PictureKind =
  | 'news'
  /** A heap of mixed scrap. */
  | 'lot'
  | 'yard'
  /** Scrap of ten kinds in turn; `scrapPicture` gives one of them. */
  | 'scrap'
  | 'mill'
  | 'machine'
  /** Catalytic converters. */
  | 'converter'
  | 'person'
  | 'logo'
  | 'ad'
  | keyof typeof PRINTED;

/** What is drawn as a whole, most with words on it. */
const PRINTED = { banner, strip, board, poster, tile, corner, document, receipt, cover, code, bars, film };

const SIZES: Record<PictureKind, [width: number, height: number]> = {
  news: [600, 400],
  lot: [600, 450],
  mill: [600, 400],
  yard: [600, 400],
  scrap: [600, 450],
  machine: [600, 450],
  converter: [600, 450],
  person: [200, 200],
  ad: [750, 300],
  logo: [200, 200],
  banner: [1110, 430],
  strip: [1110, 177],
  board: [700, 400],
  poster: [960, 1158],
  tile: [168, 168],
  corner: [84, 42],
  document: [600, 840],
  receipt: [600, 840],
  cover: [420, 580],
  code: [400, 400],
  bars: [240, 80],
  film: [600, 450],
};

/** The address of a sample picture; the server puts its own origin in when it answers. */
export function picture(kind: PictureKind, number: number): string {
  return `@origin/pictures/${kind}/${number}.jpg`;
}

/** A picture of that kind of scrap, such as copper or bales; each variant is another heap. */
export const scrapPicture = (scrap: Scrap, variant = 0) => picture('scrap', scrapNumber(scrap, variant));

/** A picture of a machine of that look, such as a crane; each variant is another one. */
export const machinePicture = (look: MachineLook, variant = 0) => picture('machine', machineNumber(look, variant));

/** The tile of a menu entry of that name. */
export const tileOf = (name: string, place = 0) => picture('tile', tileNumber(name, place));

const drawn = new Map<string, Promise<Buffer>>();

/** Draws the picture at that path; undefined when the path names none. */
export function drawPicture(path: string): Promise<Buffer> | undefined {
  const [, kind, number] = /^\/pictures\/(\w+)\/(\d+)(?:_\d+_\d+)?\.jpg$/.exec(path) ?? [];
  if (!kind || !Object.hasOwn(SIZES, kind)) return undefined;
  if (!drawn.has(path)) {
    const svg = scene(kind as PictureKind, Number(number));
    const quality = Object.hasOwn(PRINTED, kind) ? 92 : 82;
    drawn.set(path, sharp(Buffer.from(svg)).jpeg({ quality }).toBuffer());
  }
  return drawn.get(path);
}

function scene(kind: PictureKind, number: number): string {
  const [width, height] = SIZES[kind];
  if (Object.hasOwn(PRINTED, kind)) {
    const drawing = PRINTED[kind as keyof typeof PRINTED](width, height, number);
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`;
  }
  const next = chance(number + kind.length * 1000);
  const hue = Math.floor(next() * 50) + (kind === 'ad' ? 205 : 195);
  const ground = height * 0.72;
  const things = (SCENES[kind] ?? skyline)(width, height, ground, next, hue, number);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="hsl(${hue},55%,72%)"/><stop offset="1" stop-color="hsl(${hue - 160},60%,88%)"/>
    </linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>${things}</svg>`;
}
