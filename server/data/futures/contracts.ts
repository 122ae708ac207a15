import { monthCode } from '../calendar';
import type { Priced } from '../prices';
import { type Exchange, exchanges, type FuturesVariety, sessionsOf } from './exchanges';

export type Contract = {
  /** As "rb2701"; London's are numbers. */
  code: string;
  /** As "螺纹钢2701". */
  name: string;
  exchange: Exchange;
  variety: FuturesVariety;
  /** The one of its variety that is traded most. */
  isMain: boolean;
  /** Of its variety's turnover, the part that it has. */
  share: number;
  priced: Priced;
  sessions: ReturnType<typeof sessionsOf>;
};

const FIRST_ID = 690_001;
const FIRST_MARKET = 690;
/** The varieties of the markets with whose prices these futures move. */
const SPOT: Record<string, number> = {
  rb: 112, hc: 23, wr: 113, ss: 4841, cu: 71, al: 72, zn: 73, pb: 74, ni: 75, sn: 76, i: 361, j: 381, jm: 382, SF: 522, SM: 521, l: 951, pp: 952,
};
const FIRST_CASH_CODE = 50_151;
/** What a month of storage adds to a price. */
const CARRY = 0.003;

const cents = (price: number, tick: number) => Number((Math.round(price / tick) * tick).toFixed(4));

function londonNames({ code, name }: FuturesVariety, month: number, place: number) {
  return month ? { code, name: `${name}3月` } : { code: `0${FIRST_CASH_CODE + place}`, name: `${name}现货` };
}

const contractsOf = (exchange: Exchange) =>
  exchange.varieties.flatMap((variety, place) =>
    variety.months.map((month, order): Omit<Contract, 'priced'> & { price: number } => ({
      ...(exchange.id === 'LME'
        ? londonNames(variety, month, place)
        : { code: variety.code + monthCode(month), name: variety.name + monthCode(month) }),
      exchange,
      variety,
      isMain: order === 0,
      share: [0.74, 0.2, 0.06][order],
      price: cents(variety.price * (1 + CARRY * (month - variety.months[0])), variety.tick),
      sessions: sessionsOf(exchange, variety),
    })),
  );

/** All contracts; those of one variety rise and fall together. */
export const contracts: readonly Contract[] = exchanges.flatMap(contractsOf).map(({ price, ...contract }, index, all) => ({
  ...contract,
  priced: {
    id: FIRST_ID + index,
    price,
    step: contract.variety.tick,
    swing: price * 0.06,
    market: SPOT[contract.variety.code] ?? FIRST_MARKET + all.findIndex(({ variety }) => variety === contract.variety),
  },
}));

export const findContract = (code: unknown) => contracts.find((contract) => contract.code === String(code));

/** The most traded contract of a variety, by its letters. */
export const mainContract = (variety: string): Contract =>
  contracts.find(({ variety: { code }, isMain }) => isMain && code === variety)!;
