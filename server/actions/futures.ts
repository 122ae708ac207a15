/*
 * Answers the futures pages: the category menu, quotes by category or contract, minute lines,
 * daily bars and the watch list. The menu is built once on loading, and its codes are what the
 * quote list is later asked with. Requests for a single contract go through contractNamed, which
 * throws for an unknown code.
 */
import { type FuturesCategory, FuturesWatchListCode } from '../../src/pages/futures/category';
import type { FuturesQuote } from '../../src/services/futures/quote';
import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { contracts, findContract } from '../data/futures/contracts';
import { exchanges } from '../data/futures/exchanges';
import { barsOf, minuteRows, quoteNow } from '../data/futures/market';
import { followedContracts } from '../users/marks';

const FIRST_ID = 691_001;
const charts = { minLine: true, kLine: true, history: true };

/** An exchange's contracts by groups, where it has several. */
const categories: readonly FuturesCategory[] = [
  ...exchanges.map(({ id, name, varieties }) => {
    // A child's code joins the exchange's id and the group, just as getData does when it compares.
    // An exchange without groups has one child, which bears the exchange's own code and name.
    const groups = [...new Set(varieties.map(({ group }) => group))];
    return { code: id, name, child: groups.map((group) => ({ code: `${id}${group}`, name: group || name })), ...charts };
  }),
  { code: 'Basis', name: '基差', ...charts },
  { code: FuturesWatchListCode, name: '自选', ...charts },
].map((category, index) => ({ id: FIRST_ID + index, ...category }));

function contractNamed(code: unknown) {
  const contract = findContract(code);
  if (!contract) throw new Failure('没有这个合约');
  return contract;
}

export const futuresActions: Actions = {
  'futures/getCategory.do': () => categories,

  'futures/getData.do': ({ code }, session): FuturesQuote[] => {
    // A code that fits no category gives an empty list, not a Failure.
    const wanted =
      code === FuturesWatchListCode
        ? contracts.filter((contract) => followedContracts.has(contract.code, accountOf(session)?.id))
        : contracts.filter(({ exchange, variety }) => `${exchange.id}${variety.group}` === code);
    return wanted.map(quoteNow);
  },

  'futures/getRealTimeData.do': ({ code }): FuturesQuote[] => [quoteNow(contractNamed(code))],

  'futures/getMinLine.do': ({ code }) => {
    const contract = contractNamed(code);
    return { time: contract.sessions, data: minuteRows(contract) };
  },

  'futures/getKLine.do': ({ code, begin, end }) =>
    barsOf(contractNamed(code)).filter(({ d }) => (!begin || d.slice(0, 10) >= begin) && (!end || d.slice(0, 10) <= end)),

  'futures/isSubscribe.do': ({ code }, session) => followedContracts.has(code, accountOf(session)?.id),

  'futures/addCode.do': loggedIn(({ code }, session) => {
    // The contract's own code is stored, not the text of the request, because getData looks marks
    // up by that code. An unknown contract throws before anything is marked.
    followedContracts.set(contractNamed(code).code, accountOf(session)!.id, true);
    return '已加入自选';
  }),

  'futures/removeCode.do': loggedIn(({ code }, session) => {
    followedContracts.set(contractNamed(code).code, accountOf(session)!.id, false);
    return '已从自选中删除';
  }),
};
