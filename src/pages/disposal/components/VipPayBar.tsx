/*
 * Shows the price of the chosen plan on the left half of a rounded bar and the button to pay it on
 * the right half. It keeps no state: the parent passes the plan and does the paying in onSubmit.
 */
import { StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isDiscounted, type PayPriceOption } from '@/services/payment/prices';

import { GOLD } from './VipHead';

/** The chosen price beside the button that pays it. */
export function VipPayBar({ plan, onSubmit }: { plan: PayPriceOption; onSubmit(): void }) {
  // The old price appears, struck through, when isDiscounted says so; otherwise the special price
  // stands alone in the centre.
  return (
    <View style={styles.bar}>
      <View style={styles.sum} testID="vip-sum">
        <PriceText fixedSize style={styles.price}>{`￥${plan.specialPrice}`}</PriceText>
        {isDiscounted(plan) && <PriceText fixedSize style={styles.cost}>{`原价${plan.costPrice}`}</PriceText>}
      </View>
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.button} onPress={onSubmit}>
        <Text fixedSize style={styles.submit}>
          立即开通
        </Text>
      </ZVTouchableOpacity>
    </View>
  );
}

/**
 * The radius of 25 is half the height of 50, which makes the ends round. The two halves have
 * square backgrounds of their own, so without the hidden overflow their corners would stick out.
 */
const styles = StyleSheet.create({
  bar: { height: 50, flexDirection: 'row', marginHorizontal: 15, borderRadius: 25, overflow: 'hidden' },
  sum: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: GOLD,
  },
  price: { fontSize: 20, fontWeight: 'bold', color: '#333333' },
  cost: { fontSize: 12, color: '#6B5836', textDecorationLine: 'line-through' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#1F2A4D' },
  submit: { fontSize: 17, fontWeight: '600', color: GOLD },
});
