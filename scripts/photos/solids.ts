import { across, dot, minus, unit } from './vectors';

/** To the right, up, and away from the camera, in metres. */
export type Point = readonly [x: number, y: number, z: number];

/** Flat, convex faces; most solids stand around the point 0, 0, 0. */
export type Solid = readonly (readonly Point[])[];

type Outline = readonly (readonly [x: number, y: number])[];

const rectangle = (width: number, height: number, x = 0, y = 0): Outline => [
  [x - width / 2, y - height / 2],
  [x + width / 2, y - height / 2],
  [x + width / 2, y + height / 2],
  [x - width / 2, y + height / 2],
];

export const circle = (radius: number, corners: number): Outline =>
  Array.from({ length: corners }, (_, index) => {
    const angle = (index / corners) * 2 * Math.PI;
    return [radius * Math.cos(angle), radius * Math.sin(angle)];
  });

/** What an outline sweeps on its way along z, from one size to another. */
function sides(outline: Outline, length: number, taper = 1): Solid {
  const z = length / 2;
  return outline.map(([x1, y1], index) => {
    const [x2, y2] = outline[(index + 1) % outline.length];
    return [[x1, y1, -z], [x2, y2, -z], [x2 * taper, y2 * taper, z], [x1 * taper, y1 * taper, z]];
  });
}

/** A convex outline, drawn out along z. */
export const prism = (outline: Outline, length: number, taper = 1): Solid => [
  ...sides(outline, length, taper),
  outline.map(([x, y]) => [x, y, -length / 2]),
  outline.map(([x, y]) => [x * taper, y * taper, length / 2]),
];

export const box = (width: number, height: number, length: number): Solid => prism(rectangle(width, height), length);

export const rod = (radius: number, length: number, corners = 12, taper = 1): Solid => prism(circle(radius, corners), length, taper);

/** Open at both ends. */
export function pipe(radius: number, wall: number, length: number, corners = 14): Solid {
  const outer = circle(radius, corners);
  const inner = circle(radius - wall, corners);
  const rims = [-length / 2, length / 2].flatMap((z) =>
    outer.map(([x, y], index): Point[] => {
      const next = (index + 1) % corners;
      return [[x, y, z], [...outer[next], z], [...inner[next], z], [...inner[index], z]];
    }),
  );
  return [...sides(outer, length), ...sides(inner, length), ...rims];
}

/** The cross-section of an H. */
export const beam = (width: number, height: number, wall: number, length: number): Solid =>
  [rectangle(width, wall, 0, height / 2), rectangle(width, wall, 0, -height / 2), rectangle(wall, height)].flatMap((part) => prism(part, length));

/** The cross-section of an L. */
export const angle = (width: number, wall: number, length: number): Solid =>
  [rectangle(width, wall, width / 2), rectangle(wall, width, 0, width / 2)].flatMap((part) => prism(part, length));

/** A strip of sheet metal that follows a line seen from the side. */
export const strip = (line: Outline, width: number): Solid =>
  line.slice(1).map(([x2, y2], index) => {
    const [x1, y1] = line[index];
    return [[x1, y1, -width / 2], [x2, y2, -width / 2], [x2, y2, width / 2], [x1, y1, width / 2]];
  });

/** A broken stone: a ball of few corners, none of them where it should be. */
export function lump(size: number, next: () => number, corners = 6): Solid {
  const ring = (share: number, y: number): Point[] =>
    circle(size * share, corners).map(([x, z]) => [x * (0.75 + next() * 0.5), size * (y + (next() - 0.5) * 0.3), z * (0.75 + next() * 0.5)]);
  const [low, high] = [ring(1, -0.25), ring(0.75, 0.45)];
  const top: Point = [0, size * 0.75, 0];
  return low.flatMap((point, index): Point[][] => {
    const after = (index + 1) % corners;
    return [[point, low[after], high[after]], [point, high[after], high[index]], [high[index], high[after], top]];
  });
}

export type Turn = readonly [Point, Point, Point];

/** Turns around x, then around y, then around z. */
export function turnBy([x, y, z]: Point = [0, 0, 0]): Turn {
  const [cx, sx, cy, sy, cz, sz] = [Math.cos(x), Math.sin(x), Math.cos(y), Math.sin(y), Math.cos(z), Math.sin(z)];
  return [
    [cy * cz + sy * sx * sz, sy * sx * cz - cy * sz, sy * cx],
    [cx * sz, cx * cz, -sx],
    [cy * sx * sz - sy * cz, sy * sz + cy * sx * cz, cy * cx],
  ];
}

export function moved(solid: Solid, [x, y, z]: Point, turn?: Point): Solid {
  const [toX, toY, toZ] = turnBy(turn);
  return solid.map((face) => face.map((corner) => [dot(toX, corner) + x, dot(toY, corner) + y, dot(toZ, corner) + z]));
}

/** A bar from one place to another. */
export function bar(from: Point, to: Point, width: number, height = width): Solid {
  const way = minus(to, from);
  const ahead = unit(way);
  const [right, up] = across(Math.abs(ahead[1]) > 0.99 ? [0.01, ahead[1], 0] : ahead);
  const at = (corner: Point): Point => {
    const [x, y, z] = corner;
    const along = (index: number) => right[index] * x + up[index] * y + ahead[index] * z + (from[index] + to[index]) / 2;
    return [along(0), along(1), along(2)];
  };
  return box(width, height, Math.hypot(...way)).map((face) => face.map(at));
}
