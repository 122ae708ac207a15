import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { type ChoiceEntry, isChosen } from './choices';

type Props = {
  entries: readonly ChoiceEntry[];
  chosen: readonly ChoiceEntry[];
  /** Left out for chips that only show what was chosen elsewhere. */
  onTurn?(entry: ChoiceEntry): void;
};

export const CHIP_GAP = 10;

/** Larger letters need higher chips; lists that are folded show whole rows of them. */
export const chipHeight = () => 40 + globals.font;

/** Any number of choices, as wide as their texts. */
export const ChoiceChips = ({ entries, chosen, onTurn }: Props) => (
  <View style={styles.chips}>
    {entries.map((entry) => {
      const isOn = isChosen(chosen, entry);
      return (
        <ZVTouchableOpacity
          key={`${entry.value} ${entry.text}`}
          accessibilityRole="checkbox"
          aria-checked={isOn}
          disabled={!onTurn}
          activeOpacity={0.7}
          style={[styles.chip, { height: chipHeight() }, isOn && styles.chipOn]}
          onPress={() => onTurn?.(entry)}
        >
          <Text style={[styles.text, isOn && styles.textOn]}>{entry.text}</Text>
        </ZVTouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: CHIP_GAP },
  chip: { justifyContent: 'center', paddingHorizontal: 14, borderRadius: 6, backgroundColor: '#EEEEEE' },
  chipOn: { backgroundColor: '#4294f7' },
  text: { fontSize: 16, color: '#8d8a8a' },
  textOn: { color: 'white' },
});
