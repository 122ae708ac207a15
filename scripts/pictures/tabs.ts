/*
 * Draws two pictures for each tab from one glyph, a grey PNG at rest and a blue GIF when selected,
 * both 60 pixels square.
 */
import sharp from 'sharp';

import type { GlyphName } from '../../src/components/icons/glyphs';
import { BLUE, GREY, icon, type Pictures, squarePicture } from './shapes';

/** The selected tab's picture springs up once and stays. */
const SPRING = [0.8, 0.9, 1, 1.08, 1.04, 1];

async function moving(name: GlyphName): Promise<Buffer> {
  // Promise.all keeps the order of SPRING, whichever frame is done first.
  const frames = await Promise.all(
    SPRING.map((scale) =>
      squarePicture(icon(name, { color: BLUE, tint: '#D6E3FF', scale, back: 'white' }), 60),
    ),
  );
  const animation = sharp(frames, { join: { animated: true } });
  // One delay for each frame: six of 40 ms play once in 240 ms, and the last, at full size, stays.
  return animation.gif({ delay: SPRING.map(() => 40), loop: 1 }).toBuffer();
}

/**
 * File names are given apart from the glyph: 'quotes' is saved as tab/spot.png.
 */
const tab = (name: GlyphName, still: string, selected: string): Pictures => ({
  [`tab/${still}.png`]: () => squarePicture(icon(name, { color: GREY }), 60),
  [`tab/${selected}.gif`]: () => moving(name),
});

export const tabPictures: Pictures = {
  ...tab('home', 'home', 'home_selected'),
  ...tab('quotes', 'spot', 'spot_selected'),
  ...tab('report', 'vip1', 'vip'),
  ...tab('gavel', 'zichan', 'zichan1'),
  ...tab('person', 'my', 'my_selected'),
};
