import { type Ref, useState } from 'react';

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
  const [question, ask] = useState(selection);
  if (isShown && question !== selection) ask(selection);

  return (
    <ListView<Row>
      keyboardDismissMode="on-drag"
      {...list}
      ref={ref}
      question={question}
      firstLoader={question !== null}
    />
  );
}
