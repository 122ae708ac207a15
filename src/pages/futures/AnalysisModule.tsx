/*
 * Shows the positions in one contract as a chart and a ranking of members, within the frame of
 * `ExchangeReport`. `kind` and `fields` supply what that class needs for its requests, and
 * `renderReport` draws the reply from the state. The chart can open the panel of contracts, whose
 * choice is stored and loads the report again.
 */
import type { ReactNode } from 'react';

import { RefreshScrollView } from '@/components/list/RefreshScrollView';
import { listOf } from '@/services/http/paging';
import { ANALYSIS_MODULES_RELOAD_NOTIFICATION__ } from '@/base/events';

import { ExchangeReport, type ReportKind } from './report/ExchangeReport';
import { MemberRankingView } from './report/MemberRankingView';
import { OptionListPanel } from './report/OptionListPanel';
import { PositionChartView } from './report/PositionChartView';
import type { PositionDay, PositionReply, RankingRow } from './report/positions';
import type { Contract, ProductTab } from './report/productGroups';

/** Who holds what of a contract, long and short. */
export default class AnalysisModule extends ExchangeReport<PositionReply> {
  protected readonly kind: ReportKind = {
    title: '持仓分析',
    navAction: 'warehouse/analysisNav.do',
    action: 'warehouse/analysis.do',
    event: ANALYSIS_MODULES_RELOAD_NOTIFICATION__,
    field: 'text',
    type: 'analysis',
  };

  /**
   * Without a date in the argument or the state, `dateTime` goes out as an empty text and is not
   * left out.
   */
  protected fields({ exchange }: ProductTab, date = this.state.date): object {
    return { code: this.state.contract, exchange, dateTime: date ?? '' };
  }

  /**
   * `loadReport` has to wait for the state, as `fields` reads the contract from there; called
   * directly, it could still ask for the former one.
   */
  private readonly chooseContract = ({ text }: Contract): void =>
    this.setState({ contract: text, open: null }, this.loadReport);

  /**
   * The tabs stand outside the scroll view and so stay in place while the report moves.
   */
  protected renderReport(): ReactNode {
    const { contract, date, reply, isRenewing } = this.state;
    return (
      <>
        {this.renderTabs()}
        <RefreshScrollView refreshing={isRenewing} onRefresh={this.renewReport}>
          {this.renderDay(
            <>
              <PositionChartView
                contract={contract}
                dateTime={date}
                chartsData={listOf<PositionDay>(reply?.warehouseRankingTotal)}
                onChooseContract={() => this.setState({ open: 'options' })}
              />
              <MemberRankingView rows={listOf<RankingRow>(reply?.warehouseRanking)} />
            </>,
          )}
        </RefreshScrollView>
      </>
    );
  }

  /**
   * The panel is open only for the value 'options', and has no entries as long as there is no tab.
   */
  protected renderOptions(): ReactNode {
    return (
      <OptionListPanel
        open={this.state.open === 'options'}
        title="请选择"
        data={this.tab?.contracts ?? []}
        value="text"
        onClose={this.close}
        confirmAction={this.chooseContract}
      />
    );
  }
}
