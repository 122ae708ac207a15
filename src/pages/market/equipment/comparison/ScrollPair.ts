type Side = 'names' | 'values';
type Scroller = { scrollTo(place: { y: number; animated: boolean }): void };

/** After this long without a movement the other side may lead. */
const REST_MS = 150;

/**
 * Keeps two lists that stand side by side at the same height. The one that the reader moves leads; what the
 * other one then tells of its own movement is only the echo.
 */
export class ScrollPair {
  private readonly scrollers: Record<Side, Scroller | null> = { names: null, values: null };
  private leader: Side | null = null;
  private height = 0;
  private rest?: ReturnType<typeof setTimeout>;

  place(side: Side, scroller: Scroller | null): void {
    this.scrollers[side] = scroller;
  }

  /** The reader's finger decides who leads, and stops what still moves on the other side. */
  touch(side: Side): void {
    const other = otherThan(side);
    if (this.leader === other) this.scrollers[other]?.scrollTo({ y: this.height, animated: false });
    this.lead(side);
  }

  scroll(side: Side, height: number): void {
    if (this.leader !== null && this.leader !== side) return;
    this.height = height;
    this.lead(side);
    this.scrollers[otherThan(side)]?.scrollTo({ y: height, animated: false });
  }

  close(): void {
    clearTimeout(this.rest);
  }

  private lead(side: Side): void {
    this.leader = side;
    clearTimeout(this.rest);
    this.rest = setTimeout(() => (this.leader = null), REST_MS);
  }
}

const otherThan = (side: Side): Side => (side === 'names' ? 'values' : 'names');
