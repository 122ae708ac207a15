import { Component, createRef, type ReactElement, type ReactNode } from 'react';

import { type FetchPage, type ListHandle, ListView, type ListViewProps } from '@/components/list/ListView';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { listOf, type RefreshOptions } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { afterTransitions } from '@/base/afterTransitions';
import type { ScreenProps } from '@/base/navigationTypes';

type Fields = Record<string, unknown>;

/** Starts the list anew, without the old rows; the fields join those of every request from then on. */
export type SearchNews = (fields: Fields) => void;

export type RowLook = {
  index: number;
  /** What the reader has opened. */
  ids: ReadIds;
};

/** The screen or tab that a list stands on. */
export type NewsListHost = { readonly props: ScreenProps; readonly requests: ScreenRequests };

/** All that one list of news has to itself. The settings of `ListView` belong to it, too. */
export type NewsListKind<Row> = Omit<ListViewProps<Row>, 'ref' | 'onFetch' | 'renderItem' | 'firstLoader'> & {
  action: string;
  /**
   * What every request carries beside the page; a list without `pagination` sends nothing else. What depends
   * on the user is asked for each time the list begins.
   */
  fields?: Fields | (() => Fields);
  /** The action has a page size of its own, and is told the page's number alone. */
  hasOwnPageSize?: boolean;
  /** Finds the rows in a reply that isn't the list itself. */
  pick?(reply: any): unknown;
  renderRow(row: Row, look: RowLook): ReactNode;
  /** Opens a row; left out where the row deals with taps itself. */
  onPress?(row: Row): void;
  /** Where the read marks of these rows are kept. */
  readKey?: string;
  /** Keeps the opening of the screen smooth by asking for the first rows only after it. */
  waitsForScreen?: boolean;
  /**
   * Surrounds the list with filters or a search field. Nothing loads until it first calls `search`,
   * as the search bars of the kit do when they are shown. `reply` is the last one, for filters that
   * come with the rows.
   */
  renderSearch?(search: SearchNews, list: ReactElement<ListViewProps<Row>>, reply?: any): ReactNode;
};

type Props<Row> = { kind: NewsListKind<Row>; screen: NewsListHost };

type State = { ids: RowLook['ids']; reply?: unknown };

/** The list behind all lists of news; each of them is a `NewsListKind`. */
export class NewsList<Row> extends Component<Props<Row>, State> {
  state: State = { ids: [] };

  private readonly list = createRef<ListHandle<Row>>();
  private searched: Fields = {};
  private stopListening?: () => void;

  componentDidMount(): void {
    const update = () => updateReadIdsByKey(this.props.kind.readKey ?? 'news', (ids) => this.setState({ ids }));
    update();
    this.stopListening = this.props.screen.props.navigation.addListener('didFocus', update);
  }

  componentWillUnmount(): void {
    this.stopListening?.();
  }

  private readonly pick = (reply: any): unknown => {
    const { pick, renderSearch } = this.props.kind;
    if (!pick) return reply;
    if (renderSearch) this.setState({ reply });
    return pick(reply);
  };

  private fields(): Fields {
    const { fields } = this.props.kind;
    return { ...(typeof fields === 'function' ? fields() : fields), ...this.searched };
  }

  private createFetch(): FetchPage {
    const { screen, kind } = this.props;
    if (kind.pagination === false) return screen.requests.whole(kind.action, kind.fields, this.pick);
    const fields = () => this.fields();
    if (kind.hasOwnPageSize) return screen.requests.pagesOfOwnSize(kind.action, fields, this.pick);
    return screen.requests.pages(kind.action, fields, this.pick);
  }

  private readonly loadPage = this.createFetch();

  private readonly onFetch: FetchPage = (...request) => {
    const load = () => this.loadPage(...request);
    if (this.props.kind.waitsForScreen) afterTransitions(load);
    else load();
  };

  readonly search: SearchNews = (fields) => {
    this.searched = { ...this.searched, ...fields };
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  refresh(options?: RefreshOptions): void {
    this.list.current?.refresh(options);
  }

  /** Loads so many rows beside the list, to find one that it has lost by beginning anew after a login. */
  askAside(pageSize: number, done: (rows: Row[]) => void): void {
    const { screen, kind } = this.props;
    const fields = { ...this.fields(), page: 1, pageSize };
    const take = (reply: unknown) => done(listOf<Row>(kind.pick ? kind.pick(reply) : reply));
    screen.requests.load(kind.action, fields, take, { keepsContent: true, failed: tellConnectionLost });
  }

  get rows(): Row[] {
    return this.list.current?.getRows() ?? [];
  }

  /** Shows changed rows without loading any. */
  showRows(rows: Row[]): void {
    this.list.current?.updateDataSource(rows);
  }

  private readonly renderItem = (row: Row, index: number): ReactNode => {
    const { renderRow, onPress } = this.props.kind;
    const content = renderRow(row, { index, ids: this.state.ids });
    if (!onPress) return content;
    return (
      <ZVTouchableOpacity activeOpacity={1} onPress={() => onPress(row)}>
        {content}
      </ZVTouchableOpacity>
    );
  };

  render(): ReactNode {
    const { renderSearch } = this.props.kind;
    const list = (
      <ListView<Row>
        keyboardDismissMode="on-drag"
        {...this.props.kind}
        ref={this.list}
        firstLoader={!renderSearch}
        onFetch={this.onFetch}
        renderItem={this.renderItem}
      />
    );
    return renderSearch ? renderSearch(this.search, list, this.state.reply) : list;
  }
}
