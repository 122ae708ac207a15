import type { FlatList } from 'react-native';

type Target = { index: number; viewOffset: number; viewPosition: number; animated: boolean };

const SEEK_MS = 50;
const SEEK_TRIES = 40;

/** Brings a row into sight. One that was never drawn has no known place: the list nears it in steps, drawing what lies between. */
export class RowSeeker {
  private timer?: ReturnType<typeof setTimeout>;
  private seekAgain?: (reached: number) => void;

  constructor(
    private readonly list: { readonly current: FlatList<any> | null },
    /** How many rows there are by now; the list can't be asked for others. */
    private readonly count: () => number,
  ) {}

  seek(target: Target, tries = SEEK_TRIES): void {
    this.stop();
    if (!(target.index >= 0 && target.index < this.count())) return;
    this.seekAgain = (reached) => {
      this.list.current?.scrollToOffset({ offset: reached, animated: false });
      if (tries > 0) this.timer = setTimeout(() => this.seek(target, tries - 1), SEEK_MS);
    };
    this.list.current?.scrollToIndex(target);
  }

  /** The list's answer when it does not know the row's place. */
  readonly onFailed = (place: { averageItemLength: number; index: number }): void =>
    this.seekAgain?.(place.averageItemLength * place.index);

  stop(): void {
    clearTimeout(this.timer);
  }
}
