import { productsBy } from '../commodities';
import { quotedPrices } from '../quotedPrices';
import type { Priced } from '../prices';

/** How often a series gets a new value. */
type Rhythm = 'week' | 'month';

/** A series that is counted weekly or monthly, and follows the seasons of the trade. */
export type Count = {
  /** Its latest value. */
  value: number;
  decimals: number;
  every: Rhythm;
  /** The month in which it stands highest, and by what part it then lies above its usual level. */
  peak: number;
  season: number;
  /** By what part it grows in a year. */
  growth: number;
};

export type Series = {
  id: number;
  group: string;
  region: string;
  name: string;
  unit: string;
  /** Prices and profits move from day to day with the market that they belong to. */
  daily?: Priced;
  count?: Count;
};

type Entry = Omit<Series, 'id' | 'group'>;

const FIRST_ID = 985_001;
const SCRAP = 1716;
const REBAR = 112;

const REGION_OF: Record<string, string> = {
  张家港: '华东', 上海: '华东', 杭州: '华东', 唐山: '华北', 天津: '华北', 北京: '华北', 广州: '华南', 武汉: '华中',
};

const pricesOf = (variety: number, name: string, cities: string): Entry[] =>
  cities.split(' ').map((city) => {
    const [daily] = productsBy({ varietyId: variety, city });
    if (!daily) throw new Error(`No price of ${name} in ${city}.`);
    return { region: REGION_OF[city], name: `${city}${name}`, unit: '元/吨', daily };
  });

const profitsOf = (...names: string[]): Entry[] =>
  names.map((name) => {
    const quoted = quotedPrices.find((price) => price.name === name);
    if (!quoted) throw new Error(`No figures named ${name}.`);
    return { region: name.slice(0, 2), name, unit: '元/吨', daily: quoted.item };
  });

type Counted = [region: string, name: string, value: number];

const counts = (unit: string, count: Omit<Count, 'value'>, rows: Counted[]): Entry[] =>
  rows.map(([region, name, value]) => ({ region, name, unit, count: { ...count, value } }));

const GROUPS: Record<string, Entry[]> = {
  废钢价格: pricesOf(SCRAP, '重废', '张家港 唐山 天津 广州 武汉'),
  钢材价格: pricesOf(REBAR, '螺纹钢', '上海 杭州 天津 广州 武汉'),
  钢厂利润: profitsOf('全国螺纹钢利润', '华东螺纹钢利润', '华北螺纹钢利润', '华南螺纹钢利润', '全国线材利润'),
  // Stocks of steel grow over the Spring Festival, when nobody builds.
  钢材库存: counts('万吨', { decimals: 2, every: 'week', peak: 3, season: 0.45, growth: -0.02 }, [
    ['全国', '螺纹钢社会库存', 432.15],
    ['全国', '热卷社会库存', 285.6],
    ['全国', '线材社会库存', 61.84],
    ['华东', '杭州螺纹钢库存', 58.7],
    ['华南', '广州螺纹钢库存', 36.25],
  ]),
  废钢库存: counts('万吨', { decimals: 2, every: 'week', peak: 1, season: 0.25, growth: 0.04 }, [
    ['全国', '样本钢厂废钢库存', 486.3],
    ['华东', '华东钢厂废钢库存', 172.4],
    ['华北', '华北钢厂废钢库存', 118.9],
    ['华南', '华南钢厂废钢库存', 64.35],
    ['华中', '华中钢厂废钢库存', 57.2],
  ]),
  港口库存: counts('万吨', { decimals: 1, every: 'week', peak: 5, season: 0.08, growth: 0.03 }, [
    ['全国', '45港铁矿石库存', 14230.5],
    ['华北', '曹妃甸港铁矿石库存', 2106.8],
    ['华东', '日照港铁矿石库存', 1685.2],
    ['华北', '京唐港铁矿石库存', 1542.6],
    ['全国', '港口焦煤库存', 312.4],
  ]),
  开工率: counts('%', { decimals: 1, every: 'week', peak: 5, season: 0.12, growth: 0 }, [
    ['全国', '247家高炉开工率', 79.6],
    ['全国', '独立电弧炉开工率', 64.2],
    ['华东', '华东电弧炉开工率', 71.8],
    ['华南', '华南电弧炉开工率', 58.3],
    ['全国', '废钢加工企业开工率', 52.7],
  ]),
  月度产量: counts('万吨', { decimals: 0, every: 'month', peak: 5, season: 0.07, growth: 0.015 }, [
    ['全国', '粗钢产量', 7785],
    ['全国', '生铁产量', 6842],
    ['全国', '钢材产量', 11620],
    ['全国', '废钢消耗量', 1968],
    ['全国', '电炉钢产量', 812],
  ]),
};

/** What the data service follows: forty series in eight groups. */
export const catalogue: readonly Series[] = Object.entries(GROUPS)
  .flatMap(([group, entries]) => entries.map((entry) => ({ group, ...entry })))
  .map((entry, index) => ({ id: FIRST_ID + index, ...entry }));
