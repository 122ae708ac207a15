import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AgreementRow } from '@/components/payment/AgreementRow';
import { MembershipAgreementPopup } from '@/components/payment/MembershipAgreementPopup';
import { PayBar } from '@/components/payment/PayBar';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { PaySectionHead } from '@/components/payment/PaySectionHead';
import { PriceOptions } from '@/components/payment/PriceOptions';
import { WeChatRow } from '@/components/payment/WeChatRow';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { channelsBought } from '@/services/payment/channelsBought';
import { MembershipAgreement } from '@/services/payment/MembershipAgreement';
import { appPayOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { ChoicePrices, savingOf } from '@/services/payment/prices';
import { getParams } from '@/services/links/navigation';
import { whiteBar } from '@/services/Utils';
import type { ScreenProps } from '@/base/navigationTypes';

import { askToChoose, ChannelChoice, type ChannelParams, hasChannels, withId } from './ChannelChoice';
import { ChannelChips } from './components/ChannelChips';

type State = { checkYearIndex: number };

/** Sells the membership for channels; members renew theirs. */
export default class PurchasePage extends BasePage<ScreenProps, State> {
  private readonly params: ChannelParams = getParams(this);
  /** The screen has asked for the channels itself: whoever opened it did not choose them. */
  private reload = false;

  private readonly prices = new ChoicePrices(this.requests);
  private readonly choice = new ChannelChoice(this.requests, {
    preselect: (showData, moreData) => {
      const { guessVid } = this.params;
      const lacked = this.payment.stillLacked(guessVid?.id ?? UNKNOWN_CHANNEL);
      return withId([...showData, ...moreData], lacked);
    },
    onChoice: (rightID) => this.prices.query(rightID),
  });
  private readonly agreement = new MembershipAgreement();
  private readonly payment = new Payment(this, {
    ...channelsBought,
    leave: () => this.props.navigation.goBack(this.params.guessVid || this.reload ? 1 : 2),
  });

  state: State = { checkYearIndex: 0 };

  protected screenDidMount(): void {
    const { choice, prices, params } = this;
    for (const observed of [choice, prices]) this.own(observed.subscribe(() => this.forceUpdate()));
    if (hasChannels(params)) choice.initStateValue(params);
    else this.queryNavigationData();
  }

  protected userDidChange(shown: () => void): void {
    if (this.payment.isOfferOutdated()) this.queryNavigationData();
    shown();
  }

  private readonly queryNavigationData = (): void =>
    this.choice.queryNavigationData(() => {
      this.reload = true;
    });

  private calcOrderMoney() {
    return this.prices.priceFor(this.choice.rightID, this.state.checkYearIndex);
  }

  private readonly confirmSubmit = (): void =>
    this.agreement.whenAgreed(() => {
      const price = this.calcOrderMoney();
      const { rightID, state } = this.choice;
      if (price) {
        const { specialPrice: money, longTime } = price;
        this.payment.doPaySubmit(appPayOrder({ money, longTime, rightID }));
      } else if (!rightID && state.allData.length) {
        askToChoose();
      } else {
        const ask = () => (rightID ? this.prices.query(rightID) : this.queryNavigationData());
        AlertUtils.alertWithMsg('支付金额未获取到，请重新获取', '获取', ask, '取消');
      }
    });

  render(): ReactNode {
    const { isVip } = this.choice.state;
    const { options } = this.prices.state;
    const price = this.calcOrderMoney();
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: isVip ? '续费页面' : '购买页面', ...whiteBar }}
        overlay={
          <>
            <MembershipAgreementPopup agreement={this.agreement} />
            <PaymentCover payment={this.payment} />
          </>
        }
      >
        <ScrollView contentContainerStyle={styles.content}>
          <PaySectionHead text={isVip ? '已购频道' : '请选择购买频道'} />
          <ChannelChips choice={this.choice} />
          <PaySectionHead text="请选择购买时长" />
          {options && (
            <PriceOptions
              options={options}
              unit="年"
              index={this.state.checkYearIndex}
              onChoose={(checkYearIndex) => this.setState({ checkYearIndex })}
            />
          )}
          <PaySectionHead text="请选择支付方式" />
          <WeChatRow />
        </ScrollView>
        <AgreementRow agreement={this.agreement} />
        <PayBar amount={price?.specialPrice} saving={price && savingOf(price)} onSubmit={this.confirmSubmit} />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: 20 } });
