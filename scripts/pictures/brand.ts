/*
 * Draws the app's icons, splash and logos. Most are the shared `mark` in other colours, scales and
 * sizes; the start logo and the watermark have markup of their own.
 */
import { BLUE, drawing, mark, type Pictures, squarePicture } from './shapes';

/**
 * Black at an opacity of 0.05 leaves just a faint trace over whatever lies below; the markup
 * paints no background.
 */
const watermark = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 210 127">
  <g fill="none" stroke="#000" stroke-opacity="0.05" stroke-width="7" stroke-linecap="round"
    stroke-linejoin="round"><path d="M35 14h140M35 113h140"/><path d="M52 86 86 51l28 20 44-42"/></g></svg>`;

/** The mark and the name under the ads of the start page. */
const startLogo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 414 112" font-family="Noto Sans CJK SC">
  <g fill="none" stroke="${BLUE}" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round">
    <path d="M118 34h46M118 78h46"/><path d="M125 67 135 56l8 6 12-14"/></g>
  <text x="182" y="60" font-size="30" font-weight="bold" fill="#202020">泽沃资讯</text>
  <text x="183" y="81" font-size="12.5" fill="#808080">废钢与金属行情每日必读</text></svg>`;

/**
 * `mark` gets no `back` for the icon's foreground and the splash, so these two ask for no ground
 * colour. The foreground also takes the smallest scale, 0.5 against 0.75 for the full icon, which
 * leaves more room around it.
 */
export const brandPictures: Pictures = {
  'app/icon.png': () => squarePicture(mark({ color: 'white', back: BLUE, scale: 0.75 }), 1024),
  'app/icon-foreground.png': () => squarePicture(mark({ color: 'white', scale: 0.5 }), 1024),
  'app/splash.png': () => squarePicture(mark({ color: BLUE, scale: 0.9 }), 512),
  'app/favicon.png': () => squarePicture(mark({ color: 'white', back: BLUE, scale: 0.8 }), 64),
  'app/logo.png': () => squarePicture(mark({ color: 'white', back: BLUE, scale: 0.75 }), 210),
  'module/logo_white.png': () => squarePicture(mark({ color: BLUE, back: 'white', scale: 0.75 }), 108),
  'other/start_logo.png': () => drawing(startLogo),
  'logo_watermark.png': () => drawing(watermark),
};
