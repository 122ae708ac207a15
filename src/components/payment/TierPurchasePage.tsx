import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { appPayOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { savingOf } from '@/services/payment/prices';
import { type Tier, tiersIn } from '@/services/payment/tiers';
import type { ScreenProps } from '@/base/navigationTypes';

import { PayBar } from './PayBar';
import { PaymentCover } from './PaymentCover';
import { PaySectionHead } from './PaySectionHead';
import { PriceOptions } from './PriceOptions';
import { WeChatRow } from './WeChatRow';

type State = {
  tiers: readonly Tier[];
  /** The chosen level, and the place of the chosen price in it. */
  vid: number;
  index: number;
};

const NO_PLAN = -1;

/** The levels that have a price. */
const forSale = (rows: unknown) => tiersIn(rows).filter(({ price }) => price.length > 0);

/** Sells a membership by levels, all of them with their prices on one page. */
export class TierPurchasePage extends BasePage<ScreenProps, State> {
  private readonly payment = new Payment(this, { flags: ['auctionDidUpdateData'] });

  state: State = { tiers: [], vid: NO_PLAN, index: 0 };

  constructor(
    props: ScreenProps,
    private readonly plansAction: string,
  ) {
    super(props);
  }

  protected screenDidMount(): void {
    this.queryPayMoney();
  }

  protected userDidChange(shown: () => void): void {
    this.forceUpdate(shown);
  }

  private queryPayMoney(): void {
    this.requests.load(
      this.plansAction,
      null,
      (rows) => {
        const tiers = forSale(rows);
        this.setState({ tiers, vid: tiers[0].vid, index: 0 });
      },
      { accepts: (rows) => forSale(rows).length > 0 },
    );
  }

  private calcOrderMoney() {
    const { tiers, vid, index } = this.state;
    return tiers.find((tier) => tier.vid === vid)?.price[index];
  }

  private readonly confirmSubmit = (): void => {
    const plan = this.calcOrderMoney();
    if (!plan) return;
    const { specialPrice: money, longTime } = plan;
    this.payment.doPaySubmit(appPayOrder({ money, longTime, rightID: this.state.vid }));
  };

  render(): ReactNode {
    const { tiers, vid, index } = this.state;
    const user = this.getUser();
    const plan = this.calcOrderMoney();
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: '开通高级会员',
          backButtonShow: false,
          leftItemTitle: '取消',
          leftTitleStyle: styles.cancel,
          leftItemFunc: () => this.goBack(),
        }}
        header={
          <Text style={styles.notice}>
            {user ? `尊敬的 ${user.username} 客户：您目前为普通会员` : '温馨提示：您当前是未登录状态'}
          </Text>
        }
        overlay={<PaymentCover payment={this.payment} />}
      >
        <ScrollView contentContainerStyle={styles.content}>
          {tiers.map((tier) => (
            <View key={tier.vid}>
              <PaySectionHead text={tier.title} />
              <PriceOptions
                options={tier.price}
                unit="年"
                index={tier.vid === vid ? index : NO_PLAN}
                onChoose={(next) => this.setState({ vid: tier.vid, index: next })}
              />
            </View>
          ))}
          <PaySectionHead text="请选择支付方式" />
          <WeChatRow />
        </ScrollView>
        {plan && <PayBar amount={plan.specialPrice} saving={savingOf(plan)} onSubmit={this.confirmSubmit} />}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  cancel: { fontSize: 16 },
  notice: {
    paddingHorizontal: 15,
    paddingVertical: 9,
    fontSize: 13,
    fontWeight: 'bold',
    color: '#8A5A00',
    backgroundColor: '#FFF6E5',
  },
  content: { paddingBottom: 20 },
});
