import { productsBy } from './commodities';
import { isInRegion, regions } from './places';
import { averageParts, madeOf, type Priced } from './prices';

/** One value of the service's own indexes, which are worth 1000 when a ton of heavy scrap costs 2000. */
type ScrapIndex = Priced & { name: string };

const FIRST_ID = 980_001;
const SCRAP = 1716;
const SHARE = 0.5;

const products = productsBy({ varietyId: SCRAP });
const inRegion = (region: string) => products.filter(({ place }) => isInRegion(place, region));

function byGrade(some: typeof products): [string, typeof products][] {
  return [...new Set(some.map(({ grade }) => grade))].map((grade) => [grade, some.filter((one) => one.grade === grade)]);
}

const groups: [string, typeof products][][] = [
  byGrade(products),
  Object.keys(regions).map((region) => [region, inRegion(region)]),
  byGrade(inRegion('华东')),
  byGrade(inRegion('华南')),
  byGrade(products.filter(({ place }) => place.province === '河北')),
];

/** The indexes by the id of their tab: materials, regions, then the materials of single regions. */
export const scrapIndexes: Record<number, ScrapIndex[]> = Object.fromEntries(
  groups.map((group, tab) => [
    tab + 1,
    group.map(([name, some], row): ScrapIndex => madeOf(averageParts(some, SHARE), { id: FIRST_ID + tab * 100 + row, name, step: 1 })),
  ]),
);
