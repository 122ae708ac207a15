import { readFileSync } from 'node:fs';

const PATIENCE_MS = 10_000;

/** Lets the app draw what needs no further script, and gives the page with that in it: it can show before any script runs. */
export async function withFirstPicture(page, folder) {
  // The commands load this file before they install the packages.
  const { JSDOM } = await import('jsdom');
  const { window } = new JSDOM(page, { url: 'http://localhost/', runScripts: 'outside-only', pretendToBeVisual: true });
  const { document } = window;
  for (const { src } of document.querySelectorAll('script[src][defer]')) {
    window.eval(readFileSync(folder + new URL(src).pathname, 'utf8'));
  }
  const root = document.getElementById('root');
  const end = Date.now() + PATIENCE_MS;
  while (!root.firstChild) {
    if (Date.now() > end) throw new Error('The app draws nothing by itself.');
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  const picture = root.innerHTML;
  const { id, sheet } = document.getElementById('react-native-stylesheet');
  const rules = [...sheet.cssRules].map(({ cssText }) => cssText).join('\n');
  window.close();
  return page
    .replace('</head>', `<style id="${id}">\n${rules}\n</style></head>`)
    .replace('<div id="root"></div>', `<div id="root">${picture}</div>`);
}
