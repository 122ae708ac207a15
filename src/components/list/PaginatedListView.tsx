import type { Ref } from 'react';

import type { ListHandle, PagedListProps } from './pagedList';
import { PagedListCore } from './PagedListCore';
import { PaginationViews } from './PaginationViews';

type Props<Row> = PagedListProps<Row> & { ref?: Ref<ListHandle<Row>> };

/**
 * The older paged list, with the footers of `PaginationViews`. A tap on "加载更多" loads the next
 * page; with `autoPagination` the end of the list does, and a spinner stands in its place.
 */
export function PaginatedListView<Row = any>({ ref, autoPagination = false, ...list }: Props<Row>) {
  return (
    <PagedListCore
      fetchingView={PaginationViews._renderPaginationFetchingView}
      waitingView={(loadNext, isLoading) =>
        autoPagination || isLoading
          ? PaginationViews._renderPaginationFetchingView()
          : PaginationViews._renderPaginationWaitingView(loadNext)
      }
      allLoadedView={PaginationViews._renderPaginationAllLoadedView}
      loadErrorView={PaginationViews._renderPaginationLoadViewWithError}
      emptyView={PaginationViews._renderEmptyView}
      separatorView={() => PaginationViews._renderSeparatorView()}
      {...list}
      firstLoader={list.firstLoader ?? true}
      autoPagination={autoPagination}
      waitingByTap
      ref={ref as Ref<PagedListCore<Row>>}
    />
  );
}
