/*
 * Draws a list of a product's prices as a PDF. drawPriceCertificate cuts the quotes into pages,
 * page lays out each as an SVG with its facts, table and footer, sharp turns that into a JPEG, and
 * picturePdf binds the pictures together. The positions are fixed numbers in pixels, so the
 * constants below have to fit one another.
 */
import sharp from 'sharp';

import type { Quote } from '../data/prices';
import { escapeHtml } from '../pages/layout';
import { FONT } from '../pictures/drawing';
import { picturePdf } from './picturePdf';

type PriceCertificate = {
  specifications: string;
  priceType: string;
  begin: string;
  end: string;
  notes: string;
  /** When it was made. */
  issued: string;
  /**
   * Printed behind the price type when it is given.
   */
  unit?: string;
  /** Newest first. */
  quotes: readonly Quote[];
};

/** A4 with 150 dots to the inch. */
const [WIDTH, HEIGHT] = [1240, 1754];
const SIDE = 90;
const INNER = WIDTH - 2 * SIDE;

/** The days stand in columns side by side. */
const COLUMNS = 3;
/**
 * With 30 rows the table ends at 480 + 36 * 31 = 1596, the note below it stands at 1646 and the
 * time of issue at 1684. One more row would push the note onto that last line.
 */
const ROWS = 30;
const COLUMN = INNER / COLUMNS;
const ROW = 36;
const TABLE_TOP = 480;

type Look = { size?: number; color?: string; anchor?: 'start' | 'middle' | 'end'; bold?: boolean };

/**
 * The words are escaped, as a character such as < or & in the notes would otherwise break the SVG.
 */
const text = (x: number, y: number, words: string, { size = 24, color = '#222', anchor = 'start', bold }: Look = {}) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${color}" text-anchor="${anchor}"${bold ? ' font-weight="bold"' : ''}>${escapeHtml(words)}</text>`;

/**
 * Looked up by the first character of the change; whatever else stands there is drawn in grey.
 */
const CHANGE_COLORS: Record<string, string> = { 涨: '#d8342b', 跌: '#1f8f4e' };

/**
 * The index counts within the page and runs down a column before it goes to the next. Index 31 is
 * the second row of the second column: x is about 443 and y is 480 + 2 * 36 + 25 = 577.
 */
function dayRow({ date, priceStr, uad }: Quote, index: number): string {
  const x = SIDE + Math.floor(index / ROWS) * COLUMN;
  const y = TABLE_TOP + ((index % ROWS) + 1) * ROW + 25;
  return (
    text(x + 14, y, date, { size: 21 }) +
    text(x + 240, y, priceStr, { size: 21, anchor: 'end', bold: true }) +
    text(x + COLUMN - 16, y, uad, { size: 21, anchor: 'end', color: CHANGE_COLORS[uad[0]] ?? '#777' })
  );
}

function table(quotes: readonly Quote[]): string {
  // All three columns get their frame and headings, even where the quotes don't reach them.
  const columns = Array.from({ length: COLUMNS }, (_, column) => {
    const x = SIDE + column * COLUMN;
    return (
      `<rect x="${x}" y="${TABLE_TOP}" width="${COLUMN}" height="${ROW}" fill="#eaf0fe"/>` +
      `<rect x="${x}" y="${TABLE_TOP}" width="${COLUMN}" height="${ROW * (ROWS + 1)}" fill="none" stroke="#c3cde3"/>` +
      text(x + 14, TABLE_TOP + 25, '日期', { size: 20 }) +
      text(x + 240, TABLE_TOP + 25, '价格', { size: 20, anchor: 'end' }) +
      text(x + COLUMN - 16, TABLE_TOP + 25, '涨跌', { size: 20, anchor: 'end' })
    );
  });
  // SVG paints in order, so the rows come after the frames to lie on top.
  return columns.join('') + quotes.map(dayRow).join('');
}

function page(certificate: PriceCertificate, quotes: readonly Quote[], number: number, count: number): string {
  const { specifications, priceType, begin, end, notes, issued, unit } = certificate;
  // Five lines, 46 apart, end at 424; a sixth at 470 would touch the table, which starts at 480.
  const facts = [
    ['品名规格', specifications],
    ['价格类型', unit ? `${priceType}　单位：${unit}` : priceType],
    ['起止日期', `${begin} 至 ${end}`],
    ['备　　注', notes || '无'],
    ['价格来源', '泽沃资讯'],
  ];
  const foot = TABLE_TOP + ROW * (ROWS + 1);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"><rect width="100%" height="100%" fill="white"/>
    <g ${FONT}>${text(WIDTH / 2, 150, '价格单', { size: 56, anchor: 'middle', bold: true })}
    <path d="M${SIDE} 186h${INNER}" stroke="#3675fc" stroke-width="4"/>
    ${facts.map(([name, value], row) => text(SIDE, 240 + row * 46, `${name}：`, { color: '#666' }) + text(SIDE + 140, 240 + row * 46, value)).join('')}
    ${table(quotes)}
    ${text(SIDE, foot + 50, '本价格单仅供产业客户现货交易时用作定价参考，最终交易价格由买卖双方自行确定。', { size: 20, color: '#666' })}
    ${text(SIDE, HEIGHT - 70, `出具时间：${issued}`, { size: 20, color: '#666' })}
    ${text(WIDTH - SIDE, HEIGHT - 70, `第${number}页 共${count}页`, { size: 20, color: '#666', anchor: 'end' })}</g></svg>`;
}

/** The prices of one product over a time, as a document. */
export async function drawPriceCertificate(certificate: PriceCertificate): Promise<Buffer> {
  const perPage = COLUMNS * ROWS;
  // Without quotes there is still one page, with an empty table. 200 quotes make three pages of
  // 90, 90 and 20.
  const count = Math.max(1, Math.ceil(certificate.quotes.length / perPage));
  const pages = Array.from({ length: count }, async (_, index) => {
    const quotes = certificate.quotes.slice(index * perPage, (index + 1) * perPage);
    const svg = page(certificate, quotes, index + 1, count);
    return { jpeg: await sharp(Buffer.from(svg)).jpeg({ quality: 85 }).toBuffer(), width: WIDTH, height: HEIGHT };
  });
  // The pages are drawn side by side, but Promise.all returns them in their order; if one fails,
  // the whole document does.
  return picturePdf(await Promise.all(pages));
}
