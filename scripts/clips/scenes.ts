import { chance } from '../../server/data/chance';

/** One moment of a film: `time` runs from 0 to 1, and the end leads over into the beginning. */
export type Scene = { width: number; height: number; draw(time: number): string };

const TALL = { width: 360, height: 640 };
const WIDE = { width: 640, height: 360 };

const TURN = Math.PI * 2;
/** There and back again, from 0 to 1. */
const sway = (time: number) => (1 - Math.cos(time * TURN)) / 2;
const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;

const sky = ({ width, height }: typeof TALL, top: string, bottom: string) =>
  `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/>
    <stop offset="1" stop-color="${bottom}"/></linearGradient></defs>${rect(0, 0, width, height, 'url(#sky)')}`;

/** Pieces of scrap in a heap that stands on `ground` around `middle`. */
function heap(seed: number, middle: number, ground: number, wide: number, tall: number, hue = 18): string {
  const next = chance(seed);
  return Array.from({ length: 90 }, () => {
    const off = next() * 2 - 1;
    const x = middle + (off * wide) / 2;
    const y = ground - next() * tall * (1 - Math.abs(off));
    const fill = next() > 0.4 ? `hsl(${hue},42%,${26 + next() * 26}%)` : `hsl(210,9%,${36 + next() * 30}%)`;
    return rect(x - 16, y - 8, 20 + next() * 26, 7 + next() * 12, fill, `transform="rotate(${next() * 180} ${x} ${y})"`);
  }).join('');
}

const wheel = (x: number, y: number, radius: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><circle r="${radius}" fill="#23262b"/>
    <circle r="${radius * 0.5}" fill="#9aa3ad"/><path d="M0 ${-radius * 0.5}V${radius * 0.5}" stroke="#4b525a" stroke-width="3"/></g>`;

const sparks = (time: number, x: number, y: number, count: number, reach: number) => {
  const next = chance(5);
  return Array.from({ length: count }, () => {
    const age = (time * 2 + next()) % 1;
    const way = (next() - 0.5) * 2;
    const left = x + way * reach * age;
    const top = y - reach * age * next() * 1.6 + reach * age * age;
    return `<circle cx="${left}" cy="${top}" r="${4 * (1 - age)}" fill="#ffd873"/>`;
  }).join('');
};

/** A crane lifts scrap off a heap with its magnet. */
const crane: Scene = {
  ...TALL,
  draw(time) {
    const x = 110 + sway(time) * 150;
    const y = 250 + sway(time * 2) * 130;
    return `${sky(TALL, '#7fb2dd', '#f0d9b8')}${rect(0, 500, 360, 140, '#6d6a66')}${rect(0, 90, 360, 16, '#e0a21b')}
      ${rect(22, 90, 14, 420, '#c98f12')}${rect(324, 90, 14, 420, '#c98f12')}${rect(x - 22, 82, 44, 32, '#394454')}
      <path d="M${x} 110V${y}" stroke="#23262b" stroke-width="5"/>${heap(3, x, y + 58, 90, 44)}
      <ellipse cx="${x}" cy="${y + 6}" rx="46" ry="13" fill="#c0392b"/>${heap(1, 180, 560, 360, 200)}`;
  },
};

/** A loaded lorry drives over the scales. */
const scales: Scene = {
  ...TALL,
  draw(time) {
    const x = -330 + time * 720;
    const weight = x > -150 && x < 190 ? '48.62 t' : '00.00 t';
    const turn = time * 720;
    return `${sky(TALL, '#9cc3e4', '#f3ead8')}${rect(0, 200, 360, 240, '#c8cdd3')}${rect(30, 230, 90, 70, '#5f7e9c')}
      ${rect(0, 430, 360, 210, '#75716c')}${rect(30, 448, 300, 20, '#e5b434')}${rect(195, 215, 140, 62, '#14181d')}
      <text x="265" y="258" font-family="monospace" font-size="30" text-anchor="middle" fill="#ff5a3c">${weight}</text>
      <g transform="translate(${x} 0)">${heap(7, 100, 365, 190, 80)}${rect(0, 355, 205, 62, '#2f6fb2')}
        ${rect(212, 325, 70, 92, '#e8eaed')}${rect(245, 338, 32, 34, '#4b6a86')}
        ${[35, 75, 170, 250].map((at) => wheel(at, 428, 20, turn)).join('')}</g>`;
  },
};

/** Steel runs out of a ladle. */
const furnace: Scene = {
  ...TALL,
  draw(time) {
    const glow = 0.75 + 0.25 * Math.sin(time * TURN * 3);
    return `${sky(TALL, '#1c1f27', '#51301f')}${rect(0, 70, 360, 22, '#3b414c')}
      <path d="M90 92V180M210 92V180" stroke="#565e6b" stroke-width="9"/>
      <path d="M62 180h176l-26 160H92z" fill="#565e6b"/><ellipse cx="150" cy="182" rx="88" ry="15" fill="#ffb347"/>
      <path d="M232 188q44 20 42 ${250 + 6 * Math.sin(time * TURN * 4)}" fill="none" stroke="#ffb13d" stroke-width="${18 + glow * 5}"/>
      <path d="M150 450h220l-20 130H170z" fill="#3b414c"/><ellipse cx="262" cy="452" rx="104" ry="20" fill="#ff8a1f"/>
      <ellipse cx="270" cy="452" rx="${60 * glow}" ry="11" fill="#ffe2a0"/>${sparks(time, 272, 446, 46, 150)}
      ${rect(0, 580, 360, 60, '#16181e')}`;
  },
};

/** Shredded scrap falls off a conveyor. */
const shredder: Scene = {
  ...TALL,
  draw(time) {
    const next = chance(11);
    const pieces = Array.from({ length: 26 }, (_, index) => {
      const way = (time * 2 + index / 26) % 1;
      const falls = Math.max(0, way - 0.75) * 4;
      const x = 20 + way * 270;
      const y = 420 - Math.min(way, 0.75) * 300 + falls * falls * 260 - 12;
      return rect(x, y, 14 + next() * 12, 9 + next() * 8, `hsl(${next() > 0.5 ? 22 : 210},20%,${40 + next() * 25}%)`, `transform="rotate(${way * 400} ${x + 8} ${y + 6})"`);
    }).join('');
    return `${sky(TALL, '#b7cfe0', '#eee6da')}${rect(0, 500, 360, 140, '#7a756f')}${rect(0, 300, 96, 200, '#2e7d5b')}
      ${rect(14, 322, 60, 40, '#1d513b')}<path d="M10 440L226 200" stroke="#3a3f46" stroke-width="22" stroke-linecap="round"/>
      <path d="M140 320V510M206 240V510" stroke="#d29a1c" stroke-width="9"/>${pieces}${heap(13, 275, 545, 190, 130, 205)}`;
  },
};

/** A press makes a bale. */
const press: Scene = {
  ...TALL,
  draw(time) {
    const down = sway(time) * 130;
    return `${sky(TALL, '#d8dee5', '#bfc6cd')}${rect(0, 510, 360, 130, '#6a6d70')}${rect(50, 110, 260, 60, '#e07b1f')}
      ${rect(58, 160, 24, 360, '#b9611a')}${rect(278, 160, 24, 360, '#b9611a')}
      ${rect(160, 165, 40, 80 + down, '#dfe4e8')}<g transform="translate(0 ${500 - (240 - down)}) scale(1 ${(240 - down) / 240})">
      ${rect(88, 0, 184, 240, '#97702f')}${heap(17, 180, 236, 150, 230, 30)}</g>${rect(88, 240 + down, 184, 24, '#4b5258')}
      ${rect(82, 496, 196, 24, '#3d4348')}`;
  },
};

/** A barge with scrap on the river, filmed across. */
const barge: Scene = {
  ...WIDE,
  draw(time) {
    const x = 60 + sway(time) * 70;
    const y = 4 * Math.sin(time * TURN * 2);
    const waves = [0, 1, 2].map((row) => {
      const from = -80 + ((time * 80 * (row + 1)) % 80);
      const line = Array.from({ length: 10 }, () => 'q20 -9 40 0t40 0').join('');
      return `<path d="M${from} ${270 + row * 30}${line}" fill="none" stroke="#9cc8d6" stroke-width="4" opacity="0.6"/>`;
    });
    return `${sky(WIDE, '#8fbfe4', '#fbe6c8')}${rect(0, 190, 640, 50, '#7d9a72')}${rect(0, 232, 640, 128, '#4d8ba3')}
      <g transform="translate(${x} ${y})">${heap(19, 190, 222, 330, 110)}<path d="M0 215h430l-34 56H30z" fill="#a33a2b"/>
      ${rect(360, 150, 54, 66, '#f1f1ee')}${rect(370, 162, 32, 20, '#4d6d86')}</g>${waves.join('')}`;
  },
};

export const scenes = { crane, scales, furnace, shredder, press, barge };
