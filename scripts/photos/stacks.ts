/*
 * Builds piles of scrap and goods, each from a function that takes next and returns placed things.
 * Single items are lists of parts standing on y 0 around the middle of their floor, with their
 * face towards negative z. Most piles make a few such items and let piled repeat them in rows;
 * long goods go through lengths, which wants profiles centred on their axis instead. Cars, ingots
 * and containers are laid out by their own code. Spacing is set apart from the size of the items,
 * so a change to one usually calls for a change to the other.
 */
import { between, type Next, oneOf, several } from './choice';
import { steel } from './heaps';
import { type Color, type Look, type Part, put, type Thing } from './scene';
import { bar, box, circle, moved, pipe, type Point, prism, rod, type Solid } from './solids';

const matt = (color: Color, contrast = 1): Look => ({ color, contrast });

/** What was pressed into a bale: bent pieces, flat on its sides. */
type Pressed = { looks: readonly Look[]; inside: Color; /** The longest and the shortest side of a piece. */ piece: readonly [number, number]; ties?: Color };

/**
 * Only steel has no ties, and so gets no wires. The casts are needed because map widens the bare
 * arrays to lists of numbers, which no longer count as a Color.
 */
const PRESSED = {
  steel: {
    looks: [[122, 120, 118], [146, 146, 148], [104, 96, 92], [92, 98, 108], [128, 104, 88]].map((color) => ({ color: color as unknown as Color, rust: 0.42, gloss: 0.3 })),
    inside: [74, 68, 64],
    piece: [0.34, 0.1],
  },
  paper: {
    looks: [[176, 138, 96], [160, 122, 82], [190, 154, 112], [148, 112, 78], [200, 186, 164]].map((color) => matt(color as unknown as Color, 0.5)),
    inside: [110, 82, 56],
    piece: [0.55, 0.035],
    ties: [70, 72, 76],
  },
  print: {
    looks: [[214, 212, 206], [198, 198, 194], [222, 218, 206], [180, 186, 194], [204, 190, 180]].map((color) => matt(color as unknown as Color, 0.4)),
    inside: [150, 148, 142],
    piece: [0.45, 0.02],
    ties: [70, 72, 76],
  },
  plastic: {
    looks: [[206, 222, 228], [184, 208, 220], [228, 234, 234], [126, 170, 150], [88, 132, 176], [214, 206, 190]].map((color) => ({ color: color as unknown as Color, gloss: 0.45, contrast: 0.4 })),
    inside: [120, 140, 150],
    piece: [0.24, 0.09],
    ties: [60, 62, 66],
  },
} satisfies Record<string, Pressed>;

/**
 * Pieces on each of four sides, so 280 boxes for one bale. This number weighs heavily on the count
 * of faces to draw.
 */
const A_SIDE = 70;

/** A cube with a wrinkled front, top and sides, of about a metre. */
function bale({ looks, inside, piece: [long, short], ties }: Pressed, next: Next, [wide, high, deep]: Point): Part[] {
  // Each side is laid out as if it faced the viewer, at z -out / 2, and then turned into place.
  // The top shows how: a quarter turn around x takes z -high / 2 to y high / 2, and the later lift
  // by high / 2 puts it at high. The back and the bottom get no pieces.
  const sides: [turn: Point, width: number, height: number, out: number][] = [
    [[0, 0, 0], wide, high, deep],
    [[Math.PI / 2, 0, 0], wide, deep, high],
    [[0, Math.PI / 2, 0], deep, high, wide],
    [[0, -Math.PI / 2, 0], deep, high, wide],
  ];
  // One list for each look, so that pieces of the same look end up in one part. The lists must be
  // separate arrays, or every piece would appear in every look.
  const pieces: Solid[][] = looks.map(() => []);
  for (const [turn, width, height, out] of sides) {
    for (let count = 0; count < A_SIDE; count++) {
      const size: Point = [long * between(next, 0.4, 1), short * between(next, 0.5, 1.4), 0.02];
      // Along its length a piece may pass the edge by a fifth of itself, which roughens the
      // outline: one 0.5 long on a side of 1.3 can reach 0.75, where the side ends at 0.65.
      // Across, it stays inside before it is tilted.
      const at: Point = [between(next, -0.5, 0.5) * (width - size[0] * 0.6), between(next, -0.5, 0.5) * (height - size[1]), -out / 2];
      // The piece is tilted around its own middle first and turned with its side afterwards. Its
      // middle lies in the surface of the bale, so one edge sinks in while the other stands out.
      const wrinkled = moved(box(...size), at, [between(next, -0.25, 0.25), between(next, -0.2, 0.2), between(next, -0.16, 0.16)]);
      // The draw picks a list, and with it the look of the piece.
      oneOf(next, pieces).push(moved(wrinkled, [0, high / 2, 0], turn));
    }
  }
  // Each wire is a thin slab through the whole bale, 0.05 higher and deeper than it, so only a rim
  // of 0.025 shows. Four of them on a width of 1.3 stand at -0.52, -0.17, 0.17 and 0.52.
  const wires = several(ties ? 4 : 0, (index) => moved(box(0.012, high + 0.05, deep + 0.05), [(index / 3 - 0.5) * wide * 0.8, high / 2, 0]));
  // The plain box in the middle closes the gaps between the pieces with a darker colour.
  return [
    { solid: moved(box(wide, high, deep), [0, high / 2, 0]), look: matt(inside) },
    ...looks.map((look, index) => ({ look, solid: pieces[index].flat() })),
    ...(ties ? [{ solid: wires.flat(), look: { color: ties, gloss: 0.4 } }] : []),
  ];
}

/** Rows of the same thing, each row on the gaps of the one below. */
function piled(next: Next, kinds: readonly (readonly Part[])[], [wide, high, deep]: Point, across: number, rows: number, layers = 2): Thing[] {
  // Each row has one item less and is centred anew, which shifts it by half a width: five across
  // stand at -2 to 2 widths, the four above at -1.5 to 1.5. Keep rows no higher than across, or
  // the upper ones run out of items. Layers go backwards from z 0, and the jitter in place and
  // turn keeps the pile from looking ruled.
  return several(rows, (row) =>
    several(layers, (layer) =>
      several(across - row, (column) =>
        put(oneOf(next, kinds), [(column - (across - row - 1) / 2) * wide + between(next, -0.02, 0.02), row * high, layer * deep], [0, between(next, -0.05, 0.05), 0]),
      ),
    ),
  ).flat(3);
}

const bales = (pressed: Pressed, size: Point, across: number) => (next: Next): Thing[] =>
  piled(next, several(3, () => bale(pressed, next, size)), [size[0] * 1.06, size[1], size[2] * 1.1], across, 3);

/** Ingots that taper upwards, crosswise on pallets. */
const ingots = (look: Look) => (next: Next): Thing[] => {
  const ingot = moved(prism([[-0.07, 0], [0.07, 0], [0.05, 0.09], [-0.05, 0.09]], 0.72), [0, 0, 0]);
  // The step of 0.145 leaves 0.005 between feet that are 0.14 wide.
  const layer = several(6, (index) => moved(ingot, [(index - 2.5) * 0.145, 0, 0])).flat();
  const pallet: Part = { look: matt([150, 122, 88]), solid: [-0.35, 0, 0.35].flatMap((x) => moved(box(0.12, 0.12, 0.9), [x, 0.06, 0])) };
  // Ten pallets, five beside each other in two rows; each draws its own number of layers.
  return several(10, (index) => [(index % 5) - 2, Math.floor(index / 5)] as const).flatMap(([column, row]) => {
    const at = (y: number): Point => [column * 1.15, y, row * 1.3];
    const high = Math.floor(between(next, 6, 10));
    // The first layer starts at 0.12, the top of the pallet, and the next ones follow 0.095 apart,
    // a little more than the 0.09 of an ingot. Odd layers get a quarter turn, so they lie
    // crosswise.
    return [...put([pallet], at(0)), ...several(high, (level) => put([{ look, solid: layer }], at(0.12 + level * 0.095), [0, level % 2 ? Math.PI / 2 : 0, 0])).flat()];
  });
};

/** Long goods that lie side by side and show their ends. */
const lengths = (profile: (next: Next) => Solid, look: (next: Next) => Look, [step, rise]: readonly [number, number], across: number, rows: number) => (next: Next): Thing[] => {
  // The top of the sleepers is at 0.12, where the lowest row of goods begins.
  const sleepers: Thing[] = [-1.2, 1.6].map((z) => ({ look: matt([112, 86, 62]), solid: box(across * step * 1.05, 0.12, 0.14), at: [0, 0.06, z] }));
  // Eight looks are drawn once and shared by all bars of the pile.
  const looks = several(8, () => look(next));
  // The two lowest rows are full and each one above loses a bar: 18 across in six rows gives 18,
  // 18, 17, 16, 15 and 14. The offset follows the same count, so rows stay centred and from the
  // third on shift by half a step. The half in row + 0.5 lifts a profile by half its height, which
  // is why it must be centred on 0.
  const bars = several(rows, (row) =>
    several(across - (row > 1 ? row - 1 : 0), (column): Thing => ({
      solid: profile(next),
      look: oneOf(next, looks),
      at: [(column - (across - (row > 1 ? row : 1)) / 2) * step, 0.12 + (row + 0.5) * rise, between(next, -0.12, 0.12) + 0.4],
      turn: [0, between(next, -0.01, 0.01), 0],
    })),
  ).flat();
  return [...sleepers, ...bars];
};

/**
 * The sleepers do not follow this length. The front one lies 1.6 from the middle of the bars, so
 * the length must stay well above 3.2 for them to rest on it.
 */
const LENGTH = 5;
const H_BEAM: Solid = [...moved(box(0.3, 0.022, LENGTH), [0, 0.15, 0]), ...moved(box(0.3, 0.022, LENGTH), [0, -0.15, 0]), ...box(0.02, 0.3, LENGTH)];
/**
 * Foot, web and head reach from -0.0975 to 0.1, which fits the rise of 0.2 that the rails are
 * piled with.
 */
const RAIL: Solid = [...moved(box(0.16, 0.025, LENGTH), [0, -0.085, 0]), ...box(0.025, 0.17, LENGTH), ...moved(box(0.08, 0.05, LENGTH), [0, 0.075, 0])];

/** Thin bars, tied together. */
function bundle(next: Next): Solid {
  const bars = several(34, (): Solid => {
    // The root spreads the bars evenly over the round; without it they would crowd in the middle.
    const [angle, out] = [next() * 2 * Math.PI, Math.sqrt(next()) * 0.17];
    return moved(rod(0.018, LENGTH, 6), [Math.cos(angle) * out, Math.sin(angle) * out, between(next, -0.05, 0.05)]);
  });
  return bars.flat();
}

function coil(next: Next, look: Look): Part[] {
  const radius = between(next, 0.66, 0.76);
  // Seven pipes inside each other stand for the windings, with 0.03 of steel and 0.03 of gap.
  // Every second one is 0.03 longer, so the edges at the ends look uneven. Lifting by the radius
  // sets the coil on the floor.
  const rings = several(7, (index) => moved(pipe(radius - index * 0.06, 0.03, 1.1 + (index % 2) * 0.03, 40), [0, radius, 0])).flat();
  // The dark pipe is a little shorter and fills the gaps between the windings, but leaves the hole
  // in the middle open. The two bands lie 0.006 outside the steel so that they are not hidden by
  // it.
  return [
    { look, solid: rings },
    { look: matt([40, 42, 46]), solid: moved(pipe(radius - 0.1, radius * 0.48, 1.05, 32), [0, radius, 0]) },
    { look: { color: [54, 76, 110], gloss: 0.3 }, solid: [-0.3, 0.3].flatMap((z) => moved(pipe(radius + 0.006, 0.01, 0.05, 40), [0, radius, z])) },
  ];
}

const CAR_PAINTS: readonly Color[] = [[132, 134, 138], [176, 176, 174], [58, 76, 104], [124, 44, 40], [70, 74, 78], [90, 108, 96], [190, 186, 176]];

/** What is left of a car once its wheels and its panes are gone. */
function wreck(next: Next): Part[] {
  // Drawn anew at each call, so every corner is bent by its own amount.
  const dent = () => between(next, -0.07, 0.07);
  // The roof, its posts and the dark inside all take their height from this, so they stay
  // together.
  const cabin = between(next, 0.3, 0.5);
  // The dark rods are 1.63 long in a body 1.6 wide, so their ends just show as wheel arches, and
  // they reach down to the floor while the body hangs above it.
  return [
    {
      look: { color: oneOf(next, CAR_PAINTS), rust: between(next, 0.15, 0.4), gloss: 0.35, contrast: 0.6 },
      solid: [
        ...prism([[-2, 0.24], [2, 0.22], [2.02 + dent(), 0.62], [1.1, 0.82 + dent()], [-1.3, 0.85 + dent()], [-2.04, 0.75 + dent()]], 1.6),
        ...moved(box(1.7, 0.05, 1.3), [-0.25, 0.84 + cabin, 0], [0, 0, dent()]),
        ...[-0.66, 0.66].flatMap((z) => [bar([-1.2, 0.8, z], [-1, 0.86 + cabin, z], 0.07), bar([-0.2, 0.8, z], [-0.2, 0.86 + cabin, z], 0.07), bar([1, 0.8, z], [0.55, 0.86 + cabin, z], 0.07)]).flat(),
      ],
    },
    {
      look: matt([30, 30, 32]),
      solid: [...[-1.25, 1.2].flatMap((x) => moved(rod(0.33, 1.63, 18), [x, 0.33, 0])), ...moved(box(1.6, cabin, 1.1), [-0.25, 0.84 + cabin / 2, 0]), ...moved(box(0.05, 0.14, 1.2), [2.02, 0.45, 0])],
    },
  ];
}

/**
 * Rows of three, three and two, the last shifted by 1 onto the gaps. A quarter turn shows the ends
 * of the cars, and about half also face the other way. Rows rise by only 0.98, less than a car
 * with its roof, so the cars sink into one another.
 */
const wrecks = (next: Next): Thing[] =>
  several(3, (row) =>
    several(3 - (row > 1 ? 1 : 0), (column) => put(wreck(next), [(column - 1) * 2.1 + between(next, -0.2, 0.2) + (row > 1 ? 1 : 0), row * 0.98, between(next, 0, 0.4)], [0, Math.PI / 2 + between(next, -0.12, 0.12) + (next() < 0.5 ? Math.PI : 0), between(next, -0.04, 0.04)])),
  ).flat(2);

function container(next: Next): Part[] {
  // Two points in front and two 0.05 behind, in turn, make flat ribs with slopes between them,
  // from x -2.4 to 2.4.
  const waves = several(49, (index) => [(index - 24) * 0.1, index % 4 < 2 ? 0 : 0.05] as const);
  // Because of the slice, waves[index] is the point before x and z, so each panel joins two
  // neighbours.
  const side = waves.slice(1).map(([x, z], index): Point[] => [[waves[index][0], 0.1, waves[index][1]], [x, 0.1, z], [x, 2.2, z], [waves[index][0], 2.2, waves[index][1]]]);
  const look: Look = { color: oneOf(next, [[168, 66, 40], [44, 84, 128], [62, 108, 84], [150, 112, 50], [120, 124, 128]]), rust: between(next, 0.2, 0.42), gloss: 0.1, contrast: 0.6 };
  // Only the front is ribbed. Its deepest folds lie at -0.95 and the box behind starts at -0.93,
  // so the box does not cover them.
  return [{ look, solid: [...moved(side, [0, 0, -1]), ...moved(box(4.8, 2.1, 1.9), [0, 1.15, 0.02]), ...[0.08, 2.24].flatMap((y) => moved(box(4.9, 0.14, 2.05), [0, y, 0])), ...[-2.4, 2.4].flatMap((x) => moved(box(0.14, 2.3, 2.06), [x, 1.15, 0]))] }];
}

/** Iron barrels for what is dear and fine. */
function drum(next: Next): Part[] {
  const look: Look = { color: oneOf(next, [[46, 92, 140], [58, 96, 84], [120, 126, 132]]), gloss: 0.35, rust: 0.12, contrast: 0.4 };
  const standing: Point = [Math.PI / 2, 0, 0];
  // The four hoops stand 0.015 out from the barrel. The label lies on the front, which stays
  // visible because piled turns things only slightly.
  return [
    { look, solid: [...moved(rod(0.29, 0.86, 24), [0, 0.44, 0], standing), ...[0.03, 0.3, 0.58, 0.86].flatMap((y) => moved(rod(0.305, 0.03, 24), [0, y, 0], standing))] },
    { look: matt([210, 208, 196], 0.3), solid: moved(box(0.22, 0.26, 0.02), [0, 0.45, -0.29]) },
  ];
}

/** Big bags, as wide as a pallet. */
function sack(next: Next): Part[] {
  const ring = (size: number, y: number): Point[] => circle(size, 12).map(([x, z]) => [x * between(next, 0.96, 1.06), y, z * between(next, 0.96, 1.06)]);
  // From the floor up: the bag widens to 0.55 at a height of 0.6 and closes to a neck of 0.08.
  const rings = [ring(0.44, 0.02), ring(0.54, 0.25), ring(0.55, 0.6), ring(0.5, 0.92), ring(0.2, 1.05), ring(0.08, 1.25)];
  // Two triangles fill each place between neighbouring rings, since the uneven corners would not
  // give flat faces of four. The rings need equally many corners, as they are joined by index.
  const cloth = rings.slice(1).flatMap((upper, level) =>
    upper.flatMap((point, index): Point[][] => {
      const after = (index + 1) % upper.length;
      const lower = rings[level];
      return [[lower[index], lower[after], upper[after]], [lower[index], upper[after], point]];
    }),
  );
  return [
    { look: matt([226, 224, 214], 0.3), solid: cloth },
    { look: matt([52, 92, 148], 0.3), solid: [-0.3, 0.3].flatMap((x) => bar([x, 0.95, -0.3], [x * 0.8, 1.25, -0.1], 0.04)) },
  ];
}

/**
 * The colour is drawn for each box, but the front is one part shared by all. Its solid must
 * already lie just before z -size[2] / 2, or the body hides it.
 */
const boxed = (size: Point, body: readonly Color[], front: Part): ((next: Next) => Part[]) => (next) => [
  { look: { color: oneOf(next, body), gloss: 0.2, contrast: 0.4 }, solid: moved(box(...size), [0, size[1] / 2, 0]) },
  front,
];

/** The outdoor part of an air conditioner, with the grille of its fan. */
const airConditioner = boxed([0.82, 0.56, 0.32], [[214, 212, 204], [196, 196, 190], [222, 218, 202]], {
  look: matt([72, 76, 80], 0.4),
  solid: several(5, (ring) => moved(pipe(0.22 - ring * 0.042, 0.016, 0.03, 24), [-0.12, 0.28, -0.165])).flat(),
});

const battery = boxed([0.26, 0.22, 0.18], [[48, 50, 54], [60, 62, 68], [176, 178, 176]], {
  look: { color: [176, 66, 48], contrast: 0.4 },
  solid: [...moved(box(0.24, 0.04, 0.16), [0, 0.23, 0]), ...moved(box(0.2, 0.08, 0.01), [0, 0.11, -0.092])],
});

export const STACKS = {
  bales: bales(PRESSED.steel, [0.9, 0.8, 0.8], 5),
  paper: bales(PRESSED.paper, [1.3, 1, 1], 4),
  print: bales(PRESSED.print, [1.3, 1, 1], 4),
  bottles: bales(PRESSED.plastic, [1.2, 1, 1], 4),
  ingots: ingots({ color: [168, 172, 177], gloss: 0.6, contrast: 0.7 }),
  lead: ingots({ color: [116, 120, 128], gloss: 0.5, contrast: 0.8 }),
  billets: lengths(() => box(0.2, 0.2, LENGTH), (next) => ({ ...steel(next, 0.3, 0.5), color: [112, 108, 108] }), [0.225, 0.2], 18, 6),
  beams: lengths(() => H_BEAM, (next) => ({ ...steel(next, 0.25, 0.7), color: [118, 116, 114] }), [0.33, 0.32], 12, 4),
  rails: lengths(() => RAIL, (next) => ({ ...steel(next, 0.5, 0.85), color: [104, 98, 94] }), [0.18, 0.2], 22, 6),
  rebar: lengths(bundle, (next) => ({ ...steel(next, 0.15, 0.45), color: [96, 102, 112] }), [0.39, 0.34], 10, 3),
  // The rise of 1.28 is less than a coil's height because the upper row settles into the gaps.
  // Half a step aside and 1.28 up puts the middles about 1.5 apart, close to two radii.
  coils: (next) => piled(next, several(3, () => coil(next, { color: [158, 164, 172], gloss: 0.75, contrast: 0.3 })), [1.56, 1.28, 1.3], 4, 2, 2),
  cars: wrecks,
  // The lower two leave a narrow gap around x 1.35, and the third lies across it at 2.32, just
  // above their frames.
  containers: (next) => [...put(container(next), [-1.2, 0, 0]), ...put(container(next), [3.9, 0, 0.2]), ...put(container(next), [0.6, 2.32, 0.1])],
  drums: (next) => piled(next, several(2, () => drum(next)), [0.63, 0.9, 0.63], 7, 2, 4),
  appliances: (next) => piled(next, several(3, () => airConditioner(next)), [0.86, 0.57, 0.5], 8, 5, 2),
  // Six rows from 15 down to 10 in five layers make 375 places, filled from four batteries.
  batteries: (next) => piled(next, several(4, () => battery(next)), [0.275, 0.26, 0.2], 15, 6, 5),
  // With a single row the rise of 1.1 has no effect; a second row would cut into the necks, which
  // reach 1.25.
  sacks: (next) => piled(next, several(4, () => sack(next)), [1.16, 1.1, 1.16], 5, 1, 3),
} satisfies Record<string, (next: Next) => Thing[]>;
