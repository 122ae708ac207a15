/*
 * Draws the pictures around paid reports and price forecasts: a logo, signs that a payment went
 * through, and two pictures that offer the forecast. Those two share forecastLines, whose solid
 * line of past prices ends at the very point where the dashed forecast begins, moved and scaled as
 * a whole by its arguments. In the closed forecast the order of layers counts: the lines are
 * blurred and veiled in white first, and the words and button come after, so they stay sharp.
 */
import { BLUE, drawing, type Pictures } from './shapes';

const FONT = 'font-family="Noto Sans CJK SC"';

/** The name in the bar of what was paid for. */
const reportLogo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 127 18">
  <g fill="none" stroke="white" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">
    <path d="M2 2.5h15M2 15.5h15"/><path d="M4 12 7.5 8l2.5 2 4-4.5"/></g>
  <text x="24" y="14.5" ${FONT} font-size="16" font-weight="bold" fill="white">泽沃研究报告</text></svg>`;

/**
 * Goes into a drawing as it stands, and shapes there refer to it by its id. The gradient spans the
 * box of the shape it fills, so a small circle and a wide lock both show the full run from light
 * to dark.
 */
const GOLD = `<linearGradient id="gold" x2="1" y2="1"><stop stop-color="#EBC679"/><stop offset="1" stop-color="#C48F2F"/></linearGradient>`;

const paid = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 139 30">${GOLD}
  <circle cx="18" cy="15" r="11" fill="url(#gold)"/>
  <path d="M12.5 15.5l4 4 7-8" fill="none" stroke="white" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
  <text x="37" y="23" ${FONT} font-size="22" font-weight="bold" fill="#7A5410">支付成功</text></svg>`;

/**
 * The shackle is drawn before the body, which covers the foot of its left leg at y = 40. Its right
 * end stops in the air at (85, 18), and this makes the lock look open.
 */
const openedLock = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 139 87">${GOLD}
  <ellipse cx="69.5" cy="80" rx="44" ry="5" fill="#F4EAD2"/>
  <path d="M53 40V26a17 17 0 0 1 32-8" fill="none" stroke="#C9CED8" stroke-width="7" stroke-linecap="round"/>
  <rect x="42" y="38" width="55" height="40" rx="7" fill="url(#gold)"/>
  <circle cx="69.5" cy="54" r="5.5" fill="white"/><rect x="67" y="56" width="5" height="12" rx="2.5" fill="white"/>
  <path d="M22 34h8M26 30v8M108 24h8M112 20v8" stroke="#EBC679" stroke-width="2.5" stroke-linecap="round"/></svg>`;

/** A line of prices that turns into a forecast, from a corner on. */
const forecastLines = (x: number, y: number, scale: number) => `<g fill="none" stroke-width="3" stroke-linejoin="round"
    stroke-linecap="round" transform="translate(${x} ${y}) scale(${scale})">
    <path d="M0 70 25 48 50 60 75 34 100 42 125 22 150 36 175 26 200 40" stroke="#5470C6"/>
    <path d="M200 40 225 30 250 16 275 20 300 2" stroke="#91CC75" stroke-dasharray="8 7"/></g>`;

/** Stands in place of a forecast that was not bought; the screen makes its button work. */
const forecastClosed = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 180">
  <filter id="blur"><feGaussianBlur stdDeviation="2.6"/></filter>
  <rect width="390" height="180" fill="#F5F8FF"/>
  <g filter="url(#blur)"><path d="M20 40h350M20 75h350M20 110h350M20 145h350" stroke="#DCE4F5"/>${forecastLines(40, 55, 1.02)}</g>
  <rect width="390" height="180" fill="white" opacity="0.45"/>
  <text x="195" y="56" ${FONT} font-size="17" font-weight="bold" text-anchor="middle" fill="#25314D">开通价格预测 查看未来走势</text>
  <rect x="58.5" y="76" width="273" height="54" rx="27" fill="${BLUE}"/>
  <text x="195" y="110" ${FONT} font-size="19" font-weight="bold" text-anchor="middle" fill="white">立即购买</text></svg>`;

/**
 * The order here gives the printed numbers 1 to 3 and the places: the third card starts at y = 350
 * + 192 = 542 and ends at 622, leaving 138 units free at the foot. A fourth would leave only 42.
 * SVG text does not wrap, so the second string must fit in the 276 units right of x = 66, about 21
 * full-width characters at size 13.
 */
const reasons = [
  ['周度、月度双频预测', '提前看清未来四周与三个月的价格方向'],
  ['影响因素一目了然', '供应、需求、成本、期货，权重逐项公开'],
  ['研究员同步评述', '模型结论结合一线调研，买卖更有依据'],
];

/** Presents the forecasts over a whole screen; its foot stays free for the button. */
const forecastOffer = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 760">
  <linearGradient id="ground" x2="0" y2="1"><stop stop-color="#FFF3D2"/><stop offset="1" stop-color="#F3CF86"/></linearGradient>
  <rect width="390" height="760" fill="url(#ground)"/>
  <circle cx="350" cy="60" r="130" fill="white" opacity="0.3"/>
  <g ${FONT} fill="#392902"><text x="30" y="84" font-size="34" font-weight="bold">AI 价格预测</text>
    <text x="30" y="116" font-size="16">抢先预见市场行情，把握买卖时机</text></g>
  <rect x="24" y="146" width="342" height="180" rx="14" fill="white"/>
  <path d="M44 186h302M44 226h302M44 266h302" stroke="#EEF1F6"/>${forecastLines(46, 186, 1)}
  <g ${FONT} font-size="12" fill="#808080"><text x="46" y="310">历史真实值</text><text x="282" y="310">AI预测值</text></g>
  ${reasons
    .map(
      ([title, line], index) => `<g transform="translate(24 ${350 + index * 96})">
    <rect width="342" height="80" rx="12" fill="white" opacity="0.75"/>
    <circle cx="36" cy="40" r="17" fill="#392902"/>
    <g ${FONT}><text x="36" y="46" font-size="17" font-weight="bold" text-anchor="middle" fill="#FFE3A3">${index + 1}</text>
      <text x="66" y="35" font-size="17" font-weight="bold" fill="#392902">${title}</text>
      <text x="66" y="58" font-size="13" fill="#7A5D22">${line}</text></g></g>`,
    )
    .join('')}</svg>`;

/**
 * The button in forecast_closed.png is only paint, from 58.5 to 331.5 across and 76 to 130 down in
 * a drawing of 390 by 180. If it moves, the area that the screen makes pressable has to move with
 * it.
 */
export const vipPictures: Pictures = {
  'vip/report_logo.png': () => drawing(reportLogo),
  'vip/paid.png': () => drawing(paid),
  'vip/opened_lock.png': () => drawing(openedLock),
  'vip/forecast_closed.png': () => drawing(forecastClosed),
  'vip/forecast_offer.png': () => drawing(forecastOffer, 2),
};
