import { channelShelf, disposalShelf, metalsShelf, offerOn, type Shelf } from './data/memberships';
import type { Offer } from './orders';

/** What the app asks the pay server's page with; all of it text, and any of it can be missing. */
type Query = { id?: string; money?: string; longTime?: string; rightID?: string };

const sellerOf =
  (shelf: Shelf) =>
  ({ rightID, longTime }: Query) =>
    offerOn(shelf, rightID, longTime);

/** Everything that is sold through the pay server's page: each entry knows its own goods by the query. */
const sellers: readonly ((query: Query) => Offer | undefined)[] = [
  sellerOf(channelShelf),
  sellerOf(disposalShelf),
  sellerOf(metalsShelf),
];

export function findAppPayOffer(query: Query): Offer | undefined {
  for (const offerFor of sellers) {
    const offer = offerFor(query);
    if (offer) return offer;
  }
  return undefined;
}
