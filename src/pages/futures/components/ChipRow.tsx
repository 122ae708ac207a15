import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { TextTabs } from '@/components/tabs/TextTabs';

type Props = { names: readonly (string | null | undefined)[]; selected: number; onSelect(index: number): void };

/** What a list of quotes can be narrowed down to. */
export const ChipRow = ({ names, selected, onSelect }: Props) => (
  <TextTabs labels={names} selectedIndex={selected} onClick={onSelect} look={styles} />
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginVertical: 10 },
  tabs: { paddingHorizontal: 5 },
  tab: { height: 30, paddingHorizontal: 10, justifyContent: 'center' },
  text: { fontSize: 14, color: colors.placeholder },
  selected: { color: colors.accent },
});
