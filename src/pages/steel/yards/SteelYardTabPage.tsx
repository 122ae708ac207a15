/*
 * Embeds SteelYardPage twice, as two tabs in one frame. Both copies share this screen's
 * navigation, but each brings its own sid, which goes before the id in the params, and isHidden
 * keeps them from drawing a second bar.
 */
import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { getParams } from '@/services/links/navigation';

import SteelYardPage from './SteelYardPage';
import type { YardParams } from './yard';

/**
 * The sids are keys of yardSource: 38 leads to the factory action and 37 to the yard action.
 */
const TABS = [
  { label: '厂家', sid: 38 },
  { label: '货场', sid: 37 },
];

/** The factories and the yards of a section near the user. */
export default class SteelYardTabPage extends BasePage {
  private readonly params: YardParams = getParams(this);

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.pName ?? '' }}>
        <TabPagerView barHeight={40} autoResetCurrentPage={false}>
          {TABS.map(({ label, sid }) => (
            <TabPage key={label} tabLabel={label}>
              <SteelYardPage isHidden sid={sid} navigation={this.props.navigation} />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}
