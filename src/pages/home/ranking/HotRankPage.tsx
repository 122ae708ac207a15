/*
 * Asks for the categories once after mounting and shows a tab for each, with a list of its own
 * inside. Until the reply arrives the state holds no categories, so the pager starts without tabs.
 * The name of a category travels from the reply through the state to the list, which sends it back
 * to the server as `keyword`.
 */
import type { ReactNode } from 'react';

import { NewsList } from '@/components/newsList/NewsList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { categoriesIn } from '@/services/http/paging';
import { whiteBar } from '@/services/Utils';
import type { ScreenProps } from '@/base/navigationTypes';

import { itemList } from './itemList';

/**
 * The name serves as React key, tab label and search keyword at once, so two categories of the
 * same name would clash.
 */
export type HotListCategory = { category: string };

type State = { categories: HotListCategory[] };

/** What is read most, by category. */
export default class HotRankPage extends BasePage<ScreenProps, State> {
  state: State = { categories: [] };

  protected screenDidMount(): void {
    // The same function judges the reply and fills the state, so a reply in which it finds no
    // category is not accepted.
    this.requests.load('index/hotListNav.do', {}, (reply) => this.setState({ categories: categoriesIn(reply) }), {
      accepts: (reply) => categoriesIn(reply).length > 0,
    });
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '热榜', ...whiteBar }} style={{ backgroundColor: '#EFEFEF' }}>
        <TabPagerView
          autoResetCurrentPage={false}
          tabsBarBgColor="white"
          activeColor="#0A70E2"
          underline={false}
          barBottomLine
        >
          {this.state.categories.map(({ category }) => (
            <TabPage key={category} tabLabel={category}>
              <HotRankListView screen={this} type={category} />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}

type ListProps = { screen: HotRankPage; type?: string };

function HotRankListView({ screen, type = '' }: ListProps) {
  return <NewsList screen={screen} kind={itemList('index/getHotList.do', { keyword: type })} />;
}
