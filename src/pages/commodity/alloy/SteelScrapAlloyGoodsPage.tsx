import type { ReactNode, Ref } from 'react';

import type { MenuQuery } from '@/components/filters/SearchMenuBase';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ChannelPager } from '@/components/tabs/ChannelPager';
import { getProvinceCityJson } from '@/services/regions/provinceAndCity';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { AlloyGoodsListView, type GoodsFilter } from './AlloyGoodsListView';

/** Nothing until the search bar has told what it stands on. */
type State = { filter: GoodsFilter | null };

const SIDES = [
  { id: 'sell', text: '供应' },
  { id: 'buy', text: '求购' },
] as const;

/** Alloy scrap that is offered and wanted. */
export default class SteelScrapAlloyGoodsPage extends BasePage<ScreenProps, State> {
  state: State = { filter: null };

  private readonly regions = getProvinceCityJson();

  private readonly reloadAction = ({ left, right, keyword }: MenuQuery<object>): void => {
    const textOf = (entry?: { text?: string }) => entry?.text ?? '';
    this.setState({ filter: { province: textOf(left), city: textOf(right), keyword } });
  };

  render(): ReactNode {
    const { filter } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: '货源',
          barBGColor: globals.__NAV_TWO_BG_COLOR__,
          rightItemTitle: '发布',
          rightItemFunc: () => this.navigateWithHorizontal('QuanNewPublishPage'),
        }}
      >
        {this.waterMark()}
        <SearchMenuBar
          placeholder="请输入关键词搜索"
          menuData={this.regions}
          containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
          reloadAction={this.reloadAction}
        >
          {filter && (
            <ChannelPager channels={SIDES} isLock>
              {({ id }, ref) => (
                <AlloyGoodsListView ref={ref as Ref<AlloyGoodsListView>} navigation={this.props.navigation} type={id} {...filter} />
              )}
            </ChannelPager>
          )}
        </SearchMenuBar>
      </ScreenFrame>
    );
  }
}
