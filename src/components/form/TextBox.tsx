/*
 * Puts a multi-line input into a rounded box and hands each change to the caller, who owns the
 * text and passes it back as `value`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';

export type TextBoxProps = { value: string; maxLength?: number; placeholder: string; onChangeText(text: string): void };

/** A box for several lines; its children stand under them. */
export function TextBox({ value, maxLength, placeholder, onChangeText, children }: TextBoxProps & { children?: ReactNode }) {
  // The new text is cut before it is handed on, so the caller gets at most maxLength characters;
  // without a maxLength, slice(0, undefined) keeps it whole.
  return (
    <View style={styles.box}>
      <MultiLineTextInput
        value={value}
        maxLength={maxLength}
        placeholder={placeholder}
        placeholderTextColor="#A3A8B3"
        style={styles.input}
        onChangeText={(text) => onChangeText(text.slice(0, maxLength))}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 14, padding: 12, borderRadius: 12, backgroundColor: '#F4F6FA' },
  input: { height: 96, padding: 0, fontSize: 15, color: '#202020', textAlignVertical: 'top', outlineWidth: 0 },
});
