import type { MembershipOffer } from '@/services/account/membershipPrompt';
import { whenAllowed } from '@/services/account/whenAllowed';
import { AuctionUtils } from '@/services/links/AuctionUtils';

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

/** Asks before the call that a reply allows; those who may not call are offered the membership. */
export function offerCall(reply: ContactPhone | null, offer: MembershipOffer, accept?: string): void {
  whenAllowed({ right: reply?.ok === true || reply?.ok === 1, offer }, () => {
    if (reply?.sms) AuctionUtils.callWithWarning(reply.sms, accept);
  });
}
