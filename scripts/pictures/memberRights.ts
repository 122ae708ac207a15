/*
 * Draws the table of membership rights as two pictures, one with the names of the rights and one
 * with a column of marks for each level. Both go through the same table function and take their
 * rows from one flat list, so order, stripes and row heights agree between them. The SVG is built
 * while the module loads, so the rows and measures must be set before table is first called.
 */
import { drawing, type Pictures } from './shapes';

const LEVELS = ['普通会员', '标准会员', '旗舰会员', '钻石会员', '尊享会员'];

/** The rights that come with each level, beside those of the levels below it. */
const RIGHTS = [
  [
    '供求信息', '企业处置', '拍卖招标', '信息发布', '企业监控', '联系方式', '在线报名', '公告导出', '附件下载',
    '地区筛选', '行业筛选', '关键词搜索', '信息收藏', '浏览记录', '客服咨询',
  ],
  ['订阅推送', '短信提醒', '企业名录'],
  ['人工发布', '优先展示', '项目日报'],
  ['行业月报', '成交参考', '竞买辅导', '资质咨询', '现场勘察', '物流对接', '线下沙龙', '合同范本'],
  ['专属顾问'],
];

const HEAD = 40;
const ROW = 32;
/**
 * The height follows from the rights: 40 for the head and 30 rows of 32 make 1000. One more right
 * needs 32 more, or its row falls outside the picture.
 */
const NAMES = { width: 78, height: 1000 };
const CHART = { width: 391, height: 996 };
const COLUMN = CHART.width / LEVELS.length;

/**
 * The index of a group is the lowest level that has its rights, so the groups must keep the order
 * of LEVELS.
 */
const rows = RIGHTS.flatMap((names, level) => names.map((name) => ({ name, level })));

const text = (x: number, y: number, value: string, look: string) =>
  `<text x="${x}" y="${y}" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="12" ${look}>${value}</text>`;

const table = ({ width, height }: typeof NAMES, head: string, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
  <rect width="${width}" height="${height}" fill="white"/><rect width="${width}" height="${HEAD}" fill="#F3E6CF"/>
  ${rows.map((_, row) => (row % 2 ? `<rect y="${HEAD + row * ROW}" width="${width}" height="${ROW}" fill="#F7F8FB"/>` : '')).join('')}
  ${head}${body}</svg>`;

const BOLD = 'font-weight="bold" fill="#6B4E1C"';

const names = table(
  NAMES,
  text(NAMES.width / 2, 25, '权益', BOLD),
  rows.map(({ name }, row) => text(NAMES.width / 2, HEAD + row * ROW + 20, name, 'fill="#454545"')).join(''),
);

/** A tick where a level has the right, else a dash. */
function markOf(row: number, column: number): string {
  const [x, y] = [(column + 0.5) * COLUMN, HEAD + (row + 0.5) * ROW];
  // Row 15, the first right of level 1, gets a dash in column 0 and ticks in columns 1 to 4,
  // centred on y = 40 + 15.5 * 32 = 536.
  return column >= rows[row].level
    ? `<path d="M${x - 6} ${y}l4 4 8-8" stroke="#C8963E" stroke-width="2.2"/>`
    : `<path d="M${x - 4} ${y}h8" stroke="#C9CED8" stroke-width="1.6"/>`;
}

const levels = table(
  CHART,
  LEVELS.map((level, column) => text((column + 0.5) * COLUMN, 25, level, BOLD)).join(''),
  `<g fill="none" stroke-linecap="round" stroke-linejoin="round">
  ${rows.map((_, row) => LEVELS.map((_level, column) => markOf(row, column)).join('')).join('')}</g>`,
);

export const memberRightsPictures: Pictures = {
  'purchase/right_names.png': () => drawing(names),
  'purchase/right_levels.png': () => drawing(levels),
};
