/*
 * Loads the names of the bulletins once and gives each a tab, whose module then fetches its own
 * prices by the tab's `id`. The section's `pid` comes from the navigation parameters and is passed
 * through to each module.
 */
import type { ReactNode } from 'react';

import { AdStrip } from '@/components/ads/AdStrip';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { firstAdOf } from '@/services/ads/firstAdOf';
import { listOf } from '@/services/http/paging';
import type { CategoryItem } from '@/services/links/navigateLink';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { SteelBulletinModule } from './SteelBulletinModule';

export type BulletinTab = { id: number | string; name: string };

type State = { tabs: BulletinTab[] };

/** What the service takes scrap to be worth today, one bulletin on each tab. */
export default class SteelBulletinPage extends BasePage<ScreenProps, State> {
  private readonly params: CategoryItem = getParams(this);

  /**
   * Empty until the reply comes; title bar and ad are drawn meanwhile.
   */
  state: State = { tabs: [] };

  protected screenDidMount(): void {
    // Only an array is accepted as a reply. Entries without a name are dropped, since the name is
    // all that a tab has to show.
    this.requests.load<BulletinTab[]>(
      'index/bulletinByDuvavavNavigation.do',
      null,
      (tabs) => this.setState({ tabs: listOf<BulletinTab>(tabs).filter(({ name }) => name) }),
      { accepts: Array.isArray },
    );
  }

  render(): ReactNode {
    const { pid, pName } = this.params;
    // `heightToWidth` is height over width, the inverse of an aspect ratio: at 110 / 640, a width
    // of 320 means a height of 55.
    const ad = <AdStrip ad={firstAdOf('IIndexMinGan')} screen={this} heightToWidth={110 / 640} frame={{ padding: 10, paddingBottom: 0 }} />;
    return (
      <ScreenFrame screen={this} bar={{ title: pName ?? '' }} header={ad}>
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
