/*
 * Draws a label and its value side by side, with the value three times as wide as the label.
 */
import { StyleSheet, View } from 'react-native';

import { globals } from '@/base/globals';

import { Text } from './Text';

type Props = {
  name?: string | number | null;
  value?: string | number | null;
  nameColor?: string;
  valueColor?: string;
  fontSize?: number;
};

/** A label with its value. */
export function NameValueView({
  name,
  value,
  nameColor = 'gray',
  valueColor = '#202020',
  fontSize = 14,
}: Props) {
  // Only the value gets a line height. It follows the reader's offset although fixedSize keeps the
  // letters as they are: an offset of 4 gives 22.
  const lineHeight = 20 + globals.font / 2;
  return (
    <View style={styles.row}>
      <Text fixedSize style={[styles.name, { color: nameColor, fontSize }]}>
        {name}
      </Text>
      <Text fixedSize style={[styles.value, { color: valueColor, fontSize, lineHeight }]}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 10, paddingVertical: 4 },
  name: { flex: 1 },
  value: { flex: 3 },
});
