import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

export function PaySectionHead({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <View style={[styles.bar, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15, paddingTop: 18, paddingBottom: 12 },
  bar: { width: 4, height: 16, marginRight: 8, borderRadius: 2 },
  text: { fontSize: 15, color: '#555555' },
});
