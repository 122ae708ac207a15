import type { TradingSession } from '../../../src/services/futures/minutes';

export type FuturesVariety = {
  /** The letters of its contracts' codes. */
  code: string;
  name: string;
  /** The chip of the exchange's tab under which its contracts stand. */
  group: string;
  /** What its nearest contract costs now. */
  price: number;
  /** The smallest change of price, and how many decimals prices are written with. */
  tick: number;
  digits: number;
  /** How many months ahead its contracts end. */
  months: readonly number[];
  /** Contracts that change hands on a usual day, in thousands. */
  turnover: number;
  /** When its night session ends, if it has one. */
  nightEnd?: string;
};

export type Exchange = { id: string; name: string; varieties: readonly FuturesVariety[] };

type Row = [code: string, name: string, group: string, price: number, tick: number, months: number[], turnover: number, nightEnd?: string];

const varieties = (...rows: Row[]): FuturesVariety[] =>
  rows.map(([code, name, group, price, tick, months, turnover, nightEnd]) => {
    const digits = String(tick).split('.')[1]?.length ?? 0;
    return { code, name, group, price, tick, digits, months, turnover, nightEnd };
  });

/** Six exchanges with sixty contracts. */
export const exchanges: readonly Exchange[] = [
  {
    id: 'SHFE',
    name: '上期所',
    varieties: varieties(
      ['rb', '螺纹钢', '黑色', 3125, 1, [1, 5, 9], 1650, '23:00'],
      ['hc', '热卷', '黑色', 3260, 1, [1, 5], 520, '23:00'],
      ['wr', '线材', '黑色', 3390, 1, [1], 0.4],
      ['ss', '不锈钢', '黑色', 12905, 5, [1], 160, '01:00'],
      ['cu', '沪铜', '有色', 78210, 10, [1, 2], 98, '01:00'],
      ['al', '沪铝', '有色', 20085, 5, [1, 2], 140, '01:00'],
      ['zn', '沪锌', '有色', 22390, 5, [1], 130, '01:00'],
      ['pb', '沪铅', '有色', 16945, 5, [1], 42, '01:00'],
      ['ni', '沪镍', '有色', 121350, 10, [1], 88, '01:00'],
      ['sn', '沪锡', '有色', 264800, 10, [1], 56, '01:00'],
      ['au', '黄金', '贵金属', 778.46, 0.02, [2], 210, '02:30'],
      ['ag', '白银', '贵金属', 8236, 1, [2], 480, '02:30'],
    ),
  },
  {
    id: 'DCE',
    name: '大商所',
    varieties: varieties(
      ['i', '铁矿石', '黑色', 742, 0.5, [1, 5, 9], 310, '23:00'],
      ['j', '焦炭', '黑色', 1486, 0.5, [1, 5], 26, '23:00'],
      ['jm', '焦煤', '黑色', 1012, 0.5, [1, 5], 820, '23:00'],
      ['l', '聚乙烯', '化工', 7268, 1, [1], 240, '23:00'],
      ['v', '聚氯乙烯', '化工', 4915, 1, [1], 710, '23:00'],
      ['pp', '聚丙烯', '化工', 7034, 1, [1], 250, '23:00'],
    ),
  },
  {
    id: 'CZCE',
    name: '郑商所',
    varieties: varieties(
      ['SF', '硅铁', '合金', 5518, 2, [1, 5], 190],
      ['SM', '硅锰', '合金', 5764, 2, [1, 5], 230],
      ['ZC', '动力煤', '合金', 801, 0.2, [1], 0],
      ['FG', '玻璃', '建材', 1104, 1, [1], 1300, '23:00'],
      ['SA', '纯碱', '建材', 1236, 1, [1], 1100, '23:00'],
    ),
  },
  {
    id: 'GFEX',
    name: '广期所',
    varieties: varieties(
      ['si', '工业硅', '', 8475, 5, [1, 2], 330],
      ['lc', '碳酸锂', '', 62780, 20, [1, 2], 420],
      ['ps', '多晶硅', '', 35610, 5, [1, 2], 120],
    ),
  },
  {
    id: 'INE',
    name: '上期能源',
    varieties: varieties(
      ['sc', '原油', '', 462.3, 0.1, [1, 2], 160, '02:30'],
      ['bc', '国际铜', '', 69380, 10, [1, 2], 9, '01:00'],
      ['lu', '低硫燃油', '', 3522, 1, [1], 110, '23:00'],
      ['nr', '20号胶', '', 12160, 5, [1], 95, '23:00'],
    ),
  },
  {
    id: 'LME',
    name: 'LME',
    varieties: varieties(
      ['050101', '伦铜', '', 9642.5, 0.5, [3, 0], 38],
      ['050109', '伦铝', '', 2448.5, 0.5, [3, 0], 62],
      ['050113', '伦锌', '', 2684, 0.5, [3, 0], 29],
      ['050117', '伦铅', '', 1976.5, 0.5, [3, 0], 21],
      ['050121', '伦镍', '', 15385, 5, [3, 0], 17],
      ['050125', '伦锡', '', 33140, 5, [3, 0], 4],
      ['050140', '伦铝合金', '', 2395, 1, [3], 2],
      ['050141', '伦钴', '', 24300, 5, [3], 1],
    ),
  },
];

/** As the trade calls the metal itself: "铜" for "沪铜". */
export const productName = ({ name }: FuturesVariety): string => name.replace(/^沪/, '');

const DAY_SESSIONS: readonly TradingSession[] = [['09:00', '10:15'], ['10:30', '11:30'], ['13:30', '15:00']];

/** A trading day begins with the evening before it. */
export function sessionsOf(exchange: Exchange, { nightEnd }: FuturesVariety): readonly TradingSession[] {
  if (exchange.id === 'LME') return [['08:00', '02:00']];
  return nightEnd ? [['21:00', nightEnd], ...DAY_SESSIONS] : DAY_SESSIONS;
}
