/** Makes the typeface of all prices anew, for phones and for the web page: `npm run fonts`. */
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';

import { Font, type TTF, woff2 } from 'fonteditor-core';

const PACKAGE = 'node_modules/@expo-google-fonts/barlow';
const SOURCE = `${PACKAGE}/500Medium/Barlow_500Medium.ttf`;
const FOLDER = 'fonts';
const PAGE = 'public/index.html';

/** The name that styles ask for. */
const NAME = 'DIN-Medium';
/** All that prices, changes and sizes are written with; the system's typeface draws the rest. */
const CHARACTERS = ' \u00a00123456789.,:+-−±%/~*×<>=≤≥()¥$';

const SPACE = 0x20;
const YEN = 0xa5;
/** The same sign, as Chinese texts write it. */
const WIDE_YEN = 0xffe5;

/** The figures of equal width stand beside the usual ones, under names of their own. */
function figuresOnly(font: TTF.TTFObject): TTF.TTFObject {
  const named = new Map(font.glyf.map((glyph) => [glyph.name, glyph]));
  const drawn = font.glyf.flatMap((glyph) => {
    const unicode = glyph.unicode?.filter((code) => CHARACTERS.includes(String.fromCodePoint(code)));
    if (!unicode?.length) return [];
    if (unicode.includes(YEN)) unicode.push(WIDE_YEN);
    // The typeface's own space is too narrow between two figures: "12-28 17:00".
    if (unicode.includes(SPACE)) return { ...glyph, advanceWidth: 320 };
    const isFigure = unicode.some((code) => /\d/.test(String.fromCodePoint(code)));
    return { ...((isFigure && named.get(`${glyph.name}.tf`)) || glyph), name: glyph.name, unicode };
  });
  const name: TTF.Name & { preferredFamily?: string; preferredSubFamily?: string } = {
    ...font.name,
    ...{ fontFamily: NAME, fullName: NAME, postScriptName: NAME, uniqueSubFamily: NAME },
  };
  // Where these stand, phones go by them.
  delete name.preferredFamily;
  delete name.preferredSubFamily;
  return { ...font, glyf: [font.glyf[0], ...drawn], name };
}

async function main(): Promise<void> {
  await woff2.init();
  const font = Font.create(readFileSync(SOURCE), { type: 'ttf', hinting: false, compound2simple: true });
  font.set(figuresOnly(font.get()));
  writeFileSync(`${FOLDER}/${NAME}.ttf`, font.write({ type: 'ttf', toBuffer: true }) as Buffer);
  copyFileSync(`${PACKAGE}/LICENSE_FONT`, `${FOLDER}/LICENSE`);

  const packed = (font.write({ type: 'woff2', toBuffer: true }) as Buffer).toString('base64');
  const page = readFileSync(PAGE, 'utf8');
  writeFileSync(PAGE, page.replace(/(?<=url\(data:font\/woff2;base64,)[^)]*/, packed));
}

void main();
