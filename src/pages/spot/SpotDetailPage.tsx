import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MarketTable, type MarketTableHandle } from '@/components/quote/MarketTable';
import { BasePage } from '@/components/screen/BasePage';
import { RequestCover } from '@/components/screen/RequestCover';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { type TabChange, TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { FloatingButton } from '@/components/touch/FloatingButton';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { unasked } from '@/services/http/unasked';
import { isProductTable, type ProductTable, soundTable } from '@/services/quotes/quote';
import { getParams } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import {
  __SYS_WIDTH_UPDATE__,
  __VERARODA_MODULES_RELOAD_NOTIFICATION__,
  __VERARODA_MODULES_RELOAD_PAGE__,
  events,
  SPOT_DETAIL_REFRESH_DATA,
} from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { MarketAds } from './components/MarketAds';
import { PreferredCompanyList } from './components/PreferredCompanyList';
import { HOME_CHANNELS, type MarketParams, newsCountAction, newsTabs } from './market';
import SpotRelatedNewsPage from './SpotRelatedNewsPage';

/** How the screens of a market differ. */
const VARIANTS = {
  SpotDetailPage: {
    look: 'detail',
    bar: () => ({}),
    /** Asks for the variety that the market was found by, and tells the history its channel. */
    isPrecise: true,
    /** Has the ad that the answer names, and the way to companies that process. */
    hasAd: true,
    hasProcessors: true,
    /** Has the news and the companies beside the prices, otherwise the companies below them. */
    hasTabs: true,
  },
  OldSpotDetailPage: {
    look: 'older',
    bar: () => ({ barBGColor: 'white', rightTextColor: 'black' }),
    isPrecise: false,
    hasAd: false,
    hasProcessors: false,
    hasTabs: true,
  },
  SubscribeDetailPage: {
    look: 'subscribed',
    bar: () => ({}),
    isPrecise: false,
    hasAd: true,
    hasProcessors: false,
    hasTabs: false,
  },
} as const;

type State = {
  /** Nothing until the server has answered. */
  productData: ProductTable | null;
  /** News on the second tab that the user has not seen; nothing where the server has not told. */
  steelCount: number | null;
};

const SECOND_TAB = 1;
const MOST_COUNTED = 99;

/** One market: its prices, the news about them and its companies. */
export default class SpotDetailPage extends BasePage<ScreenProps, State> {
  private readonly market: MarketParams = getParams(this).data ?? {};
  private readonly variant = VARIANTS[this.routeName as keyof typeof VARIANTS] ?? VARIANTS.SpotDetailPage;
  private readonly prices = new ScreenRequests();
  private readonly table = createRef<MarketTableHandle>();
  private readonly secondNews = createRef<SpotRelatedNewsPage>();
  private isFirstClick = true;

  state: State = { productData: null, steelCount: null };

  protected screenDidMount(): void {
    // A star that was tapped in the history shows here, too.
    this.own(events.on(SPOT_DETAIL_REFRESH_DATA, () => this.queryPrices()));
    this.own(events.on(__VERARODA_MODULES_RELOAD_PAGE__, () => this.queryPrices()));
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    this.own(() => this.prices.close());
    afterTransitions(() => {
      if (this.requests.isClosed) return;
      this.queryPrices();
      this.querySteelNewsCount();
    });
  }

  /** Which prices are open, and which are starred, depends on the user. */
  protected userDidChange(shown: () => void): void {
    this.queryPrices(shown);
    // Of the news that was seen, nothing is counted any more that day.
    if (this.state.steelCount !== 0 || unasked.dropsContent()) this.querySteelNewsCount();
  }

  private queryPrices(shown?: () => void): void {
    const { id: mvid, varietyId: variety } = this.market;
    this.prices.load<ProductTable>(
      'quote/queryProductData.do',
      { mvid, ...(this.variant.isPrecise && { variety }) },
      (reply) => this.setState({ productData: soundTable(reply) }, shown),
      {
        accepts: isProductTable,
        isQuiet: true,
        keepsContent: !shown && this.state.productData !== null,
      },
    );
  }

  private querySteelNewsCount(): void {
    const action = newsCountAction(this.market);
    if (!action) return;
    this.requests.load<{ count?: number } | null>(
      action,
      { mvid: this.market.id },
      (reply) => this.setState({ steelCount: Number(reply?.count) || 0 }),
      { background: true, failed: unasked.dropsContent() ? () => this.setState({ steelCount: null }) : undefined },
    );
  }

  private readonly changeTab = ({ i }: TabChange): void => {
    this.table.current?.closeMenu();
    const { isDuvavav, isFeizhi } = this.market;
    if (i !== SECOND_TAB || !(isDuvavav || isFeizhi)) return;
    if (this.state.steelCount) this.setState({ steelCount: 0 });
    if (isDuvavav && !this.isFirstClick) this.secondNews.current?.reload();
    this.isFirstClick = false;
  };

  private readonly openHomeChannel = (): void => {
    this.goBack();
    events.emit(__VERARODA_MODULES_RELOAD_NOTIFICATION__, this.market.pid);
  };

  private createPrices(): ReactNode {
    const { look, isPrecise } = this.variant;
    const { id, pid } = this.market;
    return (
      <RequestCover requests={this.prices}>
        <MarketTable
          ref={this.table}
          look={look}
          table={this.state.productData}
          mvid={id!}
          pid={isPrecise ? pid : undefined}
        />
      </RequestCover>
    );
  }

  private createTabs(): ReactNode {
    const { steelCount, productData } = this.state;
    const { navigation } = this.props;
    const badge = steelCount !== null && steelCount > MOST_COUNTED ? `${MOST_COUNTED}+` : steelCount;
    const companies = this.market.isDuvavav ? null : productData?.corpInfo;
    return (
      <TabPagerView
        autoResetCurrentPage={false}
        barHeight={42}
        barBottomLine
        tabsBarBgColor="white"
        underlineColor="rgba(0,0,255,0.4)"
        activeColor="#4971B2"
        normalColor="#4471B4"
        fontSize={14}
        handleChangeTab={this.changeTab}
      >
        <TabPage tabLabel="行情报价">{this.createPrices()}</TabPage>
        {newsTabs(this.market).map(({ name, type }, index) => (
          <TabPage key={name} tabLabel={name} tabBadge={index === 0 ? badge : null}>
            <SpotRelatedNewsPage
              ref={index === 0 ? this.secondNews : undefined}
              mvid={this.market.id}
              type={type}
              navigation={navigation}
            />
          </TabPage>
        ))}
        {companies?.length ? (
          <TabPage tabLabel="厂商优选">
            <PreferredCompanyList array={companies} navigation={navigation} />
          </TabPage>
        ) : null}
      </TabPagerView>
    );
  }

  private createPlainContent(): ReactNode {
    const companies = this.state.productData?.corpInfo;
    return (
      <>
        {this.createPrices()}
        {companies?.length ? (
          <View style={styles.companies}>
            <PreferredCompanyList array={companies} navigation={this.props.navigation} />
          </View>
        ) : null}
      </>
    );
  }

  render(): ReactNode {
    const { id, pid, title } = this.market;
    const { productData } = this.state;
    const { hasAd, hasProcessors, hasTabs, bar } = this.variant;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title,
          showBarBorderBottomLine: true,
          rightItemTitle: HOME_CHANNELS[pid as number],
          rightItemFunc: this.openHomeChannel,
          ...bar(),
        }}
        overlay={this.waterMark()}
      >
        <MarketAds channelId={pid} adMobile={hasAd ? productData?.viewAdMobile : null} />
        {hasTabs ? this.createTabs() : this.createPlainContent()}
        {hasProcessors && productData?.showCompany && (
          <FloatingButton
            icon="factory"
            text="企业"
            label="企业加工"
            testID="market-companies"
            onPress={() => this.navigateWithHorizontal('OpenShowCompany', { id })}
          />
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  companies: { height: '32%', borderTopWidth: 8, borderTopColor: '#F2F3F5' },
});
