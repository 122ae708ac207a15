import type { ReactNode } from 'react';

import { globals } from '@/base/globals';

import { ListView, type ListViewProps } from './ListView';

type Props<Row> = Omit<ListViewProps<Row>, 'showMoreClick' | 'hideLoadMoreView' | 'emptyView'> & {
  isResource?: boolean;
  renderEmptyView?: (height: number) => ReactNode;
};

/** The list of the marketplace: it loads by itself only when `firstLoader` says so. */
export function QuanListView<Row = any>({ isResource, renderEmptyView, ...list }: Props<Row>) {
  return (
    <ListView
      {...list}
      firstLoader={list.firstLoader ?? false}
      pageLimit={list.pageLimit ?? (isResource ? 20 : globals.__SYS_PAGE_SIZE__)}
      emptyView={(height) => renderEmptyView?.(height)}
    />
  );
}
