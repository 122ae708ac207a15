import { type ToastRequest, ToastUtils } from '@/services/alerts/ToastUtils';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { UNREACHABLE } from '@/services/http/dataServer';
import { tellOfReturn } from '@/services/http/quickLogin';
import { serverState } from '@/services/http/serverState';
import { isUserKnown } from '@/services/http/session';
import { appStack } from '@/base/navigation';
import { globals } from '@/base/globals';

let offers = 0;

const MOMENT_MS = 500;
/** Whoever has left meanwhile is not followed for long. */
const AT_MOST_MS = 3000;

/** Says that something is under way if it takes longer than a moment; returns what ends that. */
function sayIfSlow(): () => void {
  let toast: ToastRequest | undefined;
  const timer = setTimeout(() => (toast = ToastUtils.show('加载中...', undefined, AT_MOST_MS)), MOMENT_MS);
  return () => {
    clearTimeout(timer);
    if (toast) ToastUtils.hide(toast);
  };
}

/**
 * Offers a right to whoever lacks it. A server that has forgotten the user shows him what he owns as closed: then
 * he is logged in again, sees it open, and is offered nothing. While the server is asked, the last tap counts, and
 * who leaves the screen has lost interest.
 */
export async function offerToKnown(offer: () => void): Promise<void> {
  const number = ++offers;
  const user = globals.userInfo;
  if (!user) {
    offer();
    return;
  }
  const screen = appStack.shown();
  const hide = sayIfSlow();
  const isKnown = await isUserKnown();
  hide();
  if (number !== offers) return;
  // What he owns is still closed where nobody was told of his return.
  const isClosed = tellOfReturn();
  const isSame = user.corpID === globals.userInfo?.corpID && user.roleID === globals.userInfo?.roleID;
  if (!isKnown || isClosed || !isSame || screen !== appStack.shown()) return;
  if (serverState.isConnected) offer();
  else tellConnectionLost(UNREACHABLE);
}
