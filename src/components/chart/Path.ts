/** Builds the outline of a shape; points that are no numbers are left out, since phones crash on them. */
export class Path {
  private readonly steps: string[] = [];

  moveTo(x: number, y: number): this {
    return this.add('M', x, y);
  }

  lineTo(x: number, y: number): this {
    return this.add('L', x, y);
  }

  /** A clockwise arc to the point that lies `dx`, `dy` from the current one. */
  arc(dx: number, dy: number, radius: number): this {
    return this.add('a', radius, radius, 0, 0, 1, dx, dy);
  }

  close(): this {
    if (this.steps.length) this.steps.push('Z');
    return this;
  }

  toString(): string {
    return this.steps.join('');
  }

  private add(step: string, ...numbers: number[]): this {
    if (numbers.every(Number.isFinite)) this.steps.push(step + numbers.join(' '));
    return this;
  }
}
