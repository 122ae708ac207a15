import { memo, type ReactNode } from 'react';

import { RecordView } from '@/components/status/ErrorBoundary';

type Props = {
  list: { renderItem: (row: any, index: number) => ReactNode; separatorView?: () => ReactNode };
  row: unknown;
  index: number;
  /** Redraws the row after its record was changed in place. */
  edition: number;
  isSeparated: boolean;
};

/**
 * One row and the separator under it. It is drawn again with its screen, whose state it may show,
 * but not when the list merely moves or grows.
 */
export const PagedRow = memo(function PagedRow({ list, row, index, isSeparated }: Props) {
  const draw = () => (
    <>
      {list.renderItem(row, index)}
      {isSeparated && list.separatorView?.()}
    </>
  );
  return <RecordView record={row} render={draw} />;
});
