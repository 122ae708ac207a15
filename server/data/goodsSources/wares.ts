/*
 * Holds the table from which both the sample offers and the sample requests are made. For each
 * entry the offers take the goods in turn until the count is reached, and the requests do the same
 * for half the count, rounded up: 236 offers go with 118 requests. Ids, dates and price
 * differences come from a running index over the whole table, so an entry added in the middle or a
 * changed count alters those after it, while one added at the end leaves the earlier ones as they
 * are.
 */
import type { TradeName } from '../companies';

/** Goods with a usual quantity and price; those without a price are negotiated. */
export type Goods = { content: string; quantity: number; price?: number; unit?: string };

/**
 * The order of entries matters beyond the ids: the first one also lends its channel and its
 * trade's sellers to the featured offers of the home tab.
 */
export type Stock = {
  /**
   * Appears once in the table. In channel 21 some of the offers go to the sample member instead of
   * a company or collector.
   */
  channelId: number;
  /** Whose companies offer it, beside the small collectors of all cities. */
  trade: TradeName;
  /** How many offers there are. */
  count: number;
  /**
   * Needs at least one entry, since the lists are read by index modulo their length; three goods
   * and a count of 30 use each ten times. A text should open with the name of the goods and a
   * full-width comma, because requests keep the part before it: "压块，冲压边角料打包，含铁量高" is asked for as
   * "压块". Without a unit, tonnes are meant.
   */
  goods: readonly Goods[];
};

/** What is offered in each channel. */
export const stocks: readonly Stock[] = [
  {
    channelId: 21,
    trade: 'yard',
    count: 236,
    goods: [
      { content: '重型废钢现货，厚度6mm以上，可开13%专票', quantity: 800, price: 2480 },
      { content: '钢筋切粒，现场装车，当日可提', quantity: 300, price: 2560 },
      { content: '剪切料（炉料），干净无杂，送到价优惠', quantity: 500, price: 2430 },
      { content: '破碎料，堆比重1.2以上，长期供应钢厂', quantity: 650, price: 2520 },
      { content: '压块，冲压边角料打包，含铁量高', quantity: 220 },
      { content: '拆迁工地废钢，工字钢、槽钢为主', quantity: 140, price: 2350 },
      { content: '废旧钢轨，每根12.5米，可切割', quantity: 90, price: 2890 },
    ],
  },
  {
    channelId: 2706,
    trade: 'dismantler',
    count: 30,
    goods: [
      { content: '报废汽车车架，已去油，可剪切加工', quantity: 120, price: 2250 },
      { content: '报废货车驾驶室压块，手续齐全', quantity: 90 },
      { content: '报废轿车整车，注销手续已办', quantity: 36, unit: '辆', price: 1800 },
    ],
  },
  {
    channelId: 20,
    trade: 'metals',
    count: 40,
    goods: [
      { content: '光亮铜线，电缆厂直供，按实测含量结算', quantity: 32, price: 71200 },
      { content: '6063铝型材白料，无铁无胶条', quantity: 60, price: 17600 },
      { content: '汽车轮毂，已去铅块，送到价面议', quantity: 45 },
    ],
  },
  {
    channelId: 486,
    trade: 'metals',
    count: 34,
    goods: [
      { content: '304废不锈钢边角料，无油无锈，打包出售', quantity: 45, price: 9300 },
      { content: '201废不锈钢管头，长度30厘米以内', quantity: 28, price: 4600 },
    ],
  },
  {
    channelId: 98,
    trade: 'paper',
    count: 34,
    goods: [
      { content: '废黄板纸A级，打包整齐，水分低于12%', quantity: 180, price: 1480 },
      { content: '书页纸，分拣干净，整车发货', quantity: 60, price: 1750 },
    ],
  },
  {
    channelId: 52,
    trade: 'alloy',
    count: 28,
    goods: [
      { content: '硅锰6517合金，库存急出，可分批提货', quantity: 80, price: 6120 },
      { content: '高碳铬铁，粒度10-50mm，吨袋包装', quantity: 60, price: 8350 },
    ],
  },
  { channelId: 9, trade: 'minorMetals', count: 22, goods: [{ content: '废硬质合金刀具，含钨80%以上', quantity: 6 }, { content: '钼铁，含钼60%，铁桶包装', quantity: 15, price: 238000 }] },
  { channelId: 38, trade: 'ore', count: 16, goods: [{ content: '准一级冶金焦，灰分12.5%，可铁路发运', quantity: 2000, price: 1650 }] },
  { channelId: 36, trade: 'ore', count: 16, goods: [{ content: 'PB粉港口现货，铁品位61.5%', quantity: 5000, price: 785 }, { content: '国产铁精粉，品位66%，湿基含税', quantity: 1200, price: 920 }] },
  { channelId: 22, trade: 'steel', count: 14, goods: [{ content: 'Q235方坯，150×150，长度12米', quantity: 1000, price: 2980 }] },
  { channelId: 11, trade: 'steel', count: 16, goods: [{ content: '三级抗震螺纹钢余料，长度6米以上', quantity: 75, price: 2900 }] },
  { channelId: 2, trade: 'steel', count: 14, goods: [{ content: '热轧开平板利用材，厚度4-12mm', quantity: 110, price: 2850 }] },
  { channelId: 3, trade: 'steel', count: 10, goods: [{ content: 'H型钢旧料，拆自厂房，可看货', quantity: 260, price: 2700 }] },
  { channelId: 501, trade: 'ore', count: 8, goods: [{ content: '球团矿，品位64%，抗压强度合格', quantity: 3000, price: 890 }] },
  { channelId: 37, trade: 'yard', count: 14, goods: [{ content: '铸造生铁Z18，面包铁，现货充足', quantity: 150, price: 3150 }] },
  { channelId: 484, trade: 'metals', count: 12, goods: [{ content: '304冷轧卷尾料，厚度0.8-2mm', quantity: 24, price: 12800 }] },
  { channelId: 7, trade: 'metals', count: 12, goods: [{ content: 'A00铝锭，库存现货，随车带票', quantity: 100, price: 20300 }] },
  { channelId: 8, trade: 'metals', count: 6, goods: [{ content: '含银触点废料，按化验含银量结算', quantity: 300, unit: '千克' }] },
  { channelId: 2713, trade: 'dismantler', count: 10, goods: [{ content: '废旧空调外机，整台未拆', quantity: 400, unit: '台', price: 260 }] },
  { channelId: 95, trade: 'paper', count: 8, goods: [{ content: '聚丙烯副牌料，粒子，25公斤袋装', quantity: 50, price: 6900 }] },
  { channelId: 96, trade: 'paper', count: 8, goods: [{ content: '废PET瓶砖，脱标，杂质低于1%', quantity: 65, price: 4300 }] },
];
