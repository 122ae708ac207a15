import { globals } from '@/base/globals';

import { CategoryIconGridView, type IconItem } from './CategoryIconGridView';

const SIDE_SPACE = 5;
const NARROWEST_CELL = 60;

type Props = {
  data?: readonly IconItem[] | null;
  /** As many as there is room for, if not given. */
  column?: number;
  cateItemClick?(item: IconItem, index: number): void;
};

/** The icons of a channel, all in sight. */
export function ChannelCategoryGridView({ column, ...rest }: Props) {
  const room = Math.floor(globals.__ScreenWidth__) - 2 * SIDE_SPACE;
  return (
    <CategoryIconGridView
      {...rest}
      column={column ?? Math.ceil(room / NARROWEST_CELL)}
      sideSpace={SIDE_SPACE}
      isWhole
    />
  );
}
