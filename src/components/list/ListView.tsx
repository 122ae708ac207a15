import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { LoadFailedView } from '@/components/status/LoadFailedView';
import { globals } from '@/base/globals';

import {
  AllLoadedFooter,
  EmptyView,
  FirstLoadView,
  RetryFooter,
  SubscribeButton,
  WaitingFooter,
} from './footers';
import type { ListHandle, PagedListProps } from './pagedList';
import { PagedListCore } from './PagedListCore';

export type { ListHandle } from './pagedList';
export type { Deliver, FetchPage, RefreshOptions } from '@/services/http/paging';

export type ListViewProps<Row> = PagedListProps<Row> & {
  ref?: Ref<ListHandle<Row>>;
  separatorMarginLeft?: number;
  separatorMarginRight?: number;
  emptyViewText?: string;
  emptyViewHeight?: number;
  fetchingViewHeight?: number;
  fetchingViewText?: string;
  fetchingViewStyle?: StyleProp<ViewStyle>;
  /** The width of the footers and of the empty view. */
  listViewWidth?: number;
  /** Leads from the end of the list to the subscription of further quotes. */
  showMoreClick?: boolean;
  /** Leaves out the footers, the empty view and the separators; what failed can still be tried again. */
  hideLoadMoreView?: boolean;
};

/** The app's paged list. Whatever a screen gives takes the place of the list's own. */
export function ListView<Row = any>(props: ListViewProps<Row>) {
  const {
    separatorMarginLeft: marginLeft = 17,
    separatorMarginRight: marginRight = 0,
    emptyViewText = '暂无数据',
    emptyViewHeight,
    fetchingViewHeight = globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__,
    fetchingViewText = '加载中...',
    fetchingViewStyle,
    listViewWidth: width = globals.__ScreenWidth__,
    showMoreClick = false,
    hideLoadMoreView: hidden = false,

    firstLoader = true,
    separatorView = () => !hidden && <View style={[styles.separator, { marginLeft, marginRight }]} />,
    emptyView = (height: number) =>
      !hidden && <EmptyView width={width} height={emptyViewHeight ?? height} text={emptyViewText} />,
    fetchingView = () =>
      !hidden && (
        <FirstLoadView
          width={width}
          height={fetchingViewHeight}
          text={fetchingViewText}
          style={fetchingViewStyle}
        />
      ),
    waitingView = () => !hidden && <WaitingFooter width={width} />,
    allLoadedView = () =>
      !hidden && <AllLoadedFooter width={width}>{showMoreClick && <SubscribeButton />}</AllLoadedFooter>,
    // Even a list without footers doesn't keep silent about what failed.
    failedView = (retry: () => void, height: number) => (
      <View style={{ width, height: emptyViewHeight ?? (list.headerView ? FAILED_HEIGHT : height) }}>
        <LoadFailedView onRetry={retry} />
      </View>
    ),
    loadErrorView = (retry: () => void) => <RetryFooter width={width} onPress={retry} />,
    ref,
    ...list
  } = props;

  return (
    <PagedListCore
      {...list}
      ref={ref as Ref<PagedListCore<Row>>}
      firstLoader={firstLoader}
      separatorView={separatorView}
      emptyView={emptyView}
      fetchingView={fetchingView}
      waitingView={waitingView}
      allLoadedView={allLoadedView}
      failedView={failedView}
      loadErrorView={loadErrorView}
    />
  );
}

/** Under a header, which leaves less than the whole height. */
const FAILED_HEIGHT = 240;

const styles = StyleSheet.create({
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: '#d8d8d8' },
});
