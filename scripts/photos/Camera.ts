import { DepthMap } from './DepthMap';
import type { Point } from './solids';
import { across, dot, minus, unit } from './vectors';

/** Nothing nearer than this can be seen. */
const NEAREST = 0.1;

/** Sees what stands before it, near things larger. The nearness in its map is 1 / distance. */
export class Camera {
  readonly map: DepthMap;
  /** Cells to a metre at a distance of one metre. */
  readonly scale: number;
  private readonly ahead: Point;
  private readonly right: Point;
  private readonly up: Point;

  constructor(
    private readonly eye: Point,
    target: Point,
    wide: number,
    width: number,
    height: number,
  ) {
    this.map = new DepthMap(width, height);
    this.scale = width / wide;
    this.ahead = unit(minus(target, eye));
    [this.right, this.up] = across(this.ahead);
  }

  /** Draws a face whose `normal` looks to the camera. */
  draw(face: number, corners: readonly Point[], normal: Point): void {
    const { map, eye, ahead, right, up, scale } = this;
    const distance = dot(normal, minus(eye, corners[0]));
    const ways = corners.map((corner) => minus(corner, eye));
    if (distance < 1e-6 || ways.some((way) => dot(way, ahead) < NEAREST)) return;
    const [middleX, middleY] = [map.width / 2, map.height / 2];
    const seen = ways.map((way) => {
      const size = scale / dot(way, ahead);
      return [middleX + size * dot(way, right), middleY - size * dot(way, up)] as const;
    });
    const toRight = -dot(normal, right) / distance / scale;
    const down = dot(normal, up) / distance / scale;
    map.draw(face, seen, -dot(normal, ahead) / distance - toRight * middleX - down * middleY, toRight, down);
  }

  /** Where a cell looks, for each metre ahead. */
  wayTo(column: number, row: number): Point {
    const { map, ahead, right, up, scale } = this;
    const x = (column + 0.5 - map.width / 2) / scale;
    const y = (map.height / 2 - row - 0.5) / scale;
    return [ahead[0] + right[0] * x + up[0] * y, ahead[1] + right[1] * x + up[1] * y, ahead[2] + right[2] * x + up[2] * y];
  }
}
