import { type ComponentType, createRef, type ReactElement, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { NewsItem } from '@/components/feed/pressRow';
import { ListFooterView } from '@/components/list/ListFooterView';
import { RefreshScrollView } from '@/components/list/RefreshScrollView';
import { RecordView } from '@/components/status/ErrorBoundary';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { ReloadView } from '@/components/status/ReloadView';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { afterPicture } from '@/native/drawing/afterPicture';
import type { PullScrollViewProps } from '@/native/scrolling/PullScrollView';
import { listOf } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import { getCurrentDate } from '@/services/values/dates';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ClosedRows } from './ClosedRows';
import { FEED_ACTION, feedFields, feedPage } from './feedRequest';
import { FeedSkeleton } from './FeedSkeleton';

/** What the home tab gives each of its channels. */
export type ChannelProps = ScreenProps & {
  pid: number;
  /** The user's channels and role; some screens need them to sell others. */
  showData?: unknown;
  moreData?: unknown;
  roleName?: string | null;
  /** A title over the rows. */
  boxTag?: string;
};

export type FeedState<Row> = TabModuleState & {
  /** The rows of all pages so far; null until there are any to show. */
  rows: Row[] | null;
  refreshing: boolean;
  loadMoreError: boolean;
  noMore: boolean;
  allWidth: number;
};

/** The page to be shown, and the first one that others have moved up to since, where rows were closed. */
type Question = { page: number; movedFrom: number; fields: object; isSilent: boolean };

/**
 * A channel whose reply brings the parts of its header together with a page of its feed. Subclasses
 * take the header from `received` and draw it and the rows.
 */
export abstract class FeedModule<
  Reply,
  Row extends Pick<NewsItem, 'id' | 'type'>,
  State extends FeedState<Row> = FeedState<Row>,
> extends TabModuleBase<ChannelProps, State> {
  protected pid = this.props.pid;
  protected requestCount = 0;
  /** What the first page was asked with; the others ask for the same. */
  private firstFields: object | null = null;
  private readonly list = createRef<FlatList<Row>>();
  /** When the first page came, or was taken from the store. */
  private day = getCurrentDate();
  /** The last page whose rows are shown. */
  protected page = 0;
  /** The page asked for last. */
  private wanted = 1;
  private isUnderWay = false;
  /** Whether the page asked for last came while the reader was elsewhere. */
  private wasMissed = false;
  private readonly closed = new ClosedRows<Row>();

  /** What the channel asks for beside the page, the place and the user. */
  protected abstract requestFields(): object | Promise<object>;
  /** What later pages tell anew. */
  protected laterFields(): object | Promise<object> {
    return {};
  }
  /** The rows of a page; without any list the first page counts as not there yet. */
  protected abstract rowsOf(reply: Reply): Row[] | null;
  protected abstract received(reply: Reply, page: number, fields: object): void;
  protected abstract renderHeader(): ReactElement;
  protected abstract renderRow(row: Row, index: number): ReactElement;
  /** Whether nothing comes after a page with so many rows. */
  protected endsWith(count: number): boolean {
    return count === 0;
  }
  /** Whether a reload shows the same sign as pulling the list. */
  protected showsReload(): boolean {
    return false;
  }
  /** How many rows are drawn together with the header; the others follow at once. */
  protected readonly firstRows: number = 5;
  protected readonly separator: ComponentType | null = Separator;
  protected readonly ground: string = 'white';
  /** Puts something around the list. */
  protected surround(list: ReactElement): ReactNode {
    return list;
  }
  /** Lies over the list. */
  protected renderOverlay(): ReactNode {
    return null;
  }

  protected static startState<Row>(rows: Row[] | null): FeedState<Row> {
    const allWidth = globals.__ScreenWidth__;
    return { rows, refreshing: false, loadMoreError: false, noMore: false, allWidth };
  }

  protected moduleDidMount(): void {
    const follow = () => this.setState({ allWidth: globals.__ScreenWidth__ } as State);
    this.own(events.on(__SYS_WIDTH_UPDATE__, follow));
    // A stored page is to be seen first.
    if (this.state.rows) {
      this.isLoading = true;
      this.own(afterPicture(() => this._onRefresh()));
    } else {
      this._onRefresh();
    }
  }

  onEnter(): void {
    super.onEnter();
    if (this.wasMissed && !this.isUnderWay) void this.requestData(this.wanted);
  }

  protected _onRefresh(): void {
    void this.requestData(1);
  }

  /** Takes the rows away, which answer another question, and leaves the reader where the choice stands. */
  protected loadAnew(): void {
    this.page = 0;
    this.setState(({ rows }) => ({ rows: rows && [], noMore: false }) as unknown as State);
    this._onRefresh();
  }

  protected scrollToTop(): void {
    this.list.current?.scrollToOffset({ offset: 0, animated: false });
  }

  protected get isOfEarlierDay(): boolean {
    return this.day !== getCurrentDate();
  }

  private readonly retry = (): void => void this.requestData(this.wanted);

  private async requestData(page: number): Promise<void> {
    const isSilent = unasked.isNow();
    this.requestCount++;
    this.wanted = page;
    this.isUnderWay = true;
    this.wasMissed = false;
    this.isLoading = page === 1;
    this.setState({ refreshing: page === 1 && !isSilent, loadMoreError: false } as State);
    const fields =
      page > 1 && this.firstFields
        ? { ...this.firstFields, ...(await this.laterFields()) }
        : await feedFields(this.requestFields());
    const movedFrom = await this.closed.takeMoved(page);
    if (page === this.wanted) this.readOn({ page, movedFrom, fields, isSilent }, Math.min(page, movedFrom));
  }

  /** Asks for one page after another. Those before the last one are on show already, but for the rows in `moved`. */
  private readOn(question: Question, next: number, moved: Row[] = []): void {
    const { page, fields, isSilent } = question;
    const take = (reply: Reply) => {
      if (next === page) {
        this.changeState(question, reply, moved);
        return;
      }
      const shown = [...(this.state.rows ?? []), ...moved];
      this.readOn(question, next + 1, [...moved, ...this.closed.newIn(this.rowsOf(reply), shown)]);
    };
    this.requests.load<Reply>(
      FEED_ACTION,
      feedPage(this.pid, next, fields),
      take,
      { failed: () => this.changeState(question, null), background: true, isSilent },
    );
  }

  /** Brings what stands over the rows up to date, and leaves the reader where he is. */
  protected async renewHeader(shown: () => void, failed?: () => void): Promise<void> {
    const isSilent = unasked.isNow();
    const fields = feedPage(this.pid, 1, await feedFields(this.requestFields()));
    const take = (reply: Reply) => {
      if (reply) this.received(reply, 1, fields);
      shown();
    };
    this.requests.load<Reply>(FEED_ACTION, fields, take, { background: true, slot: 'header', failed, isSilent });
  }

  private changeState({ page, movedFrom, fields, isSilent }: Question, reply: Reply | null, moved: Row[] = []): void {
    this.isUnderWay = this.isLoading = false;
    if (reply) this.received(reply, page, fields);
    if (reply && this.isVisible) {
      if (page === 1) this.firstFields = fields;
      this.showPage(page, this.rowsOf(reply), moved);
      return;
    }
    this.closed.readAgainFrom(movedFrom);
    this.wasMissed = !this.isVisible;
    // What is of an earlier day would pass for today's.
    const isOld = page === 1 && this.isOfEarlierDay;
    // Under rows that nobody wanted anew, trying again leads on.
    if (isSilent && !isOld && this.isVisible && this.state.rows?.length) this.wanted = this.page + 1;
    this.setState({ refreshing: false, loadMoreError: this.isVisible, ...(isOld && { rows: null }) } as State);
  }

  private showPage(page: number, received: Row[] | null, moved: Row[]): void {
    // One page in the place of several would leave the reader at its end.
    if (page < this.page) this.scrollToTop();
    this.page = page;
    if (page === 1) {
      this.isLoaded = received !== null;
      this.day = getCurrentDate();
    }
    const rows = received && listOf<Row>(received);
    this.setState(({ rows: before }) => {
      const all = page === 1 ? rows : [...(before ?? []), ...moved, ...(rows ?? [])];
      return { rows: all, noMore: this.endsWith(received?.length ?? 0), refreshing: false } as unknown as State;
    });
  }

  /** Takes a row out, which the server leaves out from then on; `deleted` settles once it has answered. */
  protected hide(closed: Row, deleted?: Promise<unknown>): void {
    this.closed.add(closed, this.page, deleted);
    this.setState(({ rows }) => ({ rows: rows?.filter((row) => row !== closed) ?? null }) as State);
  }

  private readonly _onEndReached = (): void => {
    const { noMore, loadMoreError } = this.state;
    if (!this.isUnderWay && !noMore && !loadMoreError) void this.requestData(this.page + 1);
  };

  private readonly createScrollView = (props: PullScrollViewProps) => (
    <RefreshScrollView
      {...props}
      refreshing={this.state.refreshing && this.showsReload()}
      onRefresh={() => this._onRefresh()}
    />
  );

  private readonly renderItem = ({ item, index }: { item: Row; index: number }) => (
    <RecordView record={item} render={() => this.renderRow(item, index)} />
  );

  private createFooter(): ReactElement {
    const { refreshing, loadMoreError, noMore } = this.state;
    return <ListFooterView isVisible={!refreshing} {...{ loadMoreError, noMore }} reloadAction={this.retry} />;
  }

  /** Holds the place of the rows, so that the header stays where it is. */
  private createRowsToCome(): ReactElement {
    return (
      <View style={{ height: globals.__ScreenHeight__ }}>
        <View style={styles.toCome}>
          {this.state.loadMoreError ? <LoadFailedView onRetry={this.retry} /> : <ListFooterView isVisible loadingMore />}
        </View>
      </View>
    );
  }

  render(): ReactNode {
    const { rows, loadMoreError, noMore, allWidth } = this.state;
    if (!rows) {
      if (!loadMoreError) return <FeedSkeleton width={allWidth} />;
      return <ReloadView isVisible reloadAction={this.retry} customStyle={styles.reload} />;
    }
    const list = (
      <FlatList
        ref={this.list}
        data={rows}
        extraData={this.state}
        keyExtractor={keyOf}
        renderItem={this.renderItem}
        renderScrollComponent={this.createScrollView}
        ItemSeparatorComponent={this.separator}
        ListHeaderComponent={this.renderHeader()}
        ListFooterComponent={rows.length || noMore ? this.createFooter() : this.createRowsToCome()}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.1}
        onEndReached={this._onEndReached}
        initialNumToRender={this.firstRows}
        maxToRenderPerBatch={5}
        windowSize={5}
      />
    );
    return (
      <View style={[styles.page, { backgroundColor: this.ground }]}>
        {this.surround(list)}
        {this.renderOverlay()}
      </View>
    );
  }
}

const keyOf = (_row: unknown, index: number) => String(index);

function Separator() {
  return <View style={styles.separator} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: 1, marginHorizontal: 10, backgroundColor: '#F4F4F4' },
  reload: { top: 0 },
  toCome: { height: 240 },
});
