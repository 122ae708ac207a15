import type { QuanCategory, QuanCircle } from '../../../src/services/market/quanCircle';
import type { TradeName } from '../companies';

/** A kind of goods with its usual price per ton. */
type Ware = readonly [name: string, price: number];

/** How many of the sample's posts stand in the circle, who writes them, and its categories with their kinds. */
type Plan = { name: string; posts: number; trade: TradeName; categories: Record<string, readonly Ware[]> };

const PLANS: readonly Plan[] = [
  {
    name: '废钢',
    posts: 130,
    trade: 'yard',
    categories: {
      重废: [['重型废钢', 2230], ['厚剪切料', 2180], ['钢筋头', 2260]],
      中废: [['中型废钢', 2090], ['剪切料', 2050]],
      轻薄料: [['统料', 1780], ['彩钢瓦', 1620]],
      边角料: [['冲压边角料', 2310], ['压块', 2120]],
      破碎料: [['破碎料', 2240]],
      钢筋切粒: [['钢筋切粒', 2380]],
    },
  },
  {
    name: '有色金属',
    posts: 60,
    trade: 'metals',
    categories: {
      废铜: [['光亮铜线', 71200], ['紫杂铜', 66800], ['黄杂铜', 45300]],
      废铝: [['型材白料', 17600], ['汽车轮毂', 18200], ['易拉罐', 13900]],
      废锌: [['破碎锌', 17100]],
      废铅: [['电瓶铅', 14800]],
    },
  },
  {
    name: '不锈钢',
    posts: 44,
    trade: 'metals',
    categories: {
      '304': [['304边角料', 9400], ['304刨花', 8700]],
      '316': [['316边角料', 17300]],
      '201': [['201边角料', 4700]],
      '430': [['430废料', 4700]],
    },
  },
  {
    name: '报废汽车',
    posts: 36,
    trade: 'dismantler',
    categories: {
      车架: [['货车车架', 2280], ['轿车车架', 2160]],
      压块: [['驾驶室压块', 1980]],
      旧零件: [['发动机', 3600], ['变速箱', 3900]],
    },
  },
  {
    name: '铁合金',
    posts: 40,
    trade: 'alloy',
    categories: {
      硅锰: [['硅锰6517', 6050], ['硅锰6014', 5600]],
      硅铁: [['72硅铁', 5900], ['75硅铁', 6300]],
      铬铁: [['高碳铬铁', 8200], ['低碳铬铁', 13800]],
    },
  },
  {
    name: '小金属',
    posts: 36,
    trade: 'minorMetals',
    categories: {
      钨: [['钨精矿', 166000], ['废钨钢', 265000]],
      钼: [['钼铁', 238000]],
      锑: [['锑锭', 226000]],
      稀土: [['氧化镨钕', 436000]],
    },
  },
  {
    name: '废纸',
    posts: 30,
    trade: 'paper',
    categories: { 黄板纸: [['A级黄板纸', 1560], ['超市箱', 1640]], 书报: [['书页纸', 1740], ['旧报纸', 2480]] },
  },
  {
    name: '钢材',
    posts: 28,
    trade: 'steel',
    categories: { 螺纹钢: [['三级抗震螺纹钢', 3180]], 线材: [['高线', 3290], ['盘螺', 3340]] },
  },
];

const FIRST_ID = 31;
/** Leaves each category room for its kinds. */
const CATEGORY_STEP = 10;
const FIRST_CATEGORY = 31_000;

/** What someone can offer in a circle. A category with one kind has no sub-categories. */
export type CircleWare = { circleId: number; categoryId: number; vid: number; name: string; price: number };

type CircleRecord = QuanCircle & { list: QuanCategory[]; posts: number; trade: TradeName; wares: CircleWare[] };

export const circles: readonly CircleRecord[] = PLANS.map(({ categories, ...plan }, place) => {
  const quanID = FIRST_ID + place;
  const wares: CircleWare[] = [];
  const list = Object.entries(categories).map(([name, kinds], index): QuanCategory => {
    const id = FIRST_CATEGORY + place * 1000 + index * CATEGORY_STEP;
    const isAlone = kinds.length === 1;
    kinds.forEach(([ware, price], kind) =>
      wares.push({ circleId: quanID, categoryId: id, vid: isAlone ? id : id + kind + 1, name: ware, price }),
    );
    return { id, name, childList: isAlone ? [] : kinds.map(([ware], kind) => ({ id: id + kind + 1, name: ware, parentID: id })) };
  });
  return { ...plan, quanID, list, wares };
});

/** The circle that a category or one of its kinds belongs to. */
export const circleOfCategory = (vid: unknown) =>
  circles.find(({ list }) => list.some((category) => isWithin(category, vid)));

/** Whether an id names the category or one of its kinds. */
export const isWithin = ({ id, childList }: QuanCategory, vid: unknown): boolean =>
  [{ id }, ...(childList ?? [])].some((one) => String(one.id) === String(vid));
