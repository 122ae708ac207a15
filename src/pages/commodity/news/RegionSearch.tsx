/*
 * Wraps the category search with a row of regions and turns both inputs into one query of title
 * and region. Typing a title resets the region to the whole country, while tapping a region
 * empties the field by remounting the bar. The regions start from a built-in list and give way to
 * those in the reply.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { NewsItem } from '@/components/feed/pressRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

import { CategorySearch } from './CategorySearch';
import type { SearchBarProps } from './searchBars';

type Region = { keyword?: unknown };

/** The regions come with the rows. */
export type RegionReply = { keyword?: Region[] | null; list?: NewsItem[] | null };

const EVERYWHERE = '全国';

/** A search for titles all over the country, or a choice of region. */
export function RegionSearch({ search, reply, children, ...bar }: SearchBarProps) {
  const [regions, setRegions] = useState([EVERYWHERE, '华东', '华南']);
  const [region, choose] = useState(EVERYWHERE);
  const [edition, setEdition] = useState(0);

  // Missing, empty and non-string names are dropped. The state is set during render, so the
  // comparison is vital: without it each render would cause another. Without served names the
  // former regions stay.
  const served = listOf<Region>(reply?.keyword).flatMap(({ keyword }) => (keyword && typeof keyword === 'string' ? keyword : []));
  if (served.length && String(served) !== String(regions)) setRegions(served);

  // A title '钢' searches with '全国'; an empty title searches with the chosen region; an undefined
  // one sends no fields.
  const find = ({ keyword: title }: { keyword?: string }) => {
    if (title) choose(EVERYWHERE);
    search(title === undefined ? {} : { title, keyword: title ? EVERYWHERE : region });
  };
  // The field begins anew, and with it the list.
  const take = (next: string) => {
    // No search is called here. Both updates land in one render, so the bar that mounts under the
    // new key already sees the new region.
    choose(next);
    setEdition(edition + 1);
  };
  return (
    <CategorySearch {...bar} edition={edition} search={find}>
      <View style={styles.regions}>
        {regions.map((name) => (
          <ZVTouchableOpacity
            key={name}
            role="tab"
            aria-selected={name === region}
            style={styles.region}
            onPress={() => take(name)}
          >
            <Text
              fixedSize
              numberOfLines={1}
              style={[styles.name, name === region && [styles.chosen, { color: globals.__NAV_BAR_BG_COLOR__ }]]}
            >
              {name}
            </Text>
          </ZVTouchableOpacity>
        ))}
      </View>
      {children}
    </CategorySearch>
  );
}

const styles = StyleSheet.create({
  regions: { height: 30, flexDirection: 'row', justifyContent: 'space-around' },
  region: { width: 50, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 16, fontWeight: '600', color: 'gray' },
  chosen: { fontSize: 17 },
});
