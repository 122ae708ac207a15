import type { MembershipOffer } from '@/services/account/membershipPrompt';
import { needUserLogin } from '@/services/account/needUserLogin';
import { whenAllowed } from '@/services/account/whenAllowed';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { globals } from '@/base/globals';

/** Goods that someone offers, as lists show them. */
export type GoodsSourcePost = {
  id: number | string;
  content?: string | null;
  /** Where the goods are. */
  tradeAddress?: string | null;
  quantity?: number | string | null;
  unit?: string | null;
  /** Picture addresses, joined by ",". */
  photo?: string | null;
  hits?: number | null;
  updateTime?: string | null;
};

/** All that is told of an offer, as its own screen and the form for another one like it need it. */
export type GoodsSourceDetail = GoodsSourcePost & {
  /** The address of a film. */
  video?: string | null;
  /** Set where the offer may be shared. */
  imgUrl?: string | null;
  isFavorite?: boolean | null;
  /** The channel that it belongs to. */
  VID?: number | string | null;
  lng?: number | null;
  lat?: number | null;
};

/** The answer of "goodsSource/getPhone.do". */
export type ContactPhone = {
  /** Whether the user may see the number; 1 counts as true. */
  ok?: boolean | number | null;
  sms?: string | null;
  /** Whether the number may be dialled from here. */
  isCall?: boolean | null;
};

type Call = {
  id: GoodsSourcePost['id'] | undefined;
  /** Made when it is needed, which can be after a login. */
  offer(): MembershipOffer;
  /** Another word than usual on the button that dials. */
  accept?: string;
};

/**
 * Calls whoever offers goods, after a question, if the server lets the user. Visitors whom it refuses
 * log in and go on; users without the right are offered the membership.
 */
export function callSeller(requests: ScreenRequests, { id, offer, accept }: Call): void {
  const ask = () =>
    requests.send<ContactPhone | null>('goodsSource/getPhone.do', { id }, (reply) => {
      const right = reply?.ok === true || reply?.ok === 1;
      if (!right && !globals.userInfo) needUserLogin(HttpUtils.navigation, ask);
      else whenAllowed({ right, offer: offer() }, () => AuctionUtils.callWithWarning(reply?.sms, accept));
    });
  ask();
}
