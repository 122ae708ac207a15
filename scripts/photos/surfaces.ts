import { mixed, toLight, within } from './film';
import { grainAt } from './grain';
import type { Color, Look } from './scene';
import type { Point } from './solids';
import { dot, unit } from './vectors';

/** A face as the light finds it; `number` tells it from others of the same look. */
export type Surface = { number: number; normal: Point; look: Look; color: Color };

export type Light = {
  /** Where the sun stands, and how much of it the place sees. */
  sun: Point;
  sunlight: number;
  /** What comes from all sides, and how much of it reaches the place. */
  daylight: number;
  openness: number;
};

const DARK_RUST = toLight([58, 42, 36]);
const LIGHT_RUST = toLight([130, 92, 70]);
const SUNLIGHT: Color = [1.06, 1, 0.88];
const DAYLIGHT: Color = [0.94, 1, 1.1];

/** The spots of a surface, small and large, from 0 to 1; they run over whichever plane it comes nearest to. */
function grainOf({ number, normal, look }: Surface, [x, y, z]: Point): [fine: number, coarse: number] {
  const [steepX, steepY, steepZ] = normal.map(Math.abs);
  const isFlat = steepY >= steepX && steepY >= steepZ;
  const size = 150 / (look.grain ?? 1);
  const along = (isFlat || steepZ >= steepX ? x : z) * size + number * 37.7;
  const over = (isFlat ? z : y) * size;
  return [grainAt(along, over), grainAt(along * 0.23, over * 0.23)];
}

/** The light that a surface sends back to the eye, which looks at a place on it that way. */
export function lightFrom(surface: Surface, place: Point, way: Point, { sun, sunlight, daylight, openness }: Light): Color {
  const { normal, look } = surface;
  const { contrast = 1, glow = 0 } = look;
  const [fine, coarse] = grainOf(surface, place);
  const rust = look.rust ? within(3.6 * coarse + 2.4 * fine - 4.5 + 4 * look.rust) : 0;
  const rusty = mixed(DARK_RUST, LIGHT_RUST, within((fine + coarse - 1) * 1.8 + 0.45));
  const own = mixed(surface.color, rusty, rust);
  const tone = 1 + contrast * (1.1 * fine + 0.7 * coarse - 0.9);

  const facing = sunlight * Math.max(0, dot(normal, sun));
  const fromSky = daylight * openness * (0.65 + 0.35 * normal[1]);
  const gloss = (look.gloss ?? 0) * (1 - rust);
  const mirrored = gloss ? gloss * reflection(unevenly(normal, fine, coarse, contrast), way, { sun, sunlight: facing, openness }) : 0;
  const lightOf = (part: number) =>
    own[part] * tone * (facing * SUNLIGHT[part] + fromSky * DAYLIGHT[part]) * (1 - 0.6 * gloss) +
    mirrored * (0.3 + surface.color[part]) +
    glow * surface.color[part];
  return [lightOf(0), lightOf(1), lightOf(2)];
}

/** No surface is quite even: its spots look a little another way. */
function unevenly([x, y, z]: Point, fine: number, coarse: number, contrast: number): Point {
  const bend = 0.7 * contrast ** 2;
  return [x + (fine - 0.5) * bend, y + (coarse - 0.5) * bend, z - (fine - 0.5) * bend];
}

/** How bright that is which a surface mirrors: the sky, the ground, and the sun where it shines. */
function reflection(normal: Point, way: Point, { sun, sunlight, openness }: Omit<Light, 'daylight'>): number {
  const twice = 2 * dot(way, normal);
  const back = unit([way[0] - twice * normal[0], way[1] - twice * normal[1], way[2] - twice * normal[2]]);
  const surroundings = back[1] > 0 ? 0.35 + 0.5 * within(back[1] * 1.4) : 0.08;
  return openness * surroundings + (sunlight > 0 ? 2 * within(dot(back, sun)) ** 14 : 0);
}
