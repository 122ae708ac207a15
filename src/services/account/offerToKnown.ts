import { tellConnectionLost } from '@/services/http/connectionLost';
import { UNREACHABLE } from '@/services/http/dataServer';
import { tellOfReturn } from '@/services/http/quickLogin';
import { serverState } from '@/services/http/serverState';
import { isUserKnown } from '@/services/http/session';
import { appStack } from '@/base/navigation';
import { globals } from '@/base/globals';

let offers = 0;

/**
 * Offers a right to whoever lacks it. A server that has forgotten the user shows him what he owns as closed: then
 * he is logged in again, sees it open, and is offered nothing. While the server is asked, the last tap counts, and
 * who leaves the screen has lost interest.
 */
export async function offerToKnown(offer: () => void): Promise<void> {
  const number = ++offers;
  const user = globals.userInfo?.corpID;
  if (user === undefined) {
    offer();
    return;
  }
  const role = globals.userInfo?.roleID;
  const screen = appStack.shown();
  const isKnown = await isUserKnown();
  // What he owns is still closed where nobody was told of his return.
  const isClosed = tellOfReturn();
  const isSame = user === globals.userInfo?.corpID && role === globals.userInfo?.roleID;
  if (!isKnown || isClosed || !isSame || number !== offers || screen !== appStack.shown()) return;
  if (serverState.isConnected) offer();
  else tellConnectionLost(UNREACHABLE);
}
