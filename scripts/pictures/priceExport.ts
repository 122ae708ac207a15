/*
 * Draws a tall advertisement for exporting prices: a sample price sheet on a white card, with
 * three benefits below it. The rows of the sheet and the benefits come from two lists, whose index
 * sets how far down each entry stands. The whole SVG is built as the module loads and becomes a
 * PNG on request.
 */
import { BLUE, drawing, type Pictures } from './shapes';

/**
 * Newest first, and each change is the step from the price in the row below: 2680 against 2660
 * gives 涨20. Six rows put the last baseline at 262 + 5 * 26 = 392; a seventh at 418 would run into
 * the source line at 413.
 */
const DAYS = [
  ['05-28', '2680', '涨20'],
  ['05-27', '2660', '平'],
  ['05-26', '2660', '跌10'],
  ['05-25', '2670', '涨30'],
  ['05-22', '2640', '平'],
  ['05-21', '2640', '涨10'],
];
/**
 * Keyed by the first character of a change: red for a rise and green for a fall, as is usual in
 * China. 平 has no entry and falls back to grey.
 */
const CHANGES: Record<string, string> = { 涨: '#E5432F', 跌: '#1F9A52' };

const BENEFITS = [
  ['结算有依据', '每日价格一页列清，对账不再翻记录'],
  ['时间自由选', '最长十二个月，一次导出'],
  ['分享很方便', 'PDF文件，一键发到微信'],
];

/**
 * The x values and anchors repeat those of the head row, so both must be moved together.
 */
const day = ([date, price, change]: string[], at: number) => `
  <text x="80" y="${262 + at * 26}">${date}</text>
  <text x="174" y="${262 + at * 26}" text-anchor="middle" font-weight="bold">${price}</text>
  <text x="268" y="${262 + at * 26}" text-anchor="end" fill="${CHANGES[change[0]] ?? '#808080'}">${change}</text>`;

/**
 * Entry 2 has its circle at y = 484 + 92 = 576; a fourth would be centred at 622, below the
 * picture's edge at 620.
 */
const benefit = ([name, hint]: string[], at: number) => `
  <circle cx="46" cy="${484 + at * 46}" r="13" fill="white" fill-opacity=".2"/>
  <path d="M40 ${484 + at * 46}l4.5 4.5 8-9" fill="none" stroke="white" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
  <text x="70" y="${481 + at * 46}" font-size="15" font-weight="bold" fill="white">${name}</text>
  <text x="70" y="${498 + at * 46}" font-size="11.5" fill="white" opacity=".85">${hint}</text>`;

/** Shows what a price certificate looks like and what it is good for. */
const promotion = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 348 620">
  <defs><linearGradient id="ground" x2="0" y2="1"><stop stop-color="${BLUE}"/><stop offset="1" stop-color="#1B4AC2"/></linearGradient></defs>
  <rect width="348" height="620" rx="12" fill="url(#ground)"/>
  <g font-family="Noto Sans CJK SC">
    <text x="174" y="62" font-size="32" font-weight="bold" text-anchor="middle" fill="white">一键导出价格单</text>
    <text x="174" y="92" font-size="14" text-anchor="middle" fill="white" opacity=".85">现货结算 · 对账 · 定价参考</text>
    <rect x="50" y="122" width="248" height="306" rx="8" fill="white"/>
    <text x="174" y="160" font-size="20" font-weight="bold" text-anchor="middle" fill="#222222">价格单</text>
    <path d="M70 174h208" stroke="${BLUE}" stroke-width="2"/>
    <text x="70" y="198" font-size="12" fill="#666666">品名规格：江阴重废</text>
    <rect x="70" y="212" width="208" height="26" fill="#EAF0FE"/>
    <g font-size="12" fill="#333333"><text x="80" y="229">日期</text><text x="174" y="229" text-anchor="middle">价格</text>
      <text x="268" y="229" text-anchor="end">涨跌</text>${DAYS.map(day).join('')}</g>
    <text x="174" y="413" font-size="10" text-anchor="middle" fill="#999999">价格来源：泽沃资讯</text>
    ${BENEFITS.map(benefit).join('')}
  </g></svg>`;

export const priceExportPictures: Pictures = { 'purchase/price_export.png': () => drawing(promotion) };
