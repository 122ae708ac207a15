import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AuctionDropdownMenu, type FilterColumn } from '@/components/filters/AuctionDropdownMenu';
import { choiceText } from '@/components/filters/entries';
import { panelHeight } from '@/components/filters/panelHeight';
import { ReloadView } from '@/components/status/ReloadView';
import { labelledOf, listOf } from '@/services/http/paging';
import { afterTransitions } from '@/base/afterTransitions';

import type { SearchBarProps } from './searchBars';

/** A filter under the name of the field that it sets. */
export type ResourceFilter = FilterColumn & { name: string };

/** What stands in the filters' place until they have arrived. */
const PLACEHOLDERS: FilterColumn[] = ['品种筛选', '地区筛选'].map((text) => ({ values: [{ text }] }));

const filtersOf = (reply: unknown) =>
  listOf<ResourceFilter>(reply).map((filter) => ({ ...filter, values: labelledOf(filter.values) }));

/** The filters that the server has for an entry of the menu; the list comes with them. */
export function ResourceFilters({ requests, item: { id }, search, children }: SearchBarProps) {
  const [filters, setFilters] = useState<ResourceFilter[] | null>(null);
  const [failed, setFailed] = useState(false);
  const load = useCallback(() => {
    setFailed(false);
    requests.load('index/queryByNewFysZiyuanNavigation.do', { id }, (reply) => setFilters(filtersOf(reply)), {
      keepsContent: true,
      failed: () => setFailed(true),
    });
  }, [requests, id]);
  useEffect(() => afterTransitions(load), [load]);
  const begin = useEffectEvent(() => search({}));
  useEffect(() => {
    if (filters) begin();
  }, [filters]);

  return (
    <AuctionDropdownMenu
      key={filters ? 'filters' : 'placeholders'}
      data={filters ?? PLACEHOLDERS}
      bgColor="white"
      tintColor="#454545"
      selectItemColor="red"
      maxHeight={panelHeight()}
      handler={(column, pair) => {
        const filter = filters?.[column];
        if (filter) search({ [filter.name]: choiceText(filter.values, pair) });
      }}
    >
      {filters ? children : <ReloadView isVisible={failed} reloadAction={load} customStyle={styles.reload} />}
    </AuctionDropdownMenu>
  );
}

/** The bar of the filters stays in sight above it. */
const styles = StyleSheet.create({ reload: { top: 0 } });
