/*
 * Shows the series of one group in a grid, with the query taken from the navigation parameters,
 * and opens a card's history directly when it is pressed.
 */
import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';
import { historyOf, openHistory } from '@/services/quotes/openHistory';

import { DataGrid } from './components/DataGrid';

type Params = { title?: string; mvnId?: number | string; hasChild?: boolean; all?: boolean; pattern?: number | string };

/** All series of a recommended group. */
export default class ReferralsListPage extends BasePage {
  private readonly params: Params = getParams(this);

  render(): ReactNode {
    // The parameter `mvnId` goes out as `mvnIds`, the name used in the query. Flags that were not
    // given are sent as false and not left out.
    const { title, mvnId: mvnIds, hasChild = false, all = false, pattern } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title }}>
        <DataGrid query={{ all, hasChild, mvnIds, pattern }} onPress={(card) => openHistory(historyOf(card))} />
      </ScreenFrame>
    );
  }
}
