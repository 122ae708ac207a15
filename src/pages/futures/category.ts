/** A tab of the futures screen, with the chips of its quote list. */
export type FuturesCategory = {
  id?: number | string | null;
  code?: string | null;
  name?: string | null;
  child?: FuturesChild[] | null;
  /** What the screen of a contract can show. */
  minLine?: boolean | null;
  kLine?: boolean | null;
  history?: boolean | null;
  isNew?: boolean | null;
};

export type FuturesChild = { code: string; name?: string | null };

/** The code of the contracts that the user follows. */
export const FuturesWatchListCode = 'FuturesSubscribe';
