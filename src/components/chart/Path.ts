/** Builds the outline of a shape; points that are no numbers are left out, since phones crash on them. */
export class Path {
  private readonly steps: string[] = [];

  moveTo(x: number, y: number): this {
    return this.add('M', x, y);
  }

  lineTo(x: number, y: number): this {
    return this.add('L', x, y);
  }

  /** A curve that leaves towards the first point and arrives from the second one. */
  curveTo(fromX: number, fromY: number, toX: number, toY: number, x: number, y: number): this {
    return this.add('C', fromX, fromY, toX, toY, x, y);
  }

  /** A clockwise arc to the point that lies `dx`, `dy` from the current one. */
  arc(dx: number, dy: number, radius: number): this {
    return this.add('a', radius, radius, 0, 0, 1, dx, dy);
  }

  /**
   * A piece of a ring around a point, or of a disc when `inner` is 0. Angles are parts of a whole turn,
   * clockwise from the top.
   */
  wedge(x: number, y: number, inner: number, outer: number, from: number, to: number): this {
    // A whole ring would end where it begins, which draws nothing.
    if (to - from > 0.5) return this.wedge(x, y, inner, outer, from, from + 0.5).wedge(x, y, inner, outer, from + 0.5, to);
    const at = (radius: number, part: number) =>
      [x + radius * Math.sin(2 * Math.PI * part), y - radius * Math.cos(2 * Math.PI * part)] as const;
    return this.moveTo(...at(inner, from))
      .lineTo(...at(outer, from))
      .add('A', outer, outer, 0, 0, 1, ...at(outer, to))
      .lineTo(...at(inner, to))
      .add('A', inner, inner, 0, 0, 0, ...at(inner, from))
      .close();
  }

  close(): this {
    if (this.steps.length) this.steps.push('Z');
    return this;
  }

  toString(): string {
    return this.steps.join('');
  }

  private add(step: string, ...numbers: number[]): this {
    // Android crashes as well on an outline that begins with anything but a move.
    const canFollow = step === 'M' || this.steps.length > 0;
    if (canFollow && numbers.every(Number.isFinite)) this.steps.push(step + numbers.join(' '));
    return this;
  }
}
