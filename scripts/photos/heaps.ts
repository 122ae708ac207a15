/*
 * Builds heaps of loose goods as things for a scene: one smooth mound, and a crust of pieces
 * strewn over it. Each entry of the table holds recipes for a piece and a look; `heap` calls them
 * a limited number of times, pairs the results by chance and gives each pair its own place and
 * turn. The recipes shape a solid about its own origin and know nothing of the heap. Chance comes
 * from `next` alone, so one more draw in a recipe shifts what is drawn after it.
 */
import { between, type Next, oneOf, several } from './choice';
import type { Color, Look, Thing } from './scene';
import { angle, beam, box, lump, moved, pipe, type Point, rod, type Solid, strip } from './solids';

export type Material = {
  /** One piece; each heap has some different ones, over and over. */
  piece(next: Next): Solid;
  look(next: Next): Look;
  count: number;
  /** How far pieces lean out of the slope; 1 is any way. */
  lean: number;
  /** What shows between the pieces. */
  inside?: Color;
};

/**
 * Shapes and looks are chosen apart, so 24 of one and 40 of the other give up to 960 pairs from
 * only 64 recipe calls, even in a heap of thousands.
 */
const PIECES = 24;
const LOOKS = 40;

const STEEL: readonly Color[] = [[118, 112, 108], [136, 138, 142], [100, 97, 96], [150, 147, 142], [108, 84, 70], [94, 102, 112]];
const PAINTED: readonly Color[] = [[52, 92, 128], [176, 132, 40], [66, 104, 82], [148, 58, 46], [188, 184, 174]];

/**
 * The list is chosen before the colour: a first draw below 0.07 gives a painted piece, about one
 * in fourteen, and a second draw picks within that list.
 */
export const steel = (next: Next, leastRust: number, mostRust: number): Look => ({
  color: oneOf(next, next() < 0.07 ? PAINTED : STEEL),
  rust: between(next, leastRust, mostRust),
  gloss: 0.15,
});

const shining = (colors: readonly Color[], gloss: number) => (next: Next): Look => ({ color: oneOf(next, colors), gloss: gloss * between(next, 0.7, 1), contrast: 0.5 });
const matt = (colors: readonly Color[], contrast = 1) => (next: Next): Look => ({ color: oneOf(next, colors), contrast });

function heavyPiece(next: Next): Solid {
  // One draw is held against rising limits, so each share is the gap between two of them: 42
  // percent plates, 34 beams, 12 angles and 12 pipes. Moving a limit changes the kinds on both
  // sides of it.
  const kind = next();
  if (kind < 0.42) return box(between(next, 0.25, 0.8), between(next, 0.02, 0.05), between(next, 0.2, 0.55));
  if (kind < 0.76) return beam(between(next, 0.12, 0.24), between(next, 0.18, 0.3), 0.022, between(next, 0.4, 1.1));
  if (kind < 0.88) return angle(between(next, 0.1, 0.2), 0.018, between(next, 0.5, 1.3));
  const radius = between(next, 0.05, 0.13);
  return pipe(radius, radius * 0.16, between(next, 0.4, 1.2));
}

/** Curled as it comes off a lathe. */
function turning(next: Next): Solid {
  const radius = between(next, 0.03, 0.08);
  // In radians, not full turns: 4 to 11 is about 0.6 to 1.75 rounds. The term `at * 0.012` pulls
  // the curl along by 0.156 in all, so that its rounds do not lie on one another.
  const turns = between(next, 4, 11);
  return strip(several(14, (at) => [radius * Math.cos((at / 13) * turns) + at * 0.012, radius * Math.sin((at / 13) * turns)]), between(next, 0.01, 0.03));
}

/** Sheet metal that was bent when it was cut. */
function sheet(next: Next): Solid {
  const step = between(next, 0.08, 0.2);
  // Each point builds on the height of the one before, so the points must be made in order. One
  // step rises or falls by at most half its width: 0.1 for a step of 0.2.
  let height = 0;
  return strip(several(5, (at) => [at * step, (height += between(next, -0.5, 0.5) * step)]), between(next, 0.12, 0.5));
}

function wire(next: Next): Solid {
  const [bend, length, radius] = [between(next, 0.5, 2.4), between(next, 0.3, 0.8), between(next, 0.006, 0.013)];
  // Seven straight stretches follow a sine curve, each beginning where the last one ends. A
  // stretch has four long sides, two for either value of `off`, and no end faces, which keeps a
  // wire at 28 faces.
  return several(7, (at) => at).flatMap((at) => {
    const [from, to] = [at / 7, (at + 1) / 7].map((share) => [Math.sin(share * bend * 2) * length * 0.35, (share - 0.5) * length]);
    return [-radius, radius].flatMap((off): Point[][] => [
      [[from[0] - radius, off, from[1]], [from[0] + radius, off, from[1]], [to[0] + radius, off, to[1]], [to[0] - radius, off, to[1]]],
      [[from[0] + off, -radius, from[1]], [from[0] + off, radius, from[1]], [to[0] + off, radius, to[1]], [to[0] + off, -radius, to[1]]],
    ]);
  });
}

const extrusion = (next: Next): Solid => {
  const [width, length] = [between(next, 0.04, 0.1), between(next, 0.4, 1.4)];
  return next() < 0.5 ? angle(width, 0.006, length) : beam(width, width, 0.006, length);
};

/** The wheel of a car, without its tyre. */
const wheel = (): Solid => [
  ...pipe(0.21, 0.02, 0.17, 18),
  ...moved(pipe(0.2, 0.03, 0.02, 18), [0, 0, -0.07]),
  ...several(5, (spoke) => moved(box(0.05, 0.17, 0.02), [Math.sin(spoke * 1.257) * 0.1, Math.cos(spoke * 1.257) * 0.1, -0.07], [0, 0, -spoke * 1.257])).flat(),
];

const brick = (least: number, most: number) => (next: Next): Solid => {
  const size = between(next, least, most);
  return box(size, size * between(next, 0.15, 0.6), size * between(next, 0.5, 1.7));
};

const stones = (least: number, most: number) => (next: Next): Solid => lump(between(next, least, most), next);

export const MATERIALS = {
  /** Heavy steel scrap: plates, beams, pipes. */
  lot: { piece: heavyPiece, look: (next) => steel(next, 0.3, 0.85), count: 1300, lean: 0.5 },
  /** Ends of rebar and round steel. */
  bars: { piece: (next) => rod(between(next, 0.014, 0.03), between(next, 0.12, 0.42), 6), look: (next) => steel(next, 0.3, 0.75), count: 5200, lean: 0.5 },
  /** Light offcuts of sheet metal. */
  sheets: { piece: sheet, look: (next) => ({ ...steel(next, 0, 0.55), gloss: 0.45 }), count: 1500, lean: 0.6 },
  shreds: { piece: brick(0.05, 0.13), look: (next) => steel(next, 0.1, 0.7), count: 6000, lean: 1 },
  turnings: { piece: turning, look: (next) => ({ ...steel(next, 0.1, 0.6), gloss: 0.4 }), count: 6500, lean: 1, inside: [92, 86, 82] },
  copper: { piece: wire, look: shining([[196, 106, 62], [212, 124, 74], [176, 88, 50], [204, 132, 92]], 0.5), count: 3200, lean: 0.5, inside: [66, 34, 22] },
  aluminium: { piece: extrusion, look: shining([[196, 199, 203], [178, 182, 188], [208, 208, 206]], 0.5), count: 1900, lean: 0.3, inside: [70, 72, 76] },
  wheels: { piece: wheel, look: shining([[196, 199, 203], [168, 172, 178], [128, 130, 134]], 0.55), count: 620, lean: 1, inside: [52, 54, 58] },
  stainless: { piece: sheet, look: shining([[172, 176, 182], [152, 158, 166], [190, 192, 194]], 0.85), count: 1600, lean: 0.7, inside: [50, 53, 58] },
  /** Cast iron in handy loaves. */
  pigIron: { piece: (next) => box(0.2, between(next, 0.08, 0.11), 0.34), look: (next) => ({ color: oneOf(next, [[88, 88, 92], [104, 102, 102], [76, 74, 76]]), rust: between(next, 0.1, 0.45), contrast: 1.2 }), count: 2300, lean: 0.5 },
  ore: { piece: stones(0.02, 0.08), look: matt([[98, 56, 48], [112, 66, 56], [84, 48, 42], [106, 70, 62]]), count: 5200, lean: 1, inside: [92, 54, 46] },
  coke: { piece: stones(0.05, 0.11), look: matt([[62, 62, 65], [82, 82, 84], [48, 48, 51]], 1.4), count: 4200, lean: 1, inside: [22, 22, 24] },
  /** Ferro-alloys, broken into lumps. */
  alloy: { piece: stones(0.05, 0.12), look: shining([[134, 136, 142], [156, 156, 160], [112, 114, 120], [146, 138, 130]], 0.4), count: 4200, lean: 1, inside: [52, 53, 57] },
  granulate: { piece: stones(0.05, 0.065), look: shining([[226, 230, 232], [212, 218, 222], [234, 234, 228]], 0.25), count: 6000, lean: 1, inside: [150, 156, 160] },
} satisfies Record<string, Material>;

/** Half of its width, half of its depth, and its height. */
type Size = readonly [wide: number, deep: number, high: number];

const CORE_CELLS = 16;
/** How far below the pieces the core lies. */
const CRUST = 0.14;

/**
 * Highest in the middle, and 0 from the rim of the oval outward, where the `max` keeps it from
 * going negative. Halfway to the rim, 0.5 ** 1.25 is 0.42, so a heap of 2.3 is 1.33 high there.
 */
const heightAt = (x: number, z: number, [wide, deep, high]: Size) => high * Math.max(0, 1 - Math.hypot(x / wide, z / deep) ** 1.25);

/** Fills the heap, so that only its crust is made of pieces. */
function core(size: Size): Solid {
  const corner = (column: number, row: number): Point => {
    const [x, z] = [((column / CORE_CELLS) * 2 - 1) * size[0], ((row / CORE_CELLS) * 2 - 1) * size[1]];
    return [x, heightAt(x, z, size) - CRUST, z];
  };
  // Two triangles for each cell, since its four corners seldom lie in one plane and a face is
  // drawn with a single normal. Sixteen cells a side need corners 0 to 16.
  return several(CORE_CELLS ** 2, (cell) => [cell % CORE_CELLS, Math.floor(cell / CORE_CELLS)]).flatMap(([x, z]) => [
    [corner(x, z), corner(x + 1, z), corner(x + 1, z + 1)],
    [corner(x, z), corner(x + 1, z + 1), corner(x, z + 1)],
  ]);
}

/** A heap around a place on the floor; its far side stays bare. */
export function heap(material: Material, next: Next, size: Size = [3.6, 3, 2.3], [atX, atY, atZ]: Point = [0, 0, 0]): Thing[] {
  const { piece, look, lean, inside = [42, 36, 33] } = material;
  const pieces = several(PIECES, () => piece(next));
  const looks = several(LOOKS, () => look(next));
  // Keeps the pieces equally dense at any size: 1.8 by 1.5 is a quarter of the default area, so
  // 1300 pieces become 325. The height does not count.
  const share = (size[0] * size[1]) / (3.6 * 3);
  const crust = several(Math.round(material.count * share), (): Thing => {
    const [x, z] = [between(next, -1, 1) * size[0], between(next, -1, 0.25) * size[1]];
    const height = heightAt(x, z, size);
    // Squaring keeps most pieces near the surface: a draw of 0.5 gives about 0.05 instead of 0.09.
    // The deepest, at 0.18, lie just below the core.
    const depth = next() ** 2 * CRUST * 1.3;
    return {
      solid: oneOf(next, pieces),
      look: oneOf(next, looks),
      at: [atX + x, atY + Math.max(0.03, height - depth), atZ + z],
      turn: [between(next, -1, 1) * lean * 1.2, next() * 2 * Math.PI, between(next, -1, 1) * lean * 1.2],
    };
  });
  return [{ solid: core(size), look: { color: inside, contrast: 1.3 }, at: [atX, atY, atZ] }, ...crust];
}
