/*
 * Runs the purchase of single rights, from loading what is on sale to handing over the order. The
 * loaded navigation goes into RightsChoice, which reports the chosen ids to ChoicePrices, and a
 * change in either one draws the page again. The page itself keeps only whether something is
 * loaded and which plan is picked. On submit, the ids and the plan priced for them become an order
 * for Payment. The texts and server actions come from the offer given to the constructor.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { PaymentCover } from '@/components/payment/PaymentCover';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { channelsBought } from '@/services/payment/channelsBought';
import { actionOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { ChoicePrices, type PayPriceOption } from '@/services/payment/prices';
import { getParams } from '@/services/links/navigation';
import { whiteBar } from '@/services/Utils';
import type { ScreenProps } from '@/base/navigationTypes';

import { ChosenRights } from './ChosenRights';
import { PlanBar, Plans } from './plans';
import { CannotDeleteId, RightsChoice, type RightsNavigation } from './RightsChoice';
import { RightsGroupView, RightsTiles } from './RightsGroupView';

/**
 * What sets one such page apart from another. The title is a function because membership is known
 * only from the server's reply.
 */
export type RightsOffer = {
  actions: { rights: string; prices: string; order: string };
  title(isMember: boolean): string;
  rightsHead: string;
  timeHead: string;
  /** Whether each right shows a price of its own. */
  hasPrices: boolean;
  /** What else stands in the bar. */
  bar?: NavigatorBarProps;
};

/**
 * checkYearIndex is a position in the list of plans, not a number of years: 0 means the first
 * plan.
 */
type State = { isLoaded: boolean; checkYearIndex: number };

/** Stands until the server has told the prices; nobody can pay them. */
const USUAL_PLANS: readonly PayPriceOption[] = [
  { longTime: 1, specialPrice: 980, costPrice: 980 },
  { longTime: 2, specialPrice: 1764, costPrice: 1960 },
  { longTime: 3, specialPrice: 2352, costPrice: 2940 },
];

/** Sells a membership that is put together from single rights. */
export class RightsPurchasePage extends BasePage<ScreenProps, State> {
  private readonly prices: ChoicePrices;
  private readonly choice: RightsChoice;
  /**
   * leave stands after the spread, so it takes the place of a member with that name in
   * channelsBought.
   */
  private readonly payment = new Payment(this, {
    ...channelsBought,
    leave: () => this.props.navigation.goBack(2),
  });

  state: State = { isLoaded: false, checkYearIndex: 0 };

  /**
   * prices and choice are built here and not as field initialisers, since they need the offer.
   */
  constructor(
    props: ScreenProps,
    private readonly offer: RightsOffer,
  ) {
    super(props);
    this.prices = new ChoicePrices(this.requests, offer.actions.prices, USUAL_PLANS);
    // Each reported choice asks for its prices. The callback reads this.prices when it is called,
    // not when it is made.
    this.choice = new RightsChoice((rightID) => this.prices.query(rightID));
  }

  /**
   * Subscribing comes before the query, so the changes that the reply causes are drawn too.
   */
  protected screenDidMount(): void {
    for (const observed of [this.choice, this.prices]) {
      this.own(observed.subscribe(() => this.forceUpdate()));
    }
    this.queryNavigationData();
  }

  /**
   * The rights are loaded again only when payment calls the offer outdated; shown is called in
   * both cases, without waiting for the reply.
   */
  protected userDidChange(shown: () => void): void {
    if (this.payment.isOfferOutdated()) this.queryNavigationData();
    shown();
  }

  private queryNavigationData(): void {
    const take = (navigation: RightsNavigation | null) => {
      this.setState({ isLoaded: true });
      // The id in guessVid passes through stillLacked first. If the result matches a right on
      // sale, a user who is no member starts with just that one. Loading again comes through here
      // as well and replaces what the user had chosen.
      this.choice.take(navigation!, this.payment.stillLacked(getParams(this).guessVid?.id));
    };
    // A reply without a single group is not accepted, which is what the non-null assertion in take
    // relies on.
    this.requests.load(this.offer.actions.rights, null, take, {
      accepts: (navigation) => Boolean(navigation?.nav?.length),
    });
  }

  /** The chosen plan; the first one when the list has become shorter than that. */
  private get planIndex(): number {
    const { options } = this.prices.state;
    // With index 2 picked and a list of one plan, options[2] is undefined and 0 is used. The state
    // keeps the 2, so the pick returns when the list is long enough again.
    return options?.[this.state.checkYearIndex] ? this.state.checkYearIndex : 0;
  }

  private readonly submit = (): void => {
    const { rightID } = this.choice;
    // The plan is looked up by the present ids as well as the position, so an amount is tied to
    // the rights it was asked for.
    const plan = this.prices.priceFor(rightID, this.planIndex);
    if (!rightID) {
      CannotDeleteId();
    } else if (plan) {
      // The order names the plan's fields differently: specialPrice goes out as money and longTime
      // as year.
      const { specialPrice: money, longTime: year } = plan;
      this.payment.doPaySubmit(actionOrder(this.offer.actions.order, { rightID, money, year }));
    } else {
      // No price is known for this choice, so it is asked for again. Nothing is ordered by this
      // press; the user has to press once more.
      this.prices.query(rightID);
    }
  };

  render(): ReactNode {
    const { offer, choice, planIndex } = this;
    const { isVip, groups, otherNavs } = choice.state;
    const plans = this.prices.state.options ?? [];
    // The title stays empty until a reply has told whether the user is a member. offer.bar is
    // spread last and can override the title and the white bar. Rights outside the groups show
    // their prices even when hasPrices is false. The bar below takes its plan from priceFor and
    // not from the list, so the tiles can show amounts while the sum is still "--".
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: this.state.isLoaded ? offer.title(isVip) : '', ...whiteBar, ...offer.bar }}
        style={styles.page}
        overlay={<PaymentCover payment={this.payment} />}
      >
        <View style={styles.card}>
          <Head text={offer.rightsHead} />
          <ScrollView style={styles.groups}>
            {groups.map((group) => (
              <RightsGroupView key={group.id} data={group} choice={choice} hasPrices={offer.hasPrices} />
            ))}
            {otherNavs.length > 0 && (
              <View style={styles.others}>
                <RightsTiles items={otherNavs} choice={choice} showsPrice showsMark={!isVip} />
              </View>
            )}
          </ScrollView>
          <Head text={offer.timeHead} />
          <ChosenRights choice={choice} />
          <Plans
            plans={plans}
            index={planIndex}
            onChoose={(checkYearIndex) => this.setState({ checkYearIndex })}
          />
        </View>
        {plans.length > 0 && <PlanBar plan={this.prices.priceFor(choice.rightID, planIndex)} onSubmit={this.submit} />}
      </ScreenFrame>
    );
  }
}

function Head({ text }: { text: string }) {
  return (
    <View style={styles.head}>
      <View style={styles.headBar} />
      <Text style={styles.headText}>{text}</Text>
    </View>
  );
}

/**
 * card and groups both have flex 1: the list of rights takes the height that is left and scrolls
 * inside it, while the chosen rights and the plans stay in view.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#F5F2EB' },
  card: { flex: 1, margin: 10, marginBottom: 0, padding: 12, borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: 'white' },
  groups: { flex: 1 },
  others: { paddingTop: 4, borderTopWidth: 1, borderStyle: 'dashed', borderColor: '#CCCCCC' },
  head: { flexDirection: 'row', alignItems: 'center', marginVertical: 12 },
  headBar: { width: 4, height: 16, marginRight: 8, borderRadius: 2, backgroundColor: '#D9A850' },
  headText: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
});
