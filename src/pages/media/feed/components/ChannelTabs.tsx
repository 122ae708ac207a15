/*
 * Gives the shared text tabs the look of the feed; which tab is selected stays with the caller.
 */
import { StyleSheet } from 'react-native';

import { TextTabs } from '@/components/tabs/TextTabs';

type Props = { names: readonly string[]; selected: number; onSelect(index: number): void };

export const ChannelTabs = ({ names, selected, onSelect }: Props) => (
  <TextTabs labels={names} selectedIndex={selected} onClick={onSelect} look={styles} />
);

/**
 * Each tab has the 2 point border, transparent until selected, so a selection changes colours and
 * moves nothing.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 40, backgroundColor: 'white' },
  tab: {
    height: 40,
    marginHorizontal: 12,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selectedTab: { borderBottomColor: '#F43530' },
  text: { fontSize: 15, color: 'black' },
  selected: { color: '#F43530' },
});
