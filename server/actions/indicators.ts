import type { DemandIndicator, FuturesQuote } from '../../src/pages/commodity/indicators/figures';
import type { Actions } from '../action';
import { contractsOf } from '../data/home/marketFigures';
import { quoteOf } from '../data/prices';
import { priceTables } from '../data/priceTables';
import { sectionOfEntry } from '../data/sectionNews';

const IRON_ORE = 36;
const COKE = 38;

export const indicatorActions: Actions = {
  /** The contracts of the entry's section, then those of what goes into the furnace with it. */
  'futures/getTksFuturesData.do': ({ id }): FuturesQuote[] => {
    const section = sectionOfEntry(id) ?? IRON_ORE;
    const contracts = [section, IRON_ORE, COKE].flatMap(contractsOf);
    return contracts
      .filter(({ name }, place) => contracts.findIndex((one) => one.name === name) === place)
      .map((contract) => {
        const { price, change } = quoteOf(contract);
        const prevsettlement = price - change;
        return { name: contract.name, trade: price, prevsettlement, open: prevsettlement, XiaoShuWei: 0 };
      });
  },

  'index/newsAd.do': ({ id }): { data: DemandIndicator[] } => {
    const tablesOf = (section: unknown) => priceTables.filter(({ channelId }) => channelId === section);
    const own = tablesOf(sectionOfEntry(id));
    const tables = own.length ? own : tablesOf(COKE);
    return {
      data: tables
        .flatMap(({ prices }) => prices)
        .map((item) => {
          const { priceStr, uad } = quoteOf(item);
          return { pid: item.id, shortName: item.name, priceStr, uad };
        }),
    };
  },
};
