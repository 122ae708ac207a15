/*
 * Draws two kinds of maps. Province maps are grids of buttons shaded by value: `provinceMap` makes
 * such a page from a function that finds the value of one province, and `priceMap` and `arrivalIn`
 * supply those functions for prices and scrap arrivals. A tap posts the province's message to the
 * app. Prices depend on the session, as a user without the right sees a placeholder. The place map
 * is an invented street plan in SVG, worked out from the coordinates alone.
 */
import { type Product, productsBy } from '../data/commodities';
import { CLOSED, quoteOf } from '../data/prices';
import { arrivals, latestOf } from '../data/series';
import type { Session } from '../http/session';
import { maySeePrice } from '../memberships/prices';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

/** The column and row of each province in a grid of squares, about where they lie. */
const PLACES: Record<string, [column: number, row: number]> = {
  黑龙江: [7, 0], 内蒙古: [5, 1], 吉林: [7, 1], 新疆: [0, 1], 甘肃: [2, 2], 宁夏: [3, 2], 北京: [5, 2], 天津: [6, 2],
  辽宁: [7, 2], 青海: [1, 3], 陕西: [3, 3], 山西: [4, 3], 河北: [5, 3], 山东: [6, 3], 西藏: [0, 4], 四川: [2, 4],
  重庆: [3, 4], 河南: [4, 4], 安徽: [5, 4], 江苏: [6, 4], 上海: [7, 4], 贵州: [3, 5], 湖北: [4, 5], 江西: [5, 5],
  浙江: [6, 5], 云南: [2, 6], 广西: [3, 6], 湖南: [4, 6], 广东: [5, 6], 福建: [6, 6], 海南: [4, 7],
};

/**
 * Eight equal columns match the column numbers 0 to 7 in PLACES; a province further right would
 * need another one.
 */
const GRID = `
  .map { display: grid; grid-template-columns: repeat(8, minmax(0, 1fr)); gap: 3px }
  .map button { margin: 0; padding: 0; aspect-ratio: .86; border-radius: 5px; font-size: min(11px, 2.9vw); line-height: 1.35 }
  .map button:disabled { background: #c9ced8 }
  .map b { display: block; font-size: min(12px, 3.2vw) }`;

/** Fills a frame that does not scroll. */
const FRAMED = `body { padding: 6px; background: white }
  .map { height: calc(100vh - 12px); grid-template-rows: repeat(8, minmax(0, 1fr)) }
  .map button { aspect-ratio: auto; font-size: 2.6vw; line-height: 1.25 } .map b { font-size: 2.9vw }`;

/**
 * What a province map needs to know about one square; a province without data has no `Value` at
 * all.
 */
type Value = {
  value: number;
  /** What a tap posts. */
  message: string;
  /** The user may not see the value. */
  isClosed?: boolean;
};

const HINT = `<p class="quiet">${CLOSED} 开通会员后即可查看</p>`;

/** The value of each province, the higher the darker: on a page of its own, or in a screen that tells what it shows. */
const provinceMap =
  (title: string, unit: string, valueIn: (province: string, session: Session) => Value | undefined, isFramed = false): Page =>
  (query, session) => {
    // All values are gathered before anything is drawn, because each shade depends on the lowest
    // and highest. CSS counts grid lines from 1, so 江苏 at [6, 4] is placed at "5 / 7".
    const squares = Object.entries(PLACES).map(([province, [column, row]]) => ({
      province,
      place: `${row + 1} / ${column + 1}`,
      found: valueIn(province, session),
    }));
    // flatMap drops the empty arrays, which leaves out provinces without data and closed ones. A
    // value of 0 stays, since the test is on the entry and not on its number.
    const values = squares.flatMap(({ found }) => (found && !found.isClosed ? found.value : []));
    const lowest = Math.min(...values);
    // When all values are equal the range would be 0 and the division NaN, so 1 takes its place.
    // With no visible values the range is infinite, but then shadeOf never uses it.
    const range = Math.max(...values) - lowest || 1;
    // Lightness runs from 62% for the lowest to 28% for the highest. Between 2400 and 2600, a
    // value of 2500 lies halfway and gets 62 - 17 = 45%. Closed squares all have the lightest
    // shade, so their colour doesn't hint at the price.
    const shadeOf = ({ value, isClosed }: Value) => (isClosed ? 62 : 62 - Math.round(((value - lowest) / range) * 34));
    // A province without data stays in the grid as a disabled button with a dash. It has no
    // `data-message`, so the script gives it no click handler.
    const square = ({ province, place, found }: (typeof squares)[number]) =>
      found
        ? `<button data-message="${found.message}" style="grid-area: ${place};
            background: hsl(219, 70%, ${shadeOf(found)}%)">${province}<b>${found.isClosed ? CLOSED : found.value}</b></button>`
        : `<button disabled style="grid-area: ${place}">${province}<b>-</b></button>`;
    // One closed square is enough for the hint about membership.
    const hint = squares.some(({ found }) => found?.isClosed) ? HINT : '';
    const map = `<div class="map">${squares.map(square).join('')}</div>${hint}`;
    // A framed map leaves out heading and unit, so the screen around it has to show them.
    return layout({
      title,
      query,
      style: GRID + (isFramed ? FRAMED : ''),
      body: isFramed
        ? map
        : `<div class="card"><h1>今日${title}</h1><p class="quiet">单位：${unit}　点击地区查看</p>${map}</div>`,
      script: `document.querySelectorAll('[data-message]').forEach(function (button) {
        button.onclick = function () { window.postMessage(button.dataset.message); };
      });`,
    });
  };

/** The price of a variety in each province; a tapped one is posted as `message` says. */
const priceMap = (title: string, varietyId: number, message: (province: string, product: Product) => string): Page =>
  provinceMap(title, '元/吨', (province, session) => {
    // Only the first product found stands for the province; with none, the undefined result makes
    // the square disabled.
    const [product] = productsBy({ varietyId, province });
    // A closed square still carries its message, so a tap on it is posted as well.
    return product && { value: quoteOf(product).price, message: message(province, product), isClosed: !maySeePrice(product, session) };
  });

const arrivalIn = (province: string) => {
  // The area must equal the province's name in PLACES exactly. No entry is marked closed here, so
  // arrivals are shown whatever the session.
  const series = arrivals.find(({ area }) => area === province);
  return series && { value: latestOf(series).value, message: province };
};
const arrivalsMap = provinceMap('废钢到货', '吨', arrivalIn, true);

/**
 * Variety ids by which productsBy finds the products.
 */
const SCRAP_STEEL = 1716;
const REBAR = 112;
const CARDBOARD = 981;

/**
 * Posts province and product id, such as "江苏,25" for a product with the id 25, where the maps of
 * areaMap post the province alone.
 */
const standardMap = priceMap('废钢基准价', SCRAP_STEEL, (province, { id }) => `${province},${id}`);
const areaMap = (title: string, varietyId: number) => priceMap(title, varietyId, (province) => province);
const scrapMap = areaMap('重废价格', SCRAP_STEEL);

/** A street map around a spot; the same spot always gives the same streets. */
const placeMap: Page = (query) => {
  // A missing or unreadable coordinate counts as 0.
  const lat = Number(query.get('lat')) || 0;
  const lng = Number(query.get('lng')) || 0;
  // Streets lie 0.004 degrees apart, which at this scale is 96 units of the drawing.
  const spacing = 0.004;
  const scale = 24000;
  // Nine streets, four on each side of the one nearest the centre, reach past the edges of the
  // view box, which is 520 units wide.
  const lines = (centre: number, draw: (offset: number, street: number) => string) =>
    Array.from({ length: 9 }, (_, index) => {
      // Streets are numbered from coordinate 0 and not from the centre, so a street keeps its
      // number when the centre moves. Around 121.4 the nearest is 30350 and the first drawn is
      // 30346, at -384.
      const street = Math.round(centre / spacing) + index - 4;
      return draw((street * spacing - centre) * scale, street);
    }).join('');
  // Every third street is a wide one; as this goes by the number, it stays wide on neighbouring
  // maps.
  const width = (street: number) => (street % 3 === 0 ? 13 : 6);
  const streets =
    lines(lng, (x, street) => `<path d="M${x} -300V300" stroke-width="${width(street)}"/>`) +
    lines(lat, (y, street) => `<path d="M-400 ${-y}H400" stroke-width="${width(street)}"/>`);
  // An empty or missing title gives the general heading and no card over the map.
  const name = query.get('title');
  return layout({
    title: name || '地图',
    query,
    style: `html, body { height: 100%; padding: 0 } svg { display: block; width: 100%; height: 100% }
      #place { position: absolute; left: 16px; right: 16px; bottom: 16px }`,
    body: `${name ? `<div id="place" class="card">${escapeHtml(name)}</div>` : ''}<svg viewBox="-260 -195 520 390" preserveAspectRatio="xMidYMid slice" role="img" aria-label="地图">
      <rect x="-400" y="-300" width="800" height="600" fill="#eef1ea"/>
      <g stroke="white" fill="none">${streets}</g>
      <path d="M-400 ${150 - lat * 40 % 60}Q0 60 400 130V190Q0 120 -400 210z" fill="#b9d7ee"/>
      <path d="M0 0c-9-14-16-20-16-30a16 16 0 0 1 32 0c0 10-7 16-16 30z" fill="#ff5a4d"/>
      <circle cy="-30" r="6" fill="white"/></svg>`,
  });
};

export const mapPages: Record<string, Page> = {
  '/map/zvduvavav_standard_map.jsp': standardMap,
  '/map/zvduvavav_map.jsp': scrapMap,
  '/data2/map/zvduvavav_map.jsp': scrapMap,
  '/map/zvjiancai_map.jsp': areaMap('螺纹钢价格', REBAR),
  '/map/zvfeizhi_map.jsp': areaMap('废黄板纸价格', CARDBOARD),
  '/map/place.do': placeMap,
  '/map/arrivals.html': arrivalsMap,
};
