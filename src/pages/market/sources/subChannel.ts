import type { FilterEntry, Pair } from '@/components/filters/entries';
import { listOf } from '@/services/http/paging';
import type { GoodsSourcePost } from '@/services/market/goodsSource';

type SubChannelEntry = {
  id?: number | string | null;
  /** Either of them is what the menu shows. */
  text?: string | null;
  name?: string | null;
  values?: readonly SubChannelEntry[] | null;
};

/** A filter; its `name` is the field in which a choice is sent. */
export type SubChannelColumn = { name: string; values: readonly SubChannelEntry[] };

/** An offer that the disposal area has a screen for, under the id of its supply post. */
export type SupplyRow = GoodsSourcePost & { sellID?: number | string | null };

export type MenuColumn = { name: string; values: FilterEntry[] };

function entriesOf(values: unknown): FilterEntry[] {
  return listOf<SubChannelEntry>(values)
    .map(({ text, name, values: nested, ...entry }) => ({ ...entry, text: text ?? name ?? '', values: entriesOf(nested) }))
    .filter(({ text }) => text);
}

/** The filters of a reply that can be drawn. */
export const menuOf = (columns: unknown): MenuColumn[] =>
  listOf<SubChannelColumn>(columns)
    .filter(({ name }) => typeof name === 'string' && name)
    .map(({ name, values }) => ({ name, values: entriesOf(values) }));

/** What is sent for a choice. The first entry of a group stands for the group itself. */
export function choiceValue({ name, values }: MenuColumn, [left, right]: Pair): unknown {
  const entry = values[left];
  if (name === 'vid') return entry?.id;
  return ((right > 0 && entry?.values?.[right]) || entry)?.text;
}

/** The place of the entry with that id; -1 without one. */
export const placeOfKind = (column: MenuColumn | undefined, id: unknown): number =>
  column?.values.findIndex((entry) => String(entry.id) === String(id)) ?? -1;
