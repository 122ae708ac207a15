import type { ReactNode } from 'react';

import { SpotQuoteRowView } from '@/components/quote/SpotQuoteRowView';
import { whenAllowed } from '@/services/account/whenAllowed';
import { marketParams, type QuoteMarketRow } from '@/services/quotes/markets';
import { openQuoteAd } from '@/services/quotes/openQuoteAd';

import { SearchResults } from './SearchResults';

/** The markets whose prices a search finds. */
export default class SpotSearchPage extends SearchResults<QuoteMarketRow> {
  protected readonly action = 'applets/queryQuote.do';
  protected readonly background = 'white';

  protected fields() {
    return { filter: { search: this.keyword } };
  }

  /** The channel that the results are tied to: the user's first, or that of the opener. */
  private channelId(): number {
    const { pid, pName } = this.params;
    return pid && pName ? pid : this.state.channels!.show![0].id;
  }

  protected readonly open = (row: QuoteMarketRow): void => {
    const id = this.channelId();
    const { show: showData, more: moreData, roleName } = this.state.channels!;
    whenAllowed({ right: row.hasRight, offer: { data: { moreData, showData, roleName, guessVid: { id } } } }, () =>
      this.navigateWithHorizontal('SpotDetailPage', { data: marketParams(row, id) }),
    );
  };

  protected renderRow(row: QuoteMarketRow): ReactNode {
    return <SpotQuoteRowView data={row} look="search" onClick={this.open} adOnPress={openQuoteAd} />;
  }
}
