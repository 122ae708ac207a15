import { Component, type ContextType, createRef, type ReactElement, type ReactNode } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from 'react-native';

import { UserWatchContext } from '@/components/screen/UserWatchContext';
import { ListCell } from '@/native/scrolling/ListCell';
import { PullScrollView, type PullScrollViewProps } from '@/native/scrolling/PullScrollView';
import type { RefreshOptions } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import { globals } from '@/base/globals';

import type { ListHandle, PagedListProps } from './pagedList';
import { PagedRow } from './PagedRow';
import { PaginationStatus, Paging } from './paging';
import { renderPullHeader } from './PullHeader';
import { RowSeeker } from './RowSeeker';

const END_DEBOUNCE_MS = 500;

type State = { draws: number; height: number };

/** The list behind all paged lists: it turns the state of its pages into rows, footers and requests. */
export class PagedListCore<Row> extends Component<PagedListProps<Row>, State> implements ListHandle<Row> {
  static contextType = UserWatchContext;

  state: State = { draws: 0, height: 0 };

  private readonly list = createRef<FlatList<Row>>();
  private readonly seeker = new RowSeeker(this.list, () =>
    Math.ceil(this.paging.shown.length / (this.props.numColumns ?? 1)),
  );
  private readonly paging: Paging<Row>;
  private atEnd = false;
  /** How many rows there were when the end last asked for more. */
  private endedWith = 0;
  private contentHeight = 0;
  /** How many rows `contentHeight` is sure to tell of. */
  private measuredWith = 0;
  private offset = 0;
  /**
   * The page that the reader has got to, with what a screen more would show him. It is kept, since under another
   * screen a list has no size to tell it by.
   */
  private reach = 1;
  private stopWatching?: () => void;
  private endTimer?: ReturnType<typeof setTimeout>;

  constructor(props: PagedListProps<Row>) {
    super(props);
    this.paging = new Paging(props.pageLimit || globals.__SYS_PAGE_SIZE__, {
      draw: (then) => this.setState(({ draws }) => ({ draws: draws + 1 }), then),
      source: () => this.props.onFetch,
      // The toolkit's list says nothing of the end while it has yet to draw the rows that came.
      checkEnd: () => this.checkEndSoon(),
      // Where each row fills the list, the reader would lose the one in sight.
      showFooter: () => !this.props.pagingEnabled && this.isEndNear() && this.scrollToEnd(),
    });
  }

  componentDidMount(): void {
    this.paging.start(this.props.firstLoader ?? false);
    this.stopWatching = (this.context as ContextType<typeof UserWatchContext>)?.include((whenShown) =>
      this.paging.hasBegun ? this.refresh({ dropsRows: !unasked.isNow(), whenShown }) : whenShown(),
    );
  }

  componentDidUpdate({ question }: PagedListProps<Row>): void {
    if (question !== this.props.question) this.refresh({ noRefreshAnim: true });
  }

  componentWillUnmount(): void {
    this.paging.close();
    this.stopWatching?.();
    clearTimeout(this.endTimer);
    this.seeker.stop();
  }

  refresh(options: RefreshOptions = {}): void {
    this.endedWith = 0;
    if (options.noRefreshAnim && !options.keepsPlace) this.scrollToTop(false);
    const reach = () => (this.offset > 0 ? Math.min(this.reach, this.paging.page) : 1);
    this.paging.refresh({ isUnasked: unasked.isNow(), ...options }, reach);
  }

  isRefreshing(): boolean {
    return this.paging.isRefreshing;
  }

  scrollToTop(animated = true): void {
    this.scrollToOffset(0, animated);
  }

  scrollToOffset(offset = 0, animated = true): void {
    this.seeker.stop();
    this.offset = offset;
    this.list.current?.scrollToOffset({ offset, animated });
  }

  scrollToIndex(index = 0, viewOffset = 0, viewPosition = 0, animated = true): void {
    this.seeker.seek({ index, viewOffset, viewPosition, animated });
  }

  scrollToEnd(animated = true): void {
    this.seeker.stop();
    this.list.current?.scrollToEnd({ animated });
  }

  getPage(): number {
    return this.paging.page;
  }

  setPage(page: number): void {
    this.paging.page = page;
  }

  getRows(): Row[] {
    return this.paging.rows;
  }

  setRows(rows: Row[]): void {
    this.paging.rows = rows;
  }

  updateDataSource(rows: Row[] = [], hideEmpty = false): void {
    this.paging.replaceRows(rows, hideEmpty);
  }

  private readonly onEndReached = (): void => {
    if (!this.paging.shown.length) return;
    this.atEnd = true;
    this.checkEndSoon();
  };

  private checkEndSoon(): void {
    clearTimeout(this.endTimer);
    this.endTimer = setTimeout(() => {
      // Under another screen a list has no size, and looks again once it shows.
      if (this.state.height === 0) return;
      // The end seems near while new rows aren't measured: a second look decides.
      if (this.measuredWith !== this.paging.shown.length) {
        this.measuredWith = this.paging.shown.length;
        this.checkEndSoon();
        return;
      }
      this.atEnd = this.isEndNear();
      // Rows drawn meanwhile have moved the end away, so it can be reached anew.
      if (!this.atEnd) this.endedWith = 0;
      const { pagination = true, autoPagination = true } = this.props;
      if (!this.atEnd || !pagination || !autoPagination) return;
      this.endedWith = this.paging.shown.length;
      this.paging.loadNext();
    }, END_DEBOUNCE_MS);
  }

  private isEndNear(): boolean {
    const { height } = this.state;
    const { onEndReachedThreshold } = this.props;
    return this.contentHeight - this.offset - height <= height * (onEndReachedThreshold ?? END_THRESHOLD);
  }

  private readonly onContentSizeChange = (_width: number, height: number): void => {
    this.contentHeight = height;
  };

  private readonly onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    this.offset = contentOffset.y;
    this.contentHeight = contentSize.height;
    const shown = (contentOffset.y + 2 * layoutMeasurement.height) / contentSize.height;
    this.reach = Math.ceil(this.paging.page * shown);
    this.measuredWith = this.paging.shown.length;
    if (!this.isEndNear()) this.atEnd = false;
    // The toolkit's list tells of the end once for each length, at times before the rows are there.
    else if (!this.atEnd && this.paging.shown.length !== this.endedWith) this.onEndReached();

    if (this.props.pagination ?? true) this.props.onScroll?.(event);
  };

  /** Measured here, since the list's own `onLayout` also tells the height of the empty view. */
  private measure({ nativeEvent }: LayoutChangeEvent): void {
    const { height } = nativeEvent.layout;
    if (height === this.state.height) return;
    this.setState({ height });
    this.measuredWith = 0;
    if (this.atEnd) this.checkEndSoon();
  }

  private readonly onPull = (): void => this.refresh({ isPulled: true });
  private readonly loadNext = (): void => this.paging.loadNext();
  private readonly retry = (): void => this.paging.retry();

  private readonly renderRow = ({ item, index }: { item: Row; index: number }) => (
    <PagedRow
      list={this.props}
      row={item}
      index={index}
      edition={this.paging.edition}
      isSeparated={index < this.paging.shown.length - 1 && (this.props.numColumns ?? 1) === 1}
    />
  );

  private createFooter(): ReactNode {
    const { status, page, rows, isLoadingNext } = this.paging;
    const { pagination = true, autoPagination = true, ...views } = this.props;
    if (status === PaginationStatus.firstLoad) return views.fetchingView?.();
    if (!pagination) return null;
    if (status === PaginationStatus.waiting) {
      const isShown = autoPagination || views.waitingByTap;
      return isShown && views.waitingView?.(this.loadNext, isLoadingNext);
    }
    if (!rows.length) return null;
    if (status === PaginationStatus.loadError) return views.loadErrorView?.(this.retry);
    return page > 1 && views.allLoadedView?.();
  }

  private readonly loadAnew = (): void => this.paging.refresh({ noRefreshAnim: true });

  private createEmptyView(): ReactNode {
    const { hideEmpty, status } = this.paging;
    const { emptyView, loadErrorView, failedView = loadErrorView } = this.props;
    if (status === PaginationStatus.firstLoad) return null;
    if (status === PaginationStatus.loadError) return failedView?.(this.loadAnew, this.state.height);
    return !hideEmpty && emptyView?.(this.state.height);
  }

  private readonly createScrollView = (props: PullScrollViewProps): ReactElement<any> => {
    const {
      refreshable = true,
      refreshableMode = globals.__IS_ANDROID__ ? 'basic' : 'advanced',
      refreshableColors = ['dimgray', 'tomato', 'limegreen'],
      refreshableProgressBackgroundColor = 'white',
      refreshableTintColor = 'lightgray',
      customRefreshControl,
    } = this.props;
    const { status } = this.paging;
    const isRefreshing = this.paging.isRefreshing && !this.paging.isQuiet;
    const isCustom = customRefreshControl && refreshable && refreshableMode === 'basic';
    return (
      <PullScrollView
        {...props}
        onLayout={(event) => {
          props.onLayout?.(event);
          this.measure(event);
        }}
        refreshControl={isCustom ? customRefreshControl(isRefreshing, this.onPull) : undefined}
        refreshable={refreshable && !isCustom && !props.horizontal}
        refreshing={isRefreshing && status !== PaginationStatus.firstLoad}
        onRefresh={this.onPull}
        header={refreshableMode === 'advanced' ? renderPullHeader : undefined}
        colors={refreshableColors}
        progressBackgroundColor={refreshableProgressBackgroundColor}
        tintColor={refreshableTintColor}
      />
    );
  };

  render(): ReactNode {
    const { numColumns = 1, headerView, style = FILLING, ...rest } = this.props;
    return (
      <FlatList
        keyExtractor={keyOf}
        onEndReachedThreshold={END_THRESHOLD}
        windowSize={WINDOW_SIZE}
        decelerationRate={0.999}
        CellRendererComponent={ListCell}
        onScrollToIndexFailed={this.seeker.onFailed}
        {...rest}
        style={style}
        key={numColumns}
        ref={this.list}
        numColumns={numColumns}
        data={this.paging.shown}
        extraData={{}}
        renderItem={this.renderRow}
        ListHeaderComponent={<>{headerView?.()}</>}
        ListFooterComponent={<>{this.createFooter()}</>}
        ListEmptyComponent={<View>{this.createEmptyView()}</View>}
        renderScrollComponent={this.createScrollView}
        showsVerticalScrollIndicator={false}
        onEndReached={this.onEndReached}
        onScroll={this.onScroll}
        onContentSizeChange={this.onContentSizeChange}
      />
    );
  }
}

const FILLING = { flex: 1 };
/** The end counts as reached when less than this share of the visible length remains below. */
const END_THRESHOLD = 0.1;
/** In visible lengths, most of them ahead; with the first rows, which stay, five screens are mounted. */
const WINDOW_SIZE = 4;

function keyOf(row: unknown, index: number): string {
  return `${index} - ${row}`;
}
