import sharp from 'sharp';

import { barChart } from './barChart';
import type { Drawing } from './drawing';
import { logo, person } from './emblems';
import { chart, code, cover, document, film, receipt } from './papers';
import { findPhoto, isPhoto, type Photo } from './photos';
import { banner, corner, poster, startPage, thumbnail, tile, tileNumber } from './promotions';
import { subjectOf } from './subjects';

/** What is drawn with lines and words. */
const DRAWINGS = {
  person: [200, 200, person],
  logo: [200, 200, logo],
  /** A line of prices. */
  news: [600, 400, chart],
  document: [600, 840, document],
  receipt: [600, 840, receipt],
  cover: [420, 580, cover],
  code: [400, 400, code],
  barChart: [240, 80, barChart],
  film: [600, 450, film],

  // Ads: each place has proportions of its own, and the app stretches what doesn't have them.
  startPage: [1080, 1870, startPage],
  iphoneStartPage: [1080, 2045, startPage],
  poster: [960, 1158, poster],
  banner: [1110, 430, banner],
  olderBoard: [1280, 445, banner],
  /** One of two side by side. */
  board: [700, 420, banner],
  /** Above the notices of mills, and above all apps. */
  notices: [1080, 346, banner],
  bases: [1200, 300, banner],
  /** Above the figures and news of a section. */
  section: [1280, 220, banner],
  yards: [1500, 240, banner],
  /** Between prices, and above the settings. */
  strip: [1280, 190, banner],
  /** Beside a row of the news. */
  ad: [300, 210, thumbnail],

  tile: [168, 168, tile],
  corner: [84, 42, corner],
} satisfies Record<string, [width: number, height: number, draw: Drawing]> & Partial<Record<Photo, never>>;

/** Those without a ground of their own. */
const CUT_OUT: readonly PictureKind[] = ['tile', 'corner'];

export type PictureKind = Photo | keyof typeof DRAWINGS;

/** The address of a sample picture; the server puts its own origin in when it answers. */
export const picture = (kind: PictureKind, number: number) =>
  `@origin/pictures/${kind}/${number}.${CUT_OUT.includes(kind) ? 'png' : 'jpg'}`;

/** A photo of what the words are about, such as copper or a press; each view is another one. */
export const photoOf = (words: string, view: number) => picture(subjectOf(words), view);

/** The tile of a menu entry of that name. */
export const tileOf = (name: string, place = 0) => picture('tile', tileNumber(name, place));

const drawn = new Map<string, Promise<Buffer>>();

/** Draws the picture at that path; undefined when the path names none. */
export function drawPicture(path: string): Promise<Buffer> | undefined {
  const [, kind, number, ending] = /^\/pictures\/(\w+)\/(\d+)(?:_\d+_\d+)?\.(jpg|png)$/.exec(path) ?? [];
  if (!kind) return undefined;
  if (isPhoto(kind)) return findPhoto(kind, Number(number));
  if (!Object.hasOwn(DRAWINGS, kind)) return undefined;
  if (!drawn.has(path)) drawn.set(path, draw(kind as keyof typeof DRAWINGS, Number(number), ending));
  return drawn.get(path);
}

function draw(kind: keyof typeof DRAWINGS, number: number, ending: string): Promise<Buffer> {
  const [width, height, drawing] = DRAWINGS[kind];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing(width, height, number)}</svg>`;
  const image = sharp(Buffer.from(svg));
  return (ending === 'png' ? image.png() : image.jpeg({ quality: 92 })).toBuffer();
}
