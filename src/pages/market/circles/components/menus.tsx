/*
 * Turns types, regions, categories and circles into entries for ColumnMenu, which hands the value
 * of the chosen entry to the callback. Nested entries form the next column, and withWhole puts a
 * choice for the whole in front of them. Regions are loaded when their menu mounts, whereas the
 * other menus build their entries from constants or props. The builders are kept apart from the
 * components, so they can be used without rendering.
 */
import { type Ref, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ColumnMenu, type ColumnMenuHandle, type MenuEntry, withWhole } from '@/components/filters/ColumnMenu';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { LoadingView } from '@/components/status/LoadingView';
import { listOf } from '@/services/http/paging';
import type { QuanCategory, QuanCircle } from '@/services/market/quanCircle';
import type { PostType } from '@/services/market/quanPost';
import { loadArea } from '@/services/regions/area';
import { isMunicipality } from '@/services/regions/municipalities';
import type { Region as RegionNode } from '@/base/globals';

import { type ChosenCategory, type Region, TYPE_NAMES } from '../circleFilters';

type MenuProps<Value> = { ref?: Ref<ColumnMenuHandle>; callback(value: Value): void };

const TYPES: MenuEntry<PostType>[] = [
  { text: TYPE_NAMES.sell, value: 'sell' },
  { text: TYPE_NAMES.buy, value: 'buy' },
];

/** Offers or requests. */
export const QuanTypeMenu = (props: MenuProps<PostType>) => <ColumnMenu {...props} entries={TYPES} />;

/**
 * The district values repeat province and city, since a chosen value replaces the whole region and
 * must be complete by itself.
 */
function cityEntry(province: string, { name: city, list = [] }: RegionNode): MenuEntry<Region> {
  // A municipality has the same name as its province, so 全北京 would appear in two columns; its
  // whole is called 全区县 instead.
  const whole = isMunicipality(city) ? '全区县' : `全${city}`;
  const districts = list.map(({ name: area }): MenuEntry<Region> => ({ text: area, value: { province, city, area } }));
  return { text: city, value: { province, city }, entries: withWhole(whole, { province, city }, districts) };
}

/**
 * The empty value stands for no restriction and adds nothing to a query. A province without cities
 * keeps an empty list of entries.
 */
export const regionEntries = (provinces: readonly RegionNode[]): MenuEntry<Region>[] => [
  { text: '全国', value: {} },
  ...provinces.map(({ name: province, list = [] }) => {
    const cities = list.map((city) => cityEntry(province, city));
    return { text: province, value: { province }, entries: withWhole(`全${province}`, { province }, cities) };
  }),
];

/** Provinces, their cities and the districts of these. */
export function QuanAreaMenu(props: MenuProps<Region>) {
  // Empty until the table has arrived; meanwhile the menu gets a view for loading or for failure.
  const [entries, setEntries] = useState<MenuEntry<Region>[]>([]);
  const [hasFailed, setFailed] = useState(false);
  const load = () =>
    loadArea().then(
      (provinces) => setEntries(regionEntries(provinces)),
      () => setFailed(true),
    );
  // Loads once per mount. The void drops the promise, because an effect may return nothing but a
  // cleanup function.
  useEffect(() => void load(), []);
  const retry = () => {
    // Cleared before loading, so that the loading view replaces the failure during the new
    // attempt.
    setFailed(false);
    void load();
  };
  return (
    <ColumnMenu
      {...props}
      entries={entries}
      columns={3}
      panelStyle={styles.regions}
      emptyView={hasFailed ? <LoadFailedView onRetry={retry} /> : <LoadingView isVisible />}
    />
  );
}

/**
 * For 重废 with the id 1 and the kind 钢筋头 with 11, the second column offers the whole with vid 1 and
 * then the kind with vid 11.
 */
export function categoryEntries(categories: readonly QuanCategory[]): MenuEntry<ChosenCategory>[] {
  const entries = categories.map(({ id: vid, name, childList }): MenuEntry<ChosenCategory> => {
    const value = { vid, name };
    const kinds = listOf<{ id: number | string; name: string }>(childList).map((kind) => ({
      text: kind.name,
      value: { vid: kind.id, name: kind.name },
    }));
    // Without kinds the entries are left out altogether, so the category is chosen by the first
    // tap.
    return kinds.length ? { text: name, value, entries: withWhole(`全${name}`, value, kinds) } : { text: name, value };
  });
  // No categories give no entries at all, rather than a lone choice for all of them.
  return entries.length ? [{ text: '全部类别', value: {} }, ...entries] : [];
}

/** The categories of a circle and their kinds. */
export const QuanCategoryMenu = ({ circle, ...props }: MenuProps<ChosenCategory> & { circle: QuanCircle }) => (
  <ColumnMenu
    {...props}
    entries={categoryEntries(listOf<QuanCategory>(circle.list))}
    columns={2}
    panelStyle={styles.categories}
  />
);

/**
 * The chosen one is an index into circles, not an id.
 */
type SelectProps = MenuProps<QuanCircle> & { circles: readonly QuanCircle[]; chosen: number };

/** One of the circles. */
export const QuanSelectMenu = ({ circles, chosen, ...props }: SelectProps) => (
  <ColumnMenu
    {...props}
    entries={circles.map((circle) => ({ text: circle.name, value: circle }))}
    initialIndex={chosen}
    panelStyle={styles.circles}
  />
);

/**
 * The regions get a fixed share of the height, while the other two leave room below themselves.
 */
const styles = StyleSheet.create({
  regions: { height: '66.67%' },
  categories: { flex: 1, marginBottom: 100 },
  circles: { marginBottom: 100 },
});
