/*
 * Shows the series of one group as a grid of cards and opens a card's history once the user may
 * see it. The grid passes its reply to `pick`, which leaves the cards on the instance; a press
 * leads to `open`, which looks the card up there again by `pid` after any login.
 */
import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { whenAllowed } from '@/services/account/whenAllowed';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import type { ChannelLists, DataSeries } from '@/services/quotes/dataSeries';
import { historyOf, openHistory } from '@/services/quotes/openHistory';

import { DataGrid } from './components/DataGrid';
import type { DataGroup } from './dataGroup';

type Params = ChannelLists & { title?: string; mvnId?: number | string };

/** All series of a group on a product's channel; who may not open them is offered the membership. */
export default class ProductDataListPage extends BasePage {
  private readonly params: Params = getParams(this);
  private cards: DataSeries[] = [];

  /**
   * Only the first group of the reply is used. The cards go into a plain field, not the state,
   * because drawing relies on the returned list and only `open` reads the field.
   */
  private readonly pick = (groups: unknown): DataSeries[] => {
    this.cards = listOf<DataSeries>(listOf<DataGroup>(groups)[0]?.list);
    return this.cards;
  };

  private readonly open = (card: DataSeries): void => {
    const { moreData, showData, roleName, guessVid } = this.params;
    // After a login its figure and the right to it have come anew.
    const present = () => this.cards.find(({ pid }) => pid === card.pid) ?? card;
    const offer = { data: { moreData, showData, roleName, guessVid }, declineFirst: true };
    // `right` and the action are both functions, so each calls `present()` when it runs and not at
    // the press. If the `pid` is no longer in the list, the pressed card is used.
    whenAllowed({ needsLogin: true, right: () => present().role, screen: this, offer }, () =>
      openHistory(historyOf(present())),
    );
  };

  render(): ReactNode {
    const { title, mvnId } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title }}>
        <DataGrid query={{ mvnIds: mvnId }} pick={this.pick} onPress={this.open} />
      </ScreenFrame>
    );
  }
}
