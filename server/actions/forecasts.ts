import type { ForecastInfo, ForecastNavigation } from '../../src/pages/news/forecast/forecast';
import { type Account, accountOf, ON_TRIAL } from '../accounts';
import { type Actions, Failure } from '../action';
import { findForecastModel, forecastModels, forecastOf } from '../data/forecasts';
import { hasRight, purchasesOf } from '../rights';

const TRIAL = 0;
const BOUGHT = 1;
const CLOSED = 2;

function roleOf(account: Account | undefined): number {
  if (!account) return CLOSED;
  if (hasRight(account, 'forecast') || purchasesOf(account, 'forecast').length) return BOUGHT;
  return account.roleID === ON_TRIAL ? TRIAL : CLOSED;
}

export const forecastActions: Actions = {
  'priceModel/navigation.do': (_body, session): ForecastNavigation => ({
    navigation: forecastModels.map(({ id, name }) => ({ id, text: name })),
    roleId: roleOf(accountOf(session)),
  }),

  'priceModel/info.do': ({ targetId, frequency }, session): ForecastInfo => {
    const model = findForecastModel(targetId);
    if (!model) throw new Failure('该品种暂无预测模型');
    return forecastOf(model, frequency === 'month' ? 'month' : 'week', roleOf(accountOf(session)) !== CLOSED);
  },
};
