import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn, Reply } from '../action';
import { followedPrices, notifiedPrices } from '../users/marks';
import type { Session } from '../http/session';

/** The caller's own flags of a product, for the rows that show a star. */
export function starOf(productId: unknown, session: Session): { isConfig: boolean; isPush: boolean } {
  return {
    isConfig: followedPrices.has(productId, session.accountId),
    isPush: notifiedPrices.has(productId, session.accountId),
  };
}

export const quoteStarActions: Actions = {
  /** With both flags it sets them; with a product alone it turns its messages on or off. */
  'quote/saveCorpMobilePushAndConfig.do': loggedIn(({ pid, isPush, isConfig }, session) => {
    if (!pid) throw new Failure('参数错误');
    const { id } = accountOf(session)!;
    if (isConfig === undefined) {
      notifiedPrices.toggle(pid, id);
      return new Reply(null, notifiedPrices.has(pid, id) ? '已开启推送' : '已关闭推送');
    }
    followedPrices.set(pid, id, Boolean(isConfig));
    notifiedPrices.set(pid, id, Boolean(isPush));
    return new Reply(null, isConfig ? '订阅成功' : '已取消订阅');
  }),
};
