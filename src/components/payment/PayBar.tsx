import { StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isIphoneX } from '@/services/device/device';

type Props = {
  /** In yuan; without one nothing stands beside the button. */
  amount?: number;
  /** What is saved against the full price. */
  saving?: number;
  onSubmit(): void;
};

/** The sum to pay and the button that pays it, at the lower edge of a purchase screen. */
export function PayBar({ amount, saving, onSubmit }: Props) {
  return (
    <View style={[styles.bar, { paddingBottom: isIphoneX() ? 20 : 0 }]}>
      <View style={styles.sum}>
        {amount !== undefined && (
          <>
            <Text style={styles.text}>支付</Text>
            <PriceText style={styles.amount}>{amount}</PriceText>
            <Text style={styles.text}>元</Text>
            {Boolean(saving) && <PriceText style={styles.saving}>{`省${saving}`}</PriceText>}
          </>
        )}
      </View>
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.button} onPress={onSubmit}>
        <Text style={styles.submit}>结算</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#D8D8D8',
    backgroundColor: 'white',
  },
  sum: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', alignContent: 'center', paddingLeft: 15 },
  text: { fontSize: 15, color: '#333333' },
  amount: { marginHorizontal: 4, fontSize: 22, fontWeight: '600', color: '#F5403E' },
  saving: { marginLeft: 10, fontSize: 13, color: '#F5403E' },
  button: { width: 120, minHeight: 50, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F5403E' },
  submit: { fontSize: 17, color: 'white' },
});
