/** What stands before the sky, as SVG. */
type Shapes = (
  width: number,
  height: number,
  ground: number,
  next: () => number,
  hue: number,
) => string;

/**
 * Reaches from the ground line to the lower edge; without an x it starts at the left edge.
 */
const floor = (width: number, height: number, ground: number) =>
  `<rect y="${ground}" width="${width}" height="${height - ground}" fill="#6d6a66"/>`;

/** Halls and chimneys. */
export const skyline: Shapes = (width, height, ground, next, hue) => {
  let shapes = '';
  // The step is drawn anew after each hall, so their number varies with next as well as with the
  // width.
  for (let x = -20; x < width; x += 60 + next() * 70) {
    // A hall takes 20% to 65% of the space above the ground: with the ground at 300 it is 60 to
    // 195 high.
    const tall = ground * (0.2 + next() * 0.45);
    const wide = 50 + next() * 60;
    const light = 28 + next() * 20;
    shapes += `<rect x="${x}" y="${ground - tall}" width="${wide}" height="${tall}" fill="hsl(${hue},22%,${light}%)"/>`;
    if (next() > 0.5) {
      // The chimney's top is measured from the roof, not from the ground, so it stands out above a
      // hall of any height by at least 40.
      const top = ground - tall - 40 - next() * 70;
      shapes += `<rect x="${x + wide / 3}" y="${top}" width="14" height="${ground - top}" fill="hsl(8,35%,42%)"/>
        <circle cx="${x + wide / 3 + 20}" cy="${top - 14}" r="${14 + next() * 10}" fill="white" opacity="0.6"/>`;
    }
  }
  // The floor comes last here and the halls end exactly on its edge.
  return shapes + floor(width, height, ground);
};

/** A heap of scrap under a crane. */
const heap: Shapes = (width, height, ground, next) => {
  let pieces = '';
  for (let i = 0; i < 170; i++) {
    const x = width * (0.08 + next() * 0.84);
    // Falls evenly from the middle to both sides. At a height of 400 the pieces rise up to 168 in
    // the middle and up to about 27 at 0.08 of the width.
    const rise = (1 - Math.abs(x / width - 0.5) * 2) * height * 0.42;
    // The heap's base lies 24 below the ground line, so that it seems to stand on the floor and
    // not on its far edge.
    const y = ground + 24 - next() * rise;
    const turn = next() * 180;
    const rust = next() > 0.45;
    // Each piece turns around its own upper left corner; without x and y in rotate it would swing
    // around the corner of the whole picture and leave the heap.
    pieces += `<rect x="${x}" y="${y}" width="${14 + next() * 46}" height="${5 + next() * 13}"
      fill="hsl(${rust ? 18 : 210},${rust ? 48 : 10}%,${28 + next() * 34}%)" transform="rotate(${turn} ${x} ${y})"/>`;
  }
  const arm = width * (0.15 + next() * 0.2);
  // The path goes up the mast, along the beam and down the rope. Floor, crane and pieces follow in
  // this order, so the heap stands in front.
  return `${floor(width, height, ground)}
    <path d="M${arm} ${ground}V${height * 0.14}H${width * 0.72}v${height * 0.14}" fill="none" stroke="#e0a21b" stroke-width="10"/>${pieces}`;
};

/**
 * Both boxes start their own height above the ground and so stand on it. The second begins at 0.62
 * of the width, before the first ends at 0.68, which joins them into one machine. The large box
 * takes its colour from next, the small one from the picture's hue.
 */
const machine: Shapes = (width, height, ground, next, hue) => `${floor(width, height, ground)}
  <rect x="${width * 0.18}" y="${ground - height * 0.36}" width="${width * 0.5}" height="${height * 0.36}" rx="10" fill="hsl(${next() * 360},50%,46%)"/>
  <rect x="${width * 0.62}" y="${ground - height * 0.22}" width="${width * 0.24}" height="${height * 0.22}" rx="6" fill="hsl(${hue},15%,35%)"/>
  <circle cx="${width * 0.33}" cy="${ground - height * 0.16}" r="${height * 0.1}" fill="#eee" stroke="#444" stroke-width="9"/>
  <path d="M${width * 0.46} ${ground - height * 0.28}h${width * 0.16}M${width * 0.46} ${ground - height * 0.21}h${width * 0.12}" stroke="white" stroke-width="9"/>`;

/**
 * The cap is drawn after the head and is slightly wider, 0.42 of the width against 0.38, so it
 * covers the top of it. The background colour is the one thing that varies.
 */
const person: Shapes = (width, height, _ground, next) => `
  <rect width="${width}" height="${height}" fill="hsl(${next() * 360},45%,78%)"/>
  <circle cx="${width / 2}" cy="${height * 0.4}" r="${width * 0.19}" fill="#f2d3b8"/>
  <path d="M${width * 0.29} ${height * 0.37}a${width * 0.21} ${width * 0.21} 0 0 1 ${width * 0.42} 0z" fill="#f2b51d"/>
  <path d="M${width * 0.16} ${height}c0-${height * 0.5} ${width * 0.68}-${height * 0.5} ${width * 0.68} 0z" fill="#3a5f97"/>`;

/**
 * Further pairs after the first of an M count as straight lines, so the sign needs no L before its
 * second point. Its measures mix width and height, and it stretches with the picture.
 */
const logo: Shapes = (width, height, _ground, next) => `
  <rect width="${width}" height="${height}" fill="hsl(${next() * 360},58%,45%)"/>
  <path d="M${width * 0.25} ${height * 0.7} ${width * 0.45} ${height * 0.35}l${width * 0.1} ${height * 0.16} ${width * 0.1}-${height * 0.12} ${width * 0.14} ${height * 0.31}z" fill="white"/>`;

/** Coils of steel in a row. */
const coils: Shapes = (width, height, ground, next) => {
  let shapes = floor(width, height, ground);
  for (let i = 0; i < 4; i++) {
    const radius = height * (0.17 + next() * 0.05);
    // The middles lie at 14%, 38%, 62% and 86% of the width, which leaves equal margins on both
    // sides.
    const x = width * (0.14 + i * 0.24);
    // A larger coil gets a higher middle, so all of them rest on the same line, 18 below the
    // ground line.
    const y = ground + 18 - radius;
    const rings = [0.95, 0.84, 0.73, 0.62, 0.51].map(
      (part) => `<circle cx="${x}" cy="${y}" r="${radius * part}" fill="none" stroke="#5f6f80" stroke-width="2"/>`,
    );
    // The disc comes first, then its rings and the dark hole; the smallest ring, at 0.51 of the
    // radius, stays clear of the hole at 0.38.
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
    // Each level builds on the one before, which makes a connected line instead of scattered
    // points. Subtracting 0.45, not 0.5, gives it a slight upward trend.
    level = Math.min(0.8, Math.max(0.25, level + (next() - 0.45) * 0.16));
    const tall = height * (0.08 + next() * 0.14);
    // Columns stand on a line at 0.9 of the height; taking 9 off x centres their width of 18 under
    // the point of the line.
    columns += `<rect x="${x - 9}" y="${height * 0.9 - tall}" width="18" height="${tall}" fill="#3675fc" opacity="0.35"/>`;
    line += `${i ? 'L' : 'M'}${x} ${height * (1 - level) - 20}`;
  }
  // Four level lines in a single path, each begun by its own M.
  const grid = [0.2, 0.4, 0.6, 0.8].map((y) => `M0 ${height * y}H${width}`).join('');
  return `<rect width="${width}" height="${height}" fill="#f5f8ff"/>
    <path d="${grid}" stroke="#dbe4f7" stroke-width="2"/>${columns}
    <path d="${line}" fill="none" stroke="#f04848" stroke-width="6" stroke-linejoin="round"/>`;
};

/** News tells of everything in turn. */
const NEWS = [skyline, heap, prices, coils, ladle, machine];
/**
 * The choice takes the first number from next, and the chosen scene goes on with the following
 * ones. Below 1, next gives an index from 0 to 5.
 */
const news: Shapes = (width, height, ground, next, hue) =>
  NEWS[Math.floor(next() * NEWS.length)](width, height, ground, next, hue);

/**
 * Typed by string, so a name that isn't listed passes the compiler and gives undefined at run time
 * unless index checks are on.
 */
export const SCENES: Record<string, Shapes> = { news, lot: heap, yard: heap, machine, person, logo };
