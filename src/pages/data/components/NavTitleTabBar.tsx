/*
 * Fits SlidingTabs for a title bar with white-on-colour styles, leaving the selected index to the
 * parent, which learns of a choice through callback.
 */
import { StyleSheet } from 'react-native';

import { SlidingTabs } from '@/components/tabs/SlidingTabs';

type Props = { array: readonly string[]; index?: number; callback(index: number): void };

/** Tabs in the place of a screen's title. */
export const NavTitleTabBar = ({ array, index = 0, callback }: Props) => (
  <SlidingTabs labels={array} selected={index} onSelect={callback} look={styles} style={styles.bar} />
);

/**
 * The whole sheet goes to SlidingTabs as look, while bar alone also styles it from outside.
 */
const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch' },
  tab: { minHeight: 44 },
  text: { marginBottom: 4, fontSize: 16, color: '#B7B7B7' },
  selected: { color: 'white' },
  line: { bottom: 3, width: 30, height: 3, backgroundColor: 'white' },
});
