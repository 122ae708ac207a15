import { type ComponentProps, useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { SearchField } from '@/components/filters/SearchField';
import { Text } from '@/components/text/Text';
import type { TextInputHandle } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { watchKeyboard } from '@/native/input/keyboard';
import { afterTransitions } from '@/base/afterTransitions';

type Props = Pick<ComponentProps<typeof SearchField>, 'value' | 'placeholder' | 'onChangeText'> & {
  /** Called with the text, which is empty only when the keyboard's search key was pressed. */
  onSearch(text: string): void;
  onCancel(): void;
  buttonColor?: string;
};

/** The bar of a screen that is there to search: a field that takes the focus, and a button that searches or, without a text, leaves. */
export function SearchRow({ value, onSearch, onCancel, buttonColor = 'white', ...field }: Props) {
  const input = useRef<TextInputHandle>(null);
  useEffect(() => afterTransitions(() => input.current?.focus()), []);
  useEffect(() => watchKeyboard(({ shown }) => !shown && input.current?.blur()), []);

  const search = () => {
    Keyboard.dismiss();
    onSearch(value);
  };
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <SearchField
          {...field}
          ref={input}
          value={value}
          color="#333333"
          placeholderColor="#999999"
          iconStays
          onSubmit={search}
        />
      </View>
      <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={value ? search : onCancel}>
        <Text fixedSize style={[styles.buttonText, { color: buttonColor }]}>
          {value ? '搜索' : '取消'}
        </Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, height: 30, paddingLeft: 12, borderRadius: 15, backgroundColor: 'white' },
  button: { height: 44, paddingHorizontal: 15, justifyContent: 'center' },
  buttonText: { fontSize: 16 },
});
