import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PaymentCover } from '@/components/payment/PaymentCover';
import { useWeChat, WeChatRow } from '@/components/payment/WeChatRow';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { appPayOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { getParams } from '@/services/links/navigation';

import { PayHeading } from './components/PayHeading';
import { SubmitPayment } from './components/SubmitPayment';

/** What a web page sells, and what tells the page that it is paid. */
type CampaignItem = { money?: number | string; key?: string; callback?(): void };

const USUAL_GOODS = '购买泽沃夏日大转盘抽奖机会1次';
const USUAL_PRICE = 5999;

/** Nothing can be paid here without WeChat. */
function WeChatOnly({ onSubmit }: { onSubmit(): void }) {
  if (!useWeChat()) return null;
  return (
    <>
      <WeChatRow />
      <SubmitPayment onPress={onSubmit} />
    </>
  );
}

/** Takes the money for one thing that a web page of the service sells. */
export default class RoulettePayPage extends BasePage {
  private readonly item: CampaignItem | undefined = getParams(this).data;
  private readonly payment = new Payment(this, { confirm: 'toast', onPaid: () => this.item?.callback?.() });

  /** The page beneath shows what may have been paid for without a result. */
  protected screenWillUnmount(): void {
    if (this.payment.mayBePaid()) this.item?.callback?.();
  }

  private readonly doPaySubmit = (): void => {
    const money = this.item?.money;
    this.payment.doPaySubmit(money ? appPayOrder({ money }) : undefined);
  };

  private _renderGoodsInfoView(): ReactNode {
    const { key, money } = this.item ?? {};
    return <Text style={styles.goods}>{`${key || USUAL_GOODS}（${money || USUAL_PRICE}元）`}</Text>;
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '在线支付' }} overlay={<PaymentCover payment={this.payment} />}>
        <ScrollView>
          <PayHeading text="商品详情" />
          {this._renderGoodsInfoView()}
          <View style={styles.gap} />
          <PayHeading text="支付方式" />
          <WeChatOnly onSubmit={this.doPaySubmit} />
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  goods: { padding: 20, textAlign: 'center', fontSize: 16, fontWeight: 'bold', color: '#606060' },
  gap: { height: 8, backgroundColor: '#F2F3F5' },
});
