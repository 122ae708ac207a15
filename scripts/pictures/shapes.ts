import sharp from 'sharp';

import { type GlyphName, glyphs } from '../../src/components/icons/glyphs';

export const BLUE = '#3675FC';
export const GREY = '#979797';

/** Each picture by its path below imgs/, drawn when asked for. */
export type Pictures = Record<string, () => Promise<Buffer>>;

type Look = { color: string; tint?: string; scale?: number; width?: number; back?: string };

function square(inner: string, { color, tint = 'none', scale = 1, width = 2, back }: Look): string {
  const ground = back ? `<rect width="24" height="24" fill="${back}"/>` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${ground}
    <g fill="${tint}" stroke="${color}" stroke-width="${width}" stroke-linecap="round"
      stroke-linejoin="round" transform="translate(12 12) scale(${scale}) translate(-12 -12)">${inner}</g></svg>`;
}

/** Outlines like those of the app's set, in a square of 24 units. */
export function outlines(paths: readonly string[], look: Look): string {
  return square(paths.map((d) => `<path d="${d}"/>`).join(''), look);
}

/** An icon of the app's set. */
export const icon = (name: GlyphName, look: Look) => outlines(glyphs[name], look);

/** The app's mark: a rising line of prices in a beam of steel. */
export function mark(look: Look): string {
  return square('<path d="M4 4h16M4 20h16"/><path d="M6.5 15.5 10.5 11l3 2.5 4.5-5"/>', look);
}

/** A drawing of 24 units as a picture of that many pixels. */
export function squarePicture(svg: string, size: number): Promise<Buffer> {
  return sharp(Buffer.from(svg), { density: (72 * size) / 24 }).resize(size, size).png().toBuffer();
}

/** A drawing of any size, with that many pixels for each unit. */
export function drawing(svg: string, pixels = 3): Promise<Buffer> {
  return sharp(Buffer.from(svg), { density: 72 * pixels }).png().toBuffer();
}
