import { channels, type Variety } from './commodities';
import type { Priced } from './prices';

/** What is counted of a variety beside its prices; the names are those of the app's tabs. */
export type IndicatorKind = '库存' | '开工率' | '出货量' | '利润' | '带钢结算价';

export type Indicator = Priced & { channelId: number; kind: IndicatorKind; name: string; unit: string };

type Measure = { kind: IndicatorKind; unit: string; usual: number; step: number; swing?: number };

const MEASURES: readonly Measure[] = [
  { kind: '库存', unit: '万吨', usual: 86, step: 0.1 },
  { kind: '开工率', unit: '%', usual: 68, step: 0.5 },
  { kind: '出货量', unit: '万吨/日', usual: 4.2, step: 0.1 },
  { kind: '利润', unit: '元/吨', usual: 60, step: 5, swing: 45 },
];

const REGIONS = ['全国', '华东', '华北', '华南'];
const FIRST_ID = 970_001;

type Series = Omit<Indicator, 'id'>;

const seriesOf = (channelId: number, { name }: Variety): Series[] =>
  MEASURES.flatMap(({ kind, unit, usual, step, swing }) =>
    REGIONS.map((region, place) => ({
      channelId,
      kind,
      name: `${region}${name}${kind}`,
      unit,
      // A region has its share of stocks and sales, but rates and profits are much the same everywhere.
      price: place && unit.startsWith('万吨') ? Math.round(usual * 3) / 10 : usual,
      step,
      swing,
    })),
  );

const STRIP_STEEL = ['唐山', '天津', '邯郸'].map(
  (city, index): Series => ({ channelId: 2, kind: '带钢结算价', name: `${city}355带钢结算价`, unit: '元/吨', price: 3180 + index * 10, step: 10 }),
);

/** Stocks, rates, sales and profits of each section of the trade; they move from day to day as prices do. */
export const indicators: readonly Indicator[] = [
  ...channels.flatMap(({ id, varieties }) =>
    varieties.filter(({ name }) => !name.endsWith('报价')).flatMap((variety) => seriesOf(id, variety)),
  ),
  ...STRIP_STEEL,
].map((series, index) => ({ ...series, id: FIRST_ID + index }));
