import type { NewsItem } from '@/components/feed/pressRow';
import { listOf } from '@/services/http/paging';

type Identified = Pick<NewsItem, 'id' | 'type'>;

const keyOf = ({ type, id }: Identified) => `${type} ${id}`;

/**
 * What the reader has closed in a feed. The server leaves it out of its pages, and what comes after it moves up: so
 * the next page begins with those that were read by then, for the rows that have come there.
 */
export class ClosedRows<Row extends Identified> {
  private readonly keys = new Set<string>();
  /** The first page that others have moved up to. */
  private movedFrom = Infinity;
  private deletions: Promise<unknown> = Promise.resolve();

  /** No page is read before the server has answered. */
  add(row: Row, lastPage: number, deleted?: Promise<unknown>): void {
    this.keys.add(keyOf(row));
    this.readAgainFrom(lastPage);
    this.deletions = Promise.all([this.deletions, deleted]);
  }

  readAgainFrom(page: number): void {
    this.movedFrom = Math.min(this.movedFrom, page);
  }

  /** The first page that has to be read again before this one, if any; `readAgainFrom` gives it back after a failure. */
  async takeMoved(page: number): Promise<number> {
    if (page > 1) await this.deletions;
    const from = this.movedFrom;
    this.movedFrom = Infinity;
    return from;
  }

  /** Those rows of a page read again that are not on show and were not closed, which the server may send still. */
  newIn(rows: Row[] | null, shown: readonly Row[]): Row[] {
    const known = new Set([...this.keys, ...listOf<Row>(shown).map(keyOf)]);
    return listOf<Row>(rows).filter((row) => !known.has(keyOf(row)));
  }
}
