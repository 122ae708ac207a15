/*
 * Shows the results for one keyword on three tabs, each a whole results screen that gets this
 * page's props and so reads the same params. isHidden takes away their own bars, and isInView lets
 * each ask whether its tab is shown, so that a single hit on another tab does not open by itself.
 * The title and the back item both replace this page with the search.
 */
import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { getParams } from '@/services/links/navigation';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

import NewSearchPage from './NewSearchPage';
import ResourceSearchPage from './ResourceSearchPage';
import type { SearchParams } from './search';
import { SearchTitle } from './SearchTitle';
import SpotSearchPage from './SpotSearchPage';

/**
 * The order is a rule: from is used as an index here, so 0 opens the articles and 1 the prices.
 */
const TABS = [
  { label: '文章', Results: NewSearchPage },
  { label: '价格', Results: SpotSearchPage },
  { label: '货源', Results: ResourceSearchPage },
];

/** Everything that one search text finds: articles, prices and goods. */
export default class SearchResultTabPage extends BasePage {
  private readonly params: SearchParams = getParams(this);
  /**
   * A missing from gives 0 and a negative one is raised to 0.
   */
  private readonly firstPage = Math.max(this.params.from ?? 0, 0);
  /**
   * A plain field and not state, since it is read only when a reply arrives, and a change of tab
   * needs no new render for it.
   */
  private shownPage = this.firstPage;

  protected screenDidMount(): void {
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
  }

  /**
   * The back item adds nothing, so the search field starts empty; a tap on the title adds the
   * keyword to be edited.
   */
  private toSearch(more?: SearchParams): void {
    const { type, data, from } = this.params;
    this.replaceWithHorizontal('AuctionSearchPage', { type, data, from, ...more });
  }

  render(): ReactNode {
    const keyword = String(this.params.keyword ?? '');
    return (
      <ScreenFrame
        screen={this}
        bar={{
          barBGColor: globals.__NAV_TWO_BG_COLOR__,
          // The way back leads to the search; the phone's own back key to where that was opened.
          leftItemFunc: () => this.toSearch(),
          wideTitle: true,
          titleView: <SearchTitle text={keyword} onPress={() => this.toSearch({ keyword })} />,
        }}
      >
        <TabPagerView
          initialPage={this.firstPage}
          tabsBarBgColor="white"
          barBottomLine
          underline={false}
          activeColor="#0A70E2"
          handleChangeTab={({ i }) => (this.shownPage = i)}
        >
          {TABS.map(({ label, Results }, page) => (
            <TabPage key={label} tabLabel={label}>
              <Results {...this.props} isHidden isInView={() => this.shownPage === page} />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}
