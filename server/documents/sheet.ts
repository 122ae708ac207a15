/*
 * Lays out document pages as SVG strings in fixed units. The helpers return markup that callers
 * join into the content of a sheet, which adds the header, the footer and the page number. Words
 * are escaped in text alone, so whatever goes into a page should pass through it.
 */
import { FONT } from '../pictures/drawing';

export const WIDTH = 1000;
export const HEIGHT = 1415;

export const MARGIN = 80;
export const INNER = WIDTH - 2 * MARGIN;
/**
 * A full-width sign at the paragraph size of 24 takes 24 units, so 35 of them fill the 840 of
 * INNER; changing the size or the margin means changing this too.
 */
const LINE_SIGNS = 35;
export const LINE = 40;

/**
 * The ampersand goes first, or the one in a fresh &lt; would be escaped again. The look is put in
 * as raw attributes.
 */
export const text = (x: number, y: number, size: number, words: string, look = '') =>
  `<text x="${x}" y="${y}" ${FONT} font-size="${size}" ${look}>${words.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</text>`;

export const heading = (y: number, words: string) =>
  `<rect x="${MARGIN}" y="${y - 24}" width="7" height="28" fill="#3675FC"/>${text(MARGIN + 20, y, 27, words, 'font-weight="bold" fill="#1b2333"')}`;

/** A text in lines, since a drawing does not break them. */
export const linesOf = (words: string): string[] => words.match(new RegExp(`.{1,${LINE_SIGNS}}`, 'gu')) ?? [];

/**
 * Here y is the baseline of the first line: 80 signs give lines at y, y + 40 and y + 80.
 */
export const paragraph = (y: number, words: string): string =>
  linesOf(words).map((line, index) => text(MARGIN, y + index * LINE, 24, line, 'fill="#333"')).join('');

type Sheet = { sender: string; subject: string; note: string; number: number; content: string };

/** A page of a document in the service's look. */
export const sheet = ({ sender, subject, note, number, content }: Sheet): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
    <rect width="100%" height="100%" fill="white"/>
    ${text(MARGIN, 70, 22, sender, 'fill="#3675FC" font-weight="bold"')}
    ${text(WIDTH - MARGIN, 70, 20, subject, 'fill="#888" text-anchor="end"')}
    <path d="M${MARGIN} 90h${INNER}" stroke="#3675FC" stroke-width="2"/>${content}
    <path d="M${MARGIN} ${HEIGHT - 80}h${INNER}" stroke="#ddd"/>
    ${text(MARGIN, HEIGHT - 48, 18, note, 'fill="#999"')}
    ${text(WIDTH - MARGIN, HEIGHT - 48, 18, String(number), 'fill="#999" text-anchor="end"')}</svg>`;
