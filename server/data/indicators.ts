import { type Channel, channels, type Variety } from './commodities';
import { averageParts, madeOf, type Priced } from './prices';

/** What is counted of a variety beside its prices; the names are those of the app's tabs. */
export type IndicatorKind = '库存' | '开工率' | '出货量' | '利润' | '带钢结算价' | '成交量';

export type Indicator = Priced & { channelId: number; kind: IndicatorKind; name: string; unit: string };

type Measure = { kind: IndicatorKind; unit: string; usual: number; step: number; swing?: number };

const MEASURES: readonly Measure[] = [
  { kind: '库存', unit: '万吨', usual: 86, step: 0.1 },
  { kind: '开工率', unit: '%', usual: 68, step: 0.5 },
  { kind: '出货量', unit: '万吨/日', usual: 4.2, step: 0.1 },
  { kind: '利润', unit: '元/吨', usual: 60, step: 5, swing: 45 },
];

const COUNTRY = '全国';
const REGIONS = ['华东', '华北', '华南'];
/** Of stocks and sales, what the other regions have beside these. */
const REST_OF_COUNTRY = 1.25;
const FIRST_ID = 970_001;

type Series = Omit<Indicator, 'id'>;

/** From 0.7 to 1.3, so that no two varieties have the same figures. */
const shareOf = ({ id }: Variety, place: number) => 0.7 + (((id * 7 + place * 5) % 13) / 13) * 0.6;

/** What the markets of a section sell in a day, city by city. */
const turnoverOf = ({ id, varieties: [variety] }: Channel): Series[] =>
  variety.cities.map((city, place) => ({
    channelId: id,
    kind: '成交量',
    name: `${city}成交量`,
    unit: '吨',
    price: Math.round(42 * shareOf(variety, place)) * 100,
    step: 50,
  }));

const STRIP_STEEL = ['唐山', '天津', '邯郸'].map(
  (city, index): Series => ({ channelId: 2, kind: '带钢结算价', name: `${city}355带钢结算价`, unit: '元/吨', price: 3180 + index * 10, step: 10 }),
);

let lastId = FIRST_ID;
const numbered = (series: Series): Indicator => ({ ...series, id: lastId++ });

/** What is counted of a variety in some regions, headed by the whole country, which follows from them. */
const countsOf = (channelId: number, variety: Variety): Indicator[] =>
  MEASURES.flatMap(({ kind, unit, usual, step, swing }) => {
    const facts = { channelId, kind, unit, step };
    const id = lastId++;
    // A region has its part of stocks and sales, but rates and profits are much the same everywhere.
    const isSum = unit.startsWith('万吨');
    const regions = REGIONS.map((region, place) => {
      const price = Math.round((usual * (isSum ? 0.3 : 1) * shareOf(variety, place + 1)) / step) * step;
      return numbered({ ...facts, name: `${region}${variety.name}${kind}`, price: Number(price.toFixed(1)), swing });
    });
    const parts = averageParts(regions, isSum ? REGIONS.length * REST_OF_COUNTRY : 1);
    return [madeOf(parts, { ...facts, id, name: `${COUNTRY}${variety.name}${kind}` }), ...regions];
  });

/** Stocks, rates, sales and profits of each section of the trade; they move from day to day as prices do. */
export const indicators: readonly Indicator[] = [
  ...channels.flatMap(({ id, varieties }) =>
    varieties.filter(({ name }) => !name.endsWith('报价')).flatMap((variety) => countsOf(id, variety)),
  ),
  ...[...channels.flatMap(turnoverOf), ...STRIP_STEEL].map(numbered),
];

/** Whether something was counted in the whole country. */
export const isNational = ({ name }: Pick<Indicator, 'name'>) => name.startsWith(COUNTRY);
