import { DepthMap } from './DepthMap';
import type { Point } from './solids';
import { across, dot, unit } from './vectors';

/** It tells shadows within so many metres of the middle. */
const REACH = 9;
const CELLS = 1800;
const SCALE = CELLS / (2 * REACH);
const MIDDLE = CELLS / 2;
/** Higher than all scenes are deep, as a map counts from 0. */
const HEIGHT = 100;
/** So far before their faces places are looked at, lest faces shade themselves. */
const OFF = 0.025;

/** Looks down on the scene, and so knows what lies in the shadow. */
export class Sun {
  readonly direction: Point;
  private readonly map = new DepthMap(CELLS, CELLS);
  private readonly right: Point;
  private readonly up: Point;

  constructor(place: Point) {
    this.direction = unit(place);
    [this.right, this.up] = across(this.direction);
  }

  draw(face: number, corners: readonly Point[], normal: Point): void {
    const { direction, right, up } = this;
    const facing = dot(normal, direction);
    if (Math.abs(facing) < 1e-4) return;
    const toRight = -dot(normal, right) / facing / SCALE;
    const down = -dot(normal, up) / facing / SCALE;
    const seen = corners.map((corner) => [MIDDLE + SCALE * dot(corner, right), MIDDLE + SCALE * dot(corner, up)] as const);
    this.map.draw(face, seen, HEIGHT + dot(normal, corners[0]) / facing - (toRight + down) * MIDDLE, toRight, down);
  }

  /** How much of the sun a place on a face sees, from 0 to 1; the edges of shadows are soft. */
  seenFrom(place: Point, normal: Point): number {
    const before: Point = [place[0] + normal[0] * OFF, place[1] + normal[1] * OFF, place[2] + normal[2] * OFF];
    const column = Math.floor(MIDDLE + SCALE * dot(before, this.right));
    const row = Math.floor(MIDDLE + SCALE * dot(before, this.up));
    if (column < 1 || row < 1 || column > CELLS - 2 || row > CELLS - 2) return 1;
    const height = HEIGHT + dot(before, this.direction);
    let free = 0;
    for (let beside = 0; beside < 9; beside++) {
      const cell = (row + Math.floor(beside / 3) - 1) * CELLS + column + (beside % 3) - 1;
      if (this.map.nearness[cell] < height) free++;
    }
    return free / 9;
  }
}
