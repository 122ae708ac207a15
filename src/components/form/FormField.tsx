import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { phoneDigits, returnOnlyNumber } from '@/services/values/texts';
import { wholeAmount } from '@/services/values/wholeAmount';

type Props = Omit<TextInputProps, 'onChangeText' | 'style'> & {
  onChangeText(text: string): void;
  /** Stands before the field. */
  label?: string;
  /** Stands at the field's right end. */
  children?: ReactNode;
};

/** One line of an account's form. */
export function FormField({ label, children, ...input }: Props) {
  return (
    <View style={styles.field}>
      {label && <Text style={styles.label}>{label}</Text>}
      <TextInput placeholderTextColor="#A3A8B3" style={styles.input} {...input} />
      {children}
    </View>
  );
}

type DigitsProps = Props & {
  /** A quantity or a price: a point that is dropped is told of. */
  isAmount?: boolean;
  /** The number of a mobile phone: the country code goes. */
  isPhone?: boolean;
};

/** A field that keeps nothing but digits. */
export function DigitsField({ onChangeText, maxLength, isAmount, isPhone, ...input }: DigitsProps) {
  const digitsOf = isAmount ? wholeAmount : isPhone ? phoneDigits : returnOnlyNumber;
  // A pasted number can hold blanks, so it is cut only when they are gone.
  const change = (text: string) => onChangeText(digitsOf(text).slice(0, maxLength));
  return <FormField keyboardType="number-pad" onChangeText={change} {...input} />;
}

type PickProps = { label?: string; value?: string | null; placeholder: string; icon?: GlyphName; onPress(): void };

/** A field whose value is chosen on a screen of its own. */
export const PickField = ({ label, value, placeholder, icon = 'chevron-right', onPress }: PickProps) => (
  <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.field} onPress={onPress}>
    {label && <Text style={styles.label}>{label}</Text>}
    <Text style={[styles.picked, !value && styles.missing]}>{value || placeholder}</Text>
    <Icon name={icon} size={16} color="#A3A8B3" />
  </ZVTouchableOpacity>
);

export function PhoneField(props: Props) {
  return <DigitsField isPhone autoComplete="tel" maxLength={11} {...props} />;
}

const styles = StyleSheet.create({
  field: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 14,
    paddingHorizontal: 18,
    borderRadius: 12,
    backgroundColor: '#F4F6FA',
  },
  // With a line height of its own it stands on the line of what is typed.
  label: { marginRight: 12, fontSize: 16, lineHeight: 22, color: '#333333' },
  picked: { flex: 1, marginRight: 8, paddingVertical: 10, fontSize: 16, lineHeight: 22, color: '#202020' },
  missing: { color: '#A3A8B3' },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    fontSize: 16,
    color: '#202020',
    outlineWidth: 0,
  },
});
