/*
 * Draws things made of paper or print: documents, report covers, a price chart, a mock code and a
 * blank film. Each drawing returns an SVG fragment for the size it is given. The number picks the
 * title where there are several, and seeds the random lengths and heights, so the same number
 * gives the same picture. The film alone ignores the number.
 */
import { chance } from '../data/chance';
import { type Drawing, FONT } from './drawing';

const lines = (width: number, height: number, from: number, next: () => number) =>
  Array.from({ length: 9 }, (_, at) => {
    // The ninth line is at 0.27 + 8 * 0.055 = 0.71 of the height. On a page of 600 by 840 that is
    // 596, just above the seal, which begins near 611.
    const y = height * (from + at * 0.055);
    return `M${width * 0.14} ${y}h${width * (0.5 + next() * 0.22)}`;
  }).join('');

/**
 * Returns a drawing bound to its titles. The remainder goes round the list, so document 7 shows
 * the third of five; a title inserted or moved changes what existing numbers show.
 */
const paper = (titles: readonly string[]): Drawing => (width, height, number) => {
  const next = chance(number + 1);
  return `<rect width="${width}" height="${height}" fill="#fffdf6"/>
    <rect x="${width * 0.05}" y="${height * 0.035}" width="${width * 0.9}" height="${height * 0.93}" fill="none" stroke="#c9a25a" stroke-width="5"/>
    <text x="${width / 2}" y="${height * 0.17}" ${FONT} font-size="${width * 0.1}" font-weight="bold" text-anchor="middle" fill="#2b2b2b">${titles[number % titles.length]}</text>
    <path d="${lines(width, height, 0.27, next)}" stroke="#9b9b9b" stroke-width="5"/>
    <g fill="none" stroke="#d8342b" opacity="0.85"><circle cx="${width * 0.7}" cy="${height * 0.82}" r="${width * 0.13}" stroke-width="6"/></g>
    <path transform="translate(${width * 0.7} ${height * 0.82}) scale(${width * 0.0022})" d="M0 -30L9 -9L30 -9L13 5L19 26L0 13L-19 26L-13 5L-30 -9L-9 -9z" fill="#d8342b" opacity="0.85"/>`;
};

/** A paper with a red seal: licences, contracts, certificates. */
export const document = paper(['营业执照', '购销合同', '质量检验报告', '资质证书', '授权委托书']);

/** What goes with the settlement of a delivery. */
export const receipt = paper(['过磅单', '转账回执单']);

/**
 * Title and colour stay together in a pair, so a report of one title has the same colour on every
 * cover.
 */
const REPORTS: [title: string, color: string][] = [
  ['废钢市场周报', '#1f4e9c'],
  ['钢厂采购月报', '#8a2f2f'],
  ['有色再生年报', '#1d6b57'],
  ['价格预测专刊', '#5a3c97'],
  ['行业研究报告', '#2b4a5e'],
];

/** The cover of a report. */
export const cover: Drawing = (width, height, number) => {
  const [title, color] = REPORTS[number % REPORTS.length];
  const next = chance(number + 1);
  const bars = Array.from({ length: 9 }, (_, at) => {
    // The last term lifts each bar a little more than the one before, up to 0.096 of the height
    // for the ninth, so the bars tend upwards in spite of the random part.
    const tall = height * (0.08 + next() * 0.2 + at * 0.012);
    return `<rect x="${width * (0.1 + at * 0.09)}" y="${height * 0.86 - tall}" width="${width * 0.055}" height="${tall}" fill="white" opacity="${0.25 + at * 0.05}"/>`;
  });
  return `<rect width="${width}" height="${height}" fill="${color}"/>
    <rect x="${width * 0.1}" y="${height * 0.12}" width="${width * 0.14}" height="8" fill="#f3c04b"/>
    <text x="${width * 0.1}" y="${height * 0.26}" ${FONT} font-size="${width * 0.115}" font-weight="bold" fill="white">${title}</text>
    <text x="${width * 0.1}" y="${height * 0.34}" ${FONT} font-size="${width * 0.055}" fill="white" opacity="0.8">泽沃研究中心</text>${bars.join('')}`;
};

/** A line of prices over its columns. */
export const chart: Drawing = (width, height, number) => {
  const next = chance(number);
  let columns = '';
  let line = '';
  // The level lives in the head of the loop because each point starts from the one before.
  for (let i = 0, level = 0.4; i < 14; i++) {
    const x = width * (0.07 + i * 0.066);
    // Subtracting 0.45 instead of 0.5 makes rises slightly likelier than falls. The limits keep
    // the line in the picture: at a height of 400 its y stays between 60 and 280.
    level = Math.min(0.8, Math.max(0.25, level + (next() - 0.45) * 0.16));
    const tall = height * (0.08 + next() * 0.14);
    columns += `<rect x="${x - 9}" y="${height * 0.9 - tall}" width="18" height="${tall}" fill="#3675fc" opacity="0.35"/>`;
    line += `${i ? 'L' : 'M'}${x} ${height * (1 - level) - 20}`;
  }
  const grid = [0.2, 0.4, 0.6, 0.8].map((y) => `M0 ${height * y}H${width}`).join('');
  return `<rect width="${width}" height="${height}" fill="#f5f8ff"/>
    <path d="${grid}" stroke="#dbe4f7" stroke-width="2"/>${columns}
    <path d="${line}" fill="none" stroke="#f04848" stroke-width="6" stroke-linejoin="round"/>`;
};

const CELLS = 25;
/**
 * The path of the corner squares has its sizes written out, so it must change together with this
 * number.
 */
const CORNER = 7;

/** Looks like a code to scan; it holds nothing. */
export const code: Drawing = (width, height, number) => {
  const next = chance(number + 1);
  // Four more than the cells, for a white margin of two on each side: 400 / 29 is about 13.8
  // pixels for a cell.
  const side = width / (CELLS + 4);
  const corners = [[0, 0], [CELLS - CORNER, 0], [0, CELLS - CORNER]];
  // Includes one cell around each square, which stays white and sets it off from the random cells.
  const inCorner = (x: number, y: number) =>
    corners.some(([left, top]) => x >= left - 1 && x <= left + CORNER && y >= top - 1 && y <= top + CORNER);
  let cells = '';
  for (let at = 0; at < CELLS * CELLS; at++) {
    const [x, y] = [at % CELLS, Math.floor(at / CELLS)];
    // The draw comes before the corner test, so every cell uses up one number and the pattern
    // elsewhere doesn't depend on the corners.
    if (next() < 0.5 && !inCorner(x, y)) cells += `M${x} ${y}h1v1h-1z`;
  }
  // The middle outline runs the other way round than the outer and the inner one. Under the
  // default fill rule that makes it a white ring; drawn in the same direction, the square would be
  // solid.
  for (const [x, y] of corners) cells += `M${x} ${y}h7v7h-7zM${x + 1} ${y + 1}v5h5v-5zM${x + 2} ${y + 2}h3v3h-3z`;
  return `<rect width="${width}" height="${height}" fill="white"/>
    <path transform="scale(${side}) translate(2 2)" d="${cells}" fill="#111"/>`;
};

/** Stands for a video whose frames the server can't read: a blank strip of film, which claims nothing of what it shows. */
export const film: Drawing = (width, height) => `<rect width="${width}" height="${height}" fill="#2b2f36"/>
  <path d="M8 ${height * 0.08}H${width}M8 ${height * 0.92}H${width}" stroke="#565c66" stroke-width="26" stroke-dasharray="24 16"/>`;
