import { tellConnectionLost } from '@/services/http/connectionLost';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { ServerCallback } from '@/services/http/post';
import { getUuid } from '@/services/values/random';
import { needUserLogin } from '@/services/account/needUserLogin';
import { ToastUtils } from '@/services/alerts/ToastUtils';

import { isFollowed, type QuoteFlags } from './quote';
import { starChanges } from './starChanges';

type Change = Required<{ [Flag in keyof QuoteFlags]: boolean }>;
type ChangeRule = (flags: QuoteFlags) => Change;

/** Follows a price together with its messages, or ends both. */
const followWithMessages: ChangeRule = (flags) => {
  const follows = !isFollowed(flags);
  return { isConfig: follows, isPush: follows };
};

/** The rule of the market tables: each flag is turned over by itself. */
export const turnEachFlag: ChangeRule = ({ isConfig, isPush }) => ({ isConfig: !isConfig, isPush: !isPush });

export type StarOptions = {
  /** The market that the price belongs to, where the screen knows one. */
  mvid?: number | string;
  /** What the next tap asks for; `followWithMessages` unless told otherwise. */
  change?: ChangeRule;
  /** Covers the screen while the server is asked. */
  setBusy?(busy: boolean): void;
  /** Runs after the server has agreed, with the text that it sent. */
  done?(flags: Change, text?: string): void;
  /** Tells the server's text; it does unless told otherwise. */
  tells?: boolean;
};

/** Products whose star the server is still asked about. */
const underWay = new Set<string>();

/**
 * A tap on the star of a price. `show` gets the new flags at once, and those from before again if the
 * server refuses, so that the star never tells what isn't so. Visitors log in first. Further taps on the
 * same product wait for the answer.
 *
 *     toggleQuote(row.pid, row, (flags) => this.replaceRow({ ...row, ...flags }));
 *
 * Function components have it easier with `useQuoteStars`.
 */
export function toggleQuote(
  pid: number | string,
  flags: QuoteFlags,
  show: (flags: QuoteFlags) => void,
  { mvid, change = followWithMessages, setBusy, done, tells = true }: StarOptions = {},
): void {
  const before = { isConfig: flags.isConfig, isPush: flags.isPush };
  const after = change(flags);
  const key = String(pid);

  needUserLogin(HttpUtils.navigation, () => {
    if (underWay.has(key)) return;
    underWay.add(key);
    setBusy?.(true);
    const settle = starChanges.begin(pid, after);
    show(after);
    const body = { pid, ...(mvid === undefined ? null : { mvid }), ...after };
    const answer: ServerCallback = (text, error) => {
      underWay.delete(key);
      setBusy?.(false);
      settle(error === null);
      show(error === null ? after : before);
      if (error !== null) {
        tellConnectionLost(error);
        return;
      }
      const told = typeof text === 'string' ? text : undefined;
      if (tells && told) ToastUtils.show(told, 0);
      done?.(after, told);
    };
    void HttpUtils.post('quote/saveCorpMobilePushAndConfig.do', body, answer, { submissionID: getUuid() });
  });
}
