/*
 * Shows a channel's posts in tabs under a search bar, with the TABS table deciding both the tabs
 * and what entering one does. A search puts its keyword into the state, and the render that
 * follows gives it to the lists of offers and requests. The shop tab has no list: entering it
 * opens a web page instead.
 */
import type { ReactNode } from 'react';

import { colors } from '@/components/colors';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { type TabChange, TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';
import { settings } from '@/settings';

import { ChannelPosts } from './components/ChannelPosts';
import type { TradeListType } from './tradeList';

/**
 * The order matters: the pages are drawn from this table, and enter looks a tab up here by its
 * index.
 */
const TABS: { title: string; type: TradeListType }[] = [
  { title: '供应', type: 'sell' },
  { title: '采购', type: 'buy' },
  { title: '金铺', type: 'stor' },
];

/** The trade of a commodity channel: offers, requests, and a web page of shops. */
export default class DudBizPage extends BasePage<ScreenProps, { keyword: string }> {
  private readonly entry = getParams(this);

  state = { keyword: '' };

  private readonly openShops = (): void =>
    this.navigateWithHorizontal('QuanPage', {
      url: `${settings.webHost}/jindiao?isShare=true`,
      showWebViewTitleBar: true,
    });

  /**
   * Index 2 is the 'stor' entry, so entering it opens the shops; 0 and 1 need nothing more, as
   * their lists are already in their pages.
   */
  private readonly enter = ({ i }: TabChange): void => {
    if (TABS[i].type === 'stor') this.openShops();
  };

  render(): ReactNode {
    const bar = {
      title: this.entry.pName,
      barBGColor: globals.__NAV_TWO_BG_COLOR__,
      rightItemTitle: '发布',
      rightItemFunc: () => this.navigateWithHorizontal('QuanPublishCategoryPage'),
    };
    return (
      <ScreenFrame screen={this} bar={bar}>
        <SearchMenuBar reloadAction={({ keyword }) => this.setState({ keyword })}>
          <TabPagerView
            autoResetCurrentPage={false}
            underline={false}
            activeColor={colors.accent}
            handleChangeTab={this.enter}
          >
            {TABS.map(({ title, type }) => (
              <TabPage key={type} tabLabel={title}>
                {type !== 'stor' && this.renderPosts(type)}
              </TabPage>
            ))}
          </TabPagerView>
        </SearchMenuBar>
      </ScreenFrame>
    );
  }

  /**
   * Both lists read the same keyword, so one search applies to offers and requests alike.
   */
  private renderPosts(type: TradeListType): ReactNode {
    const { keyword } = this.state;
    return <ChannelPosts entry={this.entry} type={type} keyword={keyword} navigation={this.props.navigation} />;
  }
}
