import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  titles: readonly string[];
  color: string;
  /** The column whose filter is open, or -1. */
  openColumn: number;
  onPress(column: number): void;
};

/** Longer titles are drawn smaller. */
const LONG_TITLE = 3;

/** The column titles of a market's table, each a button for the column's filter. */
export function MarketTableHead({ titles, color, openColumn, onPress }: Props) {
  return (
    <View style={styles.head}>
      {titles.map((title, column) => (
        <ZVTouchableOpacity
          key={column}
          accessibilityRole="button"
          aria-expanded={column === openColumn}
          style={styles.button}
          onPress={() => onPress(column)}
        >
          <FittedText style={{ fontSize: title.length >= LONG_TITLE ? 12 : 16, color }}>{title}</FittedText>
          <Icon name={column === openColumn ? 'chevron-up' : 'chevron-down'} size={12} color={color} />
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    height: 42,
    flexDirection: 'row',
    backgroundColor: 'white',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
