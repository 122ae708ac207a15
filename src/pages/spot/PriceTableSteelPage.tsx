import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';

import { NamedPriceTable } from './components/NamedPriceTable';

/** A price table as a channel lists it. */
type PriceTableGroup = {
  /** The channel. */
  parentID: number | string;
  mobileVarietyNew: { id: number | string; name: string };
};

/** All price tables of a channel, each on its tab. */
export default class PriceTableSteelPage extends BasePage {
  private readonly groups = listOf<PriceTableGroup>(getParams(this).data).filter(({ mobileVarietyNew }) => mobileVarietyNew);

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '期货指数' }}>
        <TabPagerView
          initialPage={getParams(this).index}
          autoResetCurrentPage={false}
          underline={false}
          activeColor="#0A70E2"
          tabsBarBgColor="white"
          barBottomLine
        >
          {this.groups.map(({ parentID, mobileVarietyNew: { id, name } }) => (
            <TabPage key={id} tabLabel={name}>
              <NamedPriceTable id={id} pid={parentID} pName={name} />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}
