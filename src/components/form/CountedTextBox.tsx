import { StyleSheet, View } from 'react-native';

import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';

type Props = { value: string; maxLength: number; placeholder: string; onChangeText(text: string): void };

/** A box for several lines that says how much of its room is taken. */
export function CountedTextBox({ value, maxLength, placeholder, onChangeText }: Props) {
  return (
    <View style={styles.box}>
      <MultiLineTextInput
        multiline
        value={value}
        maxLength={maxLength}
        placeholder={placeholder}
        placeholderTextColor="#A3A8B3"
        style={styles.input}
        onChangeText={(text) => onChangeText(text.slice(0, maxLength))}
      />
      <Text style={styles.count}>{`${value.length}/${maxLength}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 14, padding: 12, borderRadius: 12, backgroundColor: '#F4F6FA' },
  input: { height: 96, padding: 0, fontSize: 15, color: '#202020', textAlignVertical: 'top', outlineWidth: 0 },
  count: { alignSelf: 'flex-end', fontSize: 13, color: '#A3A8B3' },
});
