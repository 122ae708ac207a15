/*
 * Draws a strip of rounded chips by giving the shared text tabs their own look. Callers deal in
 * texts and the tabs in positions, so the component translates both ways.
 */
import { StyleSheet } from 'react-native';

import { TextTabs } from '@/components/tabs/TextTabs';

/**
 * The texts should differ, since the first match is the one marked. A selected text that is not in
 * the list gives -1.
 */
type Props = { texts: readonly string[]; selected: string | null; onSelect(text: string): void };

/** The categories of the news around the clock; the chosen one moves to the middle. */
export const CategoryChips = ({ texts, selected, onSelect }: Props) => (
  <TextTabs
    labels={texts}
    selectedIndex={texts.indexOf(selected ?? '')}
    onClick={(index) => onSelect(texts[index])}
    look={styles}
  />
);

const styles = StyleSheet.create({
  strip: { height: 50, flexGrow: 0, flexShrink: 0, backgroundColor: 'white' },
  tabs: { gap: 10, paddingHorizontal: 10, alignItems: 'center' },
  tab: {
    minWidth: 70,
    paddingHorizontal: 6,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f4f4f4',
  },
  selectedTab: { backgroundColor: '#D0DEFC' },
  text: { fontSize: 14, color: '#666666' },
  selected: { color: '#3675FC' },
});
