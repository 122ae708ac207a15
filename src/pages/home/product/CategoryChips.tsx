import { StyleSheet } from 'react-native';

import { TabStrip } from '@/components/tabs/TabStrip';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { texts: readonly string[]; selected: string | null; onSelect(text: string): void };

/** The categories of the news around the clock; the chosen one moves to the middle. */
export function CategoryChips({ texts, selected, onSelect }: Props) {
  return (
    <TabStrip selected={texts.indexOf(selected ?? '')} style={styles.bar} contentStyle={styles.chips}>
      {texts.map((text) => (
        <ZVTouchableOpacity
          key={text}
          role="tab"
          aria-selected={text === selected}
          style={[styles.chip, text === selected && styles.selectedChip]}
          onPress={() => onSelect(text)}
        >
          <Text numberOfLines={1} style={[styles.text, text === selected && styles.selectedText]}>
            {text}
          </Text>
        </ZVTouchableOpacity>
      ))}
    </TabStrip>
  );
}

const styles = StyleSheet.create({
  bar: { height: 50, flexGrow: 0, flexShrink: 0, backgroundColor: 'white' },
  chips: { gap: 10, paddingHorizontal: 10, alignItems: 'center' },
  chip: {
    minWidth: 70,
    paddingHorizontal: 6,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f4f4f4',
  },
  selectedChip: { backgroundColor: '#D0DEFC' },
  text: { fontSize: 14, color: '#666666' },
  selectedText: { color: '#3675FC' },
});
