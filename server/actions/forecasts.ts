/*
 * Lists the forecast models an account may pick from and answers with the forecast of one of them,
 * open or closed. Both actions rely on the same two helpers, so the menu, the role number and the
 * access to a forecast agree.
 */
import type { ForecastInfo, ForecastNavigation } from '../../src/pages/news/forecast/forecast';
import { type Account, accountOf, ON_TRIAL } from '../users/accounts';
import { type Actions, Failure } from '../action';
import { findForecastModel, type ForecastModel, forecastModels, forecastOf } from '../data/forecasts';
import { hasRight, purchasesOf } from '../memberships/rights';

const TRIAL = 0;
const BOUGHT = 1;
const CLOSED = 2;

/** Who has bought forecasts one by one sees these; everyone else is shown what there is. */
function modelsFor(account: Account | undefined): readonly ForecastModel[] {
  const isBuyer = account && !hasRight(account, 'forecast') && purchasesOf(account, 'forecast').length;
  return isBuyer ? forecastModels.filter(({ id }) => hasRight(account, 'forecast', id)) : forecastModels;
}

function roleOf(account: Account | undefined): number {
  if (!account) return CLOSED;
  // Rights and purchases are asked before the trial, so a trial account that has bought a forecast
  // counts as a buyer.
  if (hasRight(account, 'forecast') || purchasesOf(account, 'forecast').length) return BOUGHT;
  return account.roleID === ON_TRIAL ? TRIAL : CLOSED;
}

export const forecastActions: Actions = {
  'priceModel/navigation.do': (_body, session): ForecastNavigation => {
    const account = accountOf(session);
    return { navigation: modelsFor(account).map(({ id, name }) => ({ id, text: name })), roleId: roleOf(account) };
  },

  'priceModel/info.do': ({ targetId, frequency }, session): ForecastInfo => {
    const account = accountOf(session);
    const model = findForecastModel(targetId);
    if (!model) throw new Failure('该品种暂无预测模型');
    // The role alone is not enough: who bought a single model has the role BOUGHT, but other
    // models are missing from that list and stay closed.
    const isOpen = roleOf(account) !== CLOSED && modelsFor(account).includes(model);
    return forecastOf(model, frequency === 'month' ? 'month' : 'week', isOpen);
  },
};
