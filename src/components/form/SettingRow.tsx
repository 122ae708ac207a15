/*
 * Draws one tappable line with a text at its left, optional content beside it and a mark at its
 * right end. Whether `checked` is given decides between a check box and a chevron, and with it the
 * accessibility role. The row keeps no state: a tap calls onPress, and the tick changes when the
 * caller passes a new `checked`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/icons/CheckBox';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';

type Props = {
  text: string;
  onPress(): void;
  /** Given for a row that is switched on and off. */
  checked?: boolean;
  /** Stands between the text and the row's end. */
  children?: ReactNode;
};

/** One line of a list of settings. */
export function SettingRow({ text, onPress, checked, children }: Props) {
  // Compares with undefined because false is a real state: checked={false} shows an empty box,
  // while a row without the prop shows a chevron.
  const isSwitch = checked !== undefined;
  return (
    <ZVTouchableHighlight
      accessibilityRole={isSwitch ? 'checkbox' : 'button'}
      aria-checked={checked}
      underlayColor="#EEF1F6"
      onPress={onPress}
    >
      <View style={styles.row}>
        <Text style={styles.text}>{text}</Text>
        {children}
        {isSwitch ? (
          <CheckBox checked={checked} color="#2AAB5A" />
        ) : (
          <Icon name="chevron-right" size={14} color="#C3C8D1" />
        )}
      </View>
    </ZVTouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginLeft: 17,
    paddingRight: 17,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E4E7ED',
  },
  text: { fontSize: 16, color: '#333333' },
});
