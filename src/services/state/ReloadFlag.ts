import { globals, type Globals } from '@/base/globals';

/** The flags that ask screens to load anew, all of them in `globals`. */
export type ReloadFlagName = Extract<keyof Globals, `${string}DidUpdate${string}`>;

/** How often each flag has been raised, as far as its readers have looked. */
const raised: Partial<Record<ReloadFlagName, number>> = {};

function timesRaised(name: ReloadFlagName): number {
  if (globals[name]) {
    globals[name] = false;
    raised[name] = (raised[name] ?? 0) + 1;
  }
  return raised[name] ?? 0;
}

/**
 * One screen's view of a flag that asks for a reload. Whoever changes the data raises the flag with
 * `globals.auctionDidUpdateData = true`; every reader then learns of it once, however many there are
 * and whichever is shown first. A reader looks when its screen is shown:
 *
 *     private readonly dataChanged = new ReloadFlag('auctionDidUpdateData');
 *
 *     protected componentDidFocus(): void {
 *       if (this.dataChanged.take()) this.reload();
 *     }
 *
 * What was raised before the reader was made does not count, as a new screen loads anyway. Read the
 * flag nowhere else: in `globals` it is false as soon as the first reader has looked.
 */
export class ReloadFlag {
  private seen: number;

  constructor(private readonly name: ReloadFlagName) {
    this.seen = timesRaised(name);
  }

  /** Whether the flag was raised since this reader last looked. */
  take(): boolean {
    const before = this.seen;
    this.seen = timesRaised(this.name);
    return this.seen !== before;
  }
}
