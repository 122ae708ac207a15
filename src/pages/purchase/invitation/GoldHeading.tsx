/*
 * Centres a text between two identical diamonds; color changes the text alone, while the diamonds
 * stay GOLD.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

export const GOLD = '#E9C77B';

/** A heading between two small ornaments. */
export function GoldHeading({ text, color = GOLD }: { text: string; color?: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.ornament} />
      <Text style={[styles.text, { color }]}>{text}</Text>
      <View style={styles.ornament} />
    </View>
  );
}

/**
 * A 7-point square turned by 45 degrees makes the diamond. flexShrink lets a long text wrap
 * instead of pushing the ornaments out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 14 },
  ornament: { width: 7, height: 7, backgroundColor: GOLD, transform: [{ rotate: '45deg' }] },
  text: { flexShrink: 1, textAlign: 'center', fontSize: 14 },
});
