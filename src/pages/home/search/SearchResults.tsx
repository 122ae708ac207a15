import { createRef, type ReactNode } from 'react';

import { type FetchPage, type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { listOf } from '@/services/http/paging';
import type { ChannelNavigation } from '@/services/quotes/markets';
import { ReloadFlag } from '@/services/state/ReloadFlag';
import { SelfOpening } from '@/services/state/SelfOpening';
import { getParams } from '@/services/links/navigation';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { SearchParams } from './search';
import { SearchTitle } from './SearchTitle';

type ResultsProps = ScreenProps & {
  /** Stands on a tab of a screen with a bar of its own. */
  isHidden?: boolean;
  /** Whether that tab is the shown one. */
  isInView?(): boolean;
};

type State = {
  /** The list waits for the user's quote channels. */
  channels: ChannelNavigation | null;
};

/** What one search text finds, under a bar that leads to the next search; each kind of result extends it. */
export abstract class SearchResults<
  Row extends { id: number | string },
  More extends object = object,
> extends BasePage<ResultsProps, State & More> {
  protected readonly params: SearchParams = getParams(this);
  protected readonly keyword = String(this.params.keyword ?? '');
  private readonly list = createRef<ListHandle<Row>>();
  private readonly single = new SelfOpening();
  /** The ids on each page, as it last came. */
  private readonly pageIds: string[] = [];
  private readonly channelsChanged = new ReloadFlag('spotDidUpdateNavigationData');

  state = { channels: null } as State & More;

  protected abstract readonly action: string;
  protected abstract readonly background: string;
  /** What the request names beside the page. */
  protected abstract fields(): Record<string, unknown>;
  protected abstract renderRow(row: Row): ReactNode;
  protected abstract open(row: Row): void;
  /** What the next search is opened with. */
  protected nextSearch(): SearchParams {
    return { type: this.params.type };
  }

  protected screenDidMount(): void {
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    this.queryNavigationData();
  }

  protected userDidChange(shown: () => void): void {
    this.channelsChanged.take();
    this.queryNavigationData(shown);
  }

  protected componentDidFocus(): void {
    if (this.channelsChanged.take()) this.queryNavigationData();
  }

  private queryNavigationData(renewed?: () => void): void {
    const isShown = Boolean(this.state.channels);
    this.requests.load<ChannelNavigation>(
      'quote/navigation.do',
      null,
      (channels) => {
        this.setState({ channels: { ...channels, show: listOf(channels.show) } } as State & More);
        // After a login the list has begun anew by itself.
        if (renewed) renewed();
        else if (isShown) this.list.current?.refresh();
      },
      { accepts: (reply) => listOf(reply?.show).length > 0, keepsContent: isShown },
    );
  }

  /** A single result opens by itself. */
  private readonly onRefresh: FetchPage = (page, deliver, fail, options) => {
    const take = (reply: unknown) => {
      const rows = listOf<Row>(reply);
      this.pageIds[page] = rows.map(({ id }) => id).join();
      if (rows.length > 0 && this.pageIds[page] === this.pageIds[page - 1]) {
        // A server that doesn't count pages would send the same for ever.
        deliver([], { allLoaded: true });
        return;
      }
      deliver(rows);
      if (options?.isPulled) this.single.forget();
      if (rows.length === 1 && !options?.isUnasked && this.isInView()) {
        this.single.take(String(rows[0].id), () => this.open(rows[0]));
      }
    };
    this.requests.pages(this.action, this.fields())(page, take, fail, options);
  };

  private isInView(): boolean {
    return this.props.navigation.isFocused() && this.props.isInView?.() !== false;
  }

  private readonly toSearch = (): void => this.replaceWithHorizontal('AuctionSearchPage', this.nextSearch());

  render(): ReactNode {
    const bar = {
      barBGColor: globals.__NAV_TWO_BG_COLOR__,
      wideTitle: true,
      titleView: <SearchTitle text={this.keyword} onPress={this.toSearch} />,
    };
    return (
      <ScreenFrame screen={this} bar={this.props.isHidden ? <></> : bar} style={{ backgroundColor: this.background }}>
        {this.state.channels && (
          <ListView<Row>
            ref={this.list}
            separatorMarginLeft={0}
            onFetch={this.onRefresh}
            renderItem={(row) => this.renderRow(row)}
          />
        )}
      </ScreenFrame>
    );
  }
}
