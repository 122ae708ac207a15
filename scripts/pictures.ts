/** Draws the app's own pictures from the icon set: `npm run pictures`. */
import { mkdirSync } from 'node:fs';

import sharp from 'sharp';

import { type GlyphName, glyphs } from '../src/components/icons/glyphs';

const BLUE = '#3675FC';
const GREY = '#979797';

type Look = { color: string; tint?: string; scale?: number; width?: number; back?: string };

/** The icon in a square of 24 units. */
function icon(name: GlyphName, { color, tint = 'none', scale = 1, width = 2, back }: Look): string {
  const paths = glyphs[name].map((d) => `<path d="${d}"/>`).join('');
  const ground = back ? `<rect width="24" height="24" fill="${back}"/>` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${ground}
    <g fill="${tint}" stroke="${color}" stroke-width="${width}" stroke-linecap="round"
      stroke-linejoin="round" transform="translate(12 12) scale(${scale}) translate(-12 -12)">${paths}</g></svg>`;
}

const draw = (svg: string, size: number) =>
  sharp(Buffer.from(svg), { density: (72 * size) / 24 }).resize(size, size).png();

const TABS: [GlyphName, still: string, moving: string][] = [
  ['home', 'home', 'home'],
  ['quotes', 'spot', 'spot'],
  ['report', 'vip1', 'vip'],
  ['gavel', 'zichan', 'zichan1'],
  ['person', 'my', 'my'],
];

/** The selected tab's picture springs up once and stays. */
const SPRING = [0.8, 0.9, 1, 1.08, 1.04, 1];

async function drawTab([name, still, moving]: (typeof TABS)[number]): Promise<void> {
  await draw(icon(name, { color: GREY }), 60).toFile(`imgs/tab/${still}.png`);
  const frames = await Promise.all(
    SPRING.map((scale) =>
      draw(icon(name, { color: BLUE, tint: '#D6E3FF', scale, back: 'white' }), 60).toBuffer(),
    ),
  );
  await sharp(frames, { join: { animated: true } })
    .gif({ delay: SPRING.map(() => 40), loop: 1 })
    .toFile(`imgs/tab/${moving}.gif`);
}

/** The app's mark: a rising line of prices in a beam of steel. */
function mark({ color, back, scale }: { color: string; back?: string; scale: number }): string {
  const ground = back ? `<rect width="24" height="24" fill="${back}"/>` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${ground}
    <g fill="none" stroke="${color}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"
      transform="translate(12 12) scale(${scale}) translate(-12 -12)">
      <path d="M4 4h16M4 20h16"/><path d="M6.5 15.5 10.5 11l3 2.5 4.5-5"/></g></svg>`;
}

function watermark(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 210 127">
    <g fill="none" stroke="#000" stroke-opacity="0.05" stroke-width="7" stroke-linecap="round"
      stroke-linejoin="round"><path d="M35 14h140M35 113h140"/><path d="M52 86 86 51l28 20 44-42"/></g></svg>`;
}

/** Stands in for a picture that is missing or can't be loaded. */
function noPicture(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 70">
    <rect width="100" height="70" fill="#F2F4F7"/>
    <g fill="none" stroke="#C3CAD6" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">
      <rect x="30" y="19" width="40" height="32" rx="4"/><path d="M33 46 45 34l8 8 5-5 9 9"/><circle cx="58" cy="28" r="3"/></g></svg>`;
}

async function main(): Promise<void> {
  for (const folder of ['imgs/tab', 'imgs/app', 'imgs/module']) mkdirSync(folder, { recursive: true });
  await Promise.all(TABS.map(drawTab));
  await draw(mark({ color: 'white', back: BLUE, scale: 0.75 }), 1024).toFile('imgs/app/icon.png');
  await draw(mark({ color: 'white', scale: 0.5 }), 1024).toFile('imgs/app/icon-foreground.png');
  await draw(mark({ color: BLUE, scale: 0.9 }), 512).toFile('imgs/app/splash.png');
  await draw(mark({ color: 'white', back: BLUE, scale: 0.8 }), 64).toFile('imgs/app/favicon.png');
  await draw(mark({ color: BLUE, back: 'white', scale: 0.75 }), 108).toFile('imgs/module/logo_white.png');
  await sharp(Buffer.from(noPicture()), { density: 216 }).png().toFile('imgs/no_pic.png');
  await sharp(Buffer.from(watermark()), { density: 216 }).png().toFile('imgs/logo_watermark.png');
}

void main();
