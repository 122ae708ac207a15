/*
 * Draws one pressable row with a place, its figure and change in one text, and a time. The caller
 * supplies the colour of the figure; that of the time is worked out here.
 */
import { StyleSheet } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { changeInWords } from '@/services/values/changeTexts';
import { timeColor } from '@/services/values/timeColors';

type Props = {
  name: string;
  figure: string | number;
  change?: string | number | null;
  color: string;
  time?: string | null;
  onPress(): void;
};

/** What was counted somewhere: the place, the figure with its change, and when. */
export function AreaFigureRow({ name, figure, change, color, time, onPress }: Props) {
  // A change that is null, missing or empty is put into words as 0. The result of `timeColor`
  // stands last in its style list, so a colour from it wins over the grey in `styles.time`.
  return (
    <ZVTouchableOpacity testID="area-figure" accessibilityRole="button" activeOpacity={0.7} style={styles.row} onPress={onPress}>
      <Text style={[styles.text, styles.name]}>{name}</Text>
      <PriceText style={[styles.text, styles.figure, { color }]}>{`${figure} ${changeInWords(change || 0)}`}</PriceText>
      <PriceText oneLine style={[styles.text, styles.time, timeColor(time)]}>
        {time}
      </PriceText>
    </ZVTouchableOpacity>
  );
}

/**
 * The columns share the width as 1 : 1.2 : 1. Of a row 352 wide, padding takes 20 and the two gaps
 * 12; the remaining 320 become 100, 120 and 100.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
    backgroundColor: 'white',
  },
  text: { flex: 1, fontSize: 15 },
  name: { color: 'gray' },
  figure: { flex: 1.2, textAlign: 'center' },
  time: { textAlign: 'right', color: '#454545' },
});
