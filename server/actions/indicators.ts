/*
 * Answers two requests about a news entry, one with futures quotes and one with prices, by first
 * finding the entry's section. An entry without one falls back to a fixed section.
 */
import type { DemandIndicator } from '../../src/pages/commodity/indicators/figures';
import type { FuturesQuote } from '../../src/services/futures/quote';
import type { Actions } from '../action';
import { watchedContracts } from '../data/home/marketFigures';
import { quoteOf } from '../data/prices';
import { priceTables } from '../data/priceTables';
import { sectionOfEntry } from '../data/sectionNews';
import { priceFor } from '../memberships/prices';

const IRON_ORE = 36;
const COKE = 38;

export const indicatorActions: Actions = {
  /** The contracts of the entry's section, then those of what goes into the furnace with it. */
  'futures/getTksFuturesData.do': ({ id }): FuturesQuote[] => {
    const section = sectionOfEntry(id) ?? IRON_ORE;
    const quotes = [section, IRON_ORE, COKE].flatMap(watchedContracts);
    // Keeps the first quote of each name, so a contract that several sections watch appears once,
    // at its earliest place. For section 36, the second round of 36 drops out.
    return quotes.filter(({ name }, place) => quotes.findIndex((one) => one.name === name) === place);
  },

  'index/newsAd.do': ({ id }, session): { data: DemandIndicator[] } => {
    const tablesOf = (section: unknown) => priceTables.filter(({ channelId }) => channelId === section);
    const own = tablesOf(sectionOfEntry(id));
    // Section 38 also stands in where the entry's section has no price table.
    const tables = own.length ? own : tablesOf(COKE);
    return {
      data: tables
        .flatMap(({ prices }) => prices)
        .map((item) => ({ pid: item.id, shortName: item.name, priceStr: priceFor(item, session), uad: quoteOf(item).uad })),
    };
  },
};
