/*
 * Draws the round buttons, the voice level and the banner that articles show. `level` gives a row
 * of bars as markup, either silent or at one moment; `movingLevel` draws it for a full round of
 * moments and joins the frames into a GIF. The remaining pictures are single drawings, made when
 * their function in the table is called.
 */
import sharp from 'sharp';

import type { GlyphName } from '../../src/components/icons/glyphs';
import { BLUE, drawing, icon, mark, type Pictures, squarePicture } from './shapes';

const svg = (width: number, height: number, inner: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${inner}</svg>`;

/** A white icon on a coloured disc. */
function disc(name: GlyphName, color: string): Promise<Buffer> {
  // The circle is slipped in before the first `<g `, so it lies beneath the glyph. This leans on
  // the markup that `icon` returns: without that text nothing is replaced and the disc is missing.
  const glyph = icon(name, { color: 'white', scale: 0.56 });
  return squarePicture(glyph.replace('<g ', `<circle cx="12" cy="12" r="12" fill="${color}"/><g `), 150);
}

/**
 * Bars stand 5 units apart, so 24 of them fill the width of 120.
 */
const BARS = 24;
const FRAMES = 12;

/** The level of a voice as a row of bars; without a moment the voice is silent. */
function level(moment?: number): string {
  const bars = Array.from({ length: BARS }, (_, at) => {
    // Each moment shifts the sine by a twelfth of a turn, so the last frame leads smoothly back to
    // the first.
    const wave = Math.sin(at * 0.9 + ((moment ?? 0) * 2 * Math.PI) / FRAMES) * Math.cos(at * 0.37);
    // Moving bars are 3 to 14 high, never more than the picture; silent ones are 2.
    const height = moment === undefined ? 2 : 3 + Math.abs(wave) * 11;
    return `<rect x="${at * 5 + 1}" y="${(14 - height) / 2}" width="2" height="${height}" rx="1"/>`;
  });
  // Compares with `undefined`, because moment 0 is the first moving frame.
  const color = moment === undefined ? '#C8CDD6' : BLUE;
  return svg(120, 14, `<rect width="120" height="14" fill="white"/><g fill="${color}">${bars.join('')}</g>`);
}

async function movingLevel(): Promise<Buffer> {
  // `Promise.all` keeps the order of the moments, whichever drawing ends first.
  const frames = await Promise.all(Array.from({ length: FRAMES }, (_, at) => drawing(level(at), 2)));
  const delay = frames.map(() => 90);
  // Twelve frames of 90 ms make a round of 1.08 seconds; `loop: 0` repeats it without end.
  return sharp(frames, { join: { animated: true } }).gif({ delay, loop: 0 }).toBuffer();
}

const banner = svg(
  400,
  100,
  `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="#2B3A67"/><stop offset="1" stop-color="#16203F"/></linearGradient></defs>
  <rect width="400" height="100" fill="url(#g)"/>
  <path d="M0 88 70 66l50 14 70-34 60 18 70-40 80 22" fill="none" stroke="#F3D19B" stroke-opacity=".22" stroke-width="3"/>
  <g font-family="Noto Sans CJK SC"><text x="64" y="47" font-size="19" font-weight="bold" fill="#F6DDB1">开通泽沃会员</text>
  <text x="64" y="70" font-size="12" fill="#D9DEEC">行情、报告、价格预测随时看</text>
  <rect x="250" y="34" width="88" height="32" rx="16" fill="#F3D19B"/>
  <text x="294" y="55" font-size="14" font-weight="bold" text-anchor="middle" fill="#3A2B12">立即开通</text></g>`,
);

/** What articles and shared links show from the content host. */
export const articlePictures: Pictures = {
  'mobile/ad/start.png': () => disc('play', BLUE),
  'mobile/ad/stop.png': () => disc('pause', BLUE),
  'mobile/ad/static.png': () => drawing(level(), 2),
  'mobile/ad/online.gif': movingLevel,
  'mobile/ad/banner.png': () => drawing(banner),
  'zelvo/weixin.png': () => disc('chat', '#2DC100'),
  'zelvo/pengyouquan.png': () => disc('aperture', BLUE),
  'zelvo/shoucang.png': () => disc('star', '#F5A623'),
  'zelvo/icon.png': () => disc('expand', '#7A8699'),
  'bimg/upfiles/biz/2018-12/20181218101053358/thumb.png': () =>
    squarePicture(mark({ color: 'white', back: BLUE, scale: 0.75 }), 200),
};
