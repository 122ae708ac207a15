/*
 * Connects one channel's market list to the tab around it and to the detail page. SpotMarkets
 * loads and filters the rows; it reports a tap to openTapped and an arrived list to openFirst, and
 * both end in open, which checks login and right before it navigates. In the other direction the
 * view drives the list through a ref, to reload it, to close its menu or to choose an area. That
 * ref is null until the list is mounted, hence the optional calls.
 */
import { createRef, type ReactNode } from 'react';

import { TabModuleBase } from '@/components/tabs/TabModuleBase';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { whenAllowed } from '@/services/account/whenAllowed';
import { marketParams, type QuoteChannel, type QuoteMarketRow } from '@/services/quotes/markets';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { SelfOpening } from '@/services/state/SelfOpening';
import { __DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { areaFilter, type MarketFilter } from '../channels';
import { SpotMarkets } from './SpotMarkets';

type Props = ScreenProps & {
  channel: QuoteChannel;
  /** An area of the scrap-steel map; only that channel takes it. */
  indexArea?: string;
  onEnter(id: QuoteChannel['id']): void;
  /** An area of scrap steel was chosen. */
  onArea(name: string): void;
};

/** One channel of the quotes tab. */
export class SpotChannelView extends TabModuleBase<Props> {
  protected readonly moduleName = 'SpotChannelView';
  protected pid = this.props.channel.id;
  /** The list loads by itself when it is first shown. */
  protected isLoaded = true;

  private readonly markets = createRef<SpotMarkets>();
  private readonly isScrapSteel = this.props.channel.id === SCRAP_STEEL;
  /**
   * Reads isScrapSteel, so it must stay below that field: initialisers run in order. It is worked
   * out once per instance, and a later indexArea does not change it; later areas come through
   * reloadFor.
   */
  private readonly filter = this.isScrapSteel ? areaFilter(this.props.channel, this.props.indexArea) : undefined;

  protected moduleDidMount(): void {
    // The handler is an arrow field, so it keeps its this when the event calls it.
    this.own(events.on(__DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__, this.reloadFor));
  }

  /**
   * SpotMarkets marks this reload as unasked and then skips onArrive, so a refresh from here does
   * not make a market open by itself.
   */
  protected _onRefresh(): void {
    this.markets.current?.reload();
  }

  onEnter(): void {
    super.onEnter();
    this.props.onEnter(this.props.channel.id);
  }

  onLeave(): void {
    super.onLeave();
    this.markets.current?.closeMenu();
  }

  /**
   * The area is optional in the event. Without one, or in another channel, the list is just
   * reloaded with its present filter.
   */
  private readonly reloadFor = (area?: string | null): void => {
    this._onRefresh();
    if (area && this.isScrapSteel) this.markets.current?.showArea(area);
  };

  /** A login can replace this view, so a visitor's market is asked for anew by itself. */
  private readonly openTapped = (row: QuoteMarketRow, filter?: MarketFilter): void => {
    const { channel, navigation } = this.props;
    const goOn = (reply: unknown, error: unknown) => {
      tellConnectionLost(error);
      // The fresh row is used because its hasRight may differ after the login; a market that is no
      // longer in the reply opens nothing.
      const present = listOf<QuoteMarketRow>(reply).find(({ id }) => id === row.id);
      // The reply comes later, and by then the reader may have gone to another tab or screen.
      if (present && this.isVisible && navigation.isFocused()) this.open(present, filter);
    };
    // A known user goes straight to open even without the right, since open makes that check
    // itself.
    if (row.hasRight || globals.userInfo) this.open(row, filter);
    else
      whenAllowed({ needsLogin: true }, () =>
        HttpUtils.post('quote/queryQuote.do', { id: channel.id, ...(filter && { filter }) }, goOn),
      );
  };

  private readonly open = (row: QuoteMarketRow, filter?: MarketFilter): void => {
    const { channel } = this.props;
    // The first column holds the varieties, and its name is the key of the chosen one in the
    // filter. With a column named 'variety' and a filter of { variety: 5 }, varietyId becomes 5.
    const varieties = channel.quoteList?.[0]?.name ?? '';
    const offer = { route: 'NewPurchasePage', channel: channel.id } as const;
    whenAllowed({ needsLogin: true, right: row.hasRight, offer }, () => {
      const data = { ...marketParams(row, channel.id), varietyId: filter?.[varieties] };
      HttpUtils.navigate('SpotDetailPage', { data });
    });
  };

  private readonly first = new SelfOpening();

  /** A single market opens by itself, and so does the way to the right when the first one lacks it. */
  private readonly openFirst = (rows: QuoteMarketRow[], filter?: MarketFilter): void => {
    const isInView = this.isVisible && this.props.navigation.isFocused();
    if (!isInView) return;
    const [first] = rows;
    // An empty list gives no key. One row gives a key whatever its right; several rows do so when
    // the first lacks it.
    const opens = rows.length === 1 || (first && !first.hasRight);
    // The right is part of the key, so '5 false' becomes '5 true' once it is gained and counts as
    // a different opening.
    this.first.take(opens ? `${first.id} ${first.hasRight}` : undefined, () => this.open(first, filter));
  };

  render(): ReactNode {
    const { channel } = this.props;
    return (
      <SpotMarkets
        ref={this.markets}
        channelId={channel.id}
        columns={channel.quoteList ?? []}
        filter={this.filter}
        look="tab"
        onOpen={this.openTapped}
        onArrive={this.openFirst}
        onArea={this.isScrapSteel ? this.props.onArea : undefined}
      />
    );
  }
}
