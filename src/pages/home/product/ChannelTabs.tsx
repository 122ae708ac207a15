import { StyleSheet } from 'react-native';

import { TextTabs } from '@/components/tabs/TextTabs';

import type { NewsCategory, PriceGroup } from './channelParts';

type Props<Tab> = {
  data: readonly Tab[];
  selectedIndex?: number;
  onClick(index: number): void;
};

/** The categories that a channel's news can be read by. */
export function NewsNavTabsView({ data, ...props }: Props<NewsCategory>) {
  return <TextTabs alignsLeft {...props} labels={data.map(({ category }) => category)} frame={styles.news} />;
}

/** The varieties whose prices a channel shows by region. */
export function TopDataTabsView({ data, ...props }: Props<PriceGroup>) {
  return <TextTabs alignsLeft {...props} labels={data.map(({ mobileVarietyNew }) => mobileVarietyNew?.name)} frame={styles.regions} />;
}

const styles = StyleSheet.create({
  news: { height: 40, marginHorizontal: 10, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#D8D8D8' },
  regions: { height: 50, borderWidth: 5, borderColor: '#F4F4F4' },
});
