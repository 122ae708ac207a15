import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';

import promotion from '@imgs/purchase/price_export.png';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { actionOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { events, PAY_REFRESH_DATA } from '@/base/events';
import { globals } from '@/base/globals';

const PRICE = 99;
const SIDE = 10;
/** Of its width. */
const PICTURE_HEIGHT = 2480 / 1392;

/** Sells price certificates to those who have no right to them. */
export default class OutPriceNoAuthPage extends BasePage {
  private readonly payment = new Payment(this, {
    confirm: 'toast',
    onPaid: () => events.emit(PAY_REFRESH_DATA),
  });

  private readonly buy = (): void =>
    this.payment.doPaySubmit(actionOrder('pay/quoteVIPByYear.do', { money: PRICE }));

  render(): ReactNode {
    const width = globals.__ScreenWidth__ - 2 * SIDE;
    return (
      <ScreenFrame screen={this} bar={{ title: '导出价格' }} overlay={<PaymentCover payment={this.payment} />}>
        <ScrollView contentContainerStyle={styles.content}>
          <Image source={promotion} resizeMode="stretch" style={{ width, height: width * PICTURE_HEIGHT }} />
        </ScrollView>
        <ZVTouchableOpacity accessibilityRole="button" style={styles.offer} onPress={this.buy}>
          <Text fixedSize style={styles.text}>
            限时体验价
            <Text fixedSize style={[styles.text, styles.price]}>￥</Text>
            <Text fixedSize style={[styles.text, styles.price, styles.amount]}>{PRICE}</Text>
            <Text fixedSize style={[styles.text, styles.price]}>/次 </Text>
            {' 尝鲜体验 >>'}
          </Text>
        </ZVTouchableOpacity>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: { padding: SIDE },
  offer: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d8d8',
  },
  text: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  price: { color: 'red' },
  amount: { fontSize: 21 },
});
