/*
 * Shows a searchable list of notices whose source and row look come from a NoticeKind. The kind is
 * translated once into the form NewsList expects, with the search bar wrapped around the list.
 * Replies pass through takeHead, which keeps the hot words and the ad in state and hands the
 * notices on as rows. A tapped hot word goes through state into the search bar, which then has to
 * ask for the search itself. Switching notifications changes the rows in place and then refreshes
 * the list.
 */
import { Component, type ContextType, createRef, type ReactNode } from 'react';

import { ProvinceSearchBarView } from '@/components/filters/ProvinceSearchBarView';
import { NewsList, type NewsListKind, type RowLook } from '@/components/newsList/NewsList';
import { UserWatchContext } from '@/components/screen/UserWatchContext';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { toggle } from '@/services/account/toggle';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { NoticeHead } from './NoticeHead';
import type { NoticeAd, NoticeReply } from './notices';

type Id = number | string;
/** Those whose notifications can be switched on tell whose they are, and whether they are on. */
export type Notice = { id: Id; pId?: Id | null; push?: boolean | null };
type Switch = (pid?: Id | null) => void;

export type NoticeKind<Row> = {
  action: string;
  /** What every request carries beside the search and the page. */
  fields: Record<string, unknown>;
  placeholder: string;
  /** The field that takes the search text. */
  keywordField?: 'keyword' | 'title';
  /** The reply is a list of rows, with nothing to show above them. */
  isBare?: boolean;
  /**
   * Hides the words alone; the ad of the reply is still shown.
   */
  hidesHotWords?: boolean;
  background?: string;
  /** The last argument turns the notifications of a subject on or off. */
  renderRow(row: Row, look: RowLook, toggle: Switch): ReactNode;
  onPress?: NewsListKind<Row>['onPress'];
};

type Props<Row> = {
  kind: NoticeKind<Row>;
  screen: { readonly props: ScreenProps; readonly requests: ScreenRequests };
};

type State = {
  hotWords: string[];
  ad: NoticeAd | null;
  /** The hot word in the search field, and how many were tapped so far. */
  pushed: { text?: string; times: number };
};

const BAR_HEIGHT = 36;
const MARGIN = 10;

export const openNotice = ({ id }: { id: Id }): void => HttpUtils.navigate('NewsContentPage2', { data: { id } });

/** Notices by province and search text. The search bar starts the first load. */
export class NoticeList<Row extends Notice> extends Component<Props<Row>, State> {
  /**
   * Makes the context available as this.context, which toggle needs.
   */
  static contextType = UserWatchContext;

  state: State = { hotWords: [], ad: null, pushed: { times: 0 } };

  private readonly list = createRef<NewsList<Row>>();
  /**
   * Runs on a reply that is not bare. Entries without a category vanish, since flatMap flattens
   * the empty array to nothing: 'a', '' and 'b' give two words. Of the ads the first is kept, or
   * null if there is none.
   */
  private readonly takeHead = ({ news, steel, ad }: NoticeReply): unknown => {
    const hotWords = listOf<{ category: string }>(steel).flatMap(({ category }) => category || []);
    this.setState({ hotWords, ad: listOf<NoticeAd | null>(ad)[0] ?? null });
    return news;
  };

  /**
   * The call to toggle inside means the imported function; this member is reached through
   * this.toggle. Without a subject, a mounted list or the context nothing happens.
   */
  private readonly toggle: Switch = (pid) => {
    const list = this.list.current;
    const userWatch = this.context as ContextType<typeof UserWatchContext>;
    if (!pid || !list || !userWatch) return;
    // Others may have come meanwhile.
    const reach = list.rows.length + globals.__SYS_PAGE_SIZE__;
    // Undefined means that no row belongs to the subject, which is different from false, where a
    // row exists and its notifications are off.
    const pushOf = (rows: readonly Row[]) => {
      const notice = rows.find(({ pId }) => pId === pid);
      return notice && Boolean(notice.push);
    };
    toggle({ userWatch, requests: this.props.screen.requests }, {
      // Reads the rows at the moment of the call, not those of the moment of the tap.
      isOn: () => pushOf(list.rows),
      // Asks for one page more than is shown: with 40 rows and a page size of 20 it reaches for
      // 60, so a row pushed down by newer ones can still be found.
      ask: (answer) => list.askAside(reach, (rows) => answer(pushOf(rows))),
      action: 'quote/saveCorpMobilePushAndConfig.do',
      fields: { pid },
      // Several notices may share a subject, so all rows with that pId change at once, before the
      // refresh brings the server's rows.
      done: (push, text) => {
        ToastUtils.show(text, 0);
        list.showRows(list.rows.map((row) => (row.pId === pid ? { ...row, push } : row)));
        list.refresh();
      },
    });
  };

  /**
   * The counter makes a second tap on the same word a change too; the text alone would stay equal
   * and give the search bar no new resetInput.
   */
  private readonly searchWord = (text: string): void =>
    this.setState(({ pushed }) => ({ pushed: { text, times: pushed.times + 1 } }));

  private readonly createHead = (): ReactNode => (
    <NoticeHead
      hotWords={this.props.kind.hidesHotWords ? [] : this.state.hotWords}
      ad={this.state.ad}
      navigation={this.props.screen.props.navigation}
      onWord={this.searchWord}
    />
  );

  /**
   * Must stay below takeHead and createHead: fields are initialised in order, and createKind reads
   * both as values. Placed above them, it would store undefined.
   */
  private readonly kind = this.createKind();

  private createKind(): NewsListKind<Row> {
    const { action, fields, keywordField = 'keyword', isBare, background, placeholder, ...kind } = this.props.kind;
    // What remains under the navigation bar, the search bar and its margins. A screen of 800 with
    // a bar of 60 leaves 800 - 60 - 36 - 20 = 684.
    const height = globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__ - BAR_HEIGHT - 2 * MARGIN;
    return {
      action,
      fields,
      pick: isBare ? undefined : this.takeHead,
      headerView: isBare ? undefined : this.createHead,
      style: { flex: 1, backgroundColor: background ?? 'transparent' },
      separatorView: () => null,
      emptyViewHeight: height,
      fetchingViewHeight: height,
      onPress: kind.onPress,
      // Passes the switch as a third argument, which the row look of NewsList does not include.
      renderRow: (row, look) => kind.renderRow(row, look, this.toggle),
      // Reads state on every call, so a tapped word reaches the field although the kind itself is
      // built once. The text is sent as keyword or title, whichever the kind names.
      renderSearch: (search, list) => (
        <ProvinceSearchBarView
          searchInputBgColor="#F4F4F4"
          searchBarHeight={BAR_HEIGHT}
          searchBarBottomMargin={MARGIN}
          placeholder={placeholder}
          containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
          defaultInputVal={this.state.pushed.text}
          resetInput={this.state.pushed.times}
          reloadAction={({ keyword, category }) => search({ [keywordField]: keyword, category })}
        >
          {list}
        </ProvinceSearchBarView>
      ),
    };
  }

  render(): ReactNode {
    return <NewsList ref={this.list} kind={this.kind} screen={this.props.screen} />;
  }
}
