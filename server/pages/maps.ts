import type { Page } from './index';
import { layout } from './layout';

/** Provinces in a grid of squares, about where they lie, with the day's base price of heavy scrap. */
const PROVINCES: [name: string, column: number, row: number, price: number][] = [
  ['黑龙江', 7, 0, 2180], ['内蒙古', 5, 1, 2210], ['吉林', 7, 1, 2230], ['新疆', 0, 1, 2050],
  ['甘肃', 2, 2, 2140], ['宁夏', 3, 2, 2160], ['北京', 5, 2, 2330], ['天津', 6, 2, 2350],
  ['辽宁', 7, 2, 2290], ['青海', 1, 3, 2080], ['陕西', 3, 3, 2240], ['山西', 4, 3, 2280],
  ['河北', 5, 3, 2390], ['山东', 6, 3, 2420], ['西藏', 0, 4, 1980], ['四川', 2, 4, 2260],
  ['重庆', 3, 4, 2270], ['河南', 4, 4, 2360], ['安徽', 5, 4, 2410], ['江苏', 6, 4, 2450],
  ['上海', 7, 4, 2470], ['贵州', 3, 5, 2200], ['湖北', 4, 5, 2340], ['江西', 5, 5, 2350],
  ['浙江', 6, 5, 2440], ['云南', 2, 6, 2190], ['广西', 3, 6, 2250], ['湖南', 4, 6, 2320],
  ['广东', 5, 6, 2400], ['福建', 6, 6, 2380], ['海南', 4, 7, 2210],
];

const GRID = `
  .map { display: grid; grid-template-columns: repeat(8, 1fr); gap: 3px }
  .map button { margin: 0; padding: 0; aspect-ratio: .86; border-radius: 5px; font-size: 11px; line-height: 1.35 }
  .map b { display: block; font-size: 12px }`;

/** The price map; a tapped province is posted as `message` says. */
const priceMap =
  (title: string, message: (name: string, id: number) => string): Page =>
  (query) =>
    layout({
      title,
      query,
      style: GRID,
      body: `<div class="card"><h1>今日重废基准价</h1><p class="quiet">单位：元/吨　点击地区查看</p>
        <div class="map">${PROVINCES.map(([name, column, row, price], index) => {
          const depth = 62 - Math.round((price - 1980) / 14);
          return `<button data-message="${message(name, index + 1)}" style="grid-area: ${row + 1} / ${column + 1};
            background: hsl(219, 70%, ${depth}%)">${name}<b>${price}</b></button>`;
        }).join('')}</div></div>`,
      script: `document.querySelectorAll('[data-message]').forEach(function (button) {
        button.onclick = function () { window.postMessage(button.dataset.message); };
      });`,
    });

const standardMap = priceMap('废钢基准价', (name, id) => `${name},${id}`);
const areaMap = priceMap('废钢价格地图', (name) => name);

/** A street map around a spot; the same spot always gives the same streets. */
const placeMap: Page = (query) => {
  const lat = Number(query.get('lat')) || 0;
  const lng = Number(query.get('lng')) || 0;
  const spacing = 0.004;
  const scale = 24000;
  const lines = (centre: number, draw: (offset: number, street: number) => string) =>
    Array.from({ length: 9 }, (_, index) => {
      const street = Math.round(centre / spacing) + index - 4;
      return draw((street * spacing - centre) * scale, street);
    }).join('');
  const width = (street: number) => (street % 3 === 0 ? 13 : 6);
  const streets =
    lines(lng, (x, street) => `<path d="M${x} -300V300" stroke-width="${width(street)}"/>`) +
    lines(lat, (y, street) => `<path d="M-400 ${-y}H400" stroke-width="${width(street)}"/>`);
  return layout({
    title: '地图',
    query,
    style: 'html, body { height: 100%; padding: 0 } svg { display: block; width: 100%; height: 100% }',
    body: `<svg viewBox="-260 -195 520 390" preserveAspectRatio="xMidYMid slice" role="img" aria-label="地图">
      <rect x="-400" y="-300" width="800" height="600" fill="#eef1ea"/>
      <g stroke="white" fill="none">${streets}</g>
      <path d="M-400 ${150 - lat * 40 % 60}Q0 60 400 130V190Q0 120 -400 210z" fill="#b9d7ee"/>
      <path d="M0 0c-9-14-16-20-16-30a16 16 0 0 1 32 0c0 10-7 16-16 30z" fill="#ff5a4d"/>
      <circle cy="-30" r="6" fill="white"/></svg>`,
  });
};

export const mapPages: Record<string, Page> = {
  '/map/zvduvavav_standard_map.jsp': standardMap,
  '/map/zvduvavav_map.jsp': areaMap,
  '/data2/map/zvduvavav_map.jsp': areaMap,
  '/map/place.do': placeMap,
};
