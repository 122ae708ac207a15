/** Draws the app's own pictures from the icon set: `npm run pictures`. */
import { mkdirSync } from 'node:fs';

import sharp from 'sharp';

import { drawPicture } from '../server/pictures';
import { drawPuzzle, PUZZLE } from '../server/puzzles/drawPuzzle';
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

/** The puzzle of the demo mode; its piece lies in a strip as high as the puzzle. */
async function drawDemoPuzzle(): Promise<void> {
  const top = 50;
  const { puzzle, piece } = await drawPuzzle((await drawPicture('/pictures/yard/7.jpg'))!, 79, top);
  const { width, height } = await sharp(piece).metadata();
  const above = (top * width) / PUZZLE.piece;
  const below = (PUZZLE.height * width) / PUZZLE.piece - above - height;
  await sharp(puzzle).toFile('imgs/slideVerify/puzzle.png');
  await sharp(piece)
    .extend({ top: above, bottom: below, background: '#0000' })
    .png({ palette: true })
    .toFile('imgs/slideVerify/piece.png');
}

/** A cloud that nothing reaches. */
function noNetwork(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">
    <circle cx="100" cy="100" r="84" fill="#FFF4EC"/>
    <g fill="white" stroke="#F0A070" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">
      <path d="M62 128a24 24 0 0 1-2-48 40 40 0 0 1 76-8 28 28 0 0 1 4 56z"/>
      <path d="M86 92l28 28M114 92l-28 28" stroke="#F96443"/></g></svg>`;
}

/** The question by which an iPhone asks whether the app may use the network. */
function permissionDialog(): string {
  const text = (x: number, y: number, size: number, words: string, look = '') =>
    `<text x="${x}" y="${y}" font-size="${size}" text-anchor="middle" ${look}>${words}</text>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 654 332" font-family="Noto Sans CJK SC">
    <rect width="654" height="332" fill="#8E8E93"/>
    <rect x="57" y="26" width="540" height="280" rx="26" fill="#F7F7F7"/>
    ${text(327, 88, 32, '允许“泽沃资讯”使用数据？', 'font-weight="bold"')}
    ${text(327, 142, 24, '关闭时，可能无法使用部分功能。')}
    <path d="M57 208H597M327 208V306" stroke="#C8C7CC" stroke-width="2"/>
    <g fill="#007AFF">${text(192, 268, 32, '不允许')}${text(462, 268, 32, '允许', 'font-weight="bold"')}</g></svg>`;
}

async function main(): Promise<void> {
  const folders = ['tab', 'app', 'module', 'slideVerify'];
  for (const folder of folders) mkdirSync(`imgs/${folder}`, { recursive: true });
  await Promise.all(TABS.map(drawTab));
  await drawDemoPuzzle();
  await draw(mark({ color: 'white', back: BLUE, scale: 0.75 }), 1024).toFile('imgs/app/icon.png');
  await draw(mark({ color: 'white', scale: 0.5 }), 1024).toFile('imgs/app/icon-foreground.png');
  await draw(mark({ color: BLUE, scale: 0.9 }), 512).toFile('imgs/app/splash.png');
  await draw(mark({ color: 'white', back: BLUE, scale: 0.8 }), 64).toFile('imgs/app/favicon.png');
  await draw(mark({ color: BLUE, back: 'white', scale: 0.75 }), 108).toFile('imgs/module/logo_white.png');
  await sharp(Buffer.from(noPicture()), { density: 216 }).png().toFile('imgs/no_pic.png');
  await sharp(Buffer.from(noNetwork()), { density: 216 }).png().toFile('imgs/nonetwork.png');
  await sharp(Buffer.from(permissionDialog())).png().toFile('imgs/iosAlert.png');
  await sharp(Buffer.from(watermark()), { density: 216 }).png().toFile('imgs/logo_watermark.png');
}

void main();
