/*
 * Puts two SteelAdjustPriceModule tabs under one bar, both for scrap steel. The position of a tab
 * serves three purposes: it picks the label, tells the module which list to load, and is the slot
 * where the module's ref is kept. When the tab changes, changeModule gets those slots along with
 * the change.
 */
import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { changeModule } from '@/components/tabs/changeModule';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import type { CategoryItem } from '@/services/links/navigateLink';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';

import { noticeBar } from './noticePage';
import SteelAdjustPriceModule from './SteelAdjustPriceModule';

/**
 * The order matters: the module at index 0 lists all mills, the one at index 1 the followed ones.
 */
const TABS = ['全国调价', '我的关注'];

/** The price adjustments of all mills, and of those that the user follows. */
export default class OtherSteelAdjustPricePage extends BasePage {
  private readonly item: CategoryItem = getParams(this);
  /**
   * Filled by the refs in render. It is not state, since a new ref needs no drawing.
   */
  private readonly modules: (SteelAdjustPriceModule | null)[] = [];

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={noticeBar(this, this.item)} overlay={this.waterMark()}>
        <TabPagerView
          autoResetCurrentPage={false}
          barHeight={40}
          underline={false}
          activeColor="#3675fc"
          tabsBarBgColor="#fff"
          handleChangeTab={(change) => changeModule(this.modules, change)}
        >
          {TABS.map((label, index) => (
            <TabPage key={label} tabLabel={label}>
              <SteelAdjustPriceModule
                ref={(module) => {
                  // React passes null here when the module goes away, which empties the slot.
                  this.modules[index] = module;
                }}
                navigation={this.props.navigation}
                pid={SCRAP_STEEL}
                index={index}
              />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}
