import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react';

import { globals } from '@/base/globals';

import { AuctionDropdownMenu, type DropdownMenuHandle as TwoLevelMenuHandle } from './AuctionDropdownMenu';
import { NONE } from './entries';

export type DropdownMenuHandle = Omit<TwoLevelMenuHandle, 'setActivityIndex'> & {
  /** Chooses without the user; `handler` is called as for a tap. */
  setActivityIndex(column: number, entry: number): void;
};

export type DropdownMenuProps = Omit<
  ComponentProps<typeof AuctionDropdownMenu>,
  'ref' | 'handler' | 'chosen' | 'showHeader' | 'maxHeight' | 'emptyHeight'
> & {
  /** Called after every choice, also when it is the current one. */
  handler?(column: number, entry: number): void;
  /** The entry chosen at first in each column. */
  chosen?: readonly number[];
  hiddenMenu?: boolean;
  ref?: Ref<DropdownMenuHandle>;
};

const ROW_HEIGHT = 44;
const EMPTY_HEIGHT = 220;

/** A row of filters over a list, each with a panel of at most half the screen's height and one level of choices. */
export function DropdownMenu({ ref, handler, chosen, hiddenMenu = false, ...props }: DropdownMenuProps) {
  const menu = useRef<TwoLevelMenuHandle>(null);
  useImperativeHandle(ref, () => ({
    ...menu.current!,
    setActivityIndex: (column, entry) => menu.current?.setActivityIndex(column, [entry, NONE]),
  }));
  return (
    <AuctionDropdownMenu
      {...props}
      ref={menu}
      handler={(column, [entry]) => handler?.(column, entry)}
      chosen={chosen?.map((entry) => [entry, NONE])}
      showHeader={!hiddenMenu}
      maxHeight={ROW_HEIGHT * Math.floor(globals.__ScreenHeight__ / 2 / ROW_HEIGHT)}
      emptyHeight={EMPTY_HEIGHT}
    />
  );
}
