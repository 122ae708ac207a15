import type { ReactNode } from 'react';

import { SearchNavigatorBar } from '@/components/bars/SearchNavigatorBar';
import { colors } from '@/components/colors';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';

/** Asks what to look for in a circle, and gives its place to the posts that were found. */
export default class QuanSearchPage extends BasePage {
  private readonly search = (keyword: string): void => {
    if (keyword) this.replaceWithHorizontal('QuanSearchListPage', { keyword, ...getParams(this) });
  };

  render(): ReactNode {
    const bar = (
      <SearchNavigatorBar
        placeholder="请输入搜索关键字"
        navigation={this.props.navigation}
        searchAction={this.search}
      />
    );
    return <ScreenFrame screen={this} bar={bar} style={{ backgroundColor: colors.page }} />;
  }
}
