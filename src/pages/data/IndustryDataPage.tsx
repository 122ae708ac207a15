/*
 * Shows a report on one industry as a head with figures and tabs, followed by a paged list of news
 * or report rows. Both come from the same request: the first page sets the head, and every page
 * yields rows for the tab that was selected when it was requested. Changing the tab stores it and
 * then refreshes the list. Deleting a news item takes its row out at once and tells the paging
 * about it, so that later pages can allow for the missing row. Marks for news already read are
 * kept in the state and renewed on an event.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeedItemRow } from '@/components/feed/FeedItemRow';
import type { NewsItem } from '@/components/feed/pressRow';
import { ShrinkingPages } from '@/components/list/editable/ShrinkingPages';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { isIphoneX } from '@/services/device/device';
import { closeNews } from '@/services/http/closeNews';
import { unasked } from '@/services/http/unasked';
import { getParams } from '@/services/links/navigation';
import { productAction } from '@/services/links/productAction';
import { shareArticle } from '@/services/sharing/shareArticle';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { __DUVAVAV_PRICETABLE_RELOAD_PAGE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { IndustryReportHead } from './components/IndustryReportHead';
import { SoldReportRow } from './components/SoldReportRow';
import { type IndustryReport, type IndustryRow, looksOf, rowsIn } from './industryReport';

type State = {
  /**
   * The selected tab itself, not its position; it also decides which rows are taken from a reply.
   */
  selectData: string;
  /** As of the last first page; nothing before it. */
  data: IndustryReport | null;
  readIDs: ReadIds;
};

/** What an industry makes, needs, stores and earns, over what is written about it. */
export default class IndustryDataPage extends BasePage<ScreenProps, State> {
  private readonly pid: unknown = getParams(this).pid;
  private readonly list = createRef<ListHandle<IndustryRow>>();

  /**
   * Needs the id from the field above, and fields are set in the order in which they are written,
   * so it has to stay below it.
   */
  state: State = { selectData: looksOf(this.pid).tabs[0], data: null, readIDs: [] };

  protected screenDidMount(): void {
    const update = () => updateReadIdsByKey('news', (readIDs) => this.setState({ readIDs }));
    this.own(events.on(__DUVAVAV_PRICETABLE_RELOAD_PAGE__, update));
    // The event only tells of later changes, so the marks stored so far are read once at the
    // start.
    update();
  }

  private readonly pages = new ShrinkingPages<IndustryRow>({
    load: (page, done, failed) => {
      // Kept for this request, because the user may change the tab before the reply arrives; its
      // rows must still be picked for the tab it was meant for.
      const tab = this.state.selectData;
      const fields = { page, pageSize: globals.__SYS_PAGE_SIZE__, pid: this.pid };
      const show = (data: IndustryReport | null) => {
        // Later pages only add rows. Taking their data as well would replace the head while the
        // user scrolls.
        if (page === 1) this.setState({ data });
        done(rowsIn(data, tab));
      };
      // Asked when the load begins and kept for the failure, which comes later, when the answer
      // could be a different one.
      const dropsContent = unasked.dropsContent();
      const fail = () => {
        // Without data the head disappears too, so old figures do not stay above a list that
        // failed to load.
        if (dropsContent) this.setState({ data: null });
        failed();
      };
      this.requests.load('index/industrialData.do', fields, show, { background: true, failed: fail });
    },
    // Only news rows have an id to offer; sold reports give null.
    idOf: (row) => ('news' in row ? row.news.id : null),
  });

  /** The rows of the other tab go at once, while the tabs stay where they are. */
  private readonly changeSelect = (selectData: string): void => {
    if (selectData === this.state.selectData) return;
    // Waits for the state to be set, because the load reads the selected tab from it. A refresh
    // started right away could still fetch the rows of the old tab.
    this.setState({ selectData }, () => this.list.current?.refresh({ noRefreshAnim: true, keepsPlace: true }));
  };

  /**
   * The deletion is announced to the paging before the request starts and closed with the number
   * of items really gone, 1 or 0. The row does not wait for this and leaves the list immediately.
   */
  private readonly deleteAction = (news: NewsItem): void => {
    this.pages.beginDeletion();
    void closeNews(news.id).then((isGone) => this.pages.endDeletion(isGone ? 1 : 0));
    const rows = this.list.current?.getRows() ?? [];
    // Compares the news objects themselves and not their ids, so it relies on receiving the very
    // object that the row was drawn with. Rows without news stay.
    this.list.current?.updateDataSource(rows.filter((row) => !('news' in row) || row.news !== news));
  };

  render(): ReactNode {
    const { data, selectData } = this.state;
    // The head is passed as a function that gives nothing while there is no data, so the list can
    // show its loading state alone at first.
    return (
      <ScreenFrame screen={this} bar={{ title: '数据报告' }}>
        <View style={[styles.list, isIphoneX() && styles.aboveEdge]}>
          <ListView<IndustryRow>
            ref={this.list}
            onFetch={this.pages.fetch}
            headerView={() =>
              data && (
                <IndustryReportHead
                  pid={this.pid}
                  report={data}
                  tab={selectData}
                  onTab={this.changeSelect}
                  onCard={(card) => productAction(card)}
                />
              )
            }
            renderItem={this.renderRow}
            separatorMarginLeft={10}
            emptyViewHeight={240}
            fetchingViewStyle={styles.loading}
          />
        </View>
      </ScreenFrame>
    );
  }

  /**
   * A row carries either a report or news, and the field present decides how it is drawn. The read
   * marks are taken from the state at the time of drawing.
   */
  private readonly renderRow = (row: IndustryRow, index: number): ReactNode =>
    'report' in row ? (
      <SoldReportRow {...row.report} />
    ) : (
      <FeedItemRow
        item={row.news}
        index={index}
        ids={this.state.readIDs}
        useNewStyle={looksOf(this.pid).isTimeline}
        context={this}
        deleteAction={this.deleteAction}
        goShare={({ id }) => shareArticle(this.requests, id)}
      />
    );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  aboveEdge: { marginBottom: 20 },
  /** In sight under the tabs, which lie far down. */
  loading: { justifyContent: 'flex-start', paddingTop: 80 },
});
