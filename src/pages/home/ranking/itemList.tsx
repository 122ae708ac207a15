/*
 * Builds the description by which a `NewsList` loads, draws and opens its items, so that pages
 * differ only in the action and the extra fields they pass.
 */
import type { NewsItem } from '@/components/feed/pressRow';
import type { NewsListKind } from '@/components/newsList/NewsList';
import { globals } from '@/base/globals';

import { HomeFeedItem } from '../feed/HomeFeedRow';
import { openListedItem } from '../openHomeItem';

/** A list of the same rows as the home's feeds have. */
export const itemList = (action: string, fields?: object): NewsListKind<NewsItem> => ({
  action,
  // Being a function, this reads the user when it is called and not when the list is described.
  // Without a `corpID` the field is left out altogether; with one it overrides a field of that
  // name.
  fields: () => {
    const corpID = globals.userInfo?.corpID;
    return { ...fields, ...(corpID && { corpID }) };
  },
  style: { flex: 1, backgroundColor: 'white' },
  separatorMarginLeft: 0,
  renderRow: (item) => <HomeFeedItem item={item} />,
  onPress: (item) => openListedItem(item, null),
});
