import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DropdownLinkMenu, type DropdownLinkMenuHandle } from '@/components/filters/DropdownLinkMenu';
import type { FilterColumn as MenuColumn } from '@/components/filters/AuctionDropdownMenu';
import { SearchField } from '@/components/filters/SearchField';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { LoadingView } from '@/components/status/LoadingView';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { FetchPage } from '@/services/http/paging';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { whenAllowed } from '@/services/account/whenAllowed';
import type { FilterColumn, QuoteMarketRow } from '@/services/quotes/markets';
import { openHistory } from '@/services/quotes/openHistory';
import { isHidden, type QuoteRow } from '@/services/quotes/quote';
import { toggleQuote } from '@/services/quotes/toggleQuote';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { SubscribedRow } from './SubscribedRow';
import { SubscriptionGroup } from './SubscriptionGroup';
import {
  choose,
  filterColumns,
  pricesIn,
  type QuoteKind,
  soundKinds,
  type SubscribedPrices,
  type SubscriptionFilter,
  type SubscriptionNavigation,
} from './subscriptions';

/** The tabs: everything that can be subscribed to, and what the user has subscribed to. */
export const ALL_QUOTES = 0;
export const OWN_QUOTES = 1;

/** One tab of the subscriptions, with the filters that it begins with. */
export type SubscriptionTab = { id: number; text: string; quoteList: FilterColumn[] };

type Props = ScreenProps & {
  /** The tab's id and its place among the others. */
  pid: number;
  index: number;
  showData: readonly SubscriptionTab[];
  /** The kinds with the filters that belong to each. */
  dropShow: readonly QuoteKind[];
};

type State = TabModuleState & {
  searchText: string;
  /** A subscription is being changed. */
  isSaving: boolean;
};

const LONGEST_SEARCH = 30;

/** The prices of a tab under their filters; a star subscribes to a price, or ends that. */
export class QuoteSubscribeModule extends TabModuleBase<Props, State> {
  protected readonly moduleName = 'QuoteSubscribeModule';
  protected readonly pid = this.props.pid;
  private readonly isOwn = this.pid === OWN_QUOTES;
  private readonly columns = this.props.showData[this.props.index].quoteList;
  private readonly menu = createRef<DropdownLinkMenuHandle>();
  private readonly list = createRef<ListHandle>();
  /** Stays the same for all pages of a list, whatever is typed meanwhile. */
  private filter: SubscriptionFilter = { search: '' };
  /** What the user follows prices of; only known for the first list. */
  private ownKinds: QuoteKind[] = [];

  state: State = { searchText: '', isSaving: false };

  protected moduleDidMount(): void {
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    if (this.isOwn) this.loadOwnKinds();
  }

  onLeave(): void {
    super.onLeave();
    this.menu.current?.closeImmediately();
  }

  /** The user's own prices have fewer kinds and areas to choose from. */
  private loadOwnKinds(): void {
    this.requests.load<SubscriptionNavigation | null>(
      'quote/corpSubscribesNav.do',
      null,
      (reply) => {
        const kinds = soundKinds(reply);
        this.ownKinds = kinds;
        this.menu.current?.resetInitData(filterColumns(kinds, kinds[0]), kinds);
        this.menu.current?.resetSelectIndex();
        // What was chosen meanwhile stood in the columns that are gone.
        if (Object.keys(this.filter).length > 1) this.loadAnew({ search: this.filter.search });
      },
      { background: true, accepts: (reply) => soundKinds(reply).length > 0 },
    );
  }

  private readonly loadAnew = (filter = this.filter): void => {
    this.filter = { ...filter };
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  private readonly choose = (columns: readonly MenuColumn[], column: number, entry: number): void => {
    const { name, values } = columns[column] as FilterColumn;
    this.loadAnew(choose(this.filter, column, name, values[entry]));
  };

  private kindOnShow(): number | string | undefined {
    return this.filter.id ?? this.columns[0].values[0]?.id;
  }

  private readonly fetch: FetchPage = (page, deliver, fail) => {
    const { searchText: search } = this.state;
    if (page === 1 && search !== this.filter.search) this.filter = { ...this.filter, search };
    const { filter } = this;
    const request = { page, pageSize: globals.__SYS_PAGE_SIZE__, filter };
    const options = { background: true, failed: fail };

    if (this.isOwn) {
      // Prices of other kinds may have been followed since the first list.
      if (page === 1) this.ownKinds = [];
      const takePrices = (reply: SubscribedPrices | null) => deliver(pricesIn(reply));
      this.requests.load('quote/corpSubscribesData.do', { ...request, id: filter.id ?? 0 }, takePrices, options);
    } else {
      this.requests.load('applets/queryQuote.do', { ...request, id: this.kindOnShow(), hasPush: false }, (rows) => deliver(rows), options);
    }
  };

  /** Subscribes to a price with its messages, or ends both. */
  private readonly turnStar = (product: number | string): void =>
    toggleQuote(product, { isConfig: this.isOwn }, () => {}, {
      setBusy: (isSaving) => this.setState({ isSaving }),
      done: () => this.list.current?.refresh(),
    });

  private readonly openGroup = (group: QuoteMarketRow): void =>
    whenAllowed({ right: group.hasRight, offer: { channel: this.kindOnShow() ?? UNKNOWN_CHANNEL } }, () => {
      const data = { ...group, pid: 0, isDuvavav: false, isFeizhi: false };
      HttpUtils.navigate('SubscribeDetailPage', { data });
    });

  /** A price doesn't tell its kind: it is known once one was chosen, or where the user follows no other. */
  private readonly openPrice = (row: QuoteRow): void => {
    const [kind, another] = this.ownKinds.flatMap(({ id }) => id || []);
    const channel = this.filter.id || (!another && kind) || UNKNOWN_CHANNEL;
    openHistory(row, { id: 0 }, { right: !isHidden(row.price), offer: { channel } });
  };

  private readonly renderRow = (row: QuoteMarketRow | QuoteRow): ReactNode =>
    this.isOwn ? (
      <SubscribedRow row={row as QuoteRow} onPress={this.openPrice} onStar={this.turnStar} />
    ) : (
      <SubscriptionGroup group={row as QuoteMarketRow} onPress={this.openGroup} onStar={this.turnStar} />
    );

  render(): ReactNode {
    const { searchText, isSaving } = this.state;
    return (
      <View style={styles.module}>
        <View style={styles.search}>
          <SearchField
            value={searchText}
            placeholder="输入关键词汇搜索"
            maxLength={LONGEST_SEARCH}
            iconStays
            color="#333333"
            placeholderColor="#999999"
            onChangeText={(text) => this.setState({ searchText: text })}
            onSubmit={() => this.loadAnew()}
            onClear={() => this.setState({ searchText: '' }, () => this.loadAnew())}
          />
        </View>
        <DropdownLinkMenu
          ref={this.menu}
          data={this.columns}
          dropShow={this.props.dropShow}
          bgColor="white"
          tintColor="#454545"
          selectItemColor="red"
          iconSize={16}
          handler={this.choose}
        >
          <ListView
            ref={this.list}
            separatorMarginLeft={0}
            onFetch={this.fetch}
            renderItem={this.renderRow}
          />
        </DropdownLinkMenu>
        <LoadingView isVisible={isSaving} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  module: { flex: 1, backgroundColor: 'white' },
  search: {
    height: 36,
    marginHorizontal: 12,
    marginVertical: 8,
    paddingLeft: 12,
    borderRadius: 18,
    backgroundColor: '#F2F3F5',
  },
});
