import type { PositionReply } from '../../src/pages/futures/report/positions';
import type { ProductGroup } from '../../src/pages/futures/report/productGroups';
import { type Actions, Failure } from '../action';
import { daysAgo } from '../data/calendar';
import { contracts, findContract } from '../data/futures/contracts';
import { exchanges } from '../data/futures/exchanges';
import { positionDays, rankingOf } from '../data/futures/positions';
import { daysBack, latestDay, tradingDay } from '../data/futures/tradingClock';

const LONDON = 'LME';
const reported = exchanges.filter(({ id }) => id !== LONDON);

/** Each product with its contracts; what is not traded has no positions. */
const positionGroups: readonly ProductGroup[] = reported.map(({ name, varieties }) => ({
  text: name,
  value: name,
  values: varieties
    .filter(({ turnover }) => turnover > 0)
    .map((variety) => ({
      text: variety.name,
      values: contracts.filter((contract) => contract.variety === variety).map(({ code }) => ({ text: code, value: code })),
    })),
}));

const todayIsUpdate = latestDay === daysAgo(0);

export const warehouseActions: Actions = {
  'warehouse/analysisNav.do': () => positionGroups,

  'warehouse/analysis.do': ({ code, dateTime }): PositionReply => {
    const contract = findContract(code);
    if (!contract) throw new Failure('没有这个合约');
    const back = daysBack(dateTime);
    return {
      dateTime: tradingDay(back),
      todayIsUpdate,
      warehouseRankingTotal: positionDays(contract, back),
      warehouseRanking: rankingOf(contract, back),
    };
  },
};
