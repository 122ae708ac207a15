import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { type DateRequest, pickDate } from '@/services/alerts/pickDate';

type Props = Pick<DateRequest, 'value' | 'min' | 'max'> & {
  /** Stands in the field until a day is chosen. */
  placeholder: string;
  /** The picker's title; the placeholder when not given. */
  title?: string;
  onChange(date: string): void;
  style?: StyleProp<ViewStyle>;
};

/** A day, such as "2025-05-28", that a tap lets the user choose. */
export function DateField({ value, placeholder, title = placeholder, onChange, style, ...bounds }: Props) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={value ? `${title} ${value}` : title}
      style={[styles.field, style]}
      onPress={() => pickDate({ title, value, ...bounds, onPick: onChange })}
    >
      <PriceText oneLine style={[styles.text, !value && styles.placeholder]}>
        {value || placeholder}
      </PriceText>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 32,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#c9c9c9',
    backgroundColor: 'white',
  },
  text: { fontSize: 14, color: '#333333' },
  placeholder: { color: '#999999' },
});
