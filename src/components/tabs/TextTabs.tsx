import { StyleSheet, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { TabStrip } from './TabStrip';

type Props = {
  labels: readonly (string | null | undefined)[];
  selectedIndex?: number;
  onClick(index: number): void;
  /** The strip's own height, borders and margins. */
  frame?: ViewStyle;
};

/** A row of words, the chosen one in blue. */
export function TextTabs({ labels, selectedIndex = 0, onClick, frame }: Props) {
  return (
    <TabStrip selected={selectedIndex} alignsLeft style={[styles.strip, frame]} contentStyle={styles.tabs}>
      {labels.map((label, index) => (
        <ZVTouchableOpacity
          key={index}
          role="tab"
          aria-selected={index === selectedIndex}
          hitSlop={10}
          onPress={() => onClick(index)}
        >
          <Text style={[styles.text, index === selectedIndex && styles.selected]}>{label}</Text>
        </ZVTouchableOpacity>
      ))}
    </TabStrip>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: 'white' },
  tabs: { gap: 20, alignItems: 'center' },
  text: { fontSize: 16, fontWeight: 'bold', color: 'black' },
  selected: { color: '#3675FC' },
});
