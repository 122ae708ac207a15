export type HeldDragHandlers = {
  /** The view was held long enough: from now on it follows the finger. */
  onPickUp(): void;
  /** Told how far down the finger has moved since it was laid on, and its height on the screen. */
  onDrag(travel: number, screenY: number): void;
  onDrop(): void;
};

type Point = { x: number; y: number };

const HOLD_MS = 300;
/** A finger that moves farther than this before the time is up scrolls. */
const SLOP = 8;

/** Tells a long press with a drag from a tap and from scrolling. */
export class HeldDrag {
  isHeld = false;
  private start: Point | null = null;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly handlers: HeldDragHandlers) {}

  begin(at: Point): void {
    this.end();
    this.start = at;
    this.timer = setTimeout(() => this.pickUp(), HOLD_MS);
  }

  /** A mouse scrolls by its wheel, so that its drags need no waiting. */
  move(at: Point, isMouse = false): void {
    if (!this.start) return;
    if (!this.isHeld && Math.hypot(at.x - this.start.x, at.y - this.start.y) > SLOP) {
      if (isMouse) this.pickUp();
      else this.end();
    }
    if (this.isHeld) this.handlers.onDrag(at.y - this.start.y, at.y);
  }

  end(): void {
    clearTimeout(this.timer);
    this.start = null;
    if (!this.isHeld) return;
    this.isHeld = false;
    this.handlers.onDrop();
  }

  private pickUp(): void {
    clearTimeout(this.timer);
    this.isHeld = true;
    this.handlers.onPickUp();
  }
}
