/*
 * Shows the reports of one channel, narrowed by a product and then by a period. Both choices are
 * kept as indexes into lists that leave out entries without a name, and the request turns them
 * back into values. A press stores the two indexes and raises a counter in one update; the list
 * receives that counter as its `question` and loads anew. A purchase refreshes the list without
 * touching the choice.
 */
import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AdSwiperView } from '@/components/ads/AdSwiperView';
import { type FetchPage, type ListHandle, ListView } from '@/components/list/ListView';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { labelledOf } from '@/services/http/paging';
import { ActionUtils } from '@/services/links/ActionUtils';
import { events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import {
  type ReportChannelItem,
  type ReportPeriodItem,
  type ReportProductItem,
  type ReportRow,
  REPORTS_BOUGHT,
} from './report';
import { ReportRowView } from './ReportRowView';

/**
 * The wait in milliseconds between the purchase event and the refresh of the list.
 */
const PAYMENT_MS = 2000;
/** Of the width; the rest is for the products. */
const LIST_SHARE = 0.75;

type Ad = Pick<AdRecord, 'imgUrl' | 'linkUrl' | 'showTitlebar'>;
type Props = ScreenProps & { showData: ReportChannelItem; /** Stand over the reports. */ ads?: readonly Ad[] };
type State = TabModuleState & {
  /**
   * An index into `products`, as `period` is into `periods`: both count only the entries that are
   * shown, not all that the server sent.
   */
  product: number;
  period: number;
  /** Counts the choices: each loads the reports anew, also one that changes nothing. */
  choices: number;
};

/** One channel of the reports tab: its products at the left, the periods of the chosen one, and their reports. */
export class VipReportChannelView extends TabModuleBase<Props, State> {
  protected readonly moduleName = 'VipReportChannelView';
  protected pid = this.props.showData.id;
  /** The list loads by itself when it is first shown. */
  protected isLoaded = true;
  /**
   * Starts with the first product and its first period, so the first request is already narrowed
   * without a press.
   */
  state: State = { product: 0, period: 0, choices: 0 };

  private readonly list = createRef<ListHandle<ReportRow>>();
  /**
   * Worked out once, when the view is created, so other products need a new view. `VipPage` gets
   * one by raising the `edition` that it uses as the key of its pager.
   */
  private readonly products = labelledOf<ReportProductItem>(this.props.showData.values);

  protected moduleDidMount(): void {
    // The payment must have reached the server first.
    this.own(events.on(REPORTS_BOUGHT, () => this.after(PAYMENT_MS, () => this.list.current?.refresh())));
  }

  /**
   * Derived from the chosen product at each access, so the periods can't lag behind the product.
   * If the channel has no products, the optional chaining hands `undefined` to `labelledOf`.
   */
  private get periods(): ReportPeriodItem[] {
    return labelledOf(this.products[this.state.product]?.values);
  }

  /**
   * The parameters are looked up when a request is built, so they follow the latest choice. For a
   * channel with value 'x', product 'a' and period 7 they are category 'x', productName 'a' and
   * reportID 7. Where no product or period exists, its field is `undefined`.
   */
  private readonly fetchReports: FetchPage = this.requests.pages(
    'report/index.do',
    () => ({
      category: this.props.showData.value,
      productName: this.products[this.state.product]?.value,
      reportID: this.periods[this.state.period]?.value,
    }),
    (reply) => reply.list,
  );

  /**
   * Both indexes are set together because a period index has a meaning only within its product.
   * Pressing a product passes period 0: from product 1, period 2, a press on product 0 gives 0 and
   * 0, not the third period of another series.
   */
  private choose(product: number, period: number): void {
    // The counter builds on the previous state, so that two presses handled in one batch still
    // count as two.
    this.setState(({ choices }) => ({ product, period, choices: choices + 1 }));
  }

  /**
   * Given to the list as its header, so the ads belong to the list and not to the fixed row of
   * periods. Missing and empty ads both give null. The width matches that of the list: on a screen
   * 400 wide, 400 * 0.75 = 300.
   */
  private readonly createAds = (): ReactNode => {
    const { ads } = this.props;
    if (!ads?.length) return null;
    const open = ({ linkUrl, showTitlebar }: Ad) => ActionUtils.intentAction(this, linkUrl, showTitlebar);
    return <AdSwiperView data={ads} width={globals.__ScreenWidth__ * LIST_SHARE} itemClick={open} />;
  };

  render(): ReactNode {
    const { product, period, choices } = this.state;
    return (
      <View style={styles.channel}>
        <ScrollView style={styles.products} showsVerticalScrollIndicator={false}>
          {this.products.map(({ text }, index) => (
            <ZVTouchableOpacity
              key={index}
              accessibilityRole="tab"
              aria-selected={index === product}
              style={[styles.product, index === product && styles.chosenProduct]}
              onPress={() => this.choose(index, 0)}
            >
              <Text style={styles.productName}>{text}</Text>
            </ZVTouchableOpacity>
          ))}
        </ScrollView>
        <View style={styles.reports}>
          <View style={styles.periods}>
            {this.periods.map(({ text }, index) => (
              <ZVTouchableOpacity
                key={index}
                accessibilityRole="tab"
                aria-selected={index === period}
                style={styles.period}
                onPress={() => this.choose(product, index)}
              >
                <Text style={[styles.periodName, index === period && { color: globals.__NAV_BAR_BG_COLOR__ }]}>
                  {text}
                </Text>
              </ZVTouchableOpacity>
            ))}
          </View>
          <ListView<ReportRow>
            ref={this.list}
            question={choices}
            refreshable={false}
            listViewWidth={globals.__ScreenWidth__ * LIST_SHARE}
            fetchingViewHeight={300}
            headerView={this.createAds}
            onFetch={this.fetchReports}
            renderItem={(row) => <ReportRowView row={row} />}
          />
        </View>
      </View>
    );
  }
}

/**
 * The product column takes 100 * (1 - 0.75) = 25 percent and doesn't grow; the reports fill the
 * rest. The share must stay the one used for the list's width, or the list and its column would
 * differ.
 */
const styles = StyleSheet.create({
  channel: { flex: 1, flexDirection: 'row' },
  products: { flexGrow: 0, width: `${100 * (1 - LIST_SHARE)}%`, backgroundColor: '#f7f7f7' },
  product: { minHeight: 50, padding: 4, alignItems: 'center', justifyContent: 'center' },
  chosenProduct: { backgroundColor: '#e9e9e9' },
  productName: { fontSize: 13, textAlign: 'center', color: '#222222' },
  reports: { flex: 1 },
  periods: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  period: { paddingVertical: 6, paddingHorizontal: 14, borderRadius: 15, backgroundColor: '#f7f7f7' },
  periodName: { fontSize: 15, color: 'black' },
});
