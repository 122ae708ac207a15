import { HttpUtils } from '@/services/http/HttpUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** Asks a server for an order. It may answer again when the user has had to log in first. */
export type OrderSource = (requests: ScreenRequests, done: (order: any) => void, failed: () => void) => void;

/** An order made by an action of the data server. */
export const actionOrder =
  (action: string, body: object): OrderSource =>
  (requests, done, failed) =>
    requests.send(action, body, done, { failed, background: true, isQuiet: true });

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

/** An order made by the pay server. */
export function appPayOrder({ id = 0, money, corpID = globals.userInfo?.corpID, ...rights }: AppPayQuery): OrderSource {
  const { longTime, rightID } = rights;
  const query = Object.entries({ id, money, corpID, longTime, rightID })
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
  return (_requests, done, failed) =>
    void HttpUtils.wxPay(`${settings.payServer}/weixin/apppay?${query.join('&')}`, (order, error) =>
      error ? failed() : done(order),
    );
}
