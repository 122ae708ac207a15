import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { LotChoice } from './listing';

type Props = {
  label: string;
  choices: readonly LotChoice[];
  chosen: LotChoice['value'] | null;
  onChoose(value: LotChoice['value']): void;
};

/** One of several kinds, all in sight. */
export const KindRow = ({ label, choices, chosen, onChoose }: Props) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {choices.map(({ text, value }) => {
      const isChosen = value === chosen;
      return (
        <ZVTouchableOpacity
          key={value}
          accessibilityRole="radio"
          aria-checked={isChosen}
          hitSlop={6}
          style={styles.choice}
          onPress={() => onChoose(value)}
        >
          <View style={[styles.mark, isChosen && styles.marked]}>
            {isChosen && <Icon name="check" size={10} color="white" strokeWidth={4} />}
          </View>
          <Text style={[styles.text, isChosen && styles.chosen]}>{text}</Text>
        </ZVTouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 14, marginTop: 18, paddingHorizontal: 8 },
  label: { fontSize: 16, color: '#333333' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  mark: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#878787',
    borderRadius: 8,
  },
  marked: { borderColor: 'red', backgroundColor: 'red' },
  text: { fontSize: 15, color: '#878787' },
  chosen: { color: 'red' },
});
