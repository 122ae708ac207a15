/** Tells for each cell of a picture which face lies in front. */
export class DepthMap {
  /** How near that face is: the nearer, the higher the number, and 0 where there is none. */
  readonly nearness: Float32Array;
  readonly face: Int32Array;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.nearness = new Float32Array(width * height);
    this.face = new Int32Array(width * height);
  }

  /** Draws a convex face with these corners. Each step to the right and down changes its nearness by as much. */
  draw(face: number, corners: readonly (readonly [x: number, y: number])[], nearnessAt0: number, right: number, down: number): void {
    const heights = corners.map(([, y]) => y);
    const last = Math.min(this.height - 1, Math.floor(Math.max(...heights) - 0.5));
    for (let row = Math.max(0, Math.ceil(Math.min(...heights) - 0.5)); row <= last; row++) {
      const y = row + 0.5;
      let [from, to] = [Infinity, -Infinity];
      corners.forEach(([x1, y1], index) => {
        const [x2, y2] = corners[(index + 1) % corners.length];
        if (y1 <= y === y2 <= y) return;
        const x = x1 + ((y - y1) / (y2 - y1)) * (x2 - x1);
        from = Math.min(from, x);
        to = Math.max(to, x);
      });
      const end = Math.min(this.width - 1, Math.floor(to - 0.5));
      for (let column = Math.max(0, Math.ceil(from - 0.5)); column <= end; column++) {
        this.put(face, row * this.width + column, nearnessAt0 + right * (column + 0.5) + down * y);
      }
    }
  }

  private put(face: number, cell: number, nearness: number): void {
    if (nearness <= this.nearness[cell]) return;
    this.nearness[cell] = nearness;
    this.face[cell] = face;
  }
}
