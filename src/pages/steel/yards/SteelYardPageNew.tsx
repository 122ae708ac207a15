/*
 * Puts several lists under a single search bar, with the id choosing the hub: its tabs and the
 * bar's placeholder. The bar's query is kept here as one selection and handed to every tab's
 * SteelYardModule, together with whether that tab is the one shown, so that a list out of sight
 * can put off its reload. Switching tabs goes through changeTab, which may also move the bar to
 * the user's own place the first time.
 */
import type { ReactNode } from 'react';

import { AdStrip } from '@/components/ads/AdStrip';
import { findPosByCity, FIRST, type Pair } from '@/components/filters/entries';
import type { SearchMenuBarHandle } from '@/components/filters/SearchMenuBase';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { type TabChange, TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { firstAdOf } from '@/services/ads/firstAdOf';
import { getProvinceCityJson } from '@/services/CommonUtils';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { SteelYardModule, type YardTab } from './components/SteelYardModule';
import { joinItem, type Selection, selectionOf, type YardParams } from './yard';

type Hub = { placeholder: string; tabs: readonly YardTab[] };

/**
 * Both this hub entry and the advert depend on this very object: render compares tabs with it by
 * identity, so a copy with the same values would lose its advert header.
 */
const NEARBY: YardTab = { label: '附近基地', kind: 'bases', type: 1, isNearby: true };
const ADJUSTMENTS: YardTab = { label: '基地调价', kind: 'adjustments', type: 2 };

const SCRAP_BASES = 9;
const CARS = 10;
const HUBS: Record<number, Hub> = {
  [SCRAP_BASES]: {
    placeholder: '请输入基地名称',
    tabs: [{ label: '诚信基地', kind: 'bases', type: 0 }, NEARBY, ADJUSTMENTS],
  },
  [CARS]: {
    placeholder: '请输入关键字搜索',
    tabs: [
      { label: '价格行情', kind: 'quotes' },
      { label: '拆解企业', kind: 'dismantlers' },
    ],
  },
};
const OTHER_HUB: Hub = { placeholder: '请输入公司名称', tabs: [NEARBY, ADJUSTMENTS] };

const AD_SLOT = 'IIndexMyADDuvavav';
const AD_HEIGHT = 110 / 640;

/**
 * Here tab is an index into the hub's tabs, compared in render with each tab's own index to tell
 * which list is shown.
 */
type State = { selection: Selection | null; tab: number };

/** The bases of a section in several lists, under one search bar. */
export default class SteelYardPageNew extends BasePage<ScreenProps, State> {
  state: State = { selection: null, tab: 0 };

  private readonly params: YardParams = getParams(this);
  private readonly id = Number(this.params.id);
  private readonly isScrapSteel = Number(this.params.pid) === SCRAP_STEEL;
  /**
   * Id 9 gives three tabs and id 10 gives two; another id, or a missing one that became NaN, falls
   * back to the two tabs of OTHER_HUB.
   */
  private readonly hub = HUBS[this.id] ?? OTHER_HUB;
  private readonly menu = getProvinceCityJson();
  private searchBar?: SearchMenuBarHandle;
  /** The certified bases come from the whole country; the user's own place counts from the next tab on. */
  private waitsWithPlace = this.isScrapSteel && this.id === SCRAP_BASES && Boolean(this.params.subscription);
  /**
   * Relies on params, id, isScrapSteel, menu and waitsWithPlace being set above, since ownPlace
   * reads most of them while the object is still being built.
   */
  private readonly startPlace = this.waitsWithPlace ? FIRST : this.ownPlace();

  private ownPlace(): Pair {
    const isCountrywide = this.isScrapSteel && this.id === CARS;
    return isCountrywide ? FIRST : findPosByCity(this.menu, this.params.subscription);
  }

  /**
   * With id 9, scrap steel and a subscription, the bar starts at FIRST and the first change of tab
   * moves it to the user's place. The flag is cleared before that, so later changes return early
   * and leave alone whatever place the user has picked since.
   */
  private readonly changeTab = ({ i }: TabChange): void => {
    this.setState({ tab: i });
    if (!this.waitsWithPlace) return;
    this.waitsWithPlace = false;
    this.searchBar?.resetCheckIndexArray(this.ownPlace());
  };

  private readonly createAd = (): ReactNode => (
    <AdStrip screen={this} ad={firstAdOf(AD_SLOT)} heightToWidth={AD_HEIGHT} frame={{ marginHorizontal: 10 }} />
  );

  render(): ReactNode {
    const { selection, tab: shown } = this.state;
    const { pid, pName } = this.params;
    // Even where this holds, just the nearby tab gets the header; the others receive undefined.
    const hasAd = this.isScrapSteel && this.id === SCRAP_BASES;
    return (
      <ScreenFrame screen={this} bar={{ title: pName ?? '', ...joinItem(this, this.id) }}>
        <SearchMenuBar
          containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
          menuData={this.menu}
          checkIndexArr={this.startPlace}
          placeholder={this.hub.placeholder}
          onRef={(handle) => (this.searchBar = handle)}
          reloadAction={(query) => this.setState({ selection: selectionOf(query) })}
        >
          <TabPagerView barHeight={40} autoResetCurrentPage={false} handleChangeTab={this.changeTab}>
            {this.hub.tabs.map((tab, index) => (
              <TabPage key={tab.label} tabLabel={tab.label}>
                <SteelYardModule
                  tab={tab}
                  page={this}
                  pid={pid}
                  selection={selection}
                  isShown={index === shown}
                  headerView={hasAd && tab === NEARBY ? this.createAd : undefined}
                />
              </TabPage>
            ))}
          </TabPagerView>
        </SearchMenuBar>
      </ScreenFrame>
    );
  }
}
