import { Path } from './Path';

export type Point = { x: number; y: number };

/** Adds a line from point to point. */
export function addLine(path: Path, points: readonly Point[]): Path {
  points.forEach(({ x, y }, index) => (index ? path.lineTo(x, y) : path.moveTo(x, y)));
  return path;
}

const riseBetween = (one: Point, other: Point) => (other.y - one.y) / (other.x - one.x);

/** Level at each summit, so that the curve never goes beyond its points. */
function slopeAt(points: readonly Point[], index: number): number {
  const [before, at, after] = [points[index - 1], points[index], points[index + 1]];
  if (!before || !after) return riseBetween(before ?? at, after ?? at);
  const [one, other] = [riseBetween(before, at), riseBetween(at, after)];
  return one * other > 0 ? (2 * one * other) / (one + other) : 0;
}

/** Adds a smooth curve through the points, which go from left to right. */
export function addCurve(path: Path, points: readonly Point[]): Path {
  points.forEach((point, index) => {
    const last = points[index - 1];
    if (!last) {
      path.moveTo(point.x, point.y);
      return;
    }
    const third = (point.x - last.x) / 3;
    const leave = last.y + slopeAt(points, index - 1) * third;
    const arrive = point.y - slopeAt(points, index) * third;
    path.curveTo(last.x + third, leave, point.x - third, arrive, point.x, point.y);
  });
  return path;
}
