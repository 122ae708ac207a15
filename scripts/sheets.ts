/**
 * Takes pictures of all screens, or of those of some areas, eight to a sheet, and tells which numbers
 * are cut off: `npm run sheets -- [area or route…] [--as member] [--font 6] [--width 320]`.
 */
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';

import sharp, { type OverlayOptions } from 'sharp';

import { cutFigures } from '../e2e/cutFigures';
import { areas, openedWith, screensOf } from '../e2e/screens';
import { openPhone, PHONE_OPTIONS } from './lib/phonePage';

const FOLDER = '.cache/sheets';
const COLUMNS = 4;
/**
 * Two rows; the height of a sheet is worked out from this number and COLUMNS.
 */
const ON_A_SHEET = 2 * COLUMNS;
const GAP = 6;
const CAPTION = 16;

type Picture = { name: string; image: Buffer };

/**
 * Lays out all pictures by the size of the first, so they must be alike in size, and there must be
 * at least one.
 */
async function joinPictures(pictures: Picture[], out: string): Promise<void> {
  const { width, height } = await sharp(pictures[0].image).metadata();
  // With pictures of 320 by 640, number 5 goes to column 1 of row 1: left 326, top 656.
  const place = (order: number) => ({
    left: (order % COLUMNS) * (width + GAP),
    top: Math.floor(order / COLUMNS) * (height + CAPTION),
  });
  const layers = pictures.flatMap(({ name, image }, order): OverlayOptions[] => {
    const { left, top } = place(order);
    const caption = `<svg width="${width}" height="${CAPTION}"><text x="2" y="12" font-size="12" fill="white">${name}</text></svg>`;
    return [
      { input: Buffer.from(caption), left, top },
      { input: image, left, top: top + CAPTION },
    ];
  });
  // Has room for a full sheet even when fewer pictures are left, so the last sheet is as large as
  // the others.
  const size = { width: COLUMNS * (width + GAP), height: (ON_A_SHEET / COLUMNS) * (height + CAPTION) };
  await sharp({ create: { ...size, channels: 3, background: '#333' } }).composite(layers).png().toFile(out);
  console.log(out);
}

async function main(): Promise<void> {
  const { values, positionals } = parseArgs({ allowPositionals: true, options: PHONE_OPTIONS });
  const wanted = positionals.length ? positionals : areas;
  // An area becomes its screens; any other word is taken for a route.
  const names = wanted.flatMap((name) => (areas.includes(name) ? screensOf(name) : name));
  const { as, font, width } = values;
  mkdirSync(FOLDER, { recursive: true });

  // The scale comes after the spread, so it wins over one in the values.
  const { app, page, comeToRest, close } = await openPhone({ ...values, scale: 1 });
  try {
    for (let first = 0; first < names.length; first += ON_A_SHEET) {
      const pictures: Picture[] = [];
      for (const name of names.slice(first, first + ON_A_SHEET)) {
        await app.push(name, openedWith[name]);
        await comeToRest();
        pictures.push({ name, image: await page.screenshot() });
        // The function is sent into the page, so it can use nothing from outside its own body.
        const cut = await page.locator('body').evaluate(cutFigures);
        if (cut.length) console.log(`${name} cuts ${cut.join(', ')}`);
        // A message would lie over all screens after this one.
        const message = page.getByRole('alertdialog');
        // Closing one message may bring up another, so this goes on until none is left.
        while (await message.count()) {
          await message.getByRole('button').last().click();
          await page.waitForTimeout(300);
        }
        // Goes back to the first route, so that screens don't pile up under the next one.
        while ((await app.routeNames()).length > 1) await app.back();
      }
      // Named after its first screen, so the same call overwrites its earlier sheets.
      await joinPictures(pictures, `${FOLDER}/${as}-${width}-${font}-${names[first]}.png`);
    }
  } finally {
    await close();
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
