/*
 * Draws one group of texts as wrapping chips that act as checkboxes. It holds no choices itself:
 * the caller passes the chosen texts and changes them in onPress.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  /**
   * Each text is also the key of its chip, so it must not occur twice in a group.
   */
  texts: readonly string[];
  chosen: readonly string[];
  /** The first text stands for all that follow it, as a province does for its cities. */
  hasHead: boolean;
  onPress(text: string): void;
};

/** Choices of which any number can be taken. */
export const FilterChips = ({ texts, chosen, hasHead, onPress }: Props) => (
  <View style={styles.chips}>
    {texts.map((text, index) => {
      // Matched by text alone, so the same text in two groups lights up in both.
      const isChosen = chosen.includes(text);
      // The head only looks different; pressing it reports its own text and leaves the other chips
      // alone. Once chosen it stays bold but takes the chosen colour, as that style comes last.
      const isHead = hasHead && index === 0;
      return (
        <ZVTouchableOpacity
          key={text}
          accessibilityRole="checkbox"
          aria-checked={isChosen}
          style={[styles.chip, isChosen && styles.chosen]}
          onPress={() => onPress(text)}
        >
          <Text style={[styles.text, isHead && styles.head, isChosen && styles.chosenText]}>{text}</Text>
        </ZVTouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 36,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: 4,
    backgroundColor: 'white',
  },
  chosen: { borderColor: '#FDA900', backgroundColor: '#FFF6E0' },
  text: { fontSize: 14, color: '#808080' },
  head: { fontWeight: 'bold', color: '#2799F1' },
  chosenText: { color: '#FDA900' },
});
