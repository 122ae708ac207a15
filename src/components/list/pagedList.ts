import type { ReactElement, ReactNode } from 'react';
import type { FlatListProps } from 'react-native';

import type { FetchPage, RefreshOptions } from '@/services/http/paging';

type PlatformProps<Row> = Omit<
  FlatListProps<Row>,
  | 'data'
  | 'renderItem'
  | 'extraData'
  | 'onEndReached'
  | 'onRefresh'
  | 'refreshing'
  | 'refreshControl'
  | 'renderScrollComponent'
  | 'ItemSeparatorComponent'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListEmptyComponent'
>;

export type PagedListProps<Row> = PlatformProps<Row> & {
  onFetch: FetchPage;
  /**
   * What the rows answer, such as the chosen filter: a text or number, or an object that stays the same as
   * long as the question does. With another one the list starts anew, without the old rows.
   */
  question?: unknown;
  renderItem: (row: Row, index: number) => ReactNode;
  /** Loads page 1 when the list is mounted; otherwise the first page comes with `refresh`. */
  firstLoader?: boolean;
  refreshable?: boolean;
  /** "basic" is the system's indicator, "advanced" a header that is pulled down with the rows. */
  refreshableMode?: 'basic' | 'advanced';
  refreshableColors?: string[];
  refreshableProgressBackgroundColor?: string;
  refreshableTintColor?: string;
  /** Replaces the system's indicator. */
  customRefreshControl?: (isRefreshing: boolean, onRefresh: () => void) => ReactElement<any>;
  pagination?: boolean;
  /** Loads the next page when the end is reached. */
  autoPagination?: boolean;
  pageLimit?: number;
  headerView?: () => ReactNode;
  separatorView?: () => ReactNode;
  /** Gets the height of the list. */
  emptyView?: (listHeight: number) => ReactNode;
  fetchingView?: () => ReactNode;
  /** Gets an action that loads the next page, and whether that is under way. */
  waitingView?: (loadNext: () => void, isLoading: boolean) => ReactNode;
  /** Shows the waiting view although the end of the list loads nothing, so that a tap can. */
  waitingByTap?: boolean;
  allLoadedView?: () => ReactNode;
  /** Stands under the rows once a next page has failed. */
  loadErrorView?: (retry: () => void) => ReactNode;
  /** Takes the place of the empty view once the first page has failed; the same as under the rows if not given. */
  failedView?: (retry: () => void, listHeight: number) => ReactNode;
};

/** What a screen can ask of its list. */
export type ListHandle<Row = any> = {
  /**
   * Asks the same again, and leaves the reader where he is; after another filter or search text, `noRefreshAnim`
   * is a must.
   */
  refresh(options?: RefreshOptions): void;
  /** Whether rows are on their way that will replace those in sight. */
  isRefreshing(): boolean;
  scrollToTop(animated?: boolean): void;
  scrollToOffset(offset?: number, animated?: boolean): void;
  scrollToIndex(index?: number, viewOffset?: number, viewPosition?: number, animated?: boolean): void;
  scrollToEnd(animated?: boolean): void;
  getPage(): number;
  setPage(page: number): void;
  getRows(): Row[];
  /** The shown rows follow at the next delivery or `updateDataSource`. */
  setRows(rows: Row[]): void;
  /** Shows these rows without fetching; also after rows were changed in place. */
  updateDataSource(rows?: Row[], hideEmpty?: boolean): void;
};
