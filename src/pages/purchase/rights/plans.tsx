/*
 * Draws the plans to pick from and the bar with the sum and the buy button. Both parts are
 * stateless: the picked position and the plan come from the page, and presses go back to it. The
 * two get their plans separately, so the tiles can be filled while the bar has no plan yet.
 */
import { StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isDiscounted, type PayPriceOption } from '@/services/payment/prices';
import { isIphoneX } from '@/services/device/device';

/**
 * index is the position in plans, and onChoose reports a position too, not the years of the plan.
 */
type PlansProps = { plans: readonly PayPriceOption[]; index: number; onChoose(index: number): void };

/** The times that the chosen rights are sold for, side by side. */
export function Plans({ plans, index, onChoose }: PlansProps) {
  // Position serves as the key and decides what is checked, so two plans of the same length would
  // still be told apart. The shown amount is specialPrice, which is the one to be paid.
  return (
    <View accessibilityRole="radiogroup" style={styles.plans}>
      {plans.map(({ longTime, specialPrice }, at) => (
        <ZVTouchableOpacity
          key={at}
          accessibilityRole="radio"
          aria-checked={at === index}
          activeOpacity={0.8}
          style={[styles.plan, at === index && styles.chosen]}
          onPress={() => onChoose(at)}
        >
          <Text style={styles.time}>{`${longTime}年`}</Text>
          <PriceText style={styles.price}>{`¥ ${specialPrice}`}</PriceText>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

type BarProps = { /** None while the price of the choice is not known. */ plan?: PayPriceOption; onSubmit(): void };

export function PlanBar({ plan, onSubmit }: BarProps) {
  // Without a plan the sum reads "--" and the button can still be pressed, so onSubmit has to cope
  // with a missing price. The text for costPrice is rendered even when it is empty: its flex of 1
  // fills the middle and keeps the button at the right edge.
  return (
    <View style={[styles.bar, { paddingBottom: isIphoneX() ? 28 : 8 }]}>
      <PriceText testID="plan-sum" style={styles.sum}>{`¥  ${plan?.specialPrice ?? '--'}`}</PriceText>
      <Text style={styles.cost}>{plan && isDiscounted(plan) && `¥${plan.costPrice}`}</Text>
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.buy} onPress={onSubmit}>
        <Text style={styles.buyText}>立即购买</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  plans: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 10 },
  plan: { flex: 1, alignItems: 'center', paddingVertical: 10, borderWidth: 1, borderColor: '#EAEAEA', borderRadius: 6 },
  chosen: { borderColor: '#C8963E', backgroundColor: '#FFF8EA' },
  time: { fontSize: 14, color: '#333333' },
  price: { marginTop: 4, fontSize: 15, fontWeight: '600', color: '#9A7433' },
  bar: { flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingHorizontal: 20, backgroundColor: 'white' },
  sum: { fontSize: 24, fontWeight: '600', color: '#F5403E' },
  cost: { flex: 1, marginLeft: 8, fontSize: 13, color: '#999999', textDecorationLine: 'line-through' },
  buy: { paddingHorizontal: 26, paddingVertical: 11, borderRadius: 23, backgroundColor: '#D9A850' },
  buyText: { fontSize: 16, color: 'white' },
});
