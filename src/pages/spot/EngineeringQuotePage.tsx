/*
 * Lists the steel quotes of building projects and narrows them to one area, picked from a menu or
 * on a map. The chosen area is the list's question and also goes into the filter of the request.
 * The areas are loaded on first need, by the menu or the map, and then kept in the state. Both
 * ways of picking end in chooseArea.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceList } from '@/components/filters/ChoiceList';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { SpotQuoteRowView } from '@/components/quote/SpotQuoteRowView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { MapButton } from '@/components/touch/MapButton';
import type { FetchPage } from '@/services/http/paging';
import { openPriceMap } from '@/services/links/priceMap';
import { whenAllowed } from '@/services/account/whenAllowed';
import { type FilterColumn, type MarketListRow, type QuoteMarketRow, soundColumns } from '@/services/quotes/markets';
import { openQuoteAd } from '@/services/quotes/openQuoteAd';
import { QuoteUtils } from '@/services/quotes/QuoteUtils';
import { BUILDING_STEEL } from '@/services/quotes/sections';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

type Area = FilterColumn['values'][number];

type State = {
  /** The chosen area; nothing stands for all. */
  filterData: Area | null;
  /** Nothing until it is needed for the first time. */
  menuData: FilterColumn | null;
  showMenu: boolean;
  /**
   * Tells whether the last list held quotes; the map button stands only then.
   */
  hasMarkets: boolean;
};

/**
 * Used twice: as the variety in the filter and as part of the key for the advertisements.
 */
const PROJECT_QUOTES = 461;
const AD_SLOT = 'IProjectAD';
const MAP = '/map/zvjiancai_map.jsp?source=zelvo&type=2';
const ENTRY_HEIGHT = 44;

/** What building projects pay for steel, by area. */
export default class EngineeringQuotePage extends BasePage<ScreenProps, State> {
  state: State = { filterData: null, menuData: null, showMenu: false, hasMarkets: false };

  private readonly list = createRef<ListHandle<MarketListRow>>();

  /**
   * While the menu is open, going back only closes it. The value is read before setState, so the
   * method still returns true for that press.
   */
  protected ignoreBack(): boolean {
    const { showMenu } = this.state;
    if (showMenu) this.setState({ showMenu: false });
    return showMenu;
  }

  private readonly onRefresh: FetchPage = (_page, deliver, fail) => {
    const { filterData, menuData } = this.state;
    // An area can only be chosen from menuData, so menuData is there whenever filterData is. The
    // column's name becomes the key: without an area the filter is { variety: 461 }, with one it
    // also holds that name with the area's id.
    const filter = { variety: PROJECT_QUOTES, ...(filterData && { [menuData!.name]: filterData.id }) };
    afterTransitions(() => {
      // The screen may have been closed while the transition was running; then no request is sent.
      if (this.requests.isClosed) return;
      this.requests.loadList<QuoteMarketRow>(
        'quote/queryQuote.do',
        { id: BUILDING_STEEL, filter },
        (markets) => {
          // Counted before advertisements are mixed in, so they have no say in whether the map
          // button shows.
          this.setState({ hasMarkets: markets.length > 0 });
          deliver(QuoteUtils.handleAd2(markets, `${BUILDING_STEEL}_${PROJECT_QUOTES}`, AD_SLOT));
        },
        { background: true, failed: fail },
      );
    });
  };

  private readonly open = (data: QuoteMarketRow): void => {
    // Nothing is sold here.
    const offer = { accept: '确定', decline: undefined, onAccept: () => {} };
    // The row's hasRight decides about the way in, and the detail page gets the whole row as its
    // data.
    whenAllowed({ right: data.hasRight, offer }, () => this.navigateWithHorizontal('OldSpotDetailPage', { data }));
  };

  /**
   * The first tap loads the areas and opens the menu when they have come. After a failure menuData
   * is still null, so the next tap tries again.
   */
  private readonly showAreaMenu = (): void => {
    if (this.state.menuData) this.setState(({ showMenu }) => ({ showMenu: !showMenu }));
    else this.queryArea(() => this.setState({ showMenu: true }));
  };

  private queryArea(then: () => void): void {
    // then is passed as the callback of setState and runs once menuData is in the state; the map's
    // handler reads it from there. The reply is a single column, wrapped in a list for
    // soundColumns, and accepts makes sure that element 0 exists.
    this.requests.load<FilterColumn>(
      'quote/queryArea.do',
      null,
      (reply) => this.setState({ menuData: soundColumns([reply])[0] }, then),
      {
        accepts: (reply) => soundColumns([reply]).length > 0,
        keepsContent: true,
        failed: () => ToastUtils.show('地区数据加载失败！请重试'),
      },
    );
  }

  private readonly chooseArea = (index: number): void => {
    // The first entry stands for all areas, whatever its text, and is kept as null.
    const filterData = index ? this.state.menuData!.values[index] : null;
    // Picking the same area again leaves the list's question as it was, so going to the top and
    // refreshing are done by hand.
    if (filterData === this.state.filterData) {
      this.list.current?.scrollToTop(false);
      this.list.current?.refresh();
    }
    this.setState({ filterData, showMenu: false });
  };

  /**
   * The map answers with a name, so the areas must be loaded before it opens. A name that matches
   * none of them changes nothing.
   */
  private readonly toMap = (): void => {
    const open = () =>
      openPriceMap(MAP, (name) => {
        const index = this.state.menuData!.values.findIndex(({ text }) => text === name);
        if (index >= 0) this.chooseArea(index);
      });
    if (this.state.menuData) open();
    else this.queryArea(open);
  };

  private createMenu(): ReactNode {
    const { showMenu, menuData, filterData } = this.state;
    if (!showMenu || !menuData) return null;
    // Without a chosen area findIndex gives -1, which is raised to 0, so the first entry is marked
    // as current.
    const current = Math.max(0, menuData.values.findIndex(({ id }) => id === filterData?.id));
    // The menu begins below the navigation bar and leaves its right button free, which closes the
    // menu again.
    return (
      <View testID="area-menu" style={[styles.menu, { top: globals.__SYS_NAV_BAR_HEIGHT__ }]}>
        <ChoiceList
          entries={menuData.values}
          rowHeight={ENTRY_HEIGHT}
          background="white"
          fontSize={16}
          selectItemColor="red"
          isCurrent={(index) => index === current}
          isChecked={() => true}
          onPress={this.chooseArea}
        />
      </View>
    );
  }

  /**
   * The button in the bar reads "关闭" while the menu is open, and otherwise the area's name or
   * "地区". Yellow text shows that an area narrows the list.
   */
  render(): ReactNode {
    const { filterData, showMenu, hasMarkets } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: '工程报价',
          rightItemTitle: showMenu ? '关闭' : (filterData?.text ?? '地区'),
          rightTextColor: filterData && !showMenu ? 'yellow' : 'white',
          rightItemFunc: this.showAreaMenu,
        }}
        overlay={this.createMenu()}
      >
        <ListView<MarketListRow>
          ref={this.list}
          question={filterData}
          pagination={false}
          separatorMarginLeft={0}
          onFetch={this.onRefresh}
          renderItem={(row) => (
            <SpotQuoteRowView
              data={row}
              look="project"
              onClick={this.open}
              adOnPress={(url, showTitlebar) => openQuoteAd(url, showTitlebar)}
            />
          )}
        />
        {hasMarkets && <MapButton isHidden={showMenu} onPress={this.toMap} />}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  menu: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'white' },
});
