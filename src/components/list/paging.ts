import { type Deliver, type FetchPage, listOf, type RefreshOptions } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import { getCurrentDate } from '@/services/values/dates';

/** How far a list has got with its pages. */
export const PaginationStatus = { firstLoad: 0, waiting: 1, allLoaded: 2, loadError: 3 } as const;
type Status = (typeof PaginationStatus)[keyof typeof PaginationStatus];

type Host = {
  /** Shows the present state and calls back once it is drawn. */
  draw(then?: () => void): void;
  /** What the list loads its pages with now. */
  source(): FetchPage;
  /** Asks for the next page if the reader is at the end of the list. */
  checkEnd(): void;
  /** Brings the way to try again into sight. */
  showFooter(): void;
};

type Request = { answered: boolean; start?: number };

/**
 * The pages of one list. Each refresh starts anew, and replies to requests that it overtook change
 * nothing; one next page is under way at a time. Later pages come from where the first one came from,
 * and after a failure the reader decides when to try again.
 *
 * A reader who has come further than the first page would lose his place if that alone were renewed: then all
 * pages up to him are, and replace the old ones together, or not at all.
 */
export class Paging<Row> {
  /** The last page that was delivered. */
  page = 1;
  rows: Row[] = [];
  shown: Row[] = [];
  status: Status = PaginationStatus.firstLoad;
  isRefreshing = false;
  /** Nobody has asked for the refresh, so that it shows no indicator. */
  isQuiet = false;
  hideEmpty = false;
  /** Rises when rows were replaced or changed in place, not when a page was added. */
  edition = 0;

  /** When the rows on show came. */
  private day?: string;
  private refreshRequest?: Request;
  /** What a refresh that was overtaken still owes: the next one takes it over. */
  private due: Pick<RefreshOptions, 'dropsRows' | 'whenShown'> = {};
  private nextRequest?: Request;
  private open = false;
  /** Brought the rows on show, so that a screen that asks for something else by now doesn't mix the two. */
  private source?: FetchPage;
  /** Where the rows on show end, for their source. */
  private place?: unknown;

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

  get hasBegun(): boolean {
    return this.refreshRequest !== undefined;
  }

  get isLoadingNext(): boolean {
    return this.nextRequest?.answered === false;
  }

  /** `reach` tells the page that the reader has got to, who may read on until the rows come. */
  refresh(options: RefreshOptions, reach?: () => number): void {
    if (!this.open) return;
    if (options.noRefreshAnim) {
      this.status = PaginationStatus.firstLoad;
      this.shown = [];
    } else {
      this.isRefreshing = true;
      this.isQuiet = options.isUnasked ?? false;
    }
    this.requestFirst(options, options.noRefreshAnim ? undefined : reach);
  }

  /** Asks for the next page when there may be one and nothing else is under way: it would overtake a renewed first one. */
  loadNext(): void {
    const ready = this.status === PaginationStatus.waiting && !this.isRefreshing;
    if (this.open && ready && !this.isLoadingNext) this.requestNext();
  }

  retry(): void {
    if (!this.open || this.status !== PaginationStatus.loadError) return;
    this.status = PaginationStatus.waiting;
    // The end of the list asks once it is renewed.
    if (this.isRefreshing) this.host.draw();
    else this.requestNext();
  }

  replaceRows(rows: Row[], hideEmpty: boolean): void {
    this.hideEmpty = hideEmpty;
    this.show(listOf(rows));
    this.host.draw();
  }

  private requestFirst(asked: RefreshOptions = {}, reach = () => 1): void {
    const isOfEarlierDay = asked.isUnasked && this.day !== getCurrentDate();
    const options = {
      ...asked,
      dropsRows: asked.dropsRows || this.due.dropsRows || isOfEarlierDay,
      whenShown: asked.whenShown ?? this.due.whenShown,
    };
    this.due = options;
    const request: Request = { answered: false };
    this.refreshRequest = request;
    this.nextRequest = undefined;
    const isWanted = () => this.refreshRequest === request;
    this.host.draw(() => {
      if (!isWanted()) return;
      const source = this.host.source();
      const show = (rows: Row[], page: number, allLoaded: boolean, place: unknown) => {
        this.source = source;
        this.place = place;
        this.showFirst(rows, page, allLoaded, options);
      };
      const ask = (page: number, before: Row[], place?: unknown) => {
        const deliver: Deliver = (delivered, end) => {
          if (!isWanted()) return;
          const rows = [...before, ...listOf<Row>(delivered)];
          const allLoaded = end?.allLoaded ?? !this.isFull(delivered);
          if (page < reach() && !allLoaded) ask(page + 1, rows, end?.place);
          else show(rows, page, allLoaded, end?.place);
        };
        const fail = () => {
          if (!isWanted()) return;
          if (page > 1 && options.dropsRows) {
            show(before, page - 1, false, place);
            this.failNext(request);
          } else this.failFirst(options);
        };
        const load = () => source(page, deliver, fail, page === 1 ? options : undefined, place);
        unasked.during(Boolean(options.isUnasked), load, !options.dropsRows);
      };
      ask(1, []);
    });
  }

  private requestNext(): void {
    const request: Request = { answered: false };
    this.nextRequest = request;
    this.host.draw(() => {
      if (this.nextRequest !== request) return;
      const source = this.source ?? this.host.source();
      source(
        this.page + 1,
        (rows, end) => this.nextRequest === request && this.deliverNext(request, rows, end),
        () => this.nextRequest === request && this.failNext(request),
        undefined,
        this.place,
      );
    });
  }

  private showFirst(rows: Row[], page: number, allLoaded: boolean, options: RefreshOptions): void {
    this.page = page;
    this.day = getCurrentDate();
    this.nextRequest = undefined;
    this.show(rows);
    this.settle(allLoaded);
    this.host.checkEnd();
    this.due = {};
    options.whenShown?.();
  }

  /** A request that delivers again replaces what it brought before. */
  private deliverNext(request: Request, delivered: unknown, end: Parameters<Deliver>[1]): void {
    const rows = listOf<Row>(delivered);
    if (request.start === undefined) {
      request.start = this.rows.length;
      this.page += 1;
    }
    request.answered = true;
    this.rows = [...this.rows.slice(0, request.start), ...rows];
    this.shown = [...this.rows];
    this.place = end?.place;
    this.settle(end?.allLoaded ?? !this.isFull(delivered));
    this.host.checkEnd();
  }

  /** Rows on show stay as long as they still answer what the reader asked for. */
  private failFirst(options: RefreshOptions): void {
    this.isRefreshing = false;
    if (options.dropsRows) this.shown = [];
    const isEmptyToday = options.isUnasked && !options.dropsRows && this.status !== PaginationStatus.firstLoad;
    if (!this.shown.length && !isEmptyToday) {
      this.rows = [];
      this.page = 1;
      this.status = PaginationStatus.loadError;
    }
    this.host.draw();
    this.host.checkEnd();
  }

  private failNext(request: Request): void {
    request.answered = true;
    this.status = PaginationStatus.loadError;
    this.host.draw(this.host.showFooter);
  }

  private isFull(delivered: unknown): boolean {
    return Array.isArray(delivered) && delivered.length >= this.pageLimit;
  }

  private show(rows: Row[]): void {
    this.rows = rows;
    this.shown = [...rows];
    this.edition += 1;
  }

  private settle(allLoaded: boolean): void {
    this.status = allLoaded ? PaginationStatus.allLoaded : PaginationStatus.waiting;
    this.isRefreshing = false;
    this.host.draw();
  }
}
