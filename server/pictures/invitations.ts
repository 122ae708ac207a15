/*
 * Draws QR codes for invitations and for the customer service. The path is checked first, then
 * codeFor turns an address into an SVG fragment, a frame from drawings goes around it, and sharp
 * makes a JPEG. Each call draws anew.
 */
import createCode from 'qrcode-generator';
import sharp from 'sharp';

import { specialist } from '../users/accounts';
import { FONT } from './drawing';

export const SERVICE_CODE = '/pictures/serviceCode.jpg';

/**
 * The frames rely on this size: the white box of the card is 460 wide and leaves 20 on each side.
 */
const SIDE = 420;
/** Cameras need white around a code. */
const QUIET = 4;

/** A code that leads to an address. */
function codeFor(address: string): string {
  // Type 0 lets the library choose the smallest code that holds the address, so the number of
  // modules is known only after make. With 37 of them a module is 420 / (37 + 8), about 9.3 pixels
  // wide.
  const code = createCode(0, 'M');
  code.addData(address);
  code.make();
  const count = code.getModuleCount();
  let cells = '';
  for (let y = 0; y < count; y++) {
    // isDark takes the row first; swapped, the code would come out mirrored.
    for (let x = 0; x < count; x++) if (code.isDark(y, x)) cells += `M${x} ${y}h1v1h-1z`;
  }
  return `<rect width="${SIDE}" height="${SIDE}" fill="white"/>
    <path transform="scale(${SIDE / (count + 2 * QUIET)}) translate(${QUIET} ${QUIET})" d="${cells}" fill="#111"
      shape-rendering="crispEdges"/>`;
}

const drawings: Record<string, (qr: string, inviteCode: string) => string> = {
  inviteCode: (qr) => `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}">${qr}</svg>`,
  invitation: (qr, inviteCode) => `<svg xmlns="http://www.w3.org/2000/svg" width="750" height="1000">
    <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#47B0FF"/><stop offset="1" stop-color="#2258D8"/></linearGradient></defs>
    <rect width="750" height="1000" fill="url(#sky)"/>
    <g ${FONT} fill="white" text-anchor="middle">
      <text x="375" y="130" font-size="52" font-weight="bold">好友赠送您30天会员</text>
      <text x="375" y="200" font-size="30">废钢行情 · 钢厂调价 · 独家资讯</text>
      <text x="375" y="285" font-size="44" font-weight="bold">邀请码 ${inviteCode}</text>
      <text x="375" y="880" font-size="30">扫码领取，注册即到账</text></g>
    <rect x="145" y="350" width="460" height="460" rx="24" fill="white"/><g transform="translate(165 370)">${qr}</g></svg>`,
};

/** The code of someone's invitation, or the card with it; undefined when the path names neither. */
export function drawInvitation(path: string, origin: string): Promise<Buffer> | undefined {
  // Only ZW and digits pass, so the invite code goes into the address and the SVG without
  // escaping.
  const [, kind, inviteCode] = /^\/pictures\/(inviteCode|invitation)\/(ZW\d+)\.jpg$/.exec(path) ?? [];
  if (!kind) return undefined;
  const qr = codeFor(`${origin}/data2/whistling.html?inviteCode=${inviteCode}`);
  return sharp(Buffer.from(drawings[kind](qr, inviteCode))).jpeg({ quality: 92 }).toBuffer();
}

/** What leads to the customer service; undefined when the path names something else. */
export function drawServiceCode(path: string): Promise<Buffer> | undefined {
  if (path !== SERVICE_CODE) return undefined;
  // Borrows the bare frame, which ignores its second argument.
  return sharp(Buffer.from(drawings.inviteCode(codeFor(`tel:${specialist.tel}`), ''))).jpeg({ quality: 92 }).toBuffer();
}
