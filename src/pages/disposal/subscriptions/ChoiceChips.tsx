import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { type ChoiceEntry, isChosen } from './choices';

type Props = {
  entries: readonly ChoiceEntry[];
  chosen: readonly ChoiceEntry[];
  /** Left out for chips that only show what was chosen elsewhere. */
  onTurn?(entry: ChoiceEntry): void;
};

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
          style={[styles.chip, isOn && styles.chipOn]}
          onPress={() => onTurn?.(entry)}
        >
          <Text style={[styles.text, isOn && styles.textOn]}>{entry.text}</Text>
        </ZVTouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: { paddingHorizontal: 14, paddingVertical: 8, borderRadius: 6, backgroundColor: '#EEEEEE' },
  chipOn: { backgroundColor: '#4294f7' },
  text: { fontSize: 16, color: '#8d8a8a' },
  textOn: { color: 'white' },
});
