/*
 * Maps each photo's name to a function that draws a fresh scene from next. Helpers take a
 * material, stack, machine or place when the module loads and only wrap it; nothing is built until
 * the shot is called. A shot then makes its things, finds a view for them, and adds weather and
 * floor. Where the view is measured, that happens before background is added, so a wide hall
 * cannot push the camera away.
 */
import type { Photo } from '../../server/pictures/photos';
import { between, type Next, oneOf } from './choice';
import { heap, type Material, MATERIALS } from './heaps';
import * as machines from './machines';
import * as places from './places';
import { type Color, type Part, put, type Scene, type Thing } from './scene';
import { type Point, turnBy } from './solids';
import { STACKS } from './stacks';
import { dot } from './vectors';

/**
 * Weather and View have no field in common, and with things and floor they make up a full Scene,
 * so they can be spread together in either order.
 */
type Weather = Pick<Scene, 'sun' | 'sunlight' | 'daylight' | 'sky' | 'haze'>;
type View = Pick<Scene, 'eye' | 'target' | 'wide'>;
type Shot = (next: Next) => Scene;

/**
 * Each sun has a negative z, on the viewer's side, so that the fronts of things are lit. The third
 * has less sunlight than daylight, which leaves its shadows faint.
 */
const OUTDOORS: readonly Weather[] = [
  { sun: [-0.6, 0.8, -0.55], sunlight: 1.35, daylight: 0.45, sky: [86, 132, 186], haze: [198, 212, 222] },
  { sun: [0.7, 0.7, -0.6], sunlight: 1.3, daylight: 0.45, sky: [104, 148, 194], haze: [208, 216, 220] },
  { sun: [-0.3, 1, -0.5], sunlight: 0.55, daylight: 0.85, sky: [176, 184, 190], haze: [208, 211, 212] },
  { sun: [0.9, 0.5, -0.5], sunlight: 1.35, daylight: 0.4, sky: [120, 146, 180], haze: [232, 208, 178] },
];
const INDOORS: Weather = { sun: [-0.4, 1, -0.6], sunlight: 0.75, daylight: 0.62, sky: [40, 44, 50], haze: [96, 102, 108] };
const BY_THE_FURNACE: Weather = { sun: [0.8, 0.1, -1], sunlight: 0.35, daylight: 0.4, sky: [24, 22, 24], haze: [96, 58, 40] };
/**
 * Sky and haze are the same colour, so the background is plain, without a horizon fading upwards.
 */
const ON_A_BENCH: Weather = { sun: [-0.5, 1, -0.6], sunlight: 0.8, daylight: 0.75, sky: [206, 209, 211], haze: [206, 209, 211] };

const FLOORS: readonly Color[] = [[112, 110, 108], [100, 96, 91], [122, 116, 106]];
const floor = (next: Next) => ({ color: oneOf(next, FLOORS), contrast: 0.6, grain: 1.6 });

const WIDE = 0.95;

/** Stands where the things fill the picture, a little to one side; rows longer than so many times their height run out of it. */
function viewOf(things: readonly Thing[], next: Next, longest = 2.4): View {
  // Height starts at 0 because things are measured from the floor. The other bounds need at least
  // one corner: without any, the middle between both infinities is not a number.
  const least = [Infinity, 0, Infinity];
  const most = [-Infinity, 0, -Infinity];
  for (const { solid, at, turn } of things) {
    // The same turn and shift as in render, so what is measured is what gets drawn.
    const axes = turnBy(turn);
    for (const corner of solid.flat()) {
      for (const axis of [0, 1, 2]) {
        const place = dot(axes[axis], corner) + at[axis];
        least[axis] = Math.min(least[axis], place);
        most[axis] = Math.max(most[axis], place);
      }
    }
  }
  const [width, height] = [most[0] - least[0], most[1]];
  // Something as wide as the distance times WIDE just fills the picture; 1.08 adds a margin. The
  // height counts for four thirds of itself, as in a picture of 4 by 3. A row 6 wide and 2 high is
  // cut to 4.8, which gives a distance of about 5.46.
  const distance = Math.max(Math.min(width, height * longest), (height * 4) / 3) / WIDE * 1.08;
  const target: Point = [(least[0] + most[0]) / 2, height * 0.47, least[2]];
  const aside = between(next, -0.45, 0.45);
  // Sine and cosine keep the eye on a circle around the target, so stepping aside does not change
  // its distance over the floor.
  const eye: Point = [target[0] + Math.sin(aside) * distance, between(next, 0.55, 0.95) * height + 0.4, target[2] - Math.cos(aside) * distance];
  return { eye, target, wide: WIDE };
}

/** What stands at the back of a yard, and what always lies about in one. */
function surroundings(next: Next): Thing[] {
  // The spread makes a copy, so the count of 60 does not reach the shared material.
  const litter = heap({ ...MATERIALS.shreds, count: 60 }, next, [7, 5, 0]).slice(1);
  const back = next() < 0.6 ? put(places.hall(next, 30, between(next, 3.5, 5), 8), [between(next, -4, 4), 0, between(next, 6, 9)]) : put(places.wall(20, 3), [0, 0, between(next, 4, 5)]);
  return [...litter, ...back];
}

const outdoors = (things: readonly Thing[], view: View, next: Next): Scene => ({
  ...view,
  things: [...things, ...surroundings(next)],
  ...oneOf(next, OUTDOORS),
  floor: floor(next),
});

const heapShot = (material: Material): Shot => (next) => {
  const x = between(next, -1.2, 1.2);
  // Near spans about 3.9 metres of the scene at z 0 and far about 6.1, so near may cut off the
  // ends of a heap.
  const near: View = { eye: [x, 2.5, -4.6], target: [x * 0.4, 0.95, -0.8], wide: 0.85 };
  const far: View = { eye: [x, 2, -6.4], target: [0, 1.05, 0], wide: WIDE };
  const size = [between(next, 3.2, 4.4), 3, between(next, 1.9, 2.5)] as const;
  return outdoors(heap(material, next, size, [between(next, -0.7, 0.7), 0, 0]), next() < 0.5 ? near : far, next);
};

const stackShot = (stack: (next: Next) => Thing[]): Shot => (next) => {
  // Built once for both the view and the scene; a second call would draw other things than those
  // measured.
  const things = stack(next);
  return outdoors(things, viewOf(things, next), next);
};

/** Machines stand in the yard, or before the wall of a hall. */
const machineShot = (machine: (next: Next) => Part[]): Shot => (next) => {
  const things = put(machine(next), [0, 0, 0], [0, between(next, -0.35, 0.35), 0]);
  const view = viewOf(things, next);
  if (next() < 0.5) return outdoors(things, view, next);
  // A hall 40 wide and 16 high serves as the wall here, and no litter or yard is added.
  const wall = put(places.hall(next, 40, 16, 2), [0, 0, between(next, 3, 5)]);
  return { ...view, things: [...things, ...wall], ...INDOORS, floor: floor(next) };
};

/**
 * These views are fixed, since the halls at the back would widen a measured one. A list with one
 * weather pins it.
 */
const placeShot = (place: (next: Next) => Thing[], view: View, weathers = OUTDOORS): Shot => (next) => ({
  ...view,
  things: place(next),
  ...oneOf(next, weathers),
  floor: floor(next),
});

const converterShot: Shot = (next) => {
  const things = put(machines.converter(next), [0, 0, 0], [0, between(next, -0.3, 0.3), 0]);
  // With 4 in place of 2.4, a long converter stays whole until it is over four times as wide as
  // high.
  const view = viewOf(things, next, 4);
  return { ...view, things, ...ON_A_BENCH, floor: { color: [172, 175, 178], contrast: 0.2 } };
};

/**
 * Object.entries and Object.fromEntries lose the exact names, so the cast restores them.
 */
const each = <Name extends string, From>(all: Record<Name, From>, shot: (one: From) => Shot) =>
  Object.fromEntries(Object.entries<From>(all).map(([name, one]) => [name, shot(one)])) as Record<Name, Shot>;

/**
 * These names become keys of SHOTS and must match those of Photo. The converter is left out
 * because it has a shot of its own.
 */
const { crane, press, shear, jaw, shredder, lathe, transformer, vessel, furnace, motor, productionLine, loom } = machines;

/** Each photo with its scene. */
export const SHOTS: Record<Photo, Shot> = {
  ...each(MATERIALS, heapShot),
  ...each(STACKS, stackShot),
  ...each({ crane, press, shear, jaw, shredder, lathe, transformer, vessel, furnace, motor, productionLine, loom }, machineShot),
  converter: converterShot,
  truck: stackShot(places.delivery),
  yard: placeShot(places.yard, { eye: [0, 2.6, -7], target: [0, 1.5, 0], wide: 1.05 }),
  port: placeShot(places.port, { eye: [0, 2.6, -7], target: [0, 1.3, 0], wide: 1.05 }),
  mill: placeShot(places.mill, { eye: [0, 1.1, -5.2], target: [0, 1.55, 0], wide: 1 }),
  kiln: placeShot(places.cementWorks, { eye: [0, 1.1, -6], target: [0, 2, 0], wide: 1.35 }),
  pour: placeShot(places.pour, { eye: [0.4, 2, -5.6], target: [0, 2.1, 0], wide: WIDE }, [BY_THE_FURNACE]),
};
