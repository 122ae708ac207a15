import { globals } from '@/base/globals';

import { listOf } from '@/services/http/paging';
import { AuctionUtils } from '@/services/links/AuctionUtils';

/** What was searched for on this phone, in the order of first use. */
export const searchHistory = {
  get: (): readonly string[] => listOf<string>(globals.zcSearchData),
  add(text: string): void {
    const known = searchHistory.get();
    if (text && !known.includes(text)) AuctionUtils.saveAuctionSearch([...known, text]);
  },
  clear: (): void => AuctionUtils.saveAuctionSearch([]),
};
