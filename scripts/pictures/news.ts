/*
 * Draws the wide heading picture for pig iron news, with ten ingots piled in rows of four, three,
 * two and one, where each row starts 68 units further right, half the step of 136 between
 * neighbours, and lies 62 higher.
 */
import { drawing, type Pictures } from './shapes';

/** Stands over the news of pig iron: ingots before a furnace's glow. */
const pigIron = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1500 502" width="1500" height="502">
  <linearGradient id="g" x2="1"><stop stop-color="#1D2A4D"/><stop offset="1" stop-color="#7A2E1B"/></linearGradient>
  <radialGradient id="f" cx="0.5" cy="0.6"><stop stop-color="#FFB357"/><stop offset="1" stop-color="#FF6A2B" stop-opacity="0"/></radialGradient>
  <rect width="1500" height="502" fill="url(#g)"/><ellipse cx="1160" cy="330" rx="420" ry="300" fill="url(#f)"/>
  <g fill="#20242E" stroke="#FFB357" stroke-opacity="0.5" stroke-width="4">
    ${[0, 1, 2, 3].flatMap((row) => Array.from({ length: 4 - row }, (_, at) => `<path d="M${890 + row * 68 + at * 136} ${430 - row * 62}h124l-16-54h-92z"/>`)).join('')}</g>
  <g font-family="Noto Sans CJK SC" fill="white"><text x="110" y="240" font-size="104" font-weight="bold">生铁资讯</text>
  <text x="114" y="320" font-size="44" opacity="0.8">铁厂报价 · 招标采购 · 市场分析</text></g></svg>`;

/**
 * At 0.6 pixels a unit the 1500 by 502 drawing comes out about 900 by 301.
 */
export const newsPictures: Pictures = {
  'news/pig_iron.png': () => drawing(pigIron, 0.6),
};
