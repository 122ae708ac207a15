import { getCurrentDate } from '@/services/values/dates';
import { globals } from '@/base/globals';

import { tellConnectionLost } from './connectionLost';
import { type RequestBody, UNREACHABLE } from './dataServer';
import { HttpUtils } from './HttpUtils';
import { type FetchPage, listOf } from './paging';
import type { PostOptions, ServerCallback } from './post';
import { Submissions } from './Submissions';
import { unasked } from './unasked';

type Options = {
  /**
   * Learns of a failure; the user was told of it already. After a load that nobody has asked for, `isOfToday` tells
   * whether what is on show can stay.
   */
  failed?(error: string, isOfToday?: boolean): void;
  /** Neither covers the screen meanwhile nor offers the reload after a failure. */
  background?: boolean;
};

type LoadOptions<Result> = Options & {
  /** Whether the result can be shown; one that can't counts as a failure. */
  accepts?(result: Result): boolean;
  /** Tells loads of one action apart where both are wanted; otherwise the later one counts. */
  slot?: string;
  /** Leaves what is shown in sight after a failure, in place of the reload. */
  keepsContent?: boolean;
  /** Offers the reload after a failure, but does not cover the screen meanwhile. */
  isQuiet?: boolean;
  /** Leaves a failure untold, since the same is soon asked again; for loads in the background. */
  isSilent?: boolean;
};

type SendOptions = Options & {
  /** Says nothing of a lost connection, because `failed` does or because no tap led to this. */
  hidesLostConnection?: boolean;
  /** What a request that turns something over is meant to lead to, since its parameters don't tell. */
  wish?: unknown;
  /** Runs after a login that the request called for, in place of sending it again; the request has failed then. */
  afterLogin?(): void;
  /** Called when the request goes out again after a login. */
  onRepeat?(): void;
};

/** The day of content that a choice has taken away. */
const NEVER = '';

type Done<Result> = (result: Result, message: string) => void;
type Fields = Record<string, unknown>;
type Params = Fields | (() => Fields);
type Pick = (reply: any) => unknown;

const asItIs: Pick = (reply) => reply;

export type RequestStatus = {
  /** Something that covers the screen is under way. */
  readonly busy: boolean;
  /** A form is on its way, and its screen is not to be left. */
  readonly submitting: boolean;
  /** A load has failed and can be tried again. */
  readonly failed: boolean;
};

/**
 * What one screen asks of the data server. `ScreenFrame` shows its status. Nothing is delivered
 * once the screen has closed.
 */
export class ScreenRequests {
  status: RequestStatus = { busy: false, submitting: false, failed: false };

  private underWay = 0;
  private readonly forms = new Set<object>();
  private closed = false;
  private readonly submissions = new Submissions();
  private readonly newest = new Map<string, number>();
  /** The loads whose results are on show, and the days when these came. */
  private readonly delivered = new Map<string, string>();
  /** The loads that have failed over older content, which stays covered until something newer takes its place. */
  private readonly outdated = new Set<string>();
  /** What would repeat each load that failed. */
  private readonly failures = new Map<string, () => void>();
  private readonly listeners = new Set<() => void>();

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Reads something: a later `load` or `loadList` of the same action overtakes an earlier one. */
  load<Result = any>(
    action: string,
    params: object | null,
    done: Done<Result>,
    options: LoadOptions<Result> = {},
  ): void {
    const slot = options.slot ?? action;
    const isUnasked = unasked.isNow();
    const hadContent = this.delivered.has(slot);
    // What a choice has taken away is on show no longer.
    if (hadContent && !isUnasked && !options.background && !options.keepsContent) this.delivered.set(slot, NEVER);
    const shownSince = this.delivered.get(slot);
    const isOutdated = this.outdated.has(slot);
    const isRepeated = isUnasked && Boolean(shownSince || isOutdated);
    const isQuiet = options.background || isRepeated || (options.isQuiet && !isOutdated);
    const isOfToday = isUnasked && shownSince === getCurrentDate();
    const keepsContent = options.background || options.keepsContent || isOfToday;
    const number = (this.newest.get(slot) ?? 0) + 1;
    this.newest.set(slot, number);
    const repeat = () => this.load(action, params, done, options);
    if (isOutdated) this.failures.set(slot, repeat);
    else this.failures.delete(slot);
    this.tell();

    const fail = (error: string) => {
      if (!keepsContent) {
        this.delivered.delete(slot);
        if (hadContent) this.outdated.add(slot);
        this.failures.set(slot, repeat);
        this.tell();
      }
      // Without a text nobody is told.
      options.failed?.(isUnasked ? '' : error, isOfToday);
    };
    const deliver: Done<Result> = (result, message) => {
      if (options.accepts && !options.accepts(result)) {
        fail('');
        return;
      }
      try {
        this.failures.delete(slot);
        this.outdated.delete(slot);
        this.delivered.set(slot, getCurrentDate());
        this.tell();
        done(result, message);
      } catch (error) {
        fail('');
        throw error;
      }
    };
    const isWanted = () => this.newest.get(slot) === number;
    const post = options.isSilent ? { isSilent: true } : undefined;
    this.run(action, params, deliver, fail, isQuiet, isWanted, post);
  }

  /** As `load`, for an action whose result is a list; whatever else comes counts as an empty one. */
  loadList<Row = any>(
    action: string,
    params: object | null,
    done: Done<Row[]>,
    options?: Omit<LoadOptions<Row[]>, 'accepts'>,
  ): void {
    this.load(action, params, (rows, message) => done(listOf<Row>(rows), message), options);
  }

  /**
   * Changes something: every answer is delivered. The user learns of a lost connection, and may try
   * again: what has reached the server after all is not done twice.
   */
  send<Result = any>(
    action: string,
    params: RequestBody,
    done: Done<Result>,
    { failed = () => {}, background, hidesLostConnection, wish, afterLogin, onRepeat }: SendOptions = {},
  ): void {
    const submissionID = this.submissions.idFor(action, params, wish);
    const answered = () => this.submissions.end(action, params);
    const deliver: Done<Result> = (result, message) => {
      answered();
      done(result, message);
    };
    const fail = (error: string) => {
      if (error !== UNREACHABLE) answered();
      if (!hidesLostConnection) tellConnectionLost(error);
      failed(error);
    };
    this.run(action, params, deliver, fail, background, () => true, { submissionID, afterLogin, onRepeat });
  }

  /** As `send`, for a form: leaving would not call it back, so the user stays until it is answered. */
  submit<Result = any>(action: string, params: RequestBody, done: Done<Result>, options: SendOptions = {}): void {
    const form = {};
    const hold = () => {
      this.forms.add(form);
      this.tell();
    };
    const answered = () => {
      this.forms.delete(form);
      this.tell();
    };
    const deliver: Done<Result> = (result, message) => {
      answered();
      done(result, message);
    };
    const failed = (error: string) => {
      answered();
      options.failed?.(error);
    };
    hold();
    this.send(action, params, deliver, { ...options, failed, onRepeat: hold });
  }

  /**
   * Makes the `onFetch` of a list from an action: the page joins the parameters. Where these are a
   * function, it is asked once for each first page, and all pages after that send the same. The screen
   * stays usable meanwhile, since lists show by themselves that they load. Each list needs its own.
   *
   * @param pick Finds the rows in the reply when they aren't the reply itself.
   */
  pages(action: string, params: Params = {}, pick: Pick = asItIs): FetchPage {
    const size = () => ({ pageSize: globals.__SYS_PAGE_SIZE__ });
    return this.fetcher(action, (page, fields) => ({ ...size(), ...fields, page }), params, pick);
  }

  /** As `pages`, for an action that has a page size of its own and is told the page's number alone. */
  pagesOfOwnSize(action: string, params: Params = {}, pick: Pick = asItIs): FetchPage {
    return this.fetcher(action, (page, fields) => ({ ...fields, page }), params, pick);
  }

  /** As `pages`, for a list that comes whole; the request then holds the parameters alone. */
  whole(action: string, params: Params | null = null, pick: Pick = asItIs): FetchPage {
    return this.fetcher(action, (_page, fields) => fields, params, pick);
  }

  private fetcher(
    action: string,
    bodyOf: (page: number, fields: Fields | null) => Fields | null,
    params: Params | null,
    pick: Pick,
  ): FetchPage {
    type Asked = { fields: Fields | null };
    /** What the first page was last asked with: replies to older lists are no longer wanted. */
    let newest: Asked | undefined;
    return (page, deliver, fail, _options, place) => {
      const asked = (place as Asked) ?? { fields: typeof params === 'function' ? params() : params };
      if (page === 1) newest = asked;
      const list = newest;
      const take = (reply: unknown) => deliver(pick(reply ?? {}), { place: asked });
      this.run(action, bodyOf(page, asked.fields), take, fail, true, () => newest === list);
    };
  }

  /** Repeats what has failed. */
  readonly retry = (): void => {
    for (const repeat of [...this.failures.values()]) repeat();
  };

  get isClosed(): boolean {
    return this.closed;
  }

  close(): void {
    this.closed = true;
  }

  private run(
    action: string,
    params: RequestBody,
    done: Done<any>,
    failed: (error: string) => void,
    background = false,
    isWanted: () => boolean,
    options?: PostOptions,
  ): void {
    const uncover = background ? undefined : this.cover();
    // After a login on the login page a request that failed before is answered once more.
    const take: ServerCallback = (result, error, message) => {
      uncover?.();
      if (this.closed || !isWanted()) return;
      if (error === null) done(result, message ?? '');
      else failed(error);
    };
    void HttpUtils.post(action, params, take, { isSilent: unasked.isNow(), ...options });
  }

  /**
   * Covers the screen until the last of those who asked for it has taken it back; for requests that
   * a service makes on the screen's behalf.
   */
  cover(): () => void {
    let covering = true;
    this.underWay++;
    this.tell();
    return () => {
      if (!covering) return;
      covering = false;
      this.underWay--;
      this.tell();
    };
  }

  /** Covers the screen while something else runs. */
  during<Result>(work: Promise<Result>): Promise<Result> {
    return work.finally(this.cover());
  }

  private tell(): void {
    const submitting = this.forms.size > 0;
    const busy = submitting || this.underWay > 0;
    const failed = this.failures.size > 0;
    const last = this.status;
    if (this.closed || (busy === last.busy && submitting === last.submitting && failed === last.failed)) return;
    this.status = { busy, submitting, failed };
    for (const listener of [...this.listeners]) listener();
  }
}
