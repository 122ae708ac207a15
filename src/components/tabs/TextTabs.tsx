import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { TabStrip } from './TabStrip';

type Look = {
  strip?: ViewStyle;
  /** The row within the strip, which may be longer. */
  tabs?: ViewStyle;
  tab?: ViewStyle;
  selectedTab?: ViewStyle;
  text?: TextStyle;
  selected?: TextStyle;
};

type Props = {
  labels: readonly (string | null | undefined)[];
  selectedIndex?: number;
  onClick(index: number): void;
  /** Takes the place of the usual look: large words, the chosen one in blue. */
  look?: Look;
  /** The strip's own height, borders and margins. */
  frame?: ViewStyle;
  alignsLeft?: boolean;
};

/** A row of words to choose from, which scrolls when it is too long for its place. */
export function TextTabs({ labels, selectedIndex = 0, onClick, look = styles, frame, alignsLeft }: Props) {
  return (
    <TabStrip selected={selectedIndex} alignsLeft={alignsLeft} style={[look.strip, frame]} contentStyle={look.tabs}>
      {labels.map((label, index) => {
        const isSelected = index === selectedIndex;
        return (
          <ZVTouchableOpacity
            key={index}
            role="tab"
            aria-selected={isSelected}
            style={[look.tab, isSelected && look.selectedTab]}
            onPress={() => onClick(index)}
          >
            <Text style={[look.text, isSelected && look.selected]}>{label}</Text>
          </ZVTouchableOpacity>
        );
      })}
    </TabStrip>
  );
}

const styles: Look = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: 'white' },
  tabs: { alignItems: 'center' },
  tab: { paddingVertical: 8, paddingRight: 20 },
  text: { fontSize: 16, fontWeight: 'bold', color: 'black' },
  selected: { color: '#3675FC' },
});
