/*
 * Puts together SVG markup for the personal page, badges, ratings and empty lists, and pairs file
 * names with functions that draw it. The constant scenes become strings while the module loads,
 * but drawing waits until a function of the exported table is called. Icons made of paths go
 * through `outlines` and then `squarePicture`; wider scenes go straight to `drawing`. The
 * attribute strings and colours at the top are shared by many of them, so a change there shows in
 * several files.
 */
import { type GlyphName, glyphs } from '../../src/components/icons/glyphs';
import { BLUE, drawing, outlines, type Pictures, squarePicture } from './shapes';
import { noPortrait } from './states';

const FONT = 'font-family="Noto Sans CJK SC"';
/**
 * Names no stroke colour, so whoever uses it must add `stroke`, or the lines stay invisible. An
 * element inside may override a part, as the eyes of `face` do with a width of 2.6.
 */
const PEN = 'fill="none" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';
const GOLD = '#E0A63A';

/**
 * Sets only a viewBox, without width or height. Coordinates inside count in units of that box, and
 * whatever reaches past its edge is cut off.
 */
const svg = (width: number, height: number, inner: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${inner}</svg>`;

/** What stands for each entry of the personal page. */
const entries: Record<string, { paths: readonly string[]; color: string; tint: string }> = {
  news: {
    paths: ['M6 17V11a6 6 0 0 1 12 0v6l2 2H4z', 'M10 21.5h4', 'M12 3v2'],
    color: '#F2711C',
    tint: '#FFE3D0',
  },
  Collection: { paths: glyphs.star, color: GOLD, tint: '#FFF0CC' },
  browse: { paths: [...glyphs.circle, 'M12 8v4.5l3 2'], color: BLUE, tint: '#D6E3FF' },
  share: {
    paths: [
      'M9 4.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7z',
      'M2.5 20c0-3.5 2.7-5.5 6.5-5.5s6.5 2 6.5 5.5z',
      'M18 8.5v6M15 11.5h6',
    ],
    color: '#13A37F',
    tint: '#CFF2E8',
  },
  pay: {
    paths: ['M4 7h16v12.5H4z', 'M4 7l11-3v3', 'M14.5 11.5H20v4h-5.5z'],
    color: '#EE4B4B',
    tint: '#FFDCDC',
  },
  release: { paths: glyphs.truck, color: BLUE, tint: '#D6E3FF' },
  order: { paths: ['M5 8h14l1 12.5H4z', 'M8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5'], color: '#F2711C', tint: '#FFE3D0' },
  myrelease: { paths: glyphs.compose, color: '#7C5CFC', tint: '#E6DFFF' },
  selfMedia: { paths: glyphs.chat, color: BLUE, tint: '#D6E3FF' },
  statement: { paths: ['M5 3h14v18l-3.5-2-3.5 2-3.5-2L5 21z', 'M8.5 7l3.5 4 3.5-4M12 11v5M9 13h6'], color: GOLD, tint: '#FFF0CC' },
  assets: {
    paths: ['M12 3.5 20 7.5v9l-8 4-8-4v-9z', 'M4 7.5l8 4 8-4', 'M12 11.5v9'],
    color: '#13A37F',
    tint: '#CFF2E8',
  },
  appraise: { paths: glyphs.praise, color: GOLD, tint: '#FFF0CC' },
  Privacy: {
    paths: ['M12 3l7.5 3v5.5c0 4.5-3 7.7-7.5 9.5-4.5-1.8-7.5-5-7.5-9.5V6z', 'M8.5 12l2.5 2.5 4.5-5'],
    color: BLUE,
    tint: '#D6E3FF',
  },
};

/**
 * The key of an entry becomes its file name letter for letter: `Collection` gives
 * `user/Collection.png`, so a change of case changes the file. Taking `paths` out leaves `color`
 * and `tint` in `look`, which go on to `outlines` together with the line width.
 */
const entryPictures: Pictures = Object.fromEntries(
  Object.entries(entries).map(([name, { paths, ...look }]) => [
    `user/${name}.png`,
    () => squarePicture(outlines(paths, { ...look, width: 1.7 }), 87),
  ]),
);

/**
 * The first path is the hub, a circle of radius 3.5 around (12, 12); the second is the toothed rim
 * around the same centre.
 */
const gear = [
  'M12 8.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7z',
  'M10.3 3h3.4l.5 2.6 1.7 1 2.5-.9 1.7 2.9-2 1.8v1.9l2 1.8-1.7 2.9-2.5-.9-1.7 1-.5 2.9h-3.4l-.5-2.9-1.7-1-2.5.9-1.7-2.9 2-1.8v-1.9l-2-1.8 1.7-2.9 2.5.9 1.7-1z',
];

/**
 * The text is centred on x 23, half the width of 46, and a radius of 10 rounds the ends fully. It
 * goes into the markup unescaped, so it must hold no `<` or `&`.
 */
const badge = (text: string, back: string, color: string) =>
  svg(46, 20, `<rect width="46" height="20" rx="10" fill="${back}"/>
    <text x="23" y="14.5" ${FONT} font-size="11.5" font-weight="bold" font-style="italic" text-anchor="middle" fill="${color}">${text}</text>`);

/** Begins in the colour of the bar above it. */
const header = svg(375, 190, `
  <linearGradient id="g" x2="0" y2="1"><stop stop-color="${BLUE}"/><stop offset="1" stop-color="#5E95FF"/></linearGradient>
  <rect width="375" height="190" fill="url(#g)"/><g fill="white">
  <path d="M0 168 60 150l50 12 62-34 52 16 60-42 91 20v68H0z" opacity="0.07"/></g>
  <path d="M0 168 60 150l50 12 62-34 52 16 60-42 91 20" ${PEN} stroke="white" opacity="0.18"/>`);

/**
 * The crown is drawn on a grid of 24 and scaled by 4.3, so it takes about 103 units: from x 48 to
 * 151, clear of the text at 186. Its line grows as well, from 2 to 8.6.
 */
const membership = svg(1372, 182, `
  <linearGradient id="g"><stop stop-color="#2B2F3A"/><stop offset="1" stop-color="#4A4F5E"/></linearGradient>
  <rect width="1372" height="182" rx="24" fill="url(#g)"/>
  <g ${PEN} stroke="#F3D08A" transform="translate(48 40) scale(4.3)"><path d="M3.5 18.5 2.5 7l5.5 4L12 4l4 7 5.5-4-1 11.5z"/></g>
  <g ${FONT} fill="#F9E3B4"><text x="186" y="88" font-size="50" font-weight="bold">泽沃尊贵会员</text>
  <text x="186" y="142" font-size="34" opacity="0.85">行情、报告、预测，随时随地看数据</text></g>`);

/** A round face; its mouth bends up or down. */
const face = (bend: number, color: string, back: string) =>
  squarePicture(
    svg(24, 24, `<circle cx="12" cy="12" r="10.5" fill="${back}"/><g ${PEN} stroke="${color}">
      <path d="M8.5 9.5v.01M15.5 9.5v.01" stroke-width="2.6"/><path d="M7.8 ${15 - bend / 2}q4.2 ${bend * 1.5} 8.4 0"/></g>`),
    90,
  );

/**
 * Called while the table is built, it gives back the function that draws later. One colour serves
 * as line and tint, so the star looks solid.
 */
const star = (color: string) => () => squarePicture(outlines(glyphs.star, { color, tint: color, width: 1 }), 72);

/**
 * The headband is a half circle: its ends lie 17 apart, twice the radius of 8.5. It comes after
 * the head, so it is painted over it.
 */
const specialist = svg(40, 40, `<circle cx="20" cy="20" r="20" fill="#DDE8FF"/>
  <path d="M7 40c0-16 26-16 26 0z" fill="${BLUE}"/><circle cx="20" cy="17" r="7.5" fill="#FFE0C7"/>
  <g fill="none" stroke="#3B4252" stroke-width="2"><path d="M11.5 18v-2a8.5 8.5 0 0 1 17 0v2"/><path d="M28.5 19c0 3-2 5-5 5.5"/></g>`);

/** Says in a picture that a list is empty. */
const emptyList = (name: GlyphName, text = '') => () =>
  drawing(
    svg(220, 190, `<ellipse cx="110" cy="140" rx="80" ry="9" fill="#EEF2F8"/><rect x="58" y="26" width="104" height="108" rx="12" fill="#F5F8FD" stroke="#D3DDEE" stroke-width="2"/>
      <g fill="#DCE7FB" stroke="#9DB6E4" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round" transform="translate(80 48) scale(2.5)">${glyphs[name].map((d) => `<path d="${d}"/>`).join('')}</g>
      <text x="110" y="176" ${FONT} font-size="14" text-anchor="middle" fill="#9AA3B2">${text}</text>`),
  );

/**
 * The circles reach past the edges on purpose of the layout, and only their inner parts show. The
 * id `g` also occurs in other strings here; that works because each is a document of its own, and
 * would clash if two were joined.
 */
const interests = svg(375, 120, `
  <linearGradient id="g"><stop stop-color="${BLUE}"/><stop offset="1" stop-color="#6BA0FF"/></linearGradient>
  <rect width="375" height="120" fill="url(#g)"/><g fill="white" opacity="0.1"><circle cx="325" cy="10" r="70"/><circle cx="40" cy="130" r="60"/></g>`);

/**
 * The entries come first, so a name repeated below would replace theirs. The `replace` for
 * `user_default.png` changes just the first `#DDE3EC` in `noPortrait`, and changes nothing if that
 * colour is gone from it. A bend of -2 starts the mouth at y 16 and pulls it up to a frown; 2
 * starts it at 14 and pulls it down to a smile.
 */
export const accountPictures: Pictures = {
  ...entryPictures,
  'user/set.png': () => squarePicture(outlines(gear, { color: 'white', width: 1.6 }), 72),
  'user/vip.png': () => drawing(badge('VIP', '#FFE3A3', '#8A5A00')),
  'user/unVip.png': () => drawing(badge('VIP', '#DDE3EC', '#8D97A8')),
  'user/userBg.png': () => drawing(header),
  'user/interests.png': () => drawing(interests),
  'discount.png': () => drawing(membership, 1),
  'default_avatar.png': () => drawing(noPortrait, 5),
  'user_default.png': () => drawing(noPortrait.replace('#DDE3EC', '#C9DAFF'), 6),
  'bumanyi1.png': () => face(-2, 'white', '#F2711C'),
  'bumanyi2.png': () => face(-2, 'white', '#C3CAD6'),
  'manyi1.png': () => face(2, 'white', '#C3CAD6'),
  'manyi2.png': () => face(2, 'white', '#F5A623'),
  'xing.png': star('#F5A623'),
  'xing2.png': star('#DDE1E8'),
  'serveguy.png': () => drawing(specialist),
  'noAppraise.png': emptyList('praise'),
  'no_data2.png': emptyList('factory'),
  'default/noCollection.png': emptyList('star', '暂无收藏'),
  'default/noBrowse.png': emptyList('report', '暂无浏览记录'),
  'default/noPayment.png': emptyList('report', '暂无支付订单'),
  'default/noCoupon.png': emptyList('diamond', '暂无优惠券'),
  'default/noMessage.png': emptyList('comment', '暂无消息'),
  'closeModal.png': () => squarePicture(outlines(glyphs.close, { color: '#8F96A3', width: 1.8 }), 60),
};
