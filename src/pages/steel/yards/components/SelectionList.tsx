import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';

import { type ListHandle, ListView, type ListViewProps } from '@/components/list/ListView';

type Props<Row> = Omit<ListViewProps<Row>, 'firstLoader'> & {
  /** What the rows are asked for by; the list waits for the first. */
  selection: object | null;
  /** A list out of sight takes up a new selection once it is shown again. */
  isShown?: boolean;
  ref?: Ref<ListHandle<Row>>;
};

/** A list that starts anew with each selection. */
export function SelectionList<Row>({ selection, isShown = true, ref, ...list }: Props<Row>) {
  const own = useRef<ListHandle<Row>>(null);
  useImperativeHandle(ref, () => own.current!, []);

  const loaded = useRef(selection);
  useEffect(() => {
    if (!isShown || loaded.current === selection) return;
    loaded.current = selection;
    own.current?.scrollToTop(false);
    own.current?.refresh({ noRefreshAnim: true });
  }, [isShown, selection]);

  return (
    <ListView<Row>
      keyboardDismissMode="on-drag"
      retriesFirstPage
      {...list}
      ref={own}
      firstLoader={selection !== null}
    />
  );
}
