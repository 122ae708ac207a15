/*
 * Builds the SVG shapes of advertising pictures and menu tiles: a coloured ground, a white line
 * sign and, where there is room, words. Numbers choose the contents: promotionOf turns one into an
 * entry of the list, while tileNumber packs a sign and a colour into one that tile takes apart
 * again. The functions return bare shapes without an svg element around them, so the caller has to
 * supply it. Positions and letter sizes are shares of the given width and height, and later shapes
 * cover earlier ones.
 */
import { type GlyphName, glyphs } from '../../src/components/icons/glyphs';
import { type Drawing, FONT } from './drawing';

type Promotion = { title: string; line: string; colors: [string, string]; glyph: GlyphName };

const PROMOTIONS: Promotion[] = [
  { title: '废钢行情每日早知道', line: '全国120家钢厂采购价 一手掌握', colors: ['#2563EB', '#60A5FA'], glyph: 'quotes' },
  { title: '泽沃会员 立减99元', line: '短信报价 · 独家研报 · 价格预测', colors: ['#D9480F', '#FBBF24'], glyph: 'star' },
  { title: '真货源 看得见', line: '视频验货 基地直供 放心成交', colors: ['#047857', '#34D399'], glyph: 'play' },
  { title: '全国再生资源大会', line: '苏州 · 报名进行中', colors: ['#6D28D9', '#A78BFA'], glyph: 'pin' },
  { title: '拍卖招标每日更新', line: '全国竞价公告 一个不漏', colors: ['#1D4ED8', '#38BDF8'], glyph: 'gavel' },
  { title: '处置会员尊享服务', line: '查看联系方式 · 在线报名', colors: ['#92400E', '#F59E0B'], glyph: 'diamond' },
  { title: '整厂设备处置', line: '工厂直售 现场看货', colors: ['#0F766E', '#2DD4BF'], glyph: 'factory' },
  { title: '废旧物资专场', line: '本周新上架 先到先得', colors: ['#BE185D', '#FB7185'], glyph: 'truck' },
  { title: '报废车辆竞价', line: '一车起拍 随时提货', colors: ['#4338CA', '#818CF8'], glyph: 'gavel' },
  { title: '积分商城上新', line: '签到攒积分 兑换好礼', colors: ['#B45309', '#FBBF24'], glyph: 'diamond' },
];

const COLORS = [
  '#3675FC', '#F2711C', '#13A37F', '#7C5CFC', '#E8A200', '#EE4B4B', '#2F9BE8', '#5B6B8C', '#E0559A', '#B7672B',
];

/**
 * A sign may consist of several strokes, so each becomes a path of its own; the group around them
 * supplies the pen.
 */
const outline = (glyph: GlyphName) => glyphs[glyph].map((path) => `<path d="${path}"/>`).join('');

const pen = 'fill="none" stroke="white" stroke-linecap="round" stroke-linejoin="round"';

/**
 * Numbers from 0 up go round the list of ten, so 12 gives the entry at index 2. A negative number
 * would give undefined.
 */
const promotionOf = (number: number) => PROMOTIONS[number % PROMOTIONS.length];

/**
 * The id "ground" must match the url(#ground) in the fills below. An SVG gradient runs from left
 * to right unless x2 and y2 say otherwise; 0 and 1 turn it downwards.
 */
const shade = ([from, to]: Promotion['colors'], isUpright = false) =>
  `<defs><linearGradient id="ground"${isUpright ? ' x2="0" y2="1"' : ''}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

/** A coloured ground of the given size, with light discs and the promotion's sign. */
function ground({ colors, glyph }: Promotion, width: number, height: number): string {
  // The sign is drawn on a field of 24, hence the scale side / 24. With a height of 100 the side
  // is 62 and the sign starts 19 from the top, which centres it.
  const side = height * 0.62;
  return `${shade(colors)}<rect width="${width}" height="${height}" fill="url(#ground)"/>
    <circle cx="${width * 0.9}" cy="${height * 0.2}" r="${height * 0.75}" fill="white" opacity="0.1"/>
    <circle cx="${width * 0.82}" cy="${height * 0.9}" r="${height * 0.5}" fill="white" opacity="0.1"/>
    <g ${pen} stroke-width="1.3" opacity="0.9"
      transform="translate(${width * 0.8 - side / 2} ${(height - side) / 2}) scale(${side / 24})">${outline(glyph)}</g>`;
}

/** A low picture with words beside the sign. */
export function banner(width: number, height: number, number: number): string {
  const promotion = promotionOf(number);
  const x = width * 0.055;
  // Letters follow the width but stay between 15.5% and 30% of the height. At a height of 100, a
  // width of 300 gives 19.8, a width of 200 is raised to 15.5 and a width of 1000 is cut to 30.
  const size = Math.min(height * 0.3, Math.max(width * 0.066, height * 0.155));
  return `${ground(promotion, width, height)}<g ${FONT} fill="white">
    <text x="${x}" y="${height / 2 - size * 0.15}" font-size="${size}" font-weight="bold">${promotion.title}</text>
    <text x="${x}" y="${height / 2 + size * 0.95}" font-size="${size * 0.58}" opacity="0.92">${promotion.line}</text></g>`;
}

/** A small picture beside a row, where words could not be read. */
export function thumbnail(width: number, height: number, number: number): string {
  const { colors, glyph } = promotionOf(number);
  // The disc and the sign share the picture's middle; half the side is taken off in both
  // directions because translate places the sign's upper left corner.
  const side = height * 0.56;
  return `${shade(colors)}<rect width="${width}" height="${height}" fill="url(#ground)"/>
    <circle cx="${width / 2}" cy="${height / 2}" r="${height * 0.42}" fill="white" opacity="0.16"/>
    <g ${pen} stroke-width="1.6" transform="translate(${(width - side) / 2} ${(height - side) / 2}) scale(${side / 24})">${outline(glyph)}</g>`;
}

/** A tall picture with the words below the sign. */
function tall(width: number, height: number, number: number, top: number): string {
  const { title, line, colors, glyph } = promotionOf(number);
  const side = width * 0.34;
  // The middle of the sign and both discs. The words hang from it by shares of the width, as the
  // discs do: the larger disc ends at 0.31 of the width and the title's baseline lies at 0.4, so
  // they keep apart at any height.
  const y = height * top;
  const centred = `x="${width / 2}" text-anchor="middle"`;
  return `${shade(colors, true)}<rect width="${width}" height="${height}" fill="url(#ground)"/>
    <circle cx="${width / 2}" cy="${y}" r="${width * 0.31}" fill="white" opacity="0.14"/>
    <circle cx="${width / 2}" cy="${y}" r="${width * 0.24}" fill="white" opacity="0.16"/>
    <g ${pen} stroke-width="1.4" transform="translate(${(width - side) / 2} ${y - side / 2}) scale(${side / 24})">${outline(glyph)}</g>
    <g ${FONT} fill="white">
      <text ${centred} y="${y + width * 0.4}" font-size="${width * 0.085}" font-weight="bold">${title}</text>
      <text ${centred} y="${y + width * 0.485}" font-size="${width * 0.042}" opacity="0.92">${line}</text></g>`;
}

/** Fills the start page, which puts its own buttons over the lower end. */
export const startPage: Drawing = (width, height, number) => tall(width, height, number, 0.36);

/** Springs up over a screen. */
export const poster: Drawing = (width, height, number) => `${tall(width, height, number, 0.34)}
    <rect x="${width * 0.26}" y="${height * 0.81}" width="${width * 0.48}" height="${height * 0.09}" rx="${height * 0.045}" fill="white"/>
    <text x="${width / 2}" text-anchor="middle" y="${height * 0.87}" ${FONT} font-size="${width * 0.05}" font-weight="bold" fill="${promotionOf(number).colors[0]}">立即查看</text>`;

/** Which sign an entry of a menu gets, by its name. */
const SIGNS: [RegExp, GlyphName][] = [
  [/调价/, 'refresh'],
  [/视频/, 'play'],
  [/地图|各地|地区/, 'pin'],
  [/信箱|泽沃号|商机|供求|圈子|订阅/, 'chat'],
  [/全部应用|栏目/, 'menu'],
  [/会员/, 'diamond'],
  [/龙虎榜|推荐|收藏/, 'star'],
  [/竞价|拍卖|钢招/, 'gavel'],
  [/快讯|资讯|报告|日报|专栏|分析|研判|评|动态|检修/, 'report'],
  [/记录/, 'clock'],
  [/现货|资源|货源|供应|合金废钢/, 'truck'],
  [/求购|测算|设备采购/, 'search'],
  [/基地|名录|厂家|货场|企业|进口商|钢厂|设备|纸厂|铁厂/, 'factory'],
];
/**
 * The order gives each sign its index within a tile's number, so moving a rule in SIGNS changes
 * what existing numbers show. 'quotes' has no rule and must be added, or indexOf would return -1
 * for names without a match.
 */
const SIGN_NAMES = [...new Set(SIGNS.map(([, glyph]) => glyph)), 'quotes' as const];

/** The number of the tile whose sign fits that name; `place` gives its colour. */
export function tileNumber(name: string, place: number): number {
  // The first matching rule wins, so their order matters: '钢厂调价' gets 'refresh', although '钢厂' in
  // the last rule fits as well.
  const sign = SIGNS.find(([names]) => names.test(name))?.[1] ?? 'quotes';
  // The tens hold the sign and the units the colour. '视频' at place 12 gives 1 * 10 + 2 = 12, which
  // tile reads as sign 1, 'play', and colour 2.
  return SIGN_NAMES.indexOf(sign) * COLORS.length + (place % COLORS.length);
}

/** The coloured tile of a menu entry. */
export function tile(width: number, height: number, number: number): string {
  const color = COLORS[number % COLORS.length];
  // The second remainder keeps numbers beyond the last sign within the list: with 14 signs, 140
  // starts again at the first.
  const glyph = SIGN_NAMES[Math.floor(number / COLORS.length) % SIGN_NAMES.length];
  // 0.22 on either side and 0.56 for the sign add up to the whole width. The scale comes from the
  // width alone, so the sign is centred in height when the tile is square.
  return `<rect width="${width}" height="${height}" rx="${width * 0.3}" fill="${color}"/>
    <g ${pen} stroke-width="2" transform="translate(${width * 0.22} ${height * 0.22}) scale(${(width * 0.56) / 24})">${outline(glyph)}</g>`;
}

/** The badge at the corner of a menu entry. */
export function corner(width: number, height: number): string {
  // Capitals are about 0.7 of the font size, here half the height, so a baseline at 0.76 puts them
  // near the middle.
  return `<rect width="${width}" height="${height}" fill="#F43530"/>
    <text x="${width / 2}" y="${height * 0.76}" ${FONT} font-size="${height * 0.72}" font-weight="bold" text-anchor="middle" fill="white">HOT</text>`;
}
