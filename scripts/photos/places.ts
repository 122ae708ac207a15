/*
 * Builds whole scenes as lists of placed things, with x to the right, y up and z away from the
 * viewer. Halls and walls come back as parts around their own origin, and a scene gives them a
 * place with put; the solids of the ironworks and the stream of steel are already in scene
 * coordinates, so their at is zero. Choices come from next in the order in which the code asks, so
 * one more draw changes what later choices get. Nothing but constants is shared between calls.
 */
import { between, type Next, oneOf, several } from './choice';
import { heap, MATERIALS } from './heaps';
import { crane, DARK, gantry, GREY, kiln, truck } from './machines';
import { type Color, type Look, type Part, put, type Thing } from './scene';
import { bar, box, moved, pipe, type Point, prism, rod, type Solid } from './solids';

/**
 * A quarter turn around x that lifts the far end of a solid, at positive z, to the top. A taper
 * therefore gives the upper end: above 1 a thing widens upwards, below 1 it narrows.
 */
const STANDING: Point = [-Math.PI / 2, 0, 0];
const WALLS: readonly Color[] = [[74, 108, 140], [150, 154, 156], [96, 118, 104], [168, 160, 146]];
const CONCRETE: Look = { color: [148, 144, 138], contrast: 0.7 };

/** A hall of corrugated steel with its gable to the side. */
export function hall(next: Next, wide: number, high: number, deep: number): Part[] {
  const waves = Math.round(wide / 0.25);
  // Neighbouring edges share their points, so the panels join without gaps. Odd edges stand at z 0
  // and even ones 0.07 behind, which makes the folds.
  const edge = (index: number) => [(index / waves - 0.5) * wide, index % 2 ? 0 : 0.07] as const;
  const front = several(waves, (index): Point[] => {
    const [[x1, z1], [x2, z2]] = [edge(index), edge(index + 1)];
    return [[x1, 0.6, z1], [x2, 0.6, z2], [x2, high, z2], [x1, high, z1]];
  });
  // One gate for each full five metres, counted from the left: a hall 26 wide gets five, at -10.5,
  // -5.5, -0.5, 4.5 and 9.5, and one under 5 wide gets none. They lie at z -0.04 to stand before
  // both the steel and its concrete foot.
  const gates = several(Math.floor(wide / 5), (index) => moved(box(2.2, high * 0.6, 0.05), [(index + 0.5) * 5 - wide / 2, high * 0.3, -0.04]));
  // Only a front, its foot and the near slope of the roof are made, so a hall must keep its front
  // to the eye. The foot reaches up to 0.7 and the steel starts at 0.6, so no gap shows between
  // them.
  return [
    { look: { color: oneOf(next, WALLS), rust: 0.12, contrast: 0.5 }, solid: front },
    { look: CONCRETE, solid: moved(box(wide, 0.7, 0.15), [0, 0.35, 0.05]) },
    { look: { color: [116, 122, 128], contrast: 0.5 }, solid: [[[-wide / 2, high, 0], [wide / 2, high, 0], [wide / 2, high * 1.25, deep / 2], [-wide / 2, high * 1.25, deep / 2]]] },
    { look: { color: [84, 92, 100], contrast: 0.3 }, solid: gates.flat() },
  ];
}

/** Blocks of concrete that keep heaps apart. */
export const wall = (wide: number, high: number): Part[] => [
  { look: CONCRETE, solid: several(Math.ceil(wide / 1.6) * high, (index) => moved(box(1.57, 0.77, 0.8), [(Math.floor(index / high) + 0.5) * 1.6 - wide / 2 + (index % 2) * 0.4, (index % high) * 0.8 + 0.4, 0])).flat() },
];

/** A scrapyard: heaps, a machine at work and a hall behind them. */
export function yard(next: Next): Thing[] {
  const { lot, shreds, sheets, bars } = MATERIALS;
  const side = next() < 0.5 ? 1 : -1;
  // The machine stands on the other side from the main heap, and its own x axis has to point to
  // that heap. On the left it turns by up to 0.5; on the right it turns by half a circle less the
  // same amount, which mirrors the pose and still swings that end towards the viewer.
  const turn = side > 0 ? between(next, 0, 0.5) : Math.PI - between(next, 0, 0.5);
  const main: Point = [side * between(next, 1.4, 2.4), 0, between(next, -0.4, 0.8)];
  const machine: Point = [side * -1.6, 0, between(next, 1.2, 2.4)];
  // From front to back: the main heap, the machine, a second heap on the machine's side, and the
  // hall. The lot stands twice in the first list, so it holds two of the five places there.
  return [
    ...heap(oneOf(next, [lot, lot, shreds, sheets, bars]), next, [between(next, 2.3, 3.2), 2.2, between(next, 1.5, 2.3)], main),
    ...heap(oneOf(next, [sheets, lot, shreds]), next, [2.4, 1.8, between(next, 1.2, 2)], [side * -4.2, 0, between(next, 3.4, 5)]),
    ...(next() < 0.7 ? put(crane(next), machine, [0, turn, 0]) : put(truck(next), machine, [0, turn, 0])),
    ...put(hall(next, 26, between(next, 3.4, 5), 8), [between(next, -5, 5), 0, between(next, 7.5, 10)]),
  ];
}

/** A quay with ore in heaps. */
export const port = (next: Next): Thing[] => [
  ...heap(MATERIALS.ore, next, [2.9, 2.2, 1.7], [-1.8, 0, 0]),
  ...heap(MATERIALS.coke, next, [2.4, 2, 1.4], [2.9, 0, 1.2]),
  ...put(gantry(next), [0.5, 0, 5.5], [0, 0.3, 0]),
  { look: { color: [128, 46, 38], rust: 0.2 }, solid: prism([[-7, 0], [6.4, 0], [7.6, 1.7], [-7.4, 1.5]], 2), at: [1, 0, 9] },
  { look: { color: [222, 222, 216] }, solid: [...box(1.6, 2, 1.6), ...moved(box(0.7, 1, 0.7), [0, 1.5, 0])], at: [-4.6, 2.4, 9] },
];

/**
 * Stands on the height given by from, not around it. With from 1, length 1.2, radius 0.62 and
 * taper 0.6 it reaches from 1 to 2.2 and ends with a radius of 0.372, ready to carry the next
 * piece.
 */
const standing = (radius: number, length: number, x: number, z: number, from = 0, taper = 1): Solid => moved(rod(radius, length, 24, taper), [x, from + length / 2, z], STANDING);

/** An ironworks from afar, a tenth of its size. */
export function mill(next: Next): Thing[] {
  const steelwork: Look = { color: oneOf(next, [[108, 96, 90], [112, 108, 106], [122, 90, 76]]), rust: 0.45, contrast: 0.8 };
  const x = between(next, -1.6, 1.6);
  // The furnace shifts by x and the chimneys by the opposite, so they drift apart instead of
  // lining up.
  const chimneys = several(3, (index) => standing(0.13, between(next, 3, 4.2), (index - 1) * 2.4 + between(next, -0.5, 0.5) - x, 4 + index * 0.3, 0, 0.65));
  const stoves = several(3, (index) => [...standing(0.34, 1.9, x + 1.2 + index * 0.78, 1.6), ...standing(0.34, 0.25, x + 1.2 + index * 0.78, 1.6, 1.9, 0.3)]);
  // The three standing pieces of the furnace meet at heights 1 and 2.2; a change to one length
  // must move the start of the piece above it.
  return [
    { look: steelwork, at: [0, 0, 0], solid: [...standing(0.62, 1, x, 1.4), ...standing(0.62, 1.2, x, 1.4, 1, 0.6), ...standing(0.3, 0.5, x, 1.4, 2.2), ...bar([x, 2.6, 1.4], [x, 3.3, 1.4], 0.14), ...bar([x, 3.3, 1.4], [x + 0.9, 2.2, 1.9], 0.16), ...bar([x - 2.9, 0.1, 0.9], [x - 0.1, 2.75, 1.4], 0.24, 0.14), ...several(5, (level) => moved(box(1.6, 0.04, 1.6), [x, 0.55 + level * 0.5, 1.4])).flat(), ...[-0.75, 0.75].flatMap((side) => [bar([x + side, 0, 0.65], [x + side, 2.6, 0.65], 0.05), bar([x + side, 0, 2.1], [x + side, 2.6, 2.1], 0.05)]).flat()] },
    { look: { ...GREY, rust: 0.3 }, at: [0, 0, 0], solid: [...stoves.flat(), ...bar([x + 0.6, 1.2, 1.5], [x + 3, 1.2, 1.5], 0.13)] },
    { look: { color: [168, 122, 104], contrast: 0.6 }, at: [0, 0, 0], solid: chimneys.flat() },
    ...put(hall(next, 5, 1.1, 2), [x - 3.4, 0, 2.6]),
    ...put(hall(next, 7, 0.8, 2), [x + 3.6, 0, 3.2]),
  ];
}

/** The kiln of a cement works from afar, a tenth of its size. */
export const cementWorks = (next: Next): Thing[] => [
  ...put(kiln(next), [between(next, -0.9, -0.3), 0, 0.6], [0, between(next, -0.3, 0.3), 0]),
  ...put(hall(next, 7, 0.9, 2), [between(next, -4, 4), 0, 4.5]),
];

/** Hot steel runs from a ladle. */
export function pour(next: Next): Thing[] {
  // The glow is a strength and may pass 1: the pool gets 1.5, the sparks 2.2 and the stream 2.6.
  const hot = (glow: number): Look => ({ color: [255, 126, 44], glow, contrast: 0.3 });
  const lean = between(next, 0.5, 0.7);
  const lip: Point = [0.15, 2.75, 0];
  // The root carries the steel sideways at first while the power lets it drop ever faster.
  // Halfway, at index 4, it is at about 0.68, 2.12; it ends at 0.9, 0.85, just under the surface
  // of the pool, so both must move together.
  const stream = several(9, (index): Point => [lip[0] + Math.sqrt(index / 8) * 0.75, lip[1] - (index / 8) ** 1.6 * 1.9, 0]);
  // The sparks take a root of their draw to spread evenly over the circle instead of crowding in
  // its middle. The farther out one flies, the lower it stays: up to 2.6 high at the centre, but
  // only 1.08 at 1.9 out.
  return [
    { look: { ...DARK, rust: 0.35 }, at: [-0.85, 3, 0], turn: [0, 0, -lean], solid: [...moved(rod(0.85, 1.7, 28, 1.15), [0, 0, 0], STANDING), ...moved(pipe(1, 0.12, 0.14, 28), [0, 0.6, 0], [Math.PI / 2, 0, 0]), ...moved(rod(0.16, 2.5, 14), [0, 0.2, 0])] },
    { look: hot(2.6), at: [0, 0, 0], solid: stream.slice(1).flatMap((to, index) => bar(stream[index], to, 0.17 - index * 0.008)) },
    { look: hot(1.5), at: [0.9, 0.92, 0], solid: moved(rod(0.8, 0.06, 28), [0, 0, 0], STANDING) },
    { look: { ...DARK, rust: 0.4 }, at: [0.9, 0.45, 0], solid: moved(pipe(0.95, 0.14, 0.95, 28), [0, 0, 0], STANDING) },
    { look: { color: [236, 170, 60], contrast: 0.4 }, at: [-0.85, 4.9, 0.2], solid: [...box(6, 0.4, 0.3), ...bar([-0.1, -0.2, -1.2], [-0.1, -1.5, -1.2], 0.1), ...bar([-0.1, -0.2, 1], [-0.1, -1.5, 1], 0.1)] },
    { look: hot(2.2), at: [0, 0, 0], solid: several(70, () => { const [angle, out, up] = [next() * 6.3, next() ** 0.5 * 1.9, next()]; return moved(box(0.025, 0.025, 0.05), [0.9 + Math.cos(angle) * out, 1 + up * (2 - out) * 0.8, Math.sin(angle) * out * 0.6], [angle, angle, 0]); }).flat() },
  ];
}

/** A loaded lorry in the yard. */
export const delivery = (next: Next): Thing[] => [
  ...put(truck(next), [0, 0, 0]),
  ...heap(oneOf(next, [MATERIALS.lot, MATERIALS.bars, MATERIALS.shreds]), next, [1.8, 0.8, 0.8], [-1.05, 1.75, 0]),
];
