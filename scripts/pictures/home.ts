/*
 * Draws the pictures of the home page: titles of boxes, small signs, and the offer with its two
 * sale pages. `salePage` holds the frame both pages share and takes the lines and buttons that
 * differ, the latter as finished markup from `saleButton`. These scenes are strings built at load,
 * so `forAll` and `forMembers` must come after the helpers they call. Drawing itself waits for the
 * functions in the table.
 */
import { glyphs } from '../../src/components/icons/glyphs';
import { BLUE, drawing, icon, type Pictures, squarePicture } from './shapes';

/**
 * Carries the weight too, so an element that uses it must not name `font-weight` again, since XML
 * forbids an attribute twice. Lighter lines set `normal` on a text inside the group instead.
 */
const FONT = 'font-family="Noto Sans CJK SC" font-weight="bold"';

/** The sign of a box with titles that take turns. */
const boxSign = (subject: string, kind: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 46.32 40">
  <g ${FONT} font-size="17" transform="skewX(-8) translate(5 0)">
    <text x="3" y="17" fill="#202020">${subject}</text><text x="3" y="35" fill="${BLUE}">${kind}</text></g></svg>`;

/** The offer of the fans' season. */
const offer = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 273 369">
  <linearGradient id="g" x2="0" y2="1"><stop stop-color="#FF6A3D"/><stop offset="1" stop-color="#E5322D"/></linearGradient>
  <rect width="273" height="369" rx="18" fill="url(#g)"/>
  <circle cx="136.5" cy="150" r="86" fill="white" opacity="0.12"/>
  <g ${FONT} text-anchor="middle" fill="white">
    <text x="136.5" y="62" font-size="32">粉丝福利季</text>
    <text x="136.5" y="90" font-size="13" font-weight="normal" opacity="0.9">短信报价体验会员 限时专享</text>
    <text x="128" y="190" font-size="84">99</text><text x="196" y="190" font-size="24">元</text>
    <text x="136.5" y="222" font-size="13" font-weight="normal" opacity="0.9">钢厂调价第一时间送达手机</text></g>
  <rect x="48" y="274" width="177" height="50" rx="25" fill="#FFE9B8"/>
  <text x="136.5" y="306" ${FONT} font-size="20" text-anchor="middle" fill="#D02A1E">立即抢购</text></svg>`;

/**
 * Places a button by its middle: a centre of 511 puts the box from y 486 to 536 and the baseline
 * of the text at 519, a little lower so that the letters look centred. The text has no anchor or
 * font of its own and takes both from the group in `salePage`, so this markup only works inside
 * it.
 */
const saleButton = (centre: number, text: string, fill: string, color: string) =>
  `<rect x="48" y="${centre - 25}" width="294" height="50" rx="25" fill="${fill}"/>
  <text x="195" y="${centre + 8}" font-size="22" fill="${color}">${text}</text>`;

/** The page that sells the offer; its buttons stand where the screen takes taps. */
const salePage = (lines: readonly string[], buttons: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 780">
  <linearGradient id="g" x2="0" y2="1"><stop stop-color="#FF8A4C"/><stop offset="0.6" stop-color="#E5322D"/><stop offset="1" stop-color="#C4201F"/></linearGradient>
  <rect width="390" height="780" fill="url(#g)"/>
  <circle cx="195" cy="250" r="150" fill="white" opacity="0.1"/><circle cx="195" cy="250" r="112" fill="white" opacity="0.1"/>
  <g ${FONT} text-anchor="middle" fill="white">
    <text x="195" y="96" font-size="50">泽沃宠粉季</text>
    <text x="195" y="130" font-size="17" font-weight="normal" opacity="0.9">一年一次 限时专享</text>
    <text x="183" y="290" font-size="120">99</text><text x="272" y="290" font-size="30">元</text>
    ${lines.map((line, index) => `<text x="195" y="${340 + index * 30}" font-size="18" font-weight="normal">${line}</text>`).join('')}
    ${buttons}</g></svg>`;

/**
 * The two lines under the price stand at y 340 and 370. The first button ends at 536 and the
 * second begins at 697, which leaves room for the texts at 575 and 605.
 */
const forAll = salePage(
  ['短信报价会员6个月', '钢厂调价第一时间送达手机'],
  saleButton(511, '199元 会员加好礼 抢购', '#FFE9B8', '#D02A1E') +
    `<text x="195" y="575" font-size="16" font-weight="normal">任选两个频道，行情、资讯、研报全部畅读</text>
    <text x="195" y="605" font-size="16" font-weight="normal">另赠实物好礼，专员致电登记收货地址</text>` +
    saleButton(722, '99元 短信报价 立即抢购', 'white', '#D02A1E'),
);
/**
 * The single button covers y 556 to 606, just where the other page has its extra texts, so the two
 * cannot be combined as they are.
 */
const forMembers = salePage(
  ['老会员专享 续享6个月', '短信报价，另赠实物好礼'],
  saleButton(581, '99元 立即抢购', '#FFE9B8', '#D02A1E'),
);

/** Before the flash news of a channel. */
const flash = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 55 47.5">
  <rect y="9" width="55" height="30" rx="6" fill="${BLUE}"/>
  <text x="27.5" y="31.5" ${FONT} font-size="21" text-anchor="middle" fill="white">快讯</text></svg>`;

/**
 * Gives back a function, so the table can hold `sign(...)` without an arrow around it; the icon is
 * made only when that function runs.
 */
const sign = (name: keyof typeof glyphs, color: string, tint: string) => () =>
  squarePicture(icon(name, { color, tint }), 60);

/**
 * Keys are file names that may include a folder, such as `auction/quality.png`. Each value must be
 * a function to call, not a drawing already begun.
 */
export const homePictures: Pictures = {
  'dataSpeci.png': () => drawing(boxSign('每日', '必读')),
  'paperFlash.png': () => drawing(boxSign('成品', '快讯')),
  'bottleSale.png': () => drawing(offer),
  'chongfen1.png': () => drawing(forAll),
  'chongfen2.png': () => drawing(forMembers),
  'hotRank.png': sign('flame', '#F4511E', '#FFD9C7'),
  'flashNews.png': () => drawing(flash),
  'viewpoint.png': sign('report', BLUE, '#D6E3FF'),
  'referencePrice.png': sign('quotes', '#F4511E', '#FFD9C7'),
  'elementPrice.png': sign('aperture', BLUE, '#D6E3FF'),
  'auction/quality.png': sign('diamond', '#C79A45', '#FFF0CC'),
  'auction/subscribe.png': sign('star', BLUE, '#D6E3FF'),
  'source0.png': sign('truck', BLUE, '#D6E3FF'),
};
