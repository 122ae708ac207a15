import type { ComponentProps } from 'react';

import { DropdownMenu } from '@/components/filters/DropdownMenu';
import { NONE, type Pair } from '@/components/filters/entries';

type Props = Omit<ComponentProps<typeof DropdownMenu>, 'data' | 'handler'> & {
  data: readonly { name: string; values: readonly string[] }[];
  /** The pair is the chosen entry and -1. */
  handler?(column: number, selection: Pair): void;
};

/** The filters over the lists of goods, whose entries are plain texts. */
export const ResourceDropdownMenu = ({ data, handler, ...menu }: Props) => (
  <DropdownMenu
    {...menu}
    data={data.map(({ name, values }) => ({ name, values: values.map((text) => ({ text })) }))}
    handler={(column, entry) => handler?.(column, [entry, NONE])}
  />
);
