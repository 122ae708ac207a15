import { type Deliver, type FetchPage, listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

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
  /** How many rows of the server's list have been read, and which. */
  private read = 0;
  private readonly known = new Set<unknown>();
  /** Rises with each deletion; what was asked for before is asked for again. */
  private edition = 0;
  private deletions = 0;
  private postponed: (() => void) | null = null;
  hasMore = false;

  constructor(private readonly options: Options<Row>) {}

  readonly fetch: FetchPage = (page, deliver, fail) => this.ask(page === 1, deliver, fail);

  private ask(isFirst: boolean, deliver: Deliver, fail: () => void): void {
    const again = () => this.ask(isFirst, deliver, fail);
    if (this.deletions > 0) {
      this.postponed = again;
      return;
    }
    const size = globals.__SYS_PAGE_SIZE__;
    const page = isFirst ? 1 : Math.floor(this.read / size) + 1;
    const { edition } = this;
    const { idOf } = this.options;
    const take = (reply: unknown) => {
      if (this.deletions > 0 || edition !== this.edition) {
        again();
        return;
      }
      const rows = listOf<Row>(reply);
      const count = Array.isArray(reply) ? reply.length : 0;
      if (isFirst) this.known.clear();
      const fresh = rows.filter((row) => !this.known.has(idOf(row)));
      for (const id of fresh.map(idOf)) if (id !== null && id !== undefined) this.known.add(id);
      this.read = (page - 1) * size + count;
      this.hasMore = count >= size && fresh.length > 0;
      deliver(fresh, { allLoaded: !this.hasMore });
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
    this.read = Math.max(0, this.read - deleted);
    if (this.deletions > 0) return;
    const next = this.postponed;
    this.postponed = null;
    next?.();
  }
}
