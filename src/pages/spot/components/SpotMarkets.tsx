import { Component, createRef, type ReactNode } from 'react';

import { DropdownMenu, type DropdownMenuHandle } from '@/components/filters/DropdownMenu';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { SpotQuoteRowView } from '@/components/quote/SpotQuoteRowView';
import type { FetchPage } from '@/services/http/paging';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import type { FilterColumn, MarketListRow, QuoteMarketRow } from '@/services/quotes/markets';
import { openQuoteAd } from '@/services/quotes/openQuoteAd';
import { QuoteUtils } from '@/services/quotes/QuoteUtils';

import type { MarketFilter } from '../channels';
import { hasPriceMap, PriceMapButton } from './PriceMapButton';

type Props = {
  channelId: number;
  /** Varieties first, then areas. */
  columns: readonly FilterColumn[];
  /** What the first list is filtered by; the columns show it as chosen where they have it. */
  filter?: MarketFilter;
  look?: 'tab' | 'plain';
  onOpen(row: QuoteMarketRow, filter?: MarketFilter): void;
  /** Learns of each list that arrives, without the ads. */
  onArrive(rows: QuoteMarketRow[], filter?: MarketFilter): void;
  /** Learns of each area that is chosen. */
  onArea?(name: string): void;
};

type State = { menuIsOpen: boolean };

const AREAS = 1;

/** The markets of one channel under their filters, with ads among them and the way to the price map. */
export class SpotMarkets extends Component<Props, State> {
  state: State = { menuIsOpen: false };

  private readonly menu = createRef<DropdownMenuHandle>();
  private readonly list = createRef<ListHandle<MarketListRow>>();
  private readonly requests = new ScreenRequests();
  private filter = this.props.filter;

  componentWillUnmount(): void {
    this.requests.close();
  }

  /** For a reload that the reader hasn't asked for. */
  reload(): void {
    this.list.current?.refresh({ isUnasked: true });
  }

  closeMenu(): void {
    this.menu.current?.closeImmediately();
  }

  /** Chooses an area by its name; nothing happens when the channel does not have it. */
  readonly chooseArea = (name?: string | null): void => {
    const area = this.props.columns[AREAS]?.values.findIndex(({ text }) => text === name) ?? -1;
    if (area >= 0) this.menu.current?.setActivityIndex(AREAS, area);
  };

  /** Shows all markets of an area, whatever was chosen before. */
  showArea(name: string): void {
    if (!this.props.columns[AREAS]?.values.some(({ text }) => text === name)) return;
    this.menu.current?.resetSelectIndex();
    this.filter = undefined;
    this.chooseArea(name);
  }

  private readonly choose = (column: number, entry: number): void => {
    const { name, values } = this.props.columns[column];
    this.filter = { ...this.filter, [name]: values[entry].id };
    if (column === AREAS) this.props.onArea?.(values[entry].text);
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  private readonly fetch: FetchPage = (_page, deliver, fail, options) => {
    const { channelId, onArrive } = this.props;
    const { filter } = this;
    this.requests.loadList<QuoteMarketRow>(
      'quote/queryQuote.do',
      { id: channelId, ...(filter && { filter }) },
      (rows) => {
        deliver(QuoteUtils.handleAd(rows, channelId));
        if (!options?.isUnasked) onArrive(rows, filter);
      },
      { background: true, failed: fail },
    );
  };

  private readonly open = (row: QuoteMarketRow): void => this.props.onOpen(row, this.filter);

  private chosenEntries(): number[] {
    const { columns, filter } = this.props;
    return columns.map(({ name, values }) =>
      Math.max(0, values.findIndex(({ id }) => String(id) === String(filter?.[name]))),
    );
  }

  render(): ReactNode {
    const { channelId, columns, look } = this.props;
    return (
      <DropdownMenu
        ref={this.menu}
        data={columns}
        chosen={this.chosenEntries()}
        bgColor="white"
        tintColor="#454545"
        selectItemColor="red"
        iconSize={16}
        handler={this.choose}
        menuOpen={() => this.setState({ menuIsOpen: true })}
        menuClose={() => this.setState({ menuIsOpen: false })}
      >
        <ListView<MarketListRow>
          ref={this.list}
          pagination={false}
          separatorMarginLeft={0}
          onFetch={this.fetch}
          renderItem={(row) => (
            <SpotQuoteRowView data={row} look={look} onClick={this.open} adOnPress={openQuoteAd} />
          )}
        />
        {hasPriceMap(channelId) && (
          <PriceMapButton channelId={channelId} isHidden={this.state.menuIsOpen} onArea={this.chooseArea} />
        )}
      </DropdownMenu>
    );
  }
}
