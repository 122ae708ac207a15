/*
 * Lays captions out as equal cells and reports a tap by the cell's index. It keeps no state and
 * opens nothing itself, so the owner has to match the index with its own menus and actions.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Icon } from '@/components/icons/Icon';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  /**
   * Those that open a menu must come first: with menus at 3, the cells 0 to 2 get an arrow and
   * cell 3 gets none.
   */
  captions: readonly string[];
  /** How many of them open a menu; the others act at once. */
  menus: number;
  onPress(index: number): void;
};

/** A row of filters of equal width. */
export const FilterBar = ({ captions, menus, onPress }: Props) => (
  <View style={styles.bar}>
    {captions.map((caption, index) => (
      <ZVTouchableOpacity
        key={index}
        accessibilityRole="button"
        activeOpacity={0.7}
        style={styles.cell}
        onPress={() => onPress(index)}
      >
        {index > 0 && <View style={styles.divider} />}
        <FittedText style={styles.caption}>{caption}</FittedText>
        {index < menus && <Icon name="chevron-down" size={10} color={colors.faintText} />}
      </ZVTouchableOpacity>
    ))}
  </View>
);

/**
 * The divider is positioned absolutely so that it takes no room from its cell; the caption may
 * shrink to leave space for the arrow.
 */
const styles = StyleSheet.create({
  bar: { height: 40, flexDirection: 'row', backgroundColor: colors.page },
  cell: { flex: 1, paddingHorizontal: 6, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  divider: { position: 'absolute', left: 0, top: 12, bottom: 12, width: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  caption: { flexShrink: 1, fontSize: 14, color: colors.text },
});
