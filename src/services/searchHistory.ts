import { globals } from '@/shell/globals';

import { listOf } from './http/paging';
import { AuctionUtils } from './links/AuctionUtils';

/** What was searched for on this phone, in the order of first use. */
export const searchHistory = {
  get: (): readonly string[] => listOf<string>(globals.zcSearchData),
  add(text: string): void {
    const known = searchHistory.get();
    if (text && !known.includes(text)) AuctionUtils.saveAuctionSearch([...known, text]);
  },
  clear: (): void => AuctionUtils.saveAuctionSearch([]),
};
