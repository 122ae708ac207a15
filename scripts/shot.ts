/**
 * Takes a phone screenshot of a screen of the running app:
 * `npm run shot -- <route or tab label> [json data] [--as member] [--font 6] [--width 320] [--out file]`.
 */
import { parseArgs } from 'node:util';

import { openPhone, PHONE_OPTIONS } from './lib/phonePage';

const USAGE =
  'npm run shot -- <route, or label of a tab> [json data]' +
  ' [--as member|trial|author|visitor] [--font 0..6] [--width points] [--os android|ios] [--out file]';

async function main(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { ...PHONE_OPTIONS, out: { type: 'string' } },
  });
  const [name, json] = positionals;
  if (!name) throw new Error(USAGE);
  const data: unknown = json && JSON.parse(json);
  const out = values.out ?? `.cache/shots/${name}.png`;

  const { app, page, comeToRest, close } = await openPhone(values);
  try {
    const tab = page.getByRole('tab', { name, exact: true });
    if (await tab.count()) await tab.last().click();
    else {
      await app.push(name, data);
      if ((await app.routeNames()).at(-1) !== name) console.error(`No screen "${name}" opened.`);
    }
    await comeToRest();
    await page.screenshot({ path: out });
    console.log(out);
  } finally {
    await close();
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
