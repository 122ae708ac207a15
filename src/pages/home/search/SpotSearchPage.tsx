/*
 * Supplies the price side of a search: the request, the row and the way to its detail screen.
 * Opening a row needs the user's channels, which the base class loads into the state.
 */
import type { ReactNode } from 'react';

import { SpotQuoteRowView } from '@/components/quote/SpotQuoteRowView';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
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

  /**
   * The channels can't be null here: the list is drawn only once they are there, and a reply
   * without an entry in show is not accepted, so showData[0] exists as well.
   */
  protected readonly open = (row: QuoteMarketRow): void => {
    const { pid, pName } = this.params;
    const { show: showData, more: moreData, roleName } = this.state.channels!;
    // With pid 12 and a pName, 12 serves both uses below. With pid alone, guessVid gets
    // UNKNOWN_CHANNEL and the detail screen the first shown channel.
    const opener = pid && pName ? pid : undefined;
    // No result tells its channel. The user's first one serves for its table, but it is not what he lacks.
    const guessVid = { id: opener ?? UNKNOWN_CHANNEL };
    whenAllowed({ right: row.hasRight, offer: { data: { moreData, showData, roleName, guessVid } } }, () =>
      this.navigateWithHorizontal('SpotDetailPage', { data: marketParams(row, opener ?? showData![0].id) }),
    );
  };

  protected renderRow(row: QuoteMarketRow): ReactNode {
    return <SpotQuoteRowView data={row} look="search" onClick={this.open} adOnPress={openQuoteAd} />;
  }
}
