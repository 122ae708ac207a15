import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import noPayment from '@imgs/default/noPayment.png';
import { RadioMark } from '@/components/icons/RadioMark';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { WeChatRow } from '@/components/payment/WeChatRow';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { OnlinePay } from '@/native/otherApps/OnlinePay';
import { actionOrder, appPayOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { PayHeading } from './components/PayHeading';
import { SubmitPayment } from './components/SubmitPayment';
import { isSameOffer, packagesIn, type PayMealInfo } from './packages';

type State = {
  /** Nothing before the first answer, and after one without an offer. */
  data?: PayMealInfo | null;
  selectedMealIndex: number;
};

/** Sells the packages that the service offers to the user; with Alipay where the phone has no WeChat. */
export default class OnlinePayPage extends BasePage<ScreenProps, State> {
  private readonly payment = new Payment(this, { confirm: 'toast', makesMember: true });

  state: State = { selectedMealIndex: 0 };

  protected screenDidMount(): void {
    this.queryPayMeal();
  }

  /** The offer names who pays. */
  protected userDidChange(shown: () => void): void {
    this.queryPayMeal(shown);
  }

  private queryPayMeal(shown?: () => void): void {
    const { type } = getParams(this);
    this.requests.load<PayMealInfo | null>(
      type === 'onlinepay2' ? 'mobile/getPayInfo2.do' : 'mobile/getPayInfo.do',
      null,
      (data) =>
        this.setState(
          (old) => ({ data, selectedMealIndex: isSameOffer(old.data, data) ? old.selectedMealIndex : 0 }),
          shown,
        ),
    );
  }

  private readonly doPaySubmit = async (): Promise<void> => {
    const { data, selectedMealIndex } = this.state;
    const chosen = packagesIn(data ?? null)[selectedMealIndex];
    if (!data || !chosen) return;
    const { id, corpID } = data;
    const { money } = chosen;
    if (await OnlinePay.isWXAppSupportApi()) this.payment.createWxpayOrder(appPayOrder({ id, money, corpID }));
    else this.payment.createAlipayOrder(actionOrder('alipay/pay.do', { id, money }));
  };

  render(): ReactNode {
    const { data } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: '在线支付' }} overlay={<PaymentCover payment={this.payment} />}>
        {data !== undefined && this.renderOffer(data)}
      </ScreenFrame>
    );
  }

  private renderOffer(data: PayMealInfo | null): ReactNode {
    const packages = packagesIn(data);
    if (!packages.length) {
      return <Image source={noPayment} accessibilityLabel="暂无支付订单" style={styles.empty} />;
    }
    return (
      <ScrollView>
        <PayHeading text="请选择支付订单" />
        {packages.map(({ months, money }, index) => {
          const isChosen = index === this.state.selectedMealIndex;
          return (
            <ZVTouchableOpacity
              key={index}
              accessibilityRole="radio"
              aria-checked={isChosen}
              activeOpacity={0.7}
              style={styles.row}
              onPress={() => this.setState({ selectedMealIndex: index })}
            >
              <Text style={styles.package}>{`${months}个月需${money}元`}</Text>
              <RadioMark on={isChosen} color="#F5403E" />
            </ZVTouchableOpacity>
          );
        })}
        {Boolean(data?.comment) && <Text style={styles.comment}>{data?.comment}</Text>}
        <View style={styles.gap} />
        <PayHeading text="支付方式" />
        <WeChatRow />
        <SubmitPayment onPress={this.doPaySubmit} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  empty: { width: 220, height: 190, marginTop: 40, alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15, paddingVertical: 13 },
  package: { flex: 1, fontSize: 16, color: '#606060' },
  comment: { paddingHorizontal: 15, paddingBottom: 13, fontSize: 15, color: '#F5403E' },
  gap: { height: 8, backgroundColor: '#F2F3F5' },
});
