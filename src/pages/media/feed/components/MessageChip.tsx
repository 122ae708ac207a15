/*
 * Draws a centred button with the number of new messages. It shows whatever count it gets, even 0,
 * so the caller decides when to leave it out.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Says how many new comments and praises there are. */
export function MessageChip({ count, onPress }: { count: number; onPress(): void }) {
  return (
    <View style={styles.line}>
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.chip} onPress={onPress}>
        <Text style={styles.text}>您有{count}条新消息</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', paddingVertical: 10 },
  chip: { paddingVertical: 8, paddingHorizontal: 18, borderRadius: 4, backgroundColor: '#4A4D52' },
  text: { fontSize: 14, color: 'white' },
});
