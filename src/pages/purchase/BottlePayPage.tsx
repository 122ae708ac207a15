import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PayBar } from '@/components/payment/PayBar';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { PaySectionHead } from '@/components/payment/PaySectionHead';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { channelsBought } from '@/services/payment/channelsBought';
import { actionOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { ChoicePrices, savingOf } from '@/services/payment/prices';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { getParams } from '@/services/links/navigation';
import { whiteBar } from '@/services/Utils';
import { settings } from '@/settings';
import { __NAV_BAR_UPDATE__, events } from '@/base/events';

import { ChannelChoice, type ChannelParams, hasChannels } from './ChannelChoice';
import { ChannelChips } from './components/ChannelChips';

const PRICE = 199;
const MOST_CHANNELS = 2;

/** Sells a promotion at a fixed price: half a year of one or two channels, and a gift. */
export default class BottlePayPage extends BasePage {
  private readonly prices = new ChoicePrices(this.requests);
  private readonly choice = new ChannelChoice(this.requests, { limit: MOST_CHANNELS, preselect: () => [] });
  private readonly payment = new Payment(this, {
    ...channelsBought,
    onPaid() {
      events.emit(__NAV_BAR_UPDATE__);
      events.emit('NavSpotDataHasChange');
    },
    leave: () =>
      AlertUtils.alertWithMsg(
        '您已购买成功，稍后会有服务专员致电联系您填写礼品收货地址信息请注意接听！',
        '好的',
        () => this.props.navigation.goBack(2),
      ),
  });

  protected screenDidMount(): void {
    this.own(this.prices.subscribe(() => this.forceUpdate()));
    const params: ChannelParams = getParams(this);
    if (hasChannels(params)) this.choice.initStateValue(params);
    // Without a channel the server tells what the promotion saves.
    else this.queryChannels();
  }

  protected userDidChange(shown: () => void): void {
    if (this.payment.isOfferOutdated()) this.queryChannels();
    shown();
  }

  private queryChannels(): void {
    this.choice.queryNavigationData(() => this.prices.query(''), true);
  }

  private readonly createWxpayOrder = (): void => {
    const { rightID } = this.choice;
    if (rightID) this.payment.createWxpayOrder(actionOrder('pay/appFansSetMeal.do', { money: PRICE, rightID }));
    else ToastUtils.show('请至少选择一个频道！');
  };

  render(): ReactNode {
    const offer = this.prices.state.options?.[0];
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '付款', ...whiteBar }}
        overlay={<PaymentCover payment={this.payment} />}
      >
        <ScrollView style={styles.content}>
          <PaySectionHead text="请选择购买频道" />
          <ChannelChips choice={this.choice} />
          <Text style={styles.limit}>仅限两个频道</Text>
          <View style={styles.gain}>
            <Text style={styles.text}>共获得：</Text>
            <Text style={[styles.text, styles.time]}>6个月</Text>
            <Text style={styles.text}>{`泽沃软件会员+${settings.promotionGift}`}</Text>
          </View>
        </ScrollView>
        <PayBar amount={PRICE} saving={offer && savingOf(offer)} onSubmit={this.createWxpayOrder} />
      </ScreenFrame>
    );
  }
}

const LINE = { borderColor: '#E4E4E4', borderTopWidth: StyleSheet.hairlineWidth };

const styles = StyleSheet.create({
  content: { flex: 1 },
  limit: { marginVertical: 16, textAlign: 'center', fontSize: 13, color: '#999999' },
  gain: { ...LINE, borderBottomWidth: LINE.borderTopWidth, flexDirection: 'row', flexWrap: 'wrap', padding: 15 },
  text: { fontSize: 15, lineHeight: 24, color: '#333333' },
  time: { color: '#F5403E' },
});
