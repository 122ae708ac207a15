import { channelShelf, disposalShelf, metalsShelf, offerOn, type Shelf } from '../data/memberships';
import { packageOffer } from '../data/packages';
import type { Offer } from './orders';

/** A turn of the prize wheel. */
export const prizeDraw: Offer = { title: '大转盘抽奖机会1次', money: 9.9, rights: [['prizeDraw']] };

/** What the app asks the pay server's page with; all of it text, and any of it can be missing. */
type Query = { id?: string; money?: string; longTime?: string; rightID?: string };

const sellerOf =
  (shelf: Shelf) =>
  ({ rightID, longTime }: Query) =>
    offerOn(shelf, rightID, longTime);

/** What web pages sell; their orders tell nothing but the price. */
const campaignOffer = ({ id, money, rightID }: Query): Offer | undefined =>
  id === '0' && rightID === undefined && Number(money) === prizeDraw.money ? prizeDraw : undefined;

/** Everything that is sold through the pay server's page: each entry knows its own goods by the query. */
const sellers: readonly ((query: Query) => Offer | undefined)[] = [
  sellerOf(channelShelf),
  sellerOf(disposalShelf),
  sellerOf(metalsShelf),
  ({ id, money }) => packageOffer(id, money),
  campaignOffer,
];

export function findAppPayOffer(query: Query): Offer | undefined {
  for (const offerFor of sellers) {
    const offer = offerFor(query);
    if (offer) return offer;
  }
  return undefined;
}
