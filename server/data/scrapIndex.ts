import { productsBy } from './commodities';
import { type Priced, quoteOf } from './prices';

/** One value of the service's own indexes, which are worth 1000 when a ton of heavy scrap costs 2000. */
type ScrapIndex = Priced & { name: string };

const FIRST_ID = 980_001;
const SCRAP = 1716;

const EAST = '上海 江苏 浙江 安徽 福建 江西 山东';
const REGIONS: Record<string, string> = { 华东: EAST, 华南: '广东 广西', 华北: '河北 山西 天津', 华中: '河南 湖北 湖南', 东北: '辽宁 吉林 黑龙江', 西南: '四川 重庆 贵州 云南', 西北: '陕西 甘肃' };

const products = productsBy({ varietyId: SCRAP });

const average = (some: readonly Priced[]) => Math.round(some.reduce((sum, item) => sum + quoteOf(item).price, 0) / some.length / 2);

const inProvinces = (provinces: string) => products.filter(({ place }) => provinces.split(' ').includes(place.province));

function byGrade(some: typeof products): [string, number][] {
  return [...new Set(some.map(({ grade }) => grade))].map((grade) => [grade, average(some.filter((one) => one.grade === grade))]);
}

const groups: [string, number][][] = [
  byGrade(products),
  Object.entries(REGIONS).map(([region, provinces]) => [region, average(inProvinces(provinces))]),
  byGrade(inProvinces(EAST)),
  byGrade(inProvinces(REGIONS.华南)),
  byGrade(inProvinces('河北')),
];

/** The indexes by the id of their tab: materials, regions, then the materials of single regions. */
export const scrapIndexes: Record<number, ScrapIndex[]> = Object.fromEntries(
  groups.map((group, tab) => [
    tab + 1,
    group.map(([name, price], row): ScrapIndex => ({ id: FIRST_ID + tab * 100 + row, market: SCRAP, name, price, step: 1 })),
  ]),
);
