/*
 * Draws the scenes of pictures as SVG text, found by name in SCENES. A scene gets the size, the
 * height of the ground line, a source of numbers, a hue and the picture's number, and returns
 * shapes in the order in which they cover each other. Sizes and colours that vary come from next,
 * which is expected to give values from 0 to below 1. Since the calls share one source, adding or
 * moving one changes the numbers that later shapes receive.
 */
import { converter, machine } from './machines';
import { scrap } from './scrap';
import { floor, type Shapes } from './shapes';

/** Halls and chimneys. */
export const skyline: Shapes = (width, height, ground, next, hue) => {
  let shapes = '';
  // Halls are 50 to 110 wide and start 60 to 130 apart, so some overlap and others leave a gap.
  // Starting at -20 lets the first one be cut by the edge.
  for (let x = -20; x < width; x += 60 + next() * 70) {
    const tall = ground * (0.2 + next() * 0.45);
    const wide = 50 + next() * 60;
    const light = 28 + next() * 20;
    shapes += `<rect x="${x}" y="${ground - tall}" width="${wide}" height="${tall}" fill="hsl(${hue},22%,${light}%)"/>`;
    if (next() > 0.5) {
      // The chimney rises 40 to 110 above its hall's roof. It is drawn down to the ground, over
      // the hall, and so needs no joint at the roof.
      const top = ground - tall - 40 - next() * 70;
      shapes += `<rect x="${x + wide / 3}" y="${top}" width="14" height="${ground - top}" fill="hsl(8,35%,42%)"/>
        <circle cx="${x + wide / 3 + 20}" cy="${top - 14}" r="${14 + next() * 10}" fill="white" opacity="0.6"/>`;
    }
  }
  return shapes + floor(width, height, ground);
};

/** A heap of scrap under a crane. */
const heap: Shapes = (width, height, ground, next) => {
  let pieces = '';
  for (let i = 0; i < 170; i++) {
    const x = width * (0.08 + next() * 0.84);
    // The heap is highest in the middle: at half the width pieces reach up to 0.42 of the height,
    // at the outermost 0.08 it is 0.16 of that.
    const rise = (1 - Math.abs(x / width - 0.5) * 2) * height * 0.42;
    const y = ground + 24 - next() * rise;
    const turn = next() * 180;
    // About 55% of the pieces are rusty brown, the rest bluish grey.
    const rust = next() > 0.45;
    pieces += `<rect x="${x}" y="${y}" width="${14 + next() * 46}" height="${5 + next() * 13}"
      fill="hsl(${rust ? 18 : 210},${rust ? 48 : 10}%,${28 + next() * 34}%)" transform="rotate(${turn} ${x} ${y})"/>`;
  }
  // The crane's mast stands left of the middle, and its beam runs to 0.72 of the width. The pieces
  // are added after it, so the heap hides its foot.
  const arm = width * (0.15 + next() * 0.2);
  return `${floor(width, height, ground)}
    <path d="M${arm} ${ground}V${height * 0.14}H${width * 0.72}v${height * 0.14}" fill="none" stroke="#e0a21b" stroke-width="10"/>${pieces}`;
};

const person: Shapes = (width, height, _ground, next) => `
  <rect width="${width}" height="${height}" fill="hsl(${next() * 360},45%,78%)"/>
  <circle cx="${width / 2}" cy="${height * 0.4}" r="${width * 0.19}" fill="#f2d3b8"/>
  <path d="M${width * 0.29} ${height * 0.37}a${width * 0.21} ${width * 0.21} 0 0 1 ${width * 0.42} 0z" fill="#f2b51d"/>
  <path d="M${width * 0.16} ${height}c0-${height * 0.5} ${width * 0.68}-${height * 0.5} ${width * 0.68} 0z" fill="#3a5f97"/>`;

/** The white signs of the companies, on a field of 100. */
const EMBLEMS = [
  'M25 70L45 35l10 16 10-12 14 31z',
  'M50 22l26 15v30L50 82 24 67V37zM50 38L38 45v15l12 7 12-7V45z',
  'M24 30h52v13H57v36H43V43H24z',
  'M50 22a28 28 0 1 0 28 28H62a12 12 0 1 1-12-12z',
  'M24 76V46l17 12V46l17 12V46l18 12v18z',
];

/**
 * The number picks the emblem and next the colour, so 7 means the emblem at index 2 on a changing
 * ground. Evenodd leaves an outline inside another one open as a hole.
 */
const logo: Shapes = (width, height, _ground, next, _hue, number) => `
  <rect width="${width}" height="${height}" fill="hsl(${next() * 360},58%,${36 + next() * 12}%)"/>
  <path transform="scale(${width / 100})" d="${EMBLEMS[number % EMBLEMS.length]}" fill="white" fill-rule="evenodd"/>`;

/** Coils of steel in a row. */
const coils: Shapes = (width, height, ground, next) => {
  let shapes = floor(width, height, ground);
  for (let i = 0; i < 4; i++) {
    const radius = height * (0.17 + next() * 0.05);
    const x = width * (0.14 + i * 0.24);
    // Taking off the radius puts the lower edge of every coil at 18 below the ground line,
    // whatever its size.
    const y = ground + 18 - radius;
    const rings = [0.95, 0.84, 0.73, 0.62, 0.51].map(
      (part) => `<circle cx="${x}" cy="${y}" r="${radius * part}" fill="none" stroke="#5f6f80" stroke-width="2"/>`,
    );
    shapes += `<circle cx="${x}" cy="${y}" r="${radius}" fill="#9fb0c0"/>${rings.join('')}
      <circle cx="${x}" cy="${y}" r="${radius * 0.38}" fill="#39434e"/>`;
  }
  return shapes;
};

/** A ladle that pours glowing steel. */
const ladle: Shapes = (width, height, ground) => `
  <rect width="${width}" height="${height}" fill="#2b2f3a"/>
  <path d="M${width * 0.3} ${height * 0.14}h${width * 0.26}l-${width * 0.04} ${height * 0.33}h-${width * 0.18}z" fill="#4c5361"/>
  <path d="M${width * 0.56} ${height * 0.17}q${width * 0.09} ${height * 0.08} ${width * 0.09} ${ground - height * 0.2}" fill="none" stroke="#ffb13d" stroke-width="17"/>
  <ellipse cx="${width * 0.65}" cy="${ground}" rx="${width * 0.25}" ry="${height * 0.09}" fill="#ff7a1a"/>
  <ellipse cx="${width * 0.65}" cy="${ground}" rx="${width * 0.16}" ry="${height * 0.05}" fill="#ffd27a"/>
  <rect y="${ground + height * 0.08}" width="${width}" height="${height * 0.2}" fill="#1d2028"/>`;

/** A line of prices over its columns. */
const prices: Shapes = (width, height, _ground, next) => {
  let columns = '';
  let line = '';
  for (let i = 0, level = 0.4; i < 14; i++) {
    const x = width * (0.07 + i * 0.066);
    // A step lies between -0.072 and +0.088, so the line tends to rise. The limits 0.25 and 0.8
    // keep it within the picture.
    level = Math.min(0.8, Math.max(0.25, level + (next() - 0.45) * 0.16));
    const tall = height * (0.08 + next() * 0.14);
    columns += `<rect x="${x - 9}" y="${height * 0.9 - tall}" width="18" height="${tall}" fill="#3675fc" opacity="0.35"/>`;
    // The first point needs M to start the path. SVG counts y downwards, hence 1 - level: at a
    // height of 400, level 0.4 lies at 220.
    line += `${i ? 'L' : 'M'}${x} ${height * (1 - level) - 20}`;
  }
  const grid = [0.2, 0.4, 0.6, 0.8].map((y) => `M0 ${height * y}H${width}`).join('');
  return `<rect width="${width}" height="${height}" fill="#f5f8ff"/>
    <path d="${grid}" stroke="#dbe4f7" stroke-width="2"/>${columns}
    <path d="${line}" fill="none" stroke="#f04848" stroke-width="6" stroke-linejoin="round"/>`;
};

/** News tells of everything in turn. */
const NEWS = [skyline, heap, prices, coils, ladle, machine];
/**
 * One number is used up for the choice before the scene draws: 0.5 * 6 gives index 3, the coils. A
 * value of 1 would run past the list.
 */
const news: Shapes = (width, height, ground, next, hue, number) =>
  NEWS[Math.floor(next() * NEWS.length)](width, height, ground, next, hue, number);

/**
 * lot and yard share one drawing. prices, coils and ladle have no name here and appear through
 * news.
 */
export const SCENES: Record<string, Shapes> = { news, lot: heap, yard: heap, scrap, machine, converter, person, logo };
