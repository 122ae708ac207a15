import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';

import { COKE_TABLE, NamedPriceTable } from './components/NamedPriceTable';

/** One of the service's price tables; coke makers' adjustments have a route of their own. */
export default class PriceTablePage extends BasePage {
  private readonly isCoke = this.routeName === 'OtherTablePage';
  private readonly params = { ...(this.isCoke && { pName: COKE_TABLE }), ...getParams(this) };

  protected logsPageView(): boolean {
    return false;
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.pName, barBGColor: 'white', showBarBorderBottomLine: true }}>
        <NamedPriceTable {...this.params} isCoke={this.isCoke} />
      </ScreenFrame>
    );
  }
}
