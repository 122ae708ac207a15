/*
 * Lists sales notes below an ad banner and a search bar; a tap on a note opens its detail page by
 * id. The navigation parameters settle the title and type once, and the title in turn picks the
 * banner. The search bar reports its keyword through reloadAction, and the list is not mounted
 * before the first report, so it does not start with a query that is about to change. Later
 * keywords change the list's query.
 */
import { createRef, type ReactNode } from 'react';

import type { BannerAd } from '@/components/ads/AdBanner';
import { AdImagePagerView } from '@/components/ads/AdImagePagerView';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { RetryFooter, WaitingFooter } from '@/components/list/footers';
import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { type SupplyDemandPost, SupplyDemandRowView } from '@/components/market/SupplyDemandRowView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

const SCRAP_STEEL = 21;

/**
 * Keyed by the screen title, so a changed title also loses its banner. The name serves twice in
 * render, because the ad config nests each slot under its own name.
 */
const AD_SLOTS: Record<string, string> = { 废钢现货: 'IduvavavAD', 废旧有色: 'IfeiyouseAD', 废不锈钢: 'IfeibxgAD' };

/** Nothing until the search bar has told what it holds. */
type State = { keyword: string | null };

/** Scrap on sale in the recycling app: steel, stainless or non-ferrous. */
export default class SteelScrapListPage extends BasePage<ScreenProps, State> {
  state: State = { keyword: null };

  private readonly list = createRef<ListHandle<SupplyDemandPost>>();
  /**
   * Read once, when the page is created; the title and type then stay the same as long as it
   * lives.
   */
  private readonly kind = this.readKind();

  private readKind(): { title: string; type?: number } {
    const { pid, pName, title = pName, type } = getParams(this);
    // A pid of 21 or '21' together with a pName gives 废钢现货 and type 1, whatever title and type
    // were passed. Without a pName, or with another pid, the passed values stand, and a missing
    // title falls back to pName.
    return Number(pid) === SCRAP_STEEL && pName ? { title: '废钢现货', type: 1 } : { title, type };
  }

  /** Leaving the field without a new word asks for the same once more. */
  private readonly reloadAction = ({ keyword }: { keyword: string }): void => {
    // Setting the same keyword would leave the query unchanged, so the list is told to refresh
    // through its ref. The first report always differs from null and thus mounts the list.
    if (keyword === this.state.keyword) this.list.current?.refresh();
    else this.setState({ keyword });
  };

  render(): ReactNode {
    const { title, type } = this.kind;
    // Compared with null below and not by truthiness, since an empty keyword is a valid search
    // that must show the list.
    const { keyword } = this.state;
    // Undefined for a title without a slot; the lookup in the ad config then finds nothing instead
    // of failing.
    const slot = AD_SLOTS[title];
    const width = globals.__ScreenWidth__;
    return (
      <ScreenFrame screen={this} bar={{ title, barBGColor: globals.__NAV_TWO_BG_COLOR__ }}>
        <AdImagePagerView
          adData={listOf<BannerAd>(globals.adConfig?.[slot]?.[slot])}
          marginH={0}
          marginV={0}
          navigation={this.props.navigation}
        />
        <SearchMenuBar reloadAction={this.reloadAction}>
          {keyword !== null && (
            <QueryList<SupplyDemandPost>
              ref={this.list}
              action="business/querySalesNote.do"
              query={{ content: keyword, typeID: type }}
              separatorMarginLeft={0}
              fetchingViewText="加载中"
              waitingView={() => <WaitingFooter width={width} text="加载中" />}
              loadErrorView={(retry) => <RetryFooter width={width} text="点击重新加载" onPress={retry} />}
              emptyView={() => null}
              keyboardDismissMode="on-drag"
              renderItem={(note) => (
                <ZVTouchableOpacity
                  testID="sales-note"
                  onPress={() => this.navigateWithHorizontal('SteelScrapDetailPage', { id: note.id })}
                >
                  <SupplyDemandRowView {...note} isCompact />
                </ZVTouchableOpacity>
              )}
            />
          )}
        </SearchMenuBar>
      </ScreenFrame>
    );
  }
}
