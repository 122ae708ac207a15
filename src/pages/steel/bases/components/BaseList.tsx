/*
 * Draws rows of scrap bases and keeps them in step when a follow changes. A row's follow starts
 * with a cover over the screen and ends in endFollow, which removes the cover and rewrites the
 * rows in the list's own store. In a list of followed bases the row also leaves, and moveUp may
 * fetch one base to fill the gap in the paging. Opening a base hands the detail page a callback
 * that refreshes the list.
 */
import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';

import noData from '@imgs/no_data2.png';
import { MapChoice } from '@/components/dialogs/MapChoice';
import { EmptyPicture } from '@/components/list/EmptyPicture';
import { type ListHandle, ListView, type ListViewProps } from '@/components/list/ListView';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { navigate } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import type { BaseParams, ScrapBaseSummary } from '../base';
import { SteelScrapBaseItemView } from './SteelScrapBaseItemView';

type List = ListHandle<ScrapBaseSummary>;

/**
 * The picked props go on to ListView untouched.
 */
type Props = Pick<
  ListViewProps<ScrapBaseSummary>,
  'onFetch' | 'firstLoader' | 'headerView' | 'fetchingViewText' | 'fetchingViewHeight'
> & {
  requests: ScreenRequests;
  navigation: ScreenNavigation;
  /** Takes a base out of the list with the end of its follow. */
  onlyFollowed?: boolean;
  ref?: Ref<List>;
};

/** Scrap bases to follow, to find on a map and to open. */
export function BaseList({ requests, navigation, onlyFollowed = false, ref, ...fetching }: Props) {
  const list = useRef<List>(null);
  // Kept in a ref because the follow may end in a later render than the one in which it began.
  const uncover = useRef(() => {});
  // Hands the ListView's own handle to the parent, once, at mounting; the list must be mounted by
  // then.
  useImperativeHandle(ref, () => list.current!, []);

  // Without a base nothing has changed, and taking off the cover is all there is to do.
  const endFollow = (base?: ScrapBaseSummary) => {
    uncover.current();
    if (!base || !list.current) return;
    // The base is the record from before the change, hence the reversal.
    const isFollow = !base.isFollow;
    const rows = list.current.getRows();
    // The list may have loaded anew meanwhile, with other records of the same bases.
    const changed = rows.map((row) => (row.corpID === base.corpID ? { ...row, isFollow } : row));
    if (!onlyFollowed) {
      list.current.updateDataSource(changed);
      return;
    }
    // Drops rows whose isFollow is exactly false; those where it is missing stay.
    list.current.updateDataSource(changed.filter((row) => row.isFollow !== false));
    // A length that fills whole pages means that more may follow. Were the page size 20 with 40
    // rows loaded, the former 41st base is now the 40th: page 3 would skip it, so page 40 of size
    // 1 fetches it. A partly filled last page has nothing behind it.
    if (rows.length % globals.__SYS_PAGE_SIZE__ === 0) moveUp(rows.length);
  };
  /** The next page has lost its first base to those that were loaded before; it is asked for alone. */
  const moveUp = (place: number) =>
    requests.loadList<ScrapBaseSummary>(
      'business/myFollowYard.do',
      { page: place, pageSize: 1 },
      (bases) => {
        // Read again, as the rows may have changed during the request; a base that is already
        // among them is not added twice.
        const rows = list.current?.getRows() ?? [];
        const missing = bases.filter((base) => rows.every(({ corpID }) => corpID !== base.corpID));
        list.current?.updateDataSource([...rows, ...missing]);
      },
      { keepsContent: true, failed: () => list.current?.refresh() },
    );
  // The detail page calls back with the index, which is not needed here because the whole list is
  // refreshed.
  const open = ({ corpID }: ScrapBaseSummary, index: number) => {
    const params: BaseParams = { corpID, index, callback: () => list.current?.refresh() };
    navigate(navigation, 'SteelScrapBaseDetailPage', params);
  };
  // The chooser may be missing, in which case a tap on an address does nothing.
  return (
    <MapChoice>
      {(showOnMap) => (
        <ListView<ScrapBaseSummary>
          {...fetching}
          ref={list}
          separatorMarginLeft={10}
          separatorMarginRight={10}
          emptyView={(height) => <EmptyPicture source={noData} height={height} text="无此数据" />}
          renderItem={(base, index) => (
            <SteelScrapBaseItemView
              base={base}
              index={index}
              onPress={() => open(base, index)}
              onFollowStart={() => (uncover.current = requests.cover())}
              onFollowEnd={endFollow}
              onPressAddress={(row) => showOnMap?.(row)}
            />
          )}
        />
      )}
    </MapChoice>
  );
}
