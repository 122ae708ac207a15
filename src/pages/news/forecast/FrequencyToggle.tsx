/*
 * Draws one button for each forecast frequency, side by side, and reports the one tapped. The
 * chosen frequency comes from the parent, which must pass the new one back for the colours to
 * change.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import type { Frequency } from './forecast';

/**
 * The order of the keys is the order of the buttons, and the Record type demands a label for each
 * Frequency.
 */
const CHOICES: Record<Frequency, string> = { week: '周度预测', month: '月度预测' };

type Props = { frequency: Frequency; onChoose(frequency: Frequency): void };

export function FrequencyToggle({ frequency, onChoose }: Props) {
  return (
    <View style={styles.toggle}>
      {(Object.keys(CHOICES) as Frequency[]).map((choice) => {
        // The chosen button stays active, so tapping it calls onChoose again with the same
        // frequency.
        const isChosen = choice === frequency;
        return (
          <ZVTouchableOpacity
            key={choice}
            accessibilityRole="tab"
            aria-selected={isChosen}
            style={[styles.half, { backgroundColor: isChosen ? globals.__NAV_BAR_BG_COLOR__ : '#eeeeee' }]}
            onPress={() => onChoose(choice)}
          >
            <Text style={[styles.text, { color: isChosen ? 'white' : '#8e8e8f' }]}>{CHOICES[choice]}</Text>
          </ZVTouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * Hidden overflow clips the square halves to the rounded corners of the whole.
 */
const styles = StyleSheet.create({
  toggle: {
    width: 300,
    height: 40,
    marginVertical: 10,
    borderRadius: 6,
    alignSelf: 'center',
    flexDirection: 'row',
    overflow: 'hidden',
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15 },
});
