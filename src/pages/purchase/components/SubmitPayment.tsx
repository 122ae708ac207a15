/*
 * Draws the submit button and passes a press straight to onPress; it holds no pending or disabled
 * state, so the caller decides whether a payment may start.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

export function SubmitPayment({ onPress }: { onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.button} onPress={onPress}>
      <Text style={styles.text}>提交支付</Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    marginHorizontal: 30,
    marginVertical: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '#F5403E',
  },
  text: { fontSize: 16, color: 'white' },
});
