/**
 * Takes a phone screenshot of a screen of the running app:
 * `npm run shot -- <route or tab label> [json data] [--as member] [--font 6] [--width 320] [--out file]`,
 * or those of the README: `npm run shot -- --readme`.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';

import sharp from 'sharp';

import { openPhone, PHONE_OPTIONS } from './lib/phonePage';

const USAGE =
  'npm run shot -- <route, or label of a tab> [json data]' +
  ' [--as member|trial|author|visitor] [--font 0..6] [--width points] [--os android|ios] [--out file]\n' +
  'npm run shot -- --readme';

type Phone = Parameters<typeof openPhone>[0];

/**
 * Opens a phone of its own for each picture and closes it even when a step fails, so nothing
 * carries over from one shot to the next.
 */
async function shoot(phone: Phone, name: string, data?: unknown): Promise<Buffer> {
  const { app, page, comeToRest, close } = await openPhone(phone);
  try {
    // A tab's label goes before a route: only when no tab has exactly this name is it pushed as a
    // route, and data is used only then.
    const tab = page.getByRole('tab', { name, exact: true });
    if (await tab.count()) await tab.last().click();
    else {
      await app.push(name, data);
      // A wrong route is reported, but the picture is still taken and shows where the app ended
      // up.
      if ((await app.routeNames()).at(-1) !== name) console.error(`No screen "${name}" opened.`);
    }
    await comeToRest();
    return await page.screenshot();
  } finally {
    await close();
  }
}

async function save(out: string, image: Buffer): Promise<void> {
  await mkdir(dirname(out), { recursive: true });
  await writeFile(out, image);
  console.log(out);
}

/** What the README shows side by side. */
const README_SHOTS: [file: string, name: string, data?: object][] = [
  ['home', '首页'],
  ['prices', '行情'],
  ['history', 'SpotHistoryTrendPage', { data: { id: 1716000, item: '张家港重废≥6mm' } }],
  ['adjustments', 'OtherSteelAdjustPricePage', { id: 3, pid: 21, pName: '钢厂调价' }],
  ['lots', '处置'],
  ['authors', 'ZelvoNumberListPage', { type: 'news' }],
];
/**
 * Only the width is set, so the height follows in proportion.
 */
const README_WIDTH = 260;

async function shootReadme(phone: Phone): Promise<void> {
  // What follows the file name in an entry is passed on as the name and the optional data of
  // shoot.
  for (const [file, ...screen] of README_SHOTS) {
    const small = sharp(await shoot(phone, ...screen)).resize(README_WIDTH);
    await save(`docs/${file}.png`, await small.png({ palette: true, colours: 96 }).toBuffer());
  }
}

async function main(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { ...PHONE_OPTIONS, out: { type: 'string' }, readme: { type: 'boolean' } },
  });
  const [name, json] = positionals;
  // The README is shot as a member whatever --as says, and --out plays no part. Otherwise the JSON
  // is parsed before a phone opens, so a typing error in it ends the run early.
  if (values.readme) await shootReadme({ ...values, as: 'member' });
  else if (name) await save(values.out ?? `.cache/shots/${name}.png`, await shoot(values, name, json && JSON.parse(json)));
  else throw new Error(USAGE);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
