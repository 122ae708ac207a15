/*
 * Draws the pictures that go with inviting friends as SVG text and turns them into PNG data on
 * request. The drawings are put together once as the module loads, from shared strings for font
 * and gradient, and the map at the end hands them to drawing with a pixel density for each. The
 * words are part of the pictures, so a change to the 30 days they promise means drawing them anew.
 */
import { drawing, type Pictures } from './shapes';

/**
 * The machine that draws needs this font, else another face with other widths takes its place.
 */
const FONT = 'font-family="Noto Sans CJK SC"';
const GOLD = '<linearGradient id="gold" x2="1" y2="1"><stop stop-color="#FBE7B2"/><stop offset="1" stop-color="#DDA84A"/></linearGradient>';

/**
 * Places come from the index, not from chance, so every run gives the same picture. In the banner,
 * piece 5 lands at x = 485 % 375 = 110 and y = 305 % 120 = 65, with opacity 0.25 + 0.15 = 0.4,
 * turned by 185 degrees about its own corner.
 */
const confetti = (width: number, height: number, count: number, color: string) =>
  Array.from({ length: count }, (_, at) => {
    const [x, y] = [(at * 97) % width, (at * 61) % height];
    return `<rect x="${x}" y="${y}" width="5" height="9" rx="1.5" fill="${color}" opacity="${0.25 + (at % 4) * 0.15}" transform="rotate(${at * 37} ${x} ${y})"/>`;
  }).join('');

const banner = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 147"><defs>${GOLD}
  <linearGradient id="night" x2="0" y2="1"><stop stop-color="#000"/><stop offset="1" stop-color="#39406E"/></linearGradient></defs>
  <rect width="375" height="147" fill="url(#night)"/>${confetti(375, 120, 26, '#F6D58A')}
  <text x="187" y="66" ${FONT} font-size="34" font-weight="bold" text-anchor="middle" fill="url(#gold)">邀好友 赢会员</text>
  <text x="187" y="98" ${FONT} font-size="15" text-anchor="middle" fill="#F6DDA6">每邀一位好友订阅 得30天会员</text></svg>`;

/**
 * A rounded box 20 units high whose lower edge runs to a point at y = 24; at 4 pixels a unit it
 * comes out 120 by 96.
 */
const badge = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 24"><defs>${GOLD}</defs>
  <path d="M4 0h22a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4h-7l-4 4-4-4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z" fill="url(#gold)"/></svg>`;

const sky = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 300">
  <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#2278FF"/><stop offset="1" stop-color="#6FC0FF"/></linearGradient></defs>
  <rect width="375" height="300" fill="url(#sky)"/><g fill="white" opacity=".1"><circle cx="330" cy="40" r="90"/><circle cx="30" cy="220" r="70"/></g></svg>`;

/** All of it stands in the middle 300 points, since narrow phones cut its sides. */
const card = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 500">
  <defs><linearGradient id="blue" x2="0" y2="1"><stop stop-color="#1E5FE0"/><stop offset="1" stop-color="#3F93FF"/></linearGradient></defs>
  <rect x="50" y="10" width="300" height="480" rx="18" fill="url(#blue)"/>
  <g ${FONT} fill="white" text-anchor="middle"><text x="200" y="66" font-size="20">我的邀请码</text>
  <text x="200" y="168" font-size="15">好友扫码注册，得30天会员</text></g>
  <rect x="85" y="190" width="230" height="230" rx="12" fill="white"/>
  <text x="200" y="456" ${FONT} font-size="14" text-anchor="middle" fill="#DCE9FF">泽沃资讯</text></svg>`;

export const invitationPictures: Pictures = {
  'bg_invite.png': () => drawing(banner),
  'bg_days.png': () => drawing(badge, 4),
  'invitaBg.png': () => drawing(sky, 2),
  'QRcodeBg.png': () => drawing(card, 2),
};
