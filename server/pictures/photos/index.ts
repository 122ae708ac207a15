import { join } from 'node:path';

import sharp from 'sharp';

/** What `npm run photos` has drawn, some views of each. */
export const PHOTOS = [
  // Heaps; `lot` is heavy steel scrap.
  'lot', 'bars', 'sheets', 'shreds', 'turnings', 'copper', 'aluminium', 'wheels', 'stainless', 'pigIron', 'ore', 'coke', 'alloy', 'granulate',
  // Stacks.
  'bales', 'paper', 'print', 'bottles', 'ingots', 'lead', 'billets', 'beams', 'rails', 'rebar', 'coils', 'cars', 'containers', 'drums',
  'appliances', 'batteries', 'sacks',
  // Machines.
  'crane', 'press', 'shear', 'jaw', 'shredder', 'lathe', 'transformer', 'vessel', 'furnace', 'motor', 'productionLine', 'converter',
  // Places, and what goes on there.
  'yard', 'port', 'mill', 'pour', 'truck',
  // What other industries have.
  'kiln', 'loom',
] as const;

export type Photo = (typeof PHOTOS)[number];

export const isPhoto = (name: string): name is Photo => (PHOTOS as readonly string[]).includes(name);

/** What stands beside many rows of one list has more views than the rest. */
const MORE_VIEWS: Partial<Record<Photo, number>> = { yard: 10, lot: 6, mill: 6 };
export const viewsOf = (photo: Photo) => MORE_VIEWS[photo] ?? 3;
export const photoFile = (photo: Photo, view: number) => join(__dirname, `${photo}${view}.webp`);

export const WIDTH = 640;
export const HEIGHT = 480;

/** Which part of the photo is shown: all of it, or what can be seen from nearer by. */
const PARTS = [
  { left: 0, top: 0, width: WIDTH, height: HEIGHT },
  { left: 20, top: 60, width: 528, height: 396 },
  { left: 100, top: 36, width: 528, height: 396 },
];

const found = new Map<string, Promise<Buffer>>();

/** Photos with other numbers look different, until all parts of all views have had their turn, also from the other side. */
export function findPhoto(photo: Photo, number: number): Promise<Buffer> {
  const views = viewsOf(photo);
  const view = number % views;
  const round = Math.floor(number / views);
  const part = round % PARTS.length;
  const isTurned = Math.floor(round / PARTS.length) % 2 === 1;
  const name = `${photo} ${view} ${part} ${isTurned}`;
  if (!found.has(name)) {
    const image = sharp(photoFile(photo, view)).extract(PARTS[part]);
    found.set(name, (isTurned ? image.flop() : image).resize(WIDTH, HEIGHT).jpeg({ quality: 82 }).toBuffer());
  }
  return found.get(name)!;
}
