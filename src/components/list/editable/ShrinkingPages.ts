import { type Deliver, type FetchPage, listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

/** How far the server's list has been read. */
type Place = {
  /** How many of its rows, with those that had been deleted by then. */
  end: number;
  known: ReadonlySet<unknown>;
};

const START: Place = { end: 0, known: new Set() };

type Load = (page: number, done: (rows: unknown) => void, failed: () => void) => void;

type Options<Row> = {
  load: Load;
  /** What tells a row from all others; a row without it is never taken for one that was read. */
  idOf(row: Row): string | number | null | undefined;
};

/**
 * The pages of a list from which rows are deleted while it is read: the server's pages move up then,
 * and none of their rows is to be lost or shown twice.
 */
export class ShrinkingPages<Row> {
  /** How many rows are gone; they stood before the place that was read to. */
  private deleted = 0;
  /** Rises with each deletion; what was asked for before is asked for again. */
  private edition = 0;
  private deletions = 0;
  private postponed: (() => void) | null = null;
  hasMore = false;

  constructor(private readonly options: Options<Row>) {}

  readonly fetch: FetchPage = (_page, deliver, fail, _options, place = START) =>
    this.ask(place as Place, deliver, fail);

  private ask(place: Place, deliver: Deliver, fail: () => void): void {
    const again = () => this.ask(place, deliver, fail);
    if (this.deletions > 0) {
      this.postponed = again;
      return;
    }
    const size = globals.__SYS_PAGE_SIZE__;
    const page = Math.floor(Math.max(0, place.end - this.deleted) / size) + 1;
    const { edition } = this;
    const { idOf } = this.options;
    const take = (reply: unknown) => {
      if (this.deletions > 0 || edition !== this.edition) {
        again();
        return;
      }
      const rows = listOf<Row>(reply);
      const count = Array.isArray(reply) ? reply.length : 0;
      const fresh = rows.filter((row) => !place.known.has(idOf(row)));
      const ids = fresh.map(idOf).filter((id) => id !== null && id !== undefined);
      const next: Place = { end: (page - 1) * size + count + this.deleted, known: new Set([...place.known, ...ids]) };
      this.hasMore = count >= size && fresh.length > 0;
      deliver(fresh, { allLoaded: !this.hasMore, place: next });
    };
    this.options.load(page, take, fail);
  }

  /** No page is read until the server has answered the deletion. */
  beginDeletion(): void {
    this.deletions++;
  }

  endDeletion(deleted: number): void {
    this.deletions--;
    this.edition++;
    this.deleted += deleted;
    if (this.deletions > 0) return;
    const next = this.postponed;
    this.postponed = null;
    next?.();
  }
}
