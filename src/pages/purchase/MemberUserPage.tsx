import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import banner from '@imgs/purchase/banner.png';
import { AgreementRow } from '@/components/payment/AgreementRow';
import { MembershipAgreementPopup } from '@/components/payment/MembershipAgreementPopup';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { channelsBought } from '@/services/payment/channelsBought';
import { MembershipAgreement } from '@/services/payment/MembershipAgreement';
import { appPayOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { ChoicePrices } from '@/services/payment/prices';
import { isIphoneX, setFutureStatusBarShow } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { askToChoose, ChannelChoice, type ChannelParams, withId } from './ChannelChoice';
import { MemberHeadCard } from './components/MemberHeadCard';
import { MemberPriceCards } from './components/MemberPriceCards';
import { PurchaseSheet } from './components/PurchaseSheet';

const USUAL_CHANNEL = 21;
const DARK = '#26251D';

type State = { index: number; isOpen: boolean };

/** The member centre: what a membership brings, and its channels and prices. */
export default class MemberUserPage extends BasePage<ScreenProps, State> {
  private readonly params: ChannelParams = getParams(this);
  private readonly prices = new ChoicePrices(this.requests);
  private readonly choice = new ChannelChoice(this.requests, {
    preselect: (showData, moreData) => {
      const lacked = this.payment.stillLacked(this.params.guessVid?.id);
      if (lacked !== undefined) return withId([...showData, ...moreData], lacked);
      return moreData.length ? showData : withId(showData, USUAL_CHANNEL);
    },
    onChoice: (rightID) => this.prices.query(rightID),
  });
  private readonly agreement = new MembershipAgreement();
  private readonly payment = new Payment(this, {
    ...channelsBought,
    flags: [...channelsBought.flags, 'auctionDidUpdateData'],
  });

  state: State = { index: 0, isOpen: false };

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  protected screenDidMount(): void {
    const redraw = () => this.forceUpdate();
    for (const observed of [this.choice, this.prices]) this.own(observed.subscribe(redraw));
    this.own(events.on(__SYS_WIDTH_UPDATE__, redraw));
    this.choice.queryNavigationData();
  }

  protected userDidChange(shown: () => void): void {
    if (this.payment.isOfferOutdated()) this.choice.queryNavigationData();
    this.forceUpdate(shown);
  }

  private readonly open = (): void => this.agreement.whenAgreed(() => this.goPay());

  private goPay(): void {
    if (!this.choice.state.checkedData) {
      this.choice.queryNavigationData();
      return;
    }
    if (!this.prices.state.options && this.choice.rightID) this.prices.query(this.choice.rightID);
    this.setState({ isOpen: true });
  }

  private readonly close = (): void => this.setState({ isOpen: false });

  private calcOrderMoney() {
    return this.prices.priceFor(this.choice.rightID, this.state.index);
  }

  private readonly confirmSubmit = (): void => {
    const price = this.calcOrderMoney();
    if (price) {
      const { specialPrice: money, longTime } = price;
      this.payment.doPaySubmit(appPayOrder({ money, longTime, rightID: this.choice.rightID }));
    } else if (!this.choice.rightID && this.choice.state.allData.length) {
      askToChoose();
    } else {
      const { rightID } = this.choice;
      const again = () => (rightID ? this.prices.query(rightID) : this.choice.queryNavigationData());
      AlertUtils.alertWithMsg('支付金额未获取到，请重新获取', '获取', again, '取消');
    }
  };

  render(): ReactNode {
    const { index, isOpen } = this.state;
    const { options } = this.prices.state;
    const choosePrice = (next: number) => this.setState({ index: next });
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '会员中心', barBGColor: DARK }}
        style={styles.page}
        overlay={
          <>
            <MembershipAgreementPopup agreement={this.agreement} />
            <PaymentCover payment={this.payment} />
          </>
        }
      >
        <ScrollView contentContainerStyle={styles.content}>
          <MemberHeadCard user={this.getUser()} isVip={this.choice.state.isVip} onPress={this.open} />
          <Image
            source={banner}
            resizeMode="stretch"
            style={[styles.banner, { width: globals.__ScreenWidth__ - 30 }]}
          />
          {options && <MemberPriceCards options={options} index={index} onChoose={choosePrice} />}
        </ScrollView>
        <AgreementRow agreement={this.agreement} color="white" onOpen={this.close} />
        <View style={[styles.bar, { marginBottom: isIphoneX() ? 20 : 0 }]}>
          <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.buy} onPress={this.open}>
            <Text style={styles.buyText}>立即购买</Text>
          </ZVTouchableOpacity>
        </View>
        <PurchaseSheet
          open={isOpen}
          onClose={this.close}
          choice={this.choice}
          options={options ?? []}
          index={index}
          onChoose={choosePrice}
          price={this.calcOrderMoney()}
          onSubmit={this.confirmSubmit}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: DARK },
  content: { paddingBottom: 20 },
  banner: { height: 85, marginTop: 12, alignSelf: 'center' },
  bar: { height: 60, justifyContent: 'center', paddingHorizontal: 20, backgroundColor: '#37352E' },
  buy: { height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22, backgroundColor: '#FDE1AF' },
  buyText: { fontSize: 17, color: '#3E2813' },
});
