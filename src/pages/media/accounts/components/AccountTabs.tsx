/*
 * Wraps `SlidingTabs` with the look of an account page. The bar's width follows the number of
 * labels and the font setting: two labels at a setting of 2 give 2 * (59 + 4) = 126.
 */
import { StyleSheet } from 'react-native';

import { SlidingTabs } from '@/components/tabs/SlidingTabs';
import { globals } from '@/base/globals';

type Props = { labels: readonly string[]; selected: number; onSelect(index: number): void };

/** What an account has published, by kind. */
export const AccountTabs = (props: Props) => (
  <SlidingTabs {...props} look={styles} style={[styles.bar, { width: props.labels.length * (59 + 2 * globals.font) }]} />
);

const styles = StyleSheet.create({
  bar: { backgroundColor: 'white' },
  tab: { paddingVertical: 10 },
  text: { fontSize: 16, color: '#404040' },
  selected: { color: 'red' },
  line: { bottom: 4, width: 34, height: 1.5, backgroundColor: 'red' },
});
