/*
 * Loads the price options after mounting, lets the user pick one and turns the pick into an order
 * for Payment. State holds the options and the index of the chosen one; the pay bar is worked out
 * from both on every render, so the amount, the saving and the submitted order come from the same
 * option. The Payment instance is shared between submit, which starts the purchase, and the
 * PaymentCover laid over the screen.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { PayBar } from '@/components/payment/PayBar';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { PaySectionHead } from '@/components/payment/PaySectionHead';
import { PriceOptions } from '@/components/payment/PriceOptions';
import { WeChatRow } from '@/components/payment/WeChatRow';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { actionOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { type PayPriceOption, pricesIn, savingOf } from '@/services/payment/prices';
import type { ScreenProps } from '@/base/navigationTypes';

import type { CatalystVipReply } from './catalyst';

type State = { packages: readonly PayPriceOption[]; index: number };

/** Sells the months in which someone may see the products of the catalogue. */
export default class wayCatalysisPurchasePage extends BasePage<ScreenProps, State> {
  /**
   * It gets the screen itself, and the overlay in render must be given this same instance to show
   * the payment that submit started.
   */
  private readonly payment = new Payment(this, { flags: ['auctionDidUpdateData'] });

  state: State = { packages: [], index: 0 };

  protected screenDidMount(): void {
    // A null reply passes undefined to pricesIn. The index goes back to 0 together with the new
    // list, since an old index could point past its end.
    this.requests.load<CatalystVipReply | null>('mia/isVip.do', null, (reply) =>
      this.setState({ packages: pricesIn(reply?.price), index: 0 }),
    );
  }

  /**
   * The options are kept; drawing again is enough, because render asks getUser() anew and so shows
   * or drops the login notice.
   */
  protected userDidChange(shown: () => void): void {
    this.forceUpdate(shown);
  }

  /**
   * The order wants the price as money and the number of months as month, so the option's fields
   * are renamed here.
   */
  private submit({ specialPrice: money, longTime: month }: PayPriceOption): void {
    this.payment.doPaySubmit(actionOrder('pay/miaVIP.do', { money, month }));
  }

  render(): ReactNode {
    const { packages, index } = this.state;
    // Undefined while the list is empty, which leaves out the pay bar; submit therefore receives
    // an existing option.
    const chosen = packages[index];
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: '开通高级会员',
          backButtonShow: false,
          leftItemTitle: '取消',
          leftItemFunc: () => this.goBack(),
        }}
        overlay={<PaymentCover payment={this.payment} />}
      >
        {!this.getUser() && <Text style={styles.notice}>温馨提示：您当前是未登录状态</Text>}
        <ScrollView contentContainerStyle={styles.content}>
          <PriceOptions
            options={packages}
            unit="月"
            index={index}
            onChoose={(next) => this.setState({ index: next })}
          />
          <PaySectionHead text="请选择支付方式" />
          <WeChatRow />
        </ScrollView>
        {chosen && (
          <PayBar amount={chosen.specialPrice} saving={savingOf(chosen)} onSubmit={() => this.submit(chosen)} />
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  notice: { paddingHorizontal: 15, paddingVertical: 10, fontSize: 13, color: '#C77400', backgroundColor: '#FFF6E5' },
  content: { paddingVertical: 15 },
});
