/*
 * Draws the pictures for buying a membership: a payment icon, a banner on discounts and two tall
 * heads that list the benefits. The heads share one template and differ only in the colours passed
 * in, so a change to their layout shows in both. The rest goes straight from SVG text to drawing
 * when a picture is asked for.
 */
import { drawing, icon, type Pictures } from './shapes';

/** A sheen of gold or silver with a card on it, as wide as a phone without its margins. */
const memberHead = (from: string, to: string, card: [string, string], ink: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 345 400">
  <defs>
    <linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <linearGradient id="card" x2="1" y2="1"><stop stop-color="${card[0]}"/><stop offset="1" stop-color="${card[1]}"/></linearGradient>
  </defs>
  <rect width="345" height="400" rx="14" fill="url(#ground)"/>
  <rect x="0" y="0" width="345" height="96" rx="14" fill="url(#card)"/>
  <g font-family="Noto Sans CJK SC" fill="${ink}">
    <text x="172" y="142" font-size="19" font-weight="bold" text-anchor="middle">会员尊享权益</text>
    ${BENEFITS.map(([name, hint], at) => {
      const x = at % 2 ? 182 : 22;
      const y = 166 + Math.floor(at / 2) * 74;
      return `<rect x="${x}" y="${y}" width="142" height="62" rx="8" fill="white" fill-opacity=".09"/>
        <text x="${x + 14}" y="${y + 27}" font-size="14" font-weight="bold">${name}</text>
        <text x="${x + 14}" y="${y + 47}" font-size="11" opacity=".75">${hint}</text>`;
    }).join('')}
  </g></svg>`;

/**
 * Stands below memberHead, which works because that function first reads it when a picture is
 * drawn, after the module has loaded. Two columns fill row by row: entry 3 sits at x = 182, y =
 * 166 + 74 = 240. The sixth ends at y = 376 of 400, so a seventh would need a taller picture.
 */
const BENEFITS = [
  ['全部行情', '基地、钢厂实时报价'],
  ['历史走势', '两年价格随时查询'],
  ['会员资讯', '早评、周评与调价'],
  ['价格导出', '凭证下载，对账方便'],
  ['专属客服', '一对一解答'],
  ['语音播报', '开车也能听行情'],
];

/**
 * The discounts for two and three years are written into the picture, so it must be redrawn when
 * they change.
 */
const banner = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 345 85">
  <defs><linearGradient id="gold" x2="1"><stop stop-color="#F6DDA6"/><stop offset="1" stop-color="#E2B565"/></linearGradient></defs>
  <rect width="345" height="85" rx="10" fill="url(#gold)"/>
  <path d="M208 66l26-18 22 9 34-32 26 8" fill="none" stroke="#8A5A17" stroke-opacity=".35" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
  <g font-family="Noto Sans CJK SC" fill="#5A3A0E"><text x="20" y="39" font-size="18" font-weight="bold">买得越久 省得越多</text>
  <text x="20" y="62" font-size="12">两年九折 · 三年八折</text></g></svg>`;

export const paymentPictures: Pictures = {
  'wxpay.png': () => drawing(icon('chat', { color: 'white', scale: 0.7, back: '#07C160' }), 5),
  'purchase/member_head.png': () => drawing(memberHead('#4A3B20', '#2B2416', ['#F3D79B', '#D9A850'], '#F6DDA6')),
  'purchase/visitor_head.png': () => drawing(memberHead('#3D4250', '#23262E', ['#E3E7EF', '#A9B2C3'], '#E3E7EF')),
  'purchase/banner.png': () => drawing(banner),
};
