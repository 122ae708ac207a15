import { isUserKnown } from '@/services/http/session';
import { navigatorRef } from '@/base/navigation';
import { globals } from '@/base/globals';

let offers = 0;

const shownScreen = () => (navigatorRef.isReady() ? navigatorRef.getCurrentRoute()?.key : undefined);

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
  const screen = shownScreen();
  const isKnown = await isUserKnown();
  const isWanted = number === offers && user === globals.userInfo?.corpID && screen === shownScreen();
  if (isKnown && isWanted) offer();
}
