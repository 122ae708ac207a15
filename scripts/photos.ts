/** Draws the photos of the sample server anew, all or some: `npm run photos [-- copper crane]`. */
import sharp from 'sharp';

import { chance } from '../server/data/chance';
import { HEIGHT, type Photo, photoFile, PHOTOS, viewsOf, WIDTH } from '../server/pictures/photos';
import { render } from './photos/render';
import { SHOTS } from './photos/shots';

/** Drawn larger than they are stored, so that edges are smooth. */
const FINER = 1.5;
const CONTRAST = 1.14;
/** Numbers far from one another give views that differ most. */
const SPREAD = 7919;

async function take(photo: Photo, view: number): Promise<void> {
  const raw = { width: WIDTH * FINER, height: HEIGHT * FINER, channels: 3 } as const;
  const pixels = render(SHOTS[photo](chance((PHOTOS.indexOf(photo) * 100 + view + 1) * SPREAD)), raw.width, raw.height);
  await sharp(pixels, { raw }).resize(WIDTH, HEIGHT).linear(CONTRAST, 255 * 0.45 * (1 - CONTRAST)).webp({ quality: 68, effort: 6 }).toFile(photoFile(photo, view));
}

async function main(): Promise<void> {
  const wanted = process.argv.slice(2);
  for (const photo of PHOTOS) {
    if (wanted.length && !wanted.includes(photo)) continue;
    for (let view = 0; view < viewsOf(photo); view++) await take(photo, view);
  }
}

void main();
