import type { Account } from './accounts';
import { usualFavouriteLots, usualFavourites, usualVisits } from '../data/savedItems';
import { momentSince, now } from '../data/calendar';

/** What can be saved, with the numbers and words that the app's lists have for it. */
const KINDS = {
  article: { favoriteType: 5, type: 'article' },
  /** An article of a self-media account. */
  zelvohao: { favoriteType: 5, type: 'zelvohao' },
  sell: { favoriteType: 1, type: 'sell' },
  buy: { favoriteType: 2, type: 'buy' },
  disposal: { favoriteType: 3, type: 'disposal' },
  metals: { favoriteType: 4, type: 'disposal' },
  /** A lot of the disposal board, which has lists of its own. */
  lot: { favoriteType: 3, type: 'lot' },
  goods: { favoriteType: 6, type: 'goods' },
} as const;

export type SavedKind = keyof typeof KINDS;
export type SavedItem = { kind: SavedKind; id: number | string; title: string; isTakenDown?: boolean };

type Saved = SavedItem & (typeof KINDS)[SavedKind] & { recordId: number; time: string };

/** What a sample account has saved before the server's start, and since when there was something to save. */
export type PastItem = SavedItem & { since: string };

/** Some things are saved at once, others when they have been there for long. */
const partOf = (index: number) => (5 + ((index * 37) % 80)) / 100;

/** One number counts the records of all lists, so that a deletion needs to name no list. */
let lastRecord = 700_000;

/** Lists of things by account, the latest first. */
class SavedItems {
  private readonly lists = new Map<number, Saved[]>();

  constructor(private readonly usual: readonly PastItem[]) {}

  of(account: Account): readonly Saved[] {
    let list = this.lists.get(account.id);
    if (!list) {
      const past = account.company ? this.usual : [];
      list = past
        .map(({ since, ...item }, index) => record(item, momentSince(since, partOf(index))))
        .sort((one, other) => other.time.localeCompare(one.time));
      this.lists.set(account.id, list);
    }
    return list;
  }

  has(id: unknown, account: Account | undefined): boolean {
    return account !== undefined && this.of(account).some(isThing(id));
  }

  /** Puts the thing on top of the list, from wherever it stood; lists on show still know its record by the old id. */
  add(item: SavedItem, account: Account): void {
    const known = this.of(account).find(isThing(item.id));
    const others = this.of(account).filter((saved) => saved !== known);
    this.lists.set(account.id, [record(item, now(), known?.recordId), ...others]);
  }

  /** Answers whether the thing is saved now. */
  toggle(item: SavedItem, account: Account): boolean {
    const isSaved = this.has(item.id, account);
    if (isSaved) this.keep(account, (saved) => !isThing(item.id)(saved));
    else this.add(item, account);
    return !isSaved;
  }

  deleteRecords(ids: readonly string[], account: Account): void {
    this.keep(account, ({ recordId }) => !ids.includes(String(recordId)));
  }

  private keep(account: Account, isKept: (saved: Saved) => boolean): void {
    this.lists.set(account.id, this.of(account).filter(isKept));
  }
}

/** The ids of different things differ. */
const isThing = (id: unknown) => (saved: Saved) => String(saved.id) === String(id);

const record = (item: SavedItem, time: string, recordId = ++lastRecord): Saved => ({
  ...item,
  ...KINDS[item.kind],
  recordId,
  time,
});

export const favourites = new SavedItems(usualFavourites);
/** What users have looked at. */
export const visits = new SavedItems(usualVisits);

export const favouriteLots = new SavedItems(usualFavouriteLots);
export const visitedLots = new SavedItems([]);
