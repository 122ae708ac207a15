import type { ReactNode } from 'react';

import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { listOf } from '@/services/http/paging';
import type { CategoryItem } from '@/services/links/navigateLink';
import { getParams } from '@/services/tools/navigation';
import { BasePage } from '@/shell/BasePage';
import type { ScreenProps } from '@/shell/navigationTypes';

import { SlotAd } from './SlotAd';
import { SteelBulletinModule } from './SteelBulletinModule';

export type BulletinTab = { id: number | string; name: string };

type State = { tabs: BulletinTab[] };

/** What the service takes scrap to be worth today, one bulletin on each tab. */
export default class SteelBulletinPage extends BasePage<ScreenProps, State> {
  private readonly params: CategoryItem = getParams(this);

  state: State = { tabs: [] };

  protected screenDidMount(): void {
    this.requests.load<BulletinTab[]>(
      'index/bulletinByDuvavavNavigation.do',
      null,
      (tabs) => this.setState({ tabs: listOf<BulletinTab>(tabs).filter(({ name }) => name) }),
      { accepts: Array.isArray },
    );
  }

  render(): ReactNode {
    const { pid, pName } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title: pName ?? '' }} header={<SlotAd slot="IIndexMinGan" screen={this} inset={10} />}>
        <TabPagerView autoResetCurrentPage={false} underline={false} activeColor="#0A70E2">
          {this.state.tabs.map(({ id, name }) => (
            <TabPage key={id} tabLabel={name}>
              <SteelBulletinModule id={id} pid={pid} />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}
