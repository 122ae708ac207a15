import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AgreementRow } from '@/components/payment/AgreementRow';
import { MembershipAgreementPopup } from '@/components/payment/MembershipAgreementPopup';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { MembershipAgreement } from '@/services/payment/MembershipAgreement';
import { appPayOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { type Tier, tiersIn } from '@/services/payment/tiers';
import { setFutureStatusBarShow } from '@/services/device/device';
import { unasked } from '@/services/http/unasked';
import { navigate } from '@/services/links/navigation';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { NotesCard, RightsCard } from './components/VipCards';
import { PlanStrip } from './components/PlanStrip';
import { TierMenu } from './components/TierMenu';
import { VipHead } from './components/VipHead';
import { VipPayBar } from './components/VipPayBar';
import { type DisposalTierReply, rightCountOf, tiersWithoutPrices } from './disposalTiers';

type State = {
  tiers: readonly Tier[];
  roleName: string;
  /** The places of the chosen level, and of the chosen price in it. */
  tierIndex: number;
  planIndex: number;
  isMenuOpen: boolean;
};

/** The member centre of the disposal board, which sells its membership by levels. */
export default class AuctionVipPage extends BasePage<ScreenProps, State> {
  private readonly agreement = new MembershipAgreement();
  private readonly payment = new Payment(this, { flags: ['auctionDidUpdateData'] });

  state: State = { tiers: tiersWithoutPrices, roleName: '', tierIndex: 0, planIndex: 0, isMenuOpen: false };

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  protected screenDidMount(): void {
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    this.queryPayMoney();
  }

  protected userDidChange(shown: () => void): void {
    if (this.payment.isOfferOutdated()) this.queryPayMoney(this.userWatch.isForSameUser());
    this.forceUpdate(shown);
  }

  /** Who may have paid without a result finds the level that he has chosen, not another one. */
  private queryPayMoney(keepsChoice = false): void {
    const take = (reply: DisposalTierReply | null) =>
      this.setState((old) => {
        const tiers = tiersIn(reply?.list);
        const chosen = tiers.findIndex(({ vid }) => vid === old.tiers[old.tierIndex]?.vid);
        return { tiers, roleName: reply?.roleName ?? '', tierIndex: keepsChoice ? Math.max(chosen, 0) : 0 };
      });
    this.requests.load<DisposalTierReply | null>(
      'corp/queryZelvoDisPayMoney2.do',
      {},
      take,
      {
        accepts: (reply) => tiersIn(reply?.list).length > 0,
        failed: unasked.isNow() ? undefined : () => AlertUtils.alertWithMsg('获取数据失败，请检查您的网络环境!'),
      },
    );
  }

  private readonly toggleMenu = (): void => this.setState(({ isMenuOpen }) => ({ isMenuOpen: !isMenuOpen }));
  private readonly closeMenu = (): void => this.setState({ isMenuOpen: false });
  private readonly menuItemSelected = (tierIndex: number): void => this.setState({ tierIndex, isMenuOpen: false });

  private readonly openRights = (): void => navigate(this.props.navigation, 'VipRightPage');

  private doPaySubmit({ vid: rightID, price }: Tier, planIndex: number): void {
    // The server takes the place of the price in its list, not the years.
    const { specialPrice: money, position: longTime } = price[planIndex];
    this.agreement.whenAgreed(() => this.payment.doPaySubmit(appPayOrder({ money, longTime, rightID })));
  }

  render(): ReactNode {
    const { tiers, tierIndex, roleName, isMenuOpen } = this.state;
    const tier = tiers[tierIndex];
    // Another level can have fewer prices than the one before.
    const planIndex = tier.price[this.state.planIndex] ? this.state.planIndex : 0;
    const plan = tier.price[planIndex];
    return (
      <ScreenFrame
        screen={this}
        style={styles.page}
        bar={
          <VipHead
            navigation={this.props.navigation}
            username={this.getUser()?.username}
            roleName={roleName}
            tier={tier.title}
            isMenuOpen={isMenuOpen}
            onMenu={this.toggleMenu}
          />
        }
        overlay={
          <>
            {isMenuOpen && (
              <TierMenu
                titles={tiers.map(({ title }) => title)}
                index={tierIndex}
                onChoose={this.menuItemSelected}
                onClose={this.closeMenu}
              />
            )}
            <MembershipAgreementPopup agreement={this.agreement} />
            <PaymentCover payment={this.payment} />
          </>
        }
      >
        <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.content}>
          <PlanStrip plans={tier.price} index={planIndex} onChoose={(next) => this.setState({ planIndex: next })} />
          <RightsCard count={rightCountOf(tier.title)} onOpen={this.openRights} />
          <NotesCard />
        </ScrollView>
        {plan && (
          <View style={styles.foot}>
            <AgreementRow fixedSize agreement={this.agreement} />
            <VipPayBar plan={plan} onSubmit={() => this.doPaySubmit(tier, planIndex)} />
          </View>
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F3F5FA' },
  content: { paddingBottom: 15 },
  foot: { paddingBottom: 44 },
});
