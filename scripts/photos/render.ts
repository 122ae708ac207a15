import { Camera } from './Camera';
import { mixed, toLight, toScreen, within } from './film';
import { grainAt } from './grain';
import type { Color, Scene } from './scene';
import { type Point, turnBy } from './solids';
import { Sun } from './Sun';
import { lightFrom, type Surface } from './surfaces';
import { cross, dot, minus, unit } from './vectors';

/** How much air takes from a colour with each metre. */
const MIST = 0.01;

/** Takes a photo of the scene: red, green and blue for each cell. */
export function render(scene: Scene, width: number, height: number): Uint8Array {
  const camera = new Camera(scene.eye, scene.target, scene.wide, width, height);
  const sun = new Sun(scene.sun);
  const floor: Surface = { number: 0, normal: [0, 1, 0], look: scene.floor, color: toLight(scene.floor.color) };
  const surfaces = [floor];

  for (const { solid, look, at, turn } of scene.things) {
    const [toX, toY, toZ] = turnBy(turn);
    const color = toLight(look.color);
    for (const face of solid) {
      const corners = face.map((corner): Point => [dot(toX, corner) + at[0], dot(toY, corner) + at[1], dot(toZ, corner) + at[2]]);
      const normal = normalTo(scene.eye, corners);
      const number = surfaces.length;
      camera.draw(number, corners, normal);
      sun.draw(number, corners, normal);
      surfaces.push({ number, normal, look, color });
    }
  }
  return develop(scene, camera, sun, surfaces);
}

/** The direction that a face looks to, on the side on which the eye is. */
function normalTo(eye: Point, [first, second, third]: readonly Point[]): Point {
  const normal = unit(cross(minus(second, first), minus(third, first)));
  return dot(normal, minus(eye, first)) < 0 ? [-normal[0], -normal[1], -normal[2]] : normal;
}

/** How many places around a cell are asked whether they keep daylight from it. */
const AROUND = 16;
/** A turn that never comes back to where it was. */
const GOLDEN = 2.4;

/** How much of the daylight reaches a cell past what stands before it, from 0 to 1. */
function opennessOf({ map, scale }: Camera, column: number, row: number, near: number): number {
  const { width, height, nearness } = map;
  const reach = Math.min(width * 0.06, scale * near * 0.2);
  // Each cell looks another way, or the edges of things would show again beside them.
  const first = grainAt(column * 7.3, row * 11.7) * 40;
  let hidden = 0;
  for (let i = 0; i < AROUND; i++) {
    const away = reach * Math.sqrt((i + 0.5) / AROUND);
    const x = Math.floor(column + Math.cos(first + i * GOLDEN) * away);
    const y = Math.floor(row + Math.sin(first + i * GOLDEN) * away);
    if (x < 0 || y < 0 || x >= width || y >= height) continue;
    const gap = 1 / near - 1 / nearness[y * width + x];
    if (gap > 0.03 && gap < 0.8) hidden++;
  }
  return 1 - (hidden / AROUND) * 0.9;
}

/** Gives each cell the colour of the face that lies in front there, of the floor or of the sky. */
function develop(scene: Scene, camera: Camera, sun: Sun, surfaces: readonly Surface[]): Uint8Array {
  const { width, height, nearness, face } = camera.map;
  const { eye, sunlight, daylight } = scene;
  const [sky, haze] = [toLight(scene.sky), toLight(scene.haze)];
  const pixels = new Uint8Array(width * height * 3);

  const colorAt = (column: number, row: number): Color => {
    const cell = row * width + column;
    const way = camera.wayTo(column, row);
    const toFloor = -way[1] / eye[1];
    const isFloor = toFloor > nearness[cell];
    const near = isFloor ? toFloor : nearness[cell];
    if (near < 1e-3) return mixed(haze, sky, within(way[1] * 1.8));
    const surface = surfaces[isFloor ? 0 : face[cell]];
    const place: Point = [eye[0] + way[0] / near, eye[1] + way[1] / near, eye[2] + way[2] / near];
    const light = {
      sun: sun.direction,
      sunlight: sunlight * sun.seenFrom(place, surface.normal),
      daylight,
      openness: opennessOf(camera, column, row, near),
    };
    return mixed(lightFrom(surface, place, way, light), haze, 1 - Math.exp(-MIST / near));
  };

  for (let row = 0; row < height; row++) {
    for (let column = 0; column < width; column++) {
      pixels.set(colorAt(column, row).map(toScreen), (row * width + column) * 3);
    }
  }
  return pixels;
}
