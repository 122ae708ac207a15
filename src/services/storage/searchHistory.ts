import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

import { auctionSearch } from './cachedReplies';

/** What was searched for on this phone, in the order of first use. */
export const searchHistory = {
  get: (): readonly string[] => listOf<string>(globals.zcSearchData),
  add(text: string): void {
    const known = searchHistory.get();
    if (text && !known.includes(text)) auctionSearch.save([...known, text]);
  },
  clear: (): void => auctionSearch.save([]),
};
