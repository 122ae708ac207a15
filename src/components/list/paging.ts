import { type FetchPage, listOf, type RefreshOptions } from '@/services/http/paging';

/** How far a list has got with its pages. */
export const PaginationStatus = { firstLoad: 0, waiting: 1, allLoaded: 2, loadError: 3 } as const;
type Status = (typeof PaginationStatus)[keyof typeof PaginationStatus];

type Host = {
  /** Shows the present state and calls back once it is drawn. */
  draw(then?: () => void): void;
  fetch: FetchPage;
  /** Asks for the next page if the reader still is at the end of the list. */
  checkEnd(): void;
  showFooter(): void;
  /** Whether a failed next page waits for the reader's word. */
  stopsAtFailure?(): boolean;
};

type Request = { answered: boolean; start?: number };

/**
 * The pages of one list. Each refresh starts anew, and replies to requests that it overtook change
 * nothing; one next page is under way at a time.
 */
export class Paging<Row> {
  /** The last page that was delivered. */
  page = 1;
  rows: Row[] = [];
  shown: Row[] = [];
  status: Status = PaginationStatus.firstLoad;
  isRefreshing = false;
  /** Whether the failure of the present request will be shown. */
  isLoadingMore = false;
  hideEmpty = false;
  /** Rises when rows were replaced or changed in place, not when a page was added. */
  edition = 0;

  private refreshRequest?: Request;
  private nextRequest?: Request;
  private open = false;

  constructor(
    private readonly pageLimit: number,
    private readonly host: Host,
  ) {}

  start(firstLoader: boolean): void {
    this.open = true;
    if (firstLoader) this.requestFirst();
  }

  /** Replies that come after the list was closed change nothing. */
  close(): void {
    this.open = false;
    this.refreshRequest = this.nextRequest = undefined;
  }

  get isLoadingNext(): boolean {
    return this.nextRequest?.answered === false;
  }

  refresh(options: RefreshOptions): void {
    if (!this.open) return;
    if (options.noRefreshAnim) {
      this.status = PaginationStatus.firstLoad;
      this.shown = [];
    } else {
      this.isRefreshing = true;
    }
    this.requestFirst(options);
  }

  /** Asks for the next page when there may be one and nothing else is under way. */
  loadNext(): void {
    const ready = this.status === PaginationStatus.waiting && !this.isRefreshing;
    if (this.open && ready && !this.isLoadingNext) this.requestNext();
  }

  retry(): void {
    if (!this.open || this.status !== PaginationStatus.loadError) return;
    this.isLoadingMore = true;
    this.status = PaginationStatus.waiting;
    this.requestNext();
  }

  replaceRows(rows: Row[], hideEmpty: boolean): void {
    this.hideEmpty = hideEmpty;
    this.show(listOf(rows));
    this.host.draw();
  }

  private requestFirst(options?: RefreshOptions): void {
    const request: Request = { answered: false };
    this.refreshRequest = request;
    this.nextRequest = undefined;
    this.isLoadingMore = this.status === PaginationStatus.firstLoad;
    this.host.draw(() => {
      if (this.refreshRequest !== request) return;
      this.host.fetch(
        1,
        (rows, end) => this.refreshRequest === request && this.deliverFirst(rows, end?.allLoaded, options),
        () => this.refreshRequest === request && this.failFirst(options?.isNewSearch),
        options,
      );
    });
  }

  private requestNext(): void {
    const request: Request = { answered: false };
    this.nextRequest = request;
    this.host.draw(() => {
      if (this.nextRequest !== request) return;
      this.host.fetch(
        this.page + 1,
        (rows, end) => this.nextRequest === request && this.deliverNext(request, rows, end?.allLoaded),
        () => this.nextRequest === request && this.failNext(request),
      );
    });
  }

  private deliverFirst(delivered: unknown, allLoaded?: boolean, options?: RefreshOptions): void {
    const rows = listOf<Row>(delivered);
    this.page = 1;
    this.nextRequest = undefined;
    this.show(rows);
    this.settle(allLoaded ?? !this.isFull(delivered));
    this.host.checkEnd();
    options?.whenShown?.();
  }

  /** A request that delivers again replaces what it brought before. */
  private deliverNext(request: Request, delivered: unknown, allLoaded?: boolean): void {
    const rows = listOf<Row>(delivered);
    if (request.start === undefined) {
      request.start = this.rows.length;
      this.page += 1;
    }
    request.answered = true;
    this.rows = [...this.rows.slice(0, request.start), ...rows];
    this.shown = [...this.rows];
    this.settle(allLoaded ?? !this.isFull(delivered));
  }

  private failFirst(isNewSearch = false): void {
    this.isRefreshing = false;
    if (isNewSearch) this.shown = [];
    if (this.isLoadingMore || isNewSearch) {
      this.rows = [...this.shown];
      this.page = 1;
      this.showFailure();
    }
    this.host.draw();
  }

  private failNext(request: Request): void {
    request.answered = true;
    if (this.isLoadingMore || this.host.stopsAtFailure?.()) this.showFailure();
    this.host.draw();
  }

  private isFull(delivered: unknown): boolean {
    return Array.isArray(delivered) && delivered.length >= this.pageLimit;
  }

  private showFailure(): void {
    this.isLoadingMore = false;
    this.status = PaginationStatus.loadError;
    this.host.draw(this.host.showFooter);
  }

  private show(rows: Row[]): void {
    this.rows = rows;
    this.shown = [...rows];
    this.edition += 1;
  }

  private settle(allLoaded: boolean): void {
    this.status = allLoaded ? PaginationStatus.allLoaded : PaginationStatus.waiting;
    this.isRefreshing = false;
    this.isLoadingMore = false;
    this.host.draw();
  }
}
