import { photoOf } from '../../pictures';
import { daysOfTrade } from '../calendar';
import { type Product, products, productsBy } from '../commodities';
import { mills } from '../mills';
import { quoteOf } from '../prices';
import { text } from './article';
import type { SectionReport } from './sectionReports';

const IRON_ORE = 36;
const BILLETS = 22;
const PLASTICS = 95;
const SCRAP_PLASTICS = 96;
const SCRAP_STAINLESS = 486;
const SUBJECTS: Record<number, string> = {
  [IRON_ORE]: '铁矿石',
  [BILLETS]: '钢坯',
  [PLASTICS]: '塑料',
  [SCRAP_PLASTICS]: '废塑料',
  [SCRAP_STAINLESS]: '废不锈钢',
};
const ORES = productsBy({ varietyId: 361 });
const CONCENTRATES = productsBy({ varietyId: 362 });

let lastId = 353_000;

const DAYS = 7;

type Draft = Pick<SectionReport, 'section' | 'kind' | 'title' | 'summary'> & { province: string; isLot?: boolean };

/** Each appears on a working day of its own, and tells of that day. */
const report = (draftOn: (day: number) => Draft): SectionReport => {
  const id = ++lastId;
  const clock = `${9 + (id % 8)}:${10 + ((id * 7) % 50)}`;
  const day = daysOfTrade(DAYS, clock)[id % DAYS];
  const draft = draftOn(day);
  return {
    ...draft,
    id,
    channel: SUBJECTS[draft.section],
    day,
    clock,
    body: text(draft.summary),
    picture: id % 2 ? undefined : photoOf(draft.title, id),
  };
};

const price = (product: Product, day: number) => `${quoteOf(product, day).priceStr}${product.unit}，较上一交易日${quoteOf(product, day).uad}`;

/** What mills pay for ore, and mines ask for it. */
const makers = [
  ...CONCENTRATES.map((product) =>
    report((day) => {
      const title = `【${product.city}矿业】${product.grade}铁精粉出厂价${price(product, day)}`;
      return { section: IRON_ORE, kind: 'makers', title, province: product.place.province, summary: `${title}，现款提货。` };
    }),
  ),
  ...mills
    .filter(({ isElectric }) => !isElectric)
    .map(({ name, province }, index) =>
      report((day) => {
        const ore = ORES[index % ORES.length];
        const title = `【${name}】${ore.grade}采购价${price(ore, day)}`;
        return { section: IRON_ORE, kind: 'makers', title, province, summary: `${title}，到厂验收后七日内付款。` };
      }),
    ),
];

const GOODS: [section: number, goods: string, terms: string][] = [
  [IRON_ORE, '硫酸渣，铁含量58%以上', '硫低于0.8%，车板交货，可长期供应'],
  [IRON_ORE, '原矿，品位35%', '块度300mm以下，矿山自提，量大从优'],
  [IRON_ORE, '高硫铁精粉，品位64%', '硫1.5%，适合配矿，港口现货'],
  [IRON_ORE, 'PB粉现货，品位61.5%', '港口库存，可分批提货，支持承兑'],
  [BILLETS, 'Q235方坯现货150×150', '定尺12米，仓库自提，可开13%专票'],
  [BILLETS, '20#管坯，直径90mm', '表面无裂纹，附质保书'],
  [SCRAP_PLASTICS, 'PET瓶片现货，冷洗白片', '水分低于1%，自提或送到，可分批'],
  [SCRAP_STAINLESS, '304边料独家货源，冲压新料', '镍含量8%以上，现场验货，现款提货'],
];

const TRADED_AS_LOTS = [IRON_ORE, BILLETS];

/** What traders have to sell; of ore and billets, every third is told of in an article. */
const offers = GOODS.flatMap(([section, goods, terms], kind) =>
  products
    .filter(({ channel, grade, variety }) => channel.id === section && grade === Object.keys(variety.grades)[0])
    .map(({ city, place }, index) => {
      const tons = 500 + ((kind * 7 + index * 13) % 40) * 250;
      const summary = `数量${tons}吨，${terms}。`;
      const isLot = TRADED_AS_LOTS.includes(section) && index % 3 !== 2;
      return report(() => ({ section, kind: 'offers', title: `${city}：${goods}`, province: place.province, summary, isLot }));
    }),
);

/** What the makers of plastics ask for them. */
const plastics = products
  .filter(({ channel }) => channel.id === PLASTICS)
  .map((product) =>
    report((day) => {
      const title = `【${product.city}石化】${product.variety.name}${product.grade}出厂价${price(product, day)}`;
      return { section: PLASTICS, kind: 'makers', title, province: product.place.province, summary: `${title}，装置运行正常。` };
    }),
  );

export const rawMaterialReports: SectionReport[] = [...makers, ...offers, ...plastics];
