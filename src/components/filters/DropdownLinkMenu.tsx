import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import type { FilterColumn } from './AuctionDropdownMenu';
import { DropdownMenu, type DropdownMenuHandle, type DropdownMenuProps } from './DropdownMenu';

/** A choice of the first column, with the columns that belong to it. */
type DropdownKind = { text: string; quoteList?: readonly FilterColumn[] | null };

export type DropdownLinkMenuHandle = DropdownMenuHandle & {
  /** Replaces the columns and kinds; what is chosen stays. */
  resetInitData(columns: readonly FilterColumn[], kinds: readonly DropdownKind[]): void;
};

type Props = Omit<DropdownMenuProps, 'ref' | 'handler'> & {
  /** The kinds; later changes are taken by `resetInitData` only, as those of `data`. */
  dropShow: readonly DropdownKind[];
  /** Gets the columns as they were before the choice. */
  handler?(columns: readonly FilterColumn[], column: number, entry: number): void;
  ref?: Ref<DropdownLinkMenuHandle>;
};

/** A drop-down menu whose first column decides which others there are. */
export function DropdownLinkMenu({ data, dropShow, handler, ref, ...props }: Props) {
  const menu = useRef<DropdownMenuHandle>(null);
  const [{ columns, kinds }, setLists] = useState({ columns: data, kinds: dropShow });
  useImperativeHandle(ref, () => ({
    ...menu.current!,
    resetInitData: (nextColumns, nextKinds) => setLists({ columns: nextColumns, kinds: nextKinds }),
  }));

  const choose = (column: number, entry: number) => {
    handler?.(columns, column, entry);
    if (column !== 0) return;
    const kind = kinds.findLast(({ text }) => text === columns[0].values[entry]?.text);
    if (!kind) return;
    setLists({ columns: [columns[0], ...(kind.quoteList ?? [])], kinds });
    menu.current?.resetAllBut(0);
  };
  return <DropdownMenu {...props} ref={menu} data={columns} handler={choose} />;
}
