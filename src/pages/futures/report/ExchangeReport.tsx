import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { LineView } from '@/components/lines/LineView';
import { BasePage } from '@/components/screen/BasePage';
import { OverScreen } from '@/components/screen/OverScreen';
import { RequestCover } from '@/components/screen/RequestCover';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { SegmentedBarView } from '@/components/tabs/SegmentedBarView';
import { setFutureStatusBarShow } from '@/services/device/device';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { getParams } from '@/services/links/navigation';
import { getCurrentDate } from '@/services/values/dates';
import { events } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { type ProductGroup, type ProductTab, productTabs } from './productGroups';
import { ReportCalendar } from './ReportCalendar';
import { TradeDateStripView } from './TradeDateStripView';
import { dateText } from './tradeDates';

/** How the reports on what an exchange holds differ. */
export type ReportKind = {
  title: string;
  /** Lists the products; the other action reports on one of them. */
  navAction: string;
  action: string;
  /** Tells which product was chosen in the grid. */
  event: string;
  /** The field by which the server names exchanges and products. */
  field: 'text' | 'value';
  type: 'report' | 'analysis';
};

/** What each report says of itself. */
export type ReportReply = { dateTime?: string | null; todayIsUpdate?: boolean | null };

type Choice = { changeName?: string | null; name?: string | null };

type State<Reply> = {
  tabs: ProductTab[];
  tabIndex: number;
  /** One of the product's contracts, where the report is on one. */
  contract?: string;
  date: string | null;
  /** Nothing until it has arrived. */
  reply: Reply | null;
  /** As the last report said; it holds while another one loads, and after a failure. */
  todayIsUpdate?: boolean | null;
  open: 'calendar' | 'options' | null;
  /** What is shown is asked for again. */
  isRenewing: boolean;
};

const isReport = (reply: unknown) => typeof reply === 'object' && reply !== null;
const dayOf = ({ dateTime }: ReportReply) => dateText(dateTime) || getCurrentDate();

/**
 * A report on one product and one day. It stands in a tab of the futures screen, or, opened with
 * `isBar`, under a bar of its own.
 */
export abstract class ExchangeReport<Reply extends ReportReply> extends BasePage<ScreenProps, State<Reply>> {
  state: State<Reply> = {
    tabs: [],
    tabIndex: 0,
    date: null,
    reply: null,
    todayIsUpdate: true,
    open: null,
    isRenewing: false,
  };

  protected abstract readonly kind: ReportKind;
  /** What is asked for; without a date the newest report. */
  protected abstract fields(tab: ProductTab, date?: string | null): object;
  protected abstract renderReport(): ReactNode;
  protected abstract renderOptions(): ReactNode;

  private groups: ProductGroup[] = [];
  private isDateChosen = false;
  /** Apart from the others, so that only the report's own place is covered and the days stay in reach. */
  private reports = new ScreenRequests();

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  protected screenDidMount(): void {
    const { event, navAction, field } = this.kind;
    this.own(events.on(event, this.chooseNamed));
    this.own(() => this.reports.close());
    this.requests.loadList<ProductGroup>(navAction, null, (groups) => {
      this.groups = groups;
      this.setState({ tabs: productTabs(groups, field) }, () => this.chooseTab(0));
    });
  }

  protected get tab(): ProductTab | undefined {
    return this.state.tabs[this.state.tabIndex];
  }

  private readonly chooseNamed = ({ changeName, name }: Choice = {}): void => {
    const { tabs } = this.state;
    const exact = tabs.findIndex((tab) => tab.name === name && tab.exchange === changeName);
    const index = exact < 0 ? tabs.findIndex((tab) => tab.name === name) : exact;
    if (name && index >= 0) this.chooseTab(index);
  };

  private readonly chooseTab = (tabIndex: number): void => {
    const tab = this.state.tabs[tabIndex];
    if (!tab) return;
    this.setState({ tabIndex, contract: tab.contracts[0]?.value }, this.loadReport);
  };

  protected readonly chooseDate = (date: string): void => {
    this.isDateChosen = true;
    this.setState({ date, open: null }, () => this.loadReport());
  };

  /** The newest report takes the place of an older one, unless the user has chosen its day. */
  protected userDidChange(shown: () => void): void {
    const { date, reply: before } = this.state;
    if (!this.tab || !before) {
      this.loadReport();
      shown();
      return;
    }
    const take = (reply: Reply) => {
      // Meanwhile another product or day can have been chosen.
      if (this.state.reply !== before) shown();
      else if (dayOf(reply) !== date) this.show(reply, shown);
      else this.setState({ todayIsUpdate: reply.todayIsUpdate }, shown);
    };
    this.requests.load(this.kind.action, this.fields(this.tab, this.isDateChosen ? date : null), take, {
      background: true,
      accepts: isReport,
    });
  }

  /** What answered another question goes at once. */
  protected readonly loadReport = (): void => {
    // An earlier one that is still under way would cover this one's figures.
    this.reports.close();
    this.reports = new ScreenRequests();
    this.setState({ reply: null, isRenewing: false });
    this.ask();
  };

  /** What is shown stays until the same has come anew. */
  protected readonly renewReport = (): void => {
    if (!this.state.reply) {
      this.loadReport();
      return;
    }
    this.setState({ isRenewing: true });
    const failed = (error: string) => {
      this.setState({ isRenewing: false });
      tellConnectionLost(error);
    };
    this.ask({ background: true, failed });
  };

  private ask(options?: { background: boolean; failed(error: string): void }): void {
    if (!this.tab) return;
    this.reports.load<Reply>(
      this.kind.action,
      this.fields(this.tab),
      (reply) => this.show(reply),
      { ...options, accepts: isReport },
    );
  }

  private show(reply: Reply, shown?: () => void): void {
    this.setState({ reply, todayIsUpdate: reply.todayIsUpdate, date: dayOf(reply), isRenewing: false }, shown);
  }

  protected readonly close = (): void => this.setState({ open: null });

  private readonly openGrid = (): void =>
    this.navigateWithHorizontal('reportMorePage', { data: this.groups, type: this.kind.type });

  protected renderTabs(): ReactNode {
    const { tabs, tabIndex } = this.state;
    return (
      <>
        <SegmentedBarView
          tabs={tabs}
          tabIndex={tabIndex}
          justifyItem="scrollable"
          indicatorType="none"
          isShowMore
          onMore={this.openGrid}
          onChange={this.chooseTab}
        />
        <LineView />
      </>
    );
  }

  /** The days, over what the report says of the chosen one. */
  protected renderDay(figures: ReactNode): ReactNode {
    const { date, todayIsUpdate } = this.state;
    return (
      <>
        <TradeDateStripView
          selected={date}
          todayIsUpdate={todayIsUpdate}
          onSelected={this.chooseDate}
          onCalendar={() => this.setState({ open: 'calendar' })}
        />
        <RequestCover requests={this.reports} style={styles.figures}>
          {figures}
        </RequestCover>
      </>
    );
  }

  render(): ReactNode {
    const { date, open } = this.state;
    const isScreen = getParams(this).isBar === true;
    return (
      <ScreenFrame
        screen={this}
        bar={isScreen ? { title: this.kind.title } : <></>}
        overlay={
          <OverScreen>
            <ReportCalendar open={open === 'calendar'} selected={date} onClose={this.close} onSelected={this.chooseDate} />
            {this.renderOptions()}
          </OverScreen>
        }
      >
        {this.renderReport()}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  // As high as the figures, and high enough for the sign that they load where there are none.
  figures: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: 300 },
});
