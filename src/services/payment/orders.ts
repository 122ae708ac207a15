import { HttpUtils } from '@/services/http/HttpUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { FOR_USERS } from '@/services/http/session';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** Asks a server for an order. It may answer again when the user has had to log in first. */
export type OrderSource = (
  requests: ScreenRequests,
  done: (order: any) => void,
  /** Without a text the user knows already why there is none. */
  failed: (error?: string) => void,
) => void;

/**
 * An order made by an action of the data server. Where the page shows what the user owns, `afterLogin` loads it
 * again in place of ordering what may be his.
 */
export const actionOrder =
  (action: string, body: object, afterLogin?: () => void): OrderSource =>
  (requests, done, failed) =>
    requests.send(action, body, done, { failed, background: true, hidesLostConnection: true, afterLogin });

type AppPayQuery = {
  /** The package; memberships have none. */
  id?: number | string;
  money: number | string;
  /** Who pays, if not the user. */
  corpID?: number | string;
  /** The years bought. */
  longTime?: number | string;
  /** The ids of what is bought, joined by ",". */
  rightID?: number | string;
};

function appPayAddress({ id = 0, money, corpID = globals.userInfo?.corpID, longTime, rightID }: AppPayQuery): string {
  const query = Object.entries({ id, money, corpID, longTime, rightID })
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
  return `${settings.payServer}/weixin/apppay?${query.join('&')}`;
}

/**
 * An order made by the pay server. That one doesn't say when it has forgotten the user, so an action
 * of the data server brings the login back before the order is asked for once more.
 */
export const appPayOrder =
  (query: AppPayQuery): OrderSource =>
  (requests, done, failed) => {
    const ask = (take: (order: any) => void) =>
      void HttpUtils.wxPay(appPayAddress(query), (order, error) => (error ? failed() : take(order)));
    ask((order) => {
      if (order?.appid) done(order);
      else requests.send(FOR_USERS, {}, () => ask(done), { failed, background: true });
    });
  };
