import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { categoriesIn } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import type { ScreenProps } from '@/base/navigationTypes';

import { SearchResultListView } from './components/SearchResultListView';

type Category = { category: string };
type State = { tabs: readonly Category[] };

const BY_SEARCH = { fromSearch: true } as const;

/** What a search finds on the disposal board, a tab for each section. */
export default class SearchResultePage extends BasePage<ScreenProps, State> {
  private readonly type?: string = getParams(this).type;
  private readonly keyword = String(getParams(this).keyword ?? '');

  state: State = { tabs: [] };

  protected screenDidMount(): void {
    afterTransitions(() =>
      this.requests.load<{ navigation?: unknown } | null>(
        'disposalNew/getDisAndSalesNav.do',
        null,
        (reply) => this.setState({ tabs: categoriesIn(reply?.navigation) }),
        { accepts: (reply) => categoriesIn(reply?.navigation).length > 0 },
      ),
    );
  }

  private readonly toSearch = (): void =>
    this.replaceWithoutAnimation('AssetSearchPages', { typeName: this.type, keyword: this.keyword });

  render(): ReactNode {
    const { tabs } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: this.keyword, barBGColor: 'white', rightItemTitle: '搜索', rightItemFunc: this.toSearch }}
      >
        <TabPagerView
          initialPage={Math.max(tabs.findIndex(({ category }) => category === this.type), 0)}
          autoResetCurrentPage={false}
          tabsBarBgColor="white"
          underline={false}
          activeColor="#0A70E2"
        >
          {tabs.map(({ category }) => (
            <TabPage key={category} tabLabel={category}>
              <SearchResultListView
                navigation={this.props.navigation}
                type={category}
                keyword={this.keyword}
                opener={BY_SEARCH}
              />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}
