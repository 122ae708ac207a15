import { useEffect, useState } from 'react';

import { type GridItem, SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

import type { SearchBarProps } from './searchBars';

type Props = Omit<SearchBarProps, 'search'> & {
  /** Gets the keyword when it settles, and the category with it; a new category comes alone. */
  search(fields: { keyword?: string; pid?: GridItem['pid'] }): void;
  /** Any new value starts with an empty field. */
  edition?: number;
};

/** The entries whose news come by category. */
const WITH_CATEGORIES = [249, 291, 292];

/** A keyword field, for some entries with a grid of categories before it. */
export function CategorySearch({ requests, item, search, edition, children }: Props) {
  const hasCategories = WITH_CATEGORIES.includes(Number(item.id));
  const [categories, setCategories] = useState<GridItem[]>([]);
  const [chosen, choose] = useState(0);
  useEffect(() => {
    if (!hasCategories) return;
    requests.load('/index/newsNavigation.do', null, (rows) => setCategories(listOf(rows)), {
      accepts: (rows) => listOf(rows).length > 0,
    });
  }, [requests, hasCategories]);

  if (hasCategories && !categories.length) return null;
  return (
    <SearchMenuBar
      key={edition}
      menuData={categories}
      isTwoLevelListView={false}
      listItemHeight={32}
      arrowImgColor="#F5403E"
      itemSelectedIndex={chosen}
      containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
      reloadAction={({ keyword }) => search({ keyword, pid: categories[chosen]?.pid })}
      itemClick={(pid, _name, index) => {
        choose(index);
        search({ pid });
      }}
    >
      {children}
    </SearchMenuBar>
  );
}
