/*
 * Draws a label and its value as one row, or one under the other, in the look of either detail
 * page. Values that are null or empty leave no trace, so the pages pass fields on without checking
 * them first.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  label: string;
  value?: string | null;
  /** Puts the value under its label. */
  isBelow?: boolean;
  numberOfLines?: number;
  hasDivider?: boolean;
  /** The look of the newer layout, which is larger and lighter. */
  isCard?: boolean;
  /**
   * Without it the row is disabled and takes no touches.
   */
  onLongPress?(): void;
};

/** A fact about a company; nothing at all when it is not known. */
export function InfoItem({ label, value, isBelow, numberOfLines, hasDivider = true, isCard, onLongPress }: Props) {
  // Covers '' as well as null, so the divider disappears together with the row.
  if (!value) return null;
  // False when it is not a card, which a style array ignores; placed last, it raises the text from
  // 15 to 16.
  const size = isCard && styles.cardText;
  return (
    <ZVTouchableOpacity
      activeOpacity={1}
      disabled={!onLongPress}
      style={[styles.item, !isBelow && styles.row, hasDivider && styles.divided, isCard && styles.card]}
      onLongPress={onLongPress}
    >
      <Text style={[styles.label, size, isCard && styles.cardLabel]}>{`${label}：`}</Text>
      <View style={!isBelow && styles.value}>
        <Text numberOfLines={numberOfLines} style={[styles.text, size]}>
          {value}
        </Text>
      </View>
    </ZVTouchableOpacity>
  );
}

/**
 * The card style replaces nothing but the divider's colour, so it has to follow divided in the
 * array.
 */
const styles = StyleSheet.create({
  item: { marginLeft: 15, paddingRight: 15, paddingVertical: 12, gap: 4 },
  row: { flexDirection: 'row' },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#d8d8d8' },
  card: { borderBottomColor: '#EFEFEF' },
  value: { flex: 1 },
  label: { fontSize: 15, fontWeight: 'bold', color: 'gray' },
  text: { fontSize: 15, color: '#333333' },
  cardText: { fontSize: 16 },
  cardLabel: { fontWeight: 'normal' },
});
