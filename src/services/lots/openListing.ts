import { HttpUtils } from '@/services/http/HttpUtils';

import { type DisposalLotSummary, lotId } from './lotSummary';

/** Who opened a listing, so that its read mark reaches lists that can't see the screen close. */
export type ListingOpener = { fromSearch?: true; isFromModule0?: true };

/** Opens the screen of a listing, whichever list of the disposal board it stands in. */
export function openListing(row: DisposalLotSummary, opener?: ListingOpener): void {
  const { title, label: type } = row;
  const route = type === 'auction' ? 'AuctionDetailPages2' : 'AuctionDetailPages';
  HttpUtils.navigate(route, { title, id: lotId(row), type, ...opener });
}
