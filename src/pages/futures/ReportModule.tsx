/*
 * Gives the shared exchange report its warehouse side: the actions and fields to ask with, and
 * what to draw from the reply. One reply in state feeds the pie, the city's table, the two charts
 * and the ranking, and these form the header of a list of daily comments. The comments are fetched
 * separately, page by page. Choosing a city puts new warehouses into that same reply, so the table
 * changes while the other figures keep their data.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeedText } from '@/components/feed/FeedText';
import { ShareRowButton } from '@/components/feed/ShareRowButton';
import { LineView } from '@/components/lines/LineView';
import { ListView } from '@/components/list/ListView';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { needUserLogin } from '@/services/account/needUserLogin';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { listOf } from '@/services/http/paging';
import { toShare } from '@/services/sharing/share';
import { REPORT_MODULES_RELOAD_NOTIFICATION__ } from '@/base/events';

import { ChoiceField } from './report/ChoiceField';
import { ExchangeReport, type ReportKind } from './report/ExchangeReport';
import { OptionListPanel } from './report/OptionListPanel';
import type { ProductTab } from './report/productGroups';
import { WarehouseChangeChartView, WarehouseTotalChartView } from './report/ReceiptCharts';
import type { Area, DailyComment, ReceiptDay, ReceiptReply, Warehouse } from './report/receipts';
import { ReportHeading } from './report/ReportHeading';
import { WarehouseAreaPieView } from './report/WarehouseAreaPieView';
import { WarehouseRankingView } from './report/WarehouseRankingView';
import { WarehouseStockTableView } from './report/WarehouseStockTableView';

/** What lies in the exchanges' warehouses, over what analysts say of it. */
export default class ReportModule extends ExchangeReport<ReceiptReply> {
  /**
   * The action named here is the one fetchComments asks too; a new path has to be entered in both
   * places.
   */
  protected readonly kind: ReportKind = {
    title: '仓单日报',
    navAction: 'warehouse/dailyPaperNav.do',
    action: 'warehouse/dailyPaper.do',
    event: REPORT_MODULES_RELOAD_NOTIFICATION__,
    field: 'value',
    type: 'report',
  };

  /**
   * The day defaults to the one in state at the time of the call. Neither chooseCity nor
   * fetchComments passes a day, so both ask for that one.
   */
  protected fields({ name, exchange }: ProductTab, dateTime = this.state.date): object {
    return { name, exchange, dateTime };
  }

  /**
   * The fields come from a function, so that they are built from the tab and the day of the
   * moment. A plain object would keep what was there when the page was constructed. Without a tab
   * the spread yields an empty object.
   */
  private readonly fetchComments = this.requests.pagesOfOwnSize(
    'warehouse/dailyPaper.do',
    () => ({ ...(this.tab && this.fields(this.tab)) }),
    (reply) => reply.newsList,
  );

  private readonly chooseCity = ({ city }: Area): void => {
    // Comes before the check and the request, so that the panel goes away even if there is no tab
    // or the request fails.
    this.close();
    if (!this.tab) return;
    const fields = { ...this.fields(this.tab), city };
    // Kept to recognise the report on which the city was chosen. If report A is shown when the
    // request leaves and B has replaced it when the answer comes, the two are different objects
    // and the answer is dropped. Otherwise A's city would appear among the figures of B.
    const { reply } = this.state;
    // On success a copy of the reply gets the city and its warehouses together, so the table's
    // title and rows belong to each other. On failure the reply stays as it was, former city
    // included.
    this.requests.loadList<Warehouse>(
      'warehouse/dailyPaperArea.do',
      fields,
      (proportionDetail) => {
        // Meanwhile another product or day can have been chosen.
        if (this.state.reply === reply) this.setState({ reply: { ...reply, city, proportionDetail } });
      },
      { keepsContent: true, failed: tellConnectionLost },
    );
  };

  private readonly open = ({ id }: DailyComment): void =>
    needUserLogin(this.props.navigation, () => this.navigateWithHorizontal('NewsContentPage2', { data: { id } }));

  /**
   * Without a user, null is passed in place of the corpID.
   */
  private share({ id, description, text, link, sharePicUrl }: DailyComment): void {
    toShare(id, description, text, link, sharePicUrl, this.getUser()?.corpID ?? null);
  }

  /**
   * The question and the fields are built from the tab, so nothing is drawn before there is one.
   * The exchange is part of the question because two exchanges can list a product of the same
   * name.
   */
  protected renderReport(): ReactNode {
    if (!this.tab) return null;
    return (
      <ListView<DailyComment>
        // Another product has comments of its own.
        question={`${this.tab.exchange} ${this.tab.name}`}
        onFetch={this.fetchComments}
        headerView={() => (
          <>
            {this.renderTabs()}
            {this.renderDay(this.renderFigures())}
            <ReportHeading text="机构日评" />
            <LineView />
          </>
        )}
        fetchingViewHeight={120}
        emptyViewHeight={120}
        separatorMarginLeft={10}
        renderItem={(comment) => (
          <ZVTouchableOpacity testID="daily-comment" style={styles.comment} onPress={() => this.open(comment)}>
            <FeedText
              title={comment.text}
              tag={`${comment.channelName ?? ''}|日评`}
              hits={comment.hits}
              time={comment.time}
              end={<ShareRowButton onPress={() => this.share(comment)} />}
            />
          </ZVTouchableOpacity>
        )}
      />
    );
  }

  /**
   * The part about a city appears only when the reply names one. The key of its table joins city
   * and day: a change of either mounts the table anew, so nothing it kept for the former city
   * remains.
   */
  private renderFigures(): ReactNode {
    const { reply } = this.state;
    const days = listOf<ReceiptDay>(reply?.positionTotal);
    // The warehouses of the city in the reply: first those that came with the report, later those
    // that chooseCity has put in.
    const warehouses = listOf<Warehouse>(reply?.proportionDetail);
    return (
      <>
        <WarehouseAreaPieView areas={listOf<Area>(reply?.proportion)} />
        {!!reply?.city && (
          <>
            <View style={styles.city}>
              <ChoiceField text={`${reply.city}地区`} onPress={() => this.setState({ open: 'options' })} />
            </View>
            <WarehouseStockTableView key={`${reply.city} ${reply.dateTime}`} list={warehouses} city={reply.city} />
          </>
        )}
        <WarehouseTotalChartView days={days} />
        <WarehouseRankingView ranking={listOf<Warehouse>(reply?.ranking)} />
        <WarehouseChangeChartView days={days} />
      </>
    );
  }

  /**
   * Offers the same areas that the pie draws. The field above the city's table opens the panel by
   * setting open to 'options', and confirming hands the chosen area to chooseCity.
   */
  protected renderOptions(): ReactNode {
    return (
      <OptionListPanel
        open={this.state.open === 'options'}
        title="请选择城市"
        data={listOf<Area>(this.state.reply?.proportion)}
        value="city"
        onClose={this.close}
        confirmAction={this.chooseCity}
      />
    );
  }
}

const styles = StyleSheet.create({
  city: { flexDirection: 'row', paddingHorizontal: 10, paddingVertical: 8 },
  comment: { padding: 10 },
});
