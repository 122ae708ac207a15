/*
 * Builds machines out of plain solids and returns each as a list of parts, a part being one look
 * and the solids that wear it. A builder takes from `next` what varies, a colour and at times a
 * few sizes, and sets down the rest in fixed metres, with y upward and the floor at 0. Most
 * positions are plain numbers, so solids that touch do so only because their numbers agree;
 * whoever moves one has to move its neighbours. The order of draws decides which machine a seed
 * gives.
 */
import { between, type Next, oneOf, several } from './choice';
import type { Color, Look, Part } from './scene';
import { bar, box, moved, pipe, type Point, prism, rod, type Solid } from './solids';

const paint = (color: Color, rust = 0.12): Look => ({ color, rust, gloss: 0.25, contrast: 0.35 });

export const DARK = paint([44, 46, 50]);
export const GREY = paint([132, 138, 144]);
export const BRIGHT: Look = { color: [190, 194, 198], gloss: 0.8, contrast: 0.4 };
const GLASS: Look = { color: [38, 54, 66], gloss: 0.7, contrast: 0.2 };
/**
 * The arrow is needed: `map` also passes an index, which `paint` would take for its rust, giving
 * 0, 1, 2 and so on instead of 0.12. Builders cut slices out of this list by position, so a colour
 * put in the middle changes which machines can wear it.
 */
const PAINTS = ([[214, 150, 26], [38, 96, 156], [52, 122, 88], [196, 84, 34], [206, 208, 206]] as const).map((color) => paint(color));

/**
 * Turns in radians for solids that lie along z: a quarter turn about y lays them along x, and one
 * about x sets them upright.
 */
const SIDEWAYS: Point = [0, Math.PI / 2, 0];
const STANDING: Point = [Math.PI / 2, 0, 0];

const part = (look: Look, ...solids: Solid[]): Part => ({ look, solid: solids.flat() });
const at = moved;

/**
 * Each place on x gets a wheel on either side, its middle as high as its radius, so that it stands
 * on the floor. A tyre reaches 0.13 beyond `z`; the hub, 0.02 thick and centred at 0.14, sits
 * right against it.
 */
const wheels = (places: readonly number[], radius: number, z: number): Part[] => [
  part(DARK, ...places.flatMap((x) => [-z, z].map((side) => at(rod(radius, 0.26, 18), [x, radius, side])))),
  part(GREY, ...places.flatMap((x) => [-z - 0.14, z + 0.14].map((side) => at(rod(radius * 0.5, 0.02, 12), [x, radius, side])))),
];

/** Loads scrap with its grab. */
export function crane(next: Next): Part[] {
  const color = oneOf(next, PAINTS.slice(0, 4));
  const tip: Point = [between(next, 2.3, 2.8), between(next, 2.3, 2.8), 0];
  const elbow: Point = [1.6, 3.9, 0];
  // Six tines, 60 degrees apart, go out to a knee 0.5 from the middle and back in to 0.22. They
  // begin 0.35 below the tip, within the bar that hangs down 0.4, so no gap shows. With the tip at
  // its lowest, 2.3, they end 1.1 above the floor.
  const tines = several(6, (index): Solid => {
    const [x, z] = [Math.cos((index / 6) * 2 * Math.PI), Math.sin((index / 6) * 2 * Math.PI)];
    const knee: Point = [tip[0] + x * 0.5, tip[1] - 0.75, z * 0.5];
    return [...bar([tip[0], tip[1] - 0.35, 0], knee, 0.13), ...bar(knee, [tip[0] + x * 0.22, tip[1] - 1.2, z * 0.22], 0.13, 0.08)];
  });
  // Both halves of the arm end at `elbow`, so the joint stays closed wherever the tip comes to
  // lie.
  return [
    ...wheels([-1.3, -0.5, 0.3, 1.1], 0.42, 0.8),
    part(DARK, at(box(3, 0.35, 1.3), [-0.1, 0.75, 0]), at(rod(0.5, 0.25, 16), [-0.2, 1.05, 0], STANDING), bar(tip, [tip[0], tip[1] - 0.4, 0], 0.16), ...tines),
    part(color, at(box(2.3, 0.85, 1.7), [-0.5, 1.6, 0]), at(box(0.5, 1, 1.7), [-1.7, 1.65, 0]), bar([0.3, 1.7, 0], elbow, 0.3, 0.4), bar(elbow, tip, 0.22, 0.3)),
    part(GLASS, at(box(0.85, 0.95, 0.75), [0.75, 2.5, -0.55])),
    part(color, at(box(0.95, 0.08, 0.85), [0.75, 3.01, -0.55]), at(box(0.9, 0.35, 0.8), [0.75, 1.9, -0.55])),
    part(BRIGHT, bar([0.7, 1.8, 0.2], [1.1, 3, 0.2], 0.09)),
  ];
}

/** A lorry; `load` is the place for what it carries. */
export function truck(next: Next): Part[] {
  const color = oneOf(next, PAINTS);
  // The walls of the bed span -3.05 to 0.95 on x, with seven ribs on the side of negative z only.
  // The side windows are a prism 1.94 wide in a cab of 1.9: they stand out by 0.02 on each side,
  // without which the cab would hide them.
  return [
    ...wheels([-2.3, -1.5, 0.4, 1.9], 0.42, 0.85),
    part(DARK, at(box(5.6, 0.25, 1), [-0.2, 0.75, 0])),
    part(paint([150, 52, 40], 0.25), at(box(4, 1.1, 0.06), [-1.05, 1.5, -1]), at(box(4, 1.1, 0.06), [-1.05, 1.5, 1]), at(box(0.06, 1.1, 2), [-3.05, 1.5, 0]), at(box(0.06, 1.1, 2), [0.95, 1.5, 0]), at(box(4, 0.1, 2), [-1.05, 1, 0]), ...several(7, (index) => at(box(0.08, 1.1, 0.06), [-3 + index * 0.65, 1.5, -1.06]))),
    part(color, at(box(1.4, 0.85, 1.9), [2, 1.2, 0]), at(prism([[-0.7, 0], [0.7, 0], [0.5, 0.95], [-0.7, 0.95]], 1.9), [2, 1.6, 0])),
    part(GLASS, at(prism([[-0.15, 0.1], [0.6, 0.1], [0.45, 0.8], [-0.15, 0.8]], 1.94), [2, 1.6, 0]), bar([2.66, 2.05, -0.8], [2.66, 2.05, 0.8], 0.06, 0.6)),
  ];
}

/** A press that makes bales. */
export function press(next: Next): Part[] {
  const color = oneOf(next, PAINTS);
  // How far the lid is open, about 29 to 63 degrees. A lid is turned about its own middle, so sine
  // and cosine below shift that middle, 0.75 from the hinge, to keep the back edge at y 1.25 and z
  // 0.85. At 0.5 the middle is 1.61 high and the front edge 1.97.
  const lid = between(next, 0.5, 1.1);
  return [
    part(color, at(box(3, 1, 0.12), [0, 0.75, -0.75]), at(box(3, 1, 0.12), [0, 0.75, 0.75]), at(box(0.3, 1.2, 1.7), [-1.6, 0.8, 0]), at(box(0.3, 1.2, 1.7), [1.6, 0.8, 0]), at(box(2.8, 0.14, 1.5), [0, 1.25 + Math.sin(lid) * 0.75, 0.75 - Math.cos(lid) * 0.75 + 0.1], [lid, 0, 0])),
    part(color, ...several(5, (index) => at(box(0.12, 1, 0.12), [-1.2 + index * 0.6, 0.75, -0.85]))),
    part(BRIGHT, at(rod(0.12, 0.9), [-2.1, 0.8, 0], SIDEWAYS), bar([1.1, 1.2, 0.8], [1.1, 2, 0.5], 0.09), bar([-1.1, 1.2, 0.8], [-1.1, 2, 0.5], 0.09)),
    part(GREY, at(rod(0.26, 1.2, 16), [-2.9, 0.8, 0], SIDEWAYS), at(box(1.1, 1.1, 0.8), [2.8, 0.55, 0.3]), at(box(0.7, 1.5, 0.5), [2.7, 0.75, -0.7])),
    part(DARK, at(box(4.4, 0.25, 1.9), [0, 0.13, 0]), at(rod(0.2, 0.7, 14), [2.8, 1.3, 0.3], SIDEWAYS), at(box(0.4, 0.25, 0.02), [2.7, 1.2, -0.96])),
  ];
}

/** A portal whose blade comes down on what is pushed through it. */
export function shear(next: Next): Part[] {
  const color = oneOf(next, PAINTS);
  // Blade, rods and cylinders hold together by overlapping: the blade reaches up to 2.25, the rods
  // go from 2 to 3, the crossbeam from 2.8 to 3.4, and the cylinders start at 3.35. A blade
  // lowered by more than 0.25 comes off its rods unless they move too.
  return [
    part(color, at(box(0.5, 3, 0.5), [1, 1.5, -0.85]), at(box(0.5, 3, 0.5), [1, 1.5, 0.85]), at(box(0.7, 0.6, 2.4), [1, 3.1, 0]), at(box(3.6, 0.9, 0.12), [-1.2, 0.9, -0.85]), at(box(3.6, 0.9, 0.12), [-1.2, 0.9, 0.85]), ...several(6, (index) => at(box(0.1, 0.9, 0.12), [-2.9 + index * 0.65, 0.9, -0.95]))),
    part(BRIGHT, at(rod(0.14, 1), [1, 2.5, -0.35], STANDING), at(rod(0.14, 1), [1, 2.5, 0.35], STANDING)),
    part(GREY, at(rod(0.24, 0.9, 16), [1, 3.8, -0.35], STANDING), at(rod(0.24, 0.9, 16), [1, 3.8, 0.35], STANDING), at(box(0.3, 0.7, 1.25), [1, 1.9, 0]), at(box(1, 1.2, 1.2), [2.4, 0.6, 0.3])),
    part(DARK, at(box(5, 0.45, 2), [-0.6, 0.23, 0]), at(rod(0.22, 0.8, 14), [2.4, 1.4, 0.3], SIDEWAYS)),
  ];
}

/** A small shear with one jaw that snaps. */
export function jaw(next: Next): Part[] {
  const color = oneOf(next, PAINTS);
  // The jaw is an outline in x and y, 0.4 thick. Its tilt of 0.35, about 20 degrees, lifts the
  // lower front corner to about 1.98, well clear of the fixed blade at 1.15. The bolt is 0.9 long
  // in a housing 0.75 deep, so both its ends show.
  return [
    part(color, at(box(1.9, 1, 0.7), [0, 0.6, 0]), at(prism([[-1.1, -0.25], [1, -0.12], [1, 0.05], [0.2, 0.4], [-1.1, 0.3]], 0.4), [0.2, 1.75, 0], [0, 0, 0.35]), at(box(0.5, 0.7, 0.75), [-0.6, 1.4, 0])),
    part(BRIGHT, bar([0.1, 1.15, 0], [1.1, 1.15, 0], 0.14), at(rod(0.16, 0.9, 16), [-0.45, 1.55, 0]), at(rod(0.08, 0.7), [-1, 1.1, 0], STANDING)),
    part(GREY, at(rod(0.17, 0.8, 14), [-1.05, 0.6, 0], STANDING), at(box(0.6, 0.9, 0.7), [-1.7, 0.45, 0])),
    part(DARK, at(box(2.6, 0.16, 1), [-0.2, 0.08, 0]), at(rod(0.16, 0.5, 14), [-1.7, 1.05, 0])),
  ];
}

/** Tears scrap into small pieces, which a conveyor lifts out. */
export function shredder(next: Next): Part[] {
  const color = oneOf(next, PAINTS);
  // The conveyor climbs 2.1 over a run of 3.3, or 0.64 a metre, and the legs grow by the same 0.64
  // to meet its frame: at x 1.2 both come to 1.84. A new slope needs both changed. The belt, 0.78
  // wide, fits between side beams at 0.42 either way.
  return [
    part(color, at(box(1.7, 1.6, 1.7), [-1.7, 1.5, 0]), at(prism([[-0.6, 0], [0.6, 0], [1.1, 0.9], [-1.1, 0.9]], 1.7), [-1.7, 2.3, 0])),
    part(GREY, at(rod(0.6, 0.4, 20), [-1.7, 1.4, -1]), at(box(0.9, 0.8, 0.9), [-3.2, 0.5, 0]), bar([-0.9, 0.5, -0.42], [2.4, 2.6, -0.42], 0.07, 0.3), bar([-0.9, 0.5, 0.42], [2.4, 2.6, 0.42], 0.07, 0.3), ...several(3, (index) => bar([0.2 + index, 0, -0.42], [0.2 + index, 1.2 + index * 0.64, -0.42], 0.08))),
    part(DARK, bar([-0.9, 0.55, 0], [2.4, 2.65, 0], 0.78, 0.08), at(box(2.2, 0.75, 1.9), [-1.7, 0.37, 0]), at(rod(0.1, 0.9), [2.4, 2.6, 0])),
  ];
}

export function lathe(next: Next): Part[] {
  // Grey and two of the paints, each with a chance of one in three. The chuck and the bar in it
  // share an axis 1.28 high, so their heights change together.
  const color = oneOf(next, [GREY, ...PAINTS.slice(1, 3)]);
  return [
    part(color, at(box(0.9, 1.3, 0.8), [-1.3, 0.95, 0]), at(box(0.9, 0.7, 0.7), [-1.3, 0.35, 0]), at(box(0.6, 0.7, 0.7), [1.3, 0.35, 0]), at(box(3.3, 0.3, 0.6), [0.2, 0.85, 0]), at(box(0.45, 0.45, 0.4), [1.4, 1.25, 0]), at(box(0.5, 0.45, 0.75), [0.1, 0.95, -0.1])),
    part(BRIGHT, at(box(2.8, 0.05, 0.1), [0.3, 1.03, -0.22]), at(rod(0.27, 0.22, 20), [-0.72, 1.28, 0], SIDEWAYS), at(rod(0.07, 1.6, 12), [0.2, 1.28, 0], SIDEWAYS), at(rod(0.03, 2.6, 8), [0.3, 0.72, -0.36], SIDEWAYS), at(pipe(0.16, 0.025, 0.03), [0.1, 0.95, -0.52]), at(pipe(0.12, 0.02, 0.03), [1.75, 1.25, 0], SIDEWAYS)),
    part(DARK, at(box(0.3, 0.3, 0.02), [-1.3, 1.3, -0.41]), at(box(0.24, 0.2, 0.3), [0.1, 1.28, -0.2]), at(box(3.4, 0.06, 1), [0.1, 0.03, 0])),
  ];
}

export function transformer(next: Next): Part[] {
  const color = oneOf(next, [GREY, paint([96, 116, 112]), paint([150, 156, 150])]);
  const porcelain: Look = { color: [104, 58, 40], gloss: 0.5, contrast: 0.3 };
  // Six discs from 2.25 up to 2.8, each 0.008 smaller in radius than the one below. They are 0.06
  // thick but 0.11 apart, so gaps show between them. The turn is opposite to STANDING and so swaps
  // the ends of a tapered rod.
  const insulator = (x: number): Solid[] => several(6, (ring) => at(rod(0.14 - ring * 0.008, 0.06, 14, 0.7), [x, 2.25 + ring * 0.11, 0], [-Math.PI / 2, 0, 0]));
  // Fifteen fins, 0.143 apart, cover the side of negative z from -1 to 1, and six more cover one
  // end. The fins reach out to z -0.95, so the plate is set at -0.97 to lie in front of them.
  return [
    part(color, at(box(2.2, 1.6, 1.1), [0, 1.15, 0]), at(box(2.4, 0.1, 1.3), [0, 1.98, 0]), ...several(15, (index) => at(box(0.04, 1.3, 0.4), [-1 + index * 0.143, 1.1, -0.75])), ...several(6, (index) => at(box(0.4, 1.3, 0.04), [1.3, 1.1, -0.45 + index * 0.18]))),
    part(color, at(rod(0.24, 1.5, 18), [0.2, 2.75, 0.55], SIDEWAYS), bar([-0.3, 2, 0.55], [-0.3, 2.6, 0.55], 0.08), bar([0.7, 2, 0.55], [0.7, 2.6, 0.55], 0.08)),
    part(porcelain, ...[-0.7, -0.15, 0.4].flatMap(insulator)),
    part(BRIGHT, ...[-0.7, -0.15, 0.4].map((x) => at(rod(0.03, 0.3, 8), [x, 3, 0], STANDING)), at(box(0.35, 0.25, 0.02), [-0.2, 1.5, -0.97])),
    part(DARK, at(box(2.5, 0.25, 0.15), [0, 0.2, -0.4]), at(box(2.5, 0.25, 0.15), [0, 0.2, 0.4])),
  ];
}

/** A vessel on legs with a stirrer. */
export function vessel(next: Next): Part[] {
  const steel: Look = { ...BRIGHT, rust: between(next, 0, 0.25) };
  // What stands on the shell is measured from this height, so the stack stays closed. At 2, the
  // shell goes from 0.9 to 2.9, the cover to 3.2, the box on it to 3.5 and the rod above that to
  // 4.
  const high = between(next, 1.6, 2.3);
  // Here `y` is the middle of the rod. The cover narrows upward with this turn; the cone under the
  // shell takes STANDING, the opposite one, and narrows downward.
  const standing = (radius: number, length: number, y: number, taper = 1) => at(rod(radius, length, 28, taper), [0, y, 0], [-Math.PI / 2, 0, 0]);
  return [
    part(steel, standing(0.95, high, 0.9 + high / 2), standing(0.95, 0.3, 1.05 + high, 0.55), at(rod(0.95, 0.35, 28, 0.35), [0, 0.73, 0], STANDING), ...[-0.5, 0.5].map((x) => at(rod(0.1, 0.5, 12), [x, high + 1.25, -0.2], STANDING)), at(pipe(0.22, 0.04, 0.12), [0.15, 1.6, -0.95])),
    part(GREY, ...[[-0.75, -0.55], [0.75, -0.55], [-0.75, 0.55], [0.75, 0.55]].map(([x, z]) => bar([x, 0, z], [x, 1.5, z], 0.12)), at(pipe(0.98, 0.03, 0.1, 28), [0, 0.95 + high, 0], STANDING)),
    part(oneOf(next, PAINTS), at(box(0.4, 0.3, 0.4), [0, high + 1.35, 0]), at(rod(0.17, 0.5, 14), [0, high + 1.75, 0], STANDING)),
    part(BRIGHT, bar([0.9, 1.2, 0], [1.8, 1.2, 0], 0.12), bar([1.8, 1.2, 0], [1.8, 0, 0], 0.12)),
  ];
}

/** A crucible that tilts, with its cabinet. */
export function furnace(next: Next): Part[] {
  // The ring of the mouth goes from 1.975, just inside the housing that ends at 2, up to 2.325.
  // The dark disc within it ends at 2.12, so it lies 0.2 below the rim and the mouth looks hollow.
  return [
    part(oneOf(next, PAINTS), at(box(2.2, 1.7, 1.9), [-0.5, 1.15, 0]), at(box(0.9, 1.9, 0.8), [2, 0.95, 0.2])),
    part({ color: [96, 84, 78], rust: 0.5 }, at(pipe(0.75, 0.14, 0.35, 28), [-0.5, 2.15, 0], STANDING), at(box(0.5, 0.14, 0.5), [-0.5, 2.2, -1])),
    part(GREY, at(pipe(0.95, 0.05, 0.1, 28), [-0.5, 1.2, -0.98]), ...[-1.3, 0.3].map((x) => bar([x, 0.2, -1.2], [x, 1.7, -1.02], 0.16)), at(box(0.5, 0.4, 0.02), [2, 1.4, -0.22])),
    part(DARK, at(box(3, 0.3, 2.4), [-0.4, 0.15, 0]), at(rod(0.62, 0.04, 28), [-0.5, 2.1, 0], STANDING), bar([0.6, 0.8, 0.2], [1.6, 0.8, 0.2], 0.12)),
  ];
}

/** A motor or a generator with its cooling fins. */
export function motor(next: Next): Part[] {
  const color = oneOf(next, PAINTS.slice(1));
  const fins = several(22, (index): Solid => {
    const angle = (index / 22) * 2 * Math.PI;
    // The circle of 0.78 lies just over the shell of 0.75. Turning each strip back by its own
    // angle keeps the same side outward all the way round. Their middles are 0.22 apart and they
    // are 0.1 wide, so the shell shows between them.
    return at(box(2, 0.1, 0.03), [0, 1.05 + Math.sin(angle) * 0.78, Math.cos(angle) * 0.78], [-angle, 0, 0]);
  });
  return [
    part(color, at(rod(0.75, 2, 28), [0, 1.05, 0], SIDEWAYS), ...fins, at(rod(0.84, 0.16, 28), [-1.05, 1.05, 0], SIDEWAYS), at(rod(0.84, 0.16, 28), [1.05, 1.05, 0], SIDEWAYS), at(box(0.7, 0.5, 0.5), [0.1, 1.9, -0.3])),
    part(BRIGHT, at(rod(0.14, 1.1, 16), [1.6, 1.05, 0], SIDEWAYS), at(box(0.3, 0.2, 0.02), [0.1, 1.9, -0.56])),
    part(DARK, at(rod(0.7, 0.3, 24, 0.8), [-1.25, 1.05, 0], [0, -Math.PI / 2, 0]), at(box(2.4, 0.25, 0.35), [0, 0.13, -0.6]), at(box(2.4, 0.25, 0.35), [0, 0.13, 0.6]), at(box(0.5, 0.3, 1.4), [-0.8, 0.3, 0]), at(box(0.5, 0.3, 1.4), [0.8, 0.3, 0])),
  ];
}

/** Stands one behind the other, with a roller table between them. */
export function productionLine(next: Next): Part[] {
  const color = oneOf(next, PAINTS.slice(1, 4));
  // Five stands from -2.6 to 2.8. What belongs to a stand takes its x from here, so this formula
  // moves it all together. The two rolls of a stand, 0.2 in radius with middles at 1 and 1.45,
  // leave a slit of 0.05.
  const places = several(5, (index) => -2.6 + index * 1.35);
  return [
    part(color, ...places.flatMap((x) => [-0.75, 0.75].map((z) => at(box(0.45, 1.9, 0.25), [x, 1.1, z]))), ...places.map((x) => at(box(0.5, 0.35, 1.8), [x, 2.15, 0]))),
    part(BRIGHT, ...places.flatMap((x) => [1, 1.45].map((y) => at(rod(0.2, 1.3, 18), [x, y, 0]))), ...several(26, (index) => at(rod(0.06, 1, 10), [-3.2 + index * 0.26, 0.72, 0]))),
    part(GREY, ...places.map((x) => at(rod(0.26, 0.6, 16), [x, 0.75, -1.6])), ...places.map((x) => at(rod(0.09, 0.6, 10), [x, 1.2, -1.1]))),
    part(DARK, at(box(7, 0.5, 1.2), [0, 0.25, 0]), ...places.map((x) => at(rod(0.14, 0.4, 14), [x, 2.5, 0], STANDING))),
  ];
}

/** What burns cement, a tenth of its size: a tower, from which a long kiln slopes down, and silos. */
export function kiln(next: Next): Part[] {
  const slope = 0.05;
  // The axis falls by 0.05 a metre, from 1.325 at x -1.5 to 1.155 at 1.9. `along` uses the same
  // number as an angle in radians, which fits only because the slope is slight; a steep one would
  // need its arctangent there.
  const heightAt = (x: number) => 1.25 - x * slope;
  const along = (solid: Solid, x: number) => at(solid, [x, heightAt(x), 0], [0, Math.PI / 2, -slope]);
  // Takes the foot of the rod as its place, not the middle, so that silos can be put at y 0.
  const standing = (radius: number, length: number, [x, y, z]: Point, taper = 1) => at(rod(radius, length, 24, taper), [x, y + length / 2, z], [-Math.PI / 2, 0, 0]);
  const cyclones = several(4, (level): Solid => {
    const place: Point = [-2.9 + (level % 2 ? 0.3 : -0.3), 1.5 + level * 0.62, 0];
    return [...standing(0.24, 0.3, place), ...at(rod(0.24, 0.3, 24, 0.25), [place[0], place[1] - 0.15, 0], STANDING)];
  });
  const concrete: Look = { color: [176, 172, 164], contrast: 0.6 };
  // The piers end 0.42 below the axis, while the rings they carry are 0.43 in radius: each ring
  // sinks in by 0.01, and no light shows between. Pier heights come from `heightAt`, so they
  // follow a change of slope.
  return [
    part({ color: oneOf(next, [[150, 142, 134], [138, 118, 104], [158, 158, 156]]), rust: 0.3, contrast: 0.5 }, along(rod(0.36, 5, 32), 0.2)),
    part(GREY, ...[-1.5, 0.2, 1.9].map((x) => along(pipe(0.43, 0.08, 0.16, 32), x)), along(pipe(0.5, 0.15, 0.1, 32), 0.75), ...cyclones, bar([-2.6, 3.9, 0], [-2.2, 3.9, 0], 0.14), bar([-2.2, 3.9, 0], [-2.2, 1.4, 0.5], 0.14)),
    part(concrete, ...[-1.5, 0.2, 1.9].map((x) => at(box(0.45, heightAt(x) - 0.42, 0.9), [x, (heightAt(x) - 0.42) / 2, 0])), at(box(0.7, 1.5, 0.9), [2.9, 0.75, 0]), ...[3.75, 4.65].map((x) => standing(0.42, 2.3, [x, 0, 0.7]))),
    part(paint([128, 132, 136], 0.2), ...[-3.5, -2.3].flatMap((x) => [-0.5, 0.5].map((z) => bar([x, 0, z], [x, 4.2, z], 0.08))), ...several(6, (level) => at(box(1.3, 0.05, 1.1), [-2.9, 0.75 + level * 0.68, 0]))),
  ];
}

/** A loom: threads run from the beam at its back through the frames to the cloth. */
export function loom(next: Next): Part[] {
  const color = oneOf(next, PAINTS);
  const cloth: Look = { color: oneOf(next, [[226, 220, 206], [92, 122, 168], [172, 74, 70]]), contrast: 0.3 };
  // Threads 0.05 apart, from -1.12 to 1.13, just within the cloth, which reaches 1.15 either way.
  // They end at y 1.1 and z -0.55, the upper edge of the cloth, so those numbers belong together.
  const threads = several(46, (index): Solid => {
    const x = -1.12 + index * 0.05;
    return [...bar([x, 1.12, 0.95], [x, 1.2, -0.1], 0.014), ...bar([x, 1.2, -0.1], [x, 1.1, -0.55], 0.014)];
  });
  // The piece of cloth that runs down to the roll is a single bare face, hence the three brackets.
  // It shows from one side only, as the camera leaves out faces that are turned away.
  return [
    part(color, ...[-1.4, 1.4].flatMap((x) => [at(box(0.22, 1.25, 1.9), [x, 0.72, 0.1]), at(box(0.18, 0.95, 0.4), [x, 1.75, 0.05])]), at(box(3, 0.2, 0.4), [0, 2.2, 0.05]), at(box(0.5, 0.8, 0.7), [1.8, 0.6, 0.3])),
    part(cloth, at(rod(0.3, 2.4, 28), [0, 0.62, -0.62], SIDEWAYS), [[[-1.15, 1.1, -0.55], [1.15, 1.1, -0.55], [1.15, 0.7, -0.93], [-1.15, 0.7, -0.93]]]),
    part({ color: [224, 220, 208], contrast: 0.3 }, at(rod(0.42, 2.3, 28), [0, 0.95, 1.15], SIDEWAYS), ...threads),
    part(BRIGHT, ...[-0.05, 0.12, 0.29].flatMap((z, index) => [1.62, 0.98].map((y) => at(box(2.4, 0.05, 0.04), [0, y + index * 0.06, z]))), ...several(24, (index) => bar([-1.1 + index * 0.096, 1, -0.05], [-1.1 + index * 0.096, 1.62, -0.05], 0.012)), at(rod(0.05, 2.6, 14), [0, 1.1, -0.56], SIDEWAYS)),
    part(DARK, ...[-1.14, 1.14].map((x) => at(rod(0.5, 0.05, 28), [x, 0.95, 1.15], SIDEWAYS)), at(box(3.2, 0.1, 2), [0, 0.05, 0.1]), at(box(0.34, 0.26, 0.04), [1.4, 1.6, -0.18]), at(rod(0.17, 0.5, 16), [1.8, 1.15, 0.3], SIDEWAYS)),
  ];
}

/** A bridge on legs that runs on rails. */
export function gantry(next: Next): Part[] {
  const color = oneOf(next, PAINTS.slice(0, 2));
  // Up to 1.4 either way keeps the trolley, 0.9 long, clear of the legs at 2.6. Rope and hook take
  // the same x and follow it.
  const trolley = between(next, -1.4, 1.4);
  // The legs lean inward, from 0.91 at the foot to 0.35 at the top, and end at 3.4, right where
  // the two girders begin.
  const legs = [-2.6, 2.6].flatMap((x) => [-0.7, 0.7].map((z) => bar([x, 0.3, z * 1.3], [x, 3.4, z * 0.5], 0.2)));
  return [
    part(color, ...legs, at(box(7, 0.4, 0.2), [0, 3.6, -0.35]), at(box(7, 0.4, 0.2), [0, 3.6, 0.35]), ...[-2.6, 2.6].map((x) => at(box(0.3, 0.25, 2.2), [x, 0.3, 0]))),
    part(GREY, at(box(0.9, 0.35, 0.9), [trolley, 3.98, 0])),
    part(DARK, bar([trolley, 3.9, 0], [trolley, 2.1, 0], 0.05), at(rod(0.45, 0.2, 18), [trolley, 2.05, 0], STANDING), ...[-2.6, 2.6].map((x) => at(box(0.12, 0.12, 9), [x, 0.06, 1]))),
  ];
}

/** The catalytic converter of a car: a can between two pipes. */
export function converter(next: Next): Part[] {
  const can: Look = { color: oneOf(next, [[168, 160, 150], [146, 142, 138], [176, 162, 138]]), gloss: 0.6, rust: between(next, 0.1, 0.5), contrast: 0.5 };
  const [long, flat, radius] = [between(next, 0.9, 1.7), between(next, 0.65, 1), between(next, 0.42, 0.55)];
  const oval = (size: number) => several(24, (index) => [Math.cos((index / 24) * 2 * Math.PI) * size, Math.sin((index / 24) * 2 * Math.PI) * size * flat] as const);
  // Half the height of the can and 0.02 of room, which the bands need, being 3 percent larger.
  // With a radius of 0.55 and `flat` at 1 they reach 0.0165 lower than the can and still clear the
  // floor.
  const y = radius * flat + 0.02;
  // The end cones get opposite turns, so that both narrow away from the can. Each is 0.35 long but
  // centred only 0.17 beyond its end, so they overlap it by 0.005 and leave no seam.
  return [
    part(can, at(prism(oval(radius), long), [0, y, 0], SIDEWAYS), at(prism(oval(radius), 0.35, 0.35), [long / 2 + 0.17, y, 0], SIDEWAYS), at(prism(oval(radius), 0.35, 0.35), [-long / 2 - 0.17, y, 0], [0, -Math.PI / 2, 0])),
    part({ ...can, rust: 0.55 }, at(pipe(0.14, 0.02, 0.9), [long / 2 + 0.75, y, 0], SIDEWAYS), at(pipe(0.14, 0.02, 0.7), [-long / 2 - 0.65, y, 0], SIDEWAYS), at(pipe(0.22, 0.1, 0.05), [long / 2 + 1.2, y, 0], SIDEWAYS)),
    part({ ...can, rust: 0.3 }, ...[-0.32, 0.32].map((share) => at(prism(oval(radius * 1.03), 0.05), [share * long, y, 0], SIDEWAYS))),
  ];
}
