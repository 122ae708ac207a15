/*
 * Spreads a small table of goods over the companies of each trade and fills in the rest by
 * arithmetic on the running index, so that offers differ without any random numbers. The whole
 * list is built once at load and sorted by comparing the publishing times as text. Lookups by id
 * read that same list.
 */
import { type PictureKind, picture, scrapPicture } from '../pictures';
import type { Scrap } from '../pictures/scrap';
import { published } from './calendar';
import { companiesIn, type Company, type TradeName } from './companies';

/**
 * Without a unit the quantity is in 吨.
 */
type Goods = { content: string; quantity: number; unit?: string; photo: Scrap | PictureKind };

/** What is offered in each channel, and by whom. */
const OFFERS: { channelId: number; trade: TradeName; goods: Goods[] }[] = [
  {
    channelId: 21,
    trade: 'yard',
    goods: [
      { content: '重型废钢现货，厚度6mm以上，可开13%专票', quantity: 800, photo: 'plates' },
      { content: '钢筋切粒，现场装车，当日可提', quantity: 300, photo: 'bars' },
      { content: '剪切料（炉料），干净无杂，送到价优惠', quantity: 500, photo: 'sheets' },
      { content: '破碎料，堆比重1.2以上，长期供应钢厂', quantity: 650, photo: 'shreds' },
      { content: '压块，冲压边角料打包，含铁量高', quantity: 220, photo: 'bales' },
    ],
  },
  {
    channelId: 2706,
    trade: 'dismantler',
    goods: [
      { content: '报废汽车车架，已去油，可剪切加工', quantity: 120, photo: 'cars' },
      { content: '报废货车驾驶室压块，手续齐全', quantity: 90, photo: 'cars' },
    ],
  },
  {
    channelId: 20,
    trade: 'metals',
    goods: [
      { content: '光亮铜线，电缆厂直供，按实测含量结算', quantity: 32, photo: 'copper' },
      { content: '6063铝型材白料，无铁无胶条', quantity: 60, photo: 'aluminium' },
      { content: '汽车轮毂，已去铅块，送到价面议', quantity: 45, photo: 'aluminium' },
    ],
  },
  {
    channelId: 486,
    trade: 'metals',
    goods: [{ content: '304废不锈钢边角料，无油无锈，打包出售', quantity: 45, photo: 'stainless' }],
  },
  {
    channelId: 98,
    trade: 'paper',
    goods: [{ content: '废黄板纸A级，打包整齐，水分低于12%', quantity: 180, photo: 'paper' }],
  },
  {
    channelId: 52,
    trade: 'alloy',
    goods: [
      { content: '硅锰6517合金，库存急出，可分批提货', quantity: 80, photo: 'lot' },
      { content: '高碳铬铁，粒度10-50mm，吨袋包装', quantity: 60, photo: 'lot' },
    ],
  },
];

/** An offer of goods, as its owner published it. */
export type GoodsSource = {
  /**
   * Given before sorting, so ids do not follow the order of the list.
   */
  id: number;
  channelId: number;
  company: Company;
  content: string;
  /**
   * The table's quantity plus 0 to 40 in tens: index 3 gives 21 % 5 = 1 and so adds 10.
   */
  quantity: number;
  unit: string;
  /**
   * From none to four: index % 6 can be 5, but there are only four views to slice. Each offer has
   * its own block of four picture numbers, so index 2 uses 8 and 9.
   */
  photos: string[];
  /**
   * From 40 to 939; index 6 gives 1038 % 900 = 138, hence 178.
   */
  hits: number;
  /** Date and time. */
  updateTime: string;
};

const FIRST_ID = 660_001;
/**
 * Since 5 and 9 share no factor, stepping by 5 passes through all nine values before one repeats:
 * 0, 5, 1, 6 and so on.
 */
const DAYS = 9;

/**
 * Holds as long as 'lot' is the one photo in OFFERS that is no scrap. Another such kind must be
 * excluded here too, or it would go to scrapPicture.
 */
const isScrap = (photo: Goods['photo']): photo is Scrap => photo !== 'lot';

/**
 * One offer for each company, with the goods repeating when there are more companies than goods:
 * in channel 21 the sixth company offers the first item again. The count starts anew in each
 * channel, unlike the index used for ids below.
 */
const offers = OFFERS.flatMap(({ channelId, trade, goods }) =>
  companiesIn(trade).map((company, index) => ({ channelId, company, ...goods[index % goods.length] })),
);

/** What companies have to sell, newest first. */
export const goodsSources: readonly GoodsSource[] = [
  ...offers.map(({ photo, quantity, unit = '吨', ...offer }, index) => ({
    ...offer,
    id: FIRST_ID + index,
    quantity: quantity + ((index * 7) % 5) * 10,
    unit,
    photos: [0, 1, 2, 3]
      .slice(0, index % 6)
      .map((view) => (isScrap(photo) ? scrapPicture(photo, index * 4 + view) : picture('lot', index * 4 + view))),
    hits: 40 + ((index * 173) % 900),
    updateTime: published((index * 5) % DAYS, 480 + ((index * 137) % 560)).updateTime,
  })),
].sort((one, other) => other.updateTime.localeCompare(one.updateTime));

/**
 * Compares as text, so ids from a request match too; undefined when there is none.
 */
export const findGoodsSource = (id: unknown) => goodsSources.find((source) => String(source.id) === String(id));
