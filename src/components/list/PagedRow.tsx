import { memo, type ReactNode } from 'react';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';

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
  return (
    <ErrorBoundary>
      <RowContent render={() => list.renderItem(row, index)} />
      {isSeparated && list.separatorView?.()}
    </ErrorBoundary>
  );
});

/** A component of its own, so that a record which `renderItem` can't read leaves out its row alone. */
function RowContent({ render }: { render: () => ReactNode }) {
  return render();
}
