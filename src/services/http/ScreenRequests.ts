import { HttpUtils } from './HttpUtils';

type Options = {
  /** Learns of a failure; the user was told of it already. */
  failed?(error: string): void;
  /** Whether the screen's overlay shows meanwhile; it does unless told otherwise. */
  overlay?: boolean;
};

type Done<Result> = (result: Result, message: string) => void;

/**
 * What one screen asks of the data server. The overlay shows while anything is under way, and
 * nothing is delivered once the screen has closed.
 */
export class ScreenRequests {
  private underWay = 0;
  private closed = false;
  private readonly newest = new Map<string, number>();

  constructor(private readonly showOverlay: (visible: boolean) => void) {}

  /** Reads something: a later `load` or `loadList` of the same action overtakes an earlier one. */
  load<Result = any>(
    action: string,
    params: object | null,
    done: Done<Result>,
    options?: Options,
  ): void {
    const number = (this.newest.get(action) ?? 0) + 1;
    this.newest.set(action, number);
    this.run(action, params, done, options, () => this.newest.get(action) === number);
  }

  /** As `load`, for an action whose result is a list; whatever else comes counts as an empty one. */
  loadList<Row = any>(
    action: string,
    params: object | null,
    done: Done<Row[]>,
    options?: Options,
  ): void {
    const deliver: Done<unknown> = (rows, message) =>
      done(Array.isArray(rows) ? rows : [], message);
    this.load(action, params, deliver, options);
  }

  /** Changes something: every answer is delivered. */
  send<Result = any>(
    action: string,
    params: object | null,
    done: Done<Result>,
    options?: Options,
  ): void {
    this.run(action, params, done, options, () => true);
  }

  close(): void {
    this.closed = true;
  }

  private run(
    action: string,
    params: object | null,
    done: Done<any>,
    { failed, overlay = true }: Options = {},
    isWanted: () => boolean,
  ): void {
    const uncover = overlay ? this.cover() : undefined;
    // After a login on the login page a request that failed before is answered once more.
    void HttpUtils.post(action, params, (result, error, message) => {
      uncover?.();
      if (this.closed || !isWanted()) return;
      if (error === null) done(result, message ?? '');
      else failed?.(error);
    });
  }

  /** Shows the overlay until the last of those who asked for it has taken it back. */
  private cover(): () => void {
    let covering = true;
    if (++this.underWay === 1) this.showOverlay(true);
    return () => {
      if (!covering) return;
      covering = false;
      if (--this.underWay === 0 && !this.closed) this.showOverlay(false);
    };
  }
}
