/*
 * Builds a catalogue of catalytic converters from the table of makers, together with the offers
 * that unlock it. Brands get running ids, each model of a brand becomes one converter, and a
 * seeded generator fills in its pieces, weights and prices. The list row and the detail page come
 * from the same draws, so they agree, and each start of the server gives the same catalogue.
 */
import type { CatalystProduct, CatalystProductRow, CatalystSpecification } from '../../src/pages/spot/catalyst';
import type { PayPriceOption } from '../../src/services/payment/prices';
import { chance } from './chance';
import type { Offer } from '../memberships/orders';
import { picture } from '../pictures';

/** Makers of the cars whose converters are traded, with models, under their initials. */
const MAKERS: Record<string, Record<string, string>> = {
  A: { 奥迪: 'A4L A6L Q5', '阿尔法·罗密欧': 'Giulia' },
  B: {
    宝马: '320i 525Li X3',
    奔驰: 'C200 E260 GLC',
    本田: '雅阁 思域 CR-V',
    别克: '君威 英朗 GL8',
    标致: '408 3008',
    比亚迪: 'F3 宋 S6',
    保时捷: '卡宴 帕拉梅拉',
  },
  C: { 长安: '逸动 CS75 之星', 长城: '哈弗H6 风骏5' },
  D: { 大众: '帕萨特 朗逸 途观 捷达', 东风: '风神AX7 小康K17', 道奇: '酷威' },
  F: { 丰田: '凯美瑞 卡罗拉 汉兰达 普拉多', 福特: '福克斯 蒙迪欧 翼虎', 菲亚特: '菲翔' },
  J: { 吉利: '帝豪 博越', 江淮: '瑞风M3', 捷豹: 'XFL', 吉普: '指南者 大切诺基' },
  L: { 路虎: '发现4 揽胜极光', 雷克萨斯: 'ES240 RX350', 雷诺: '科雷傲', 铃木: '天语 雨燕' },
  M: { 马自达: '昂克赛拉 马自达6', 名爵: 'MG6' },
  Q: { 起亚: 'K3 智跑', 奇瑞: '瑞虎3 QQ' },
  R: { 日产: '轩逸 天籁 奇骏', 荣威: '550 RX5' },
  S: { 斯柯达: '明锐 速派', 斯巴鲁: '森林人 傲虎', 三菱: '帕杰罗 欧蓝德' },
  W: { 沃尔沃: 'S60L XC60', 五菱: '宏光 荣光' },
  X: { 现代: '伊兰特 途胜', 雪佛兰: '科鲁兹 迈锐宝', 雪铁龙: 'C5 世嘉' },
};

type Brand = { id: number; brandName: string };

/**
 * Ids follow the order of MAKERS, from 1 for 奥迪. They feed the converters' ids and seeds, so a
 * maker inserted midway changes the id and the figures of every converter after it.
 */
let lastBrand = 0;

/** Brands of catalytic converters by their initial. */
export const brands: Record<string, Brand[]> = Object.fromEntries(
  Object.entries(MAKERS).map(([initial, makers]) => [
    initial,
    Object.keys(makers).map((brandName) => ({ id: ++lastBrand, brandName })),
  ]),
);

const FIRST_ID = 770_001;
const PIECES = ['前级', '中段', '后级', '尾段', '副级'];
const LAYERS = ['国四', '国五', '国六'];
/** What a kilogram of powder yields, in yuan, and how much that varies. */
const METALS = { ba: [620, 380], bo: [90, 140], lao: [340, 260] } as const;

type Converter = { row: CatalystProductRow; brandId: number; product: CatalystProduct };

/**
 * Weighs 0.4 to 1.4 kg. A weight of 1 kg and a draw of 0.5 make `ba` 1 * (620 + 0.5 * 380) = 810
 * yuan.
 */
function pieceOf(name: string, next: () => number): CatalystSpecification {
  const weight = Math.round((0.4 + next()) * 100) / 100;
  const worth = (metal: keyof typeof METALS) => {
    const [least, more] = METALS[metal];
    // Older converters often do without platinum.
    return metal === 'bo' && next() < 0.5 ? 0 : Math.round(weight * (least + next() * more) * 10) / 10;
  };
  // The order matters because all three draw from one sequence; `bo` takes a second draw only when
  // it isn't left at 0.
  const [ba, bo, lao] = [worth('ba'), worth('bo'), worth('lao')];
  // Rounded again because adding tenths as floating-point numbers can leave stray digits.
  return { specification: `${name} ${weight}kg `, weight, ba, bo, lao, price: Math.round((ba + bo + lao) * 10) / 10 };
}

function describe(brandName: string, model: string, layer: string, pieces: number): string {
  const facts = { 适用车型: `${brandName} ${model}`, 排放标准: layer, 结构: `${pieces}截`, 载体: '陶瓷蜂窝' };
  const rows = Object.entries(facts).map(([name, value]) => `<li>${name}：${value}</li>`);
  return `<div class="mod_convenient"><div class="cell_header">产品参数</div><ul>${rows.join('')}</ul>
    <p class="margin10">价格按当日铂、钯、铑行情折算，拆解前请核对壳体编号。</p></div>`;
}

function converterOf({ id: brandId, brandName }: Brand, model: string, index: number): Converter {
  // The seed equals the converter's id: 宝马 is brand 3, so its second model has 770001 + 31 =
  // 770032. Ten numbers per brand leave room for ten models.
  const next = chance(FIRST_ID + brandId * 10 + index);
  const layer = LAYERS[Math.floor(next() * LAYERS.length)];
  // Multiplying two draws favours few pieces: 0.5 * 0.5 * 5 is 1.25, which gives two. There is at
  // least one and at most five, taken from the front of the list.
  const pieces = PIECES.slice(0, 1 + Math.floor(next() * next() * PIECES.length));
  const specificationList = pieces.map((name) => pieceOf(name, next));
  const productName = `${brandName}${model} ${layer}三元催化器`;
  const price = specificationList.reduce((sum, piece) => sum + piece.price!, 0);
  const number = brandId * 10 + index;
  // About 8 in 100 rows show 面议 instead of the total, though their pieces keep their prices.
  return {
    brandId,
    row: {
      id: FIRST_ID + number,
      picture: picture('converter', number),
      productName,
      specification: `${pieces.length}截 · ${layer}`,
      price: next() < 0.08 ? '面议' : Math.round(price),
    },
    product: {
      productName,
      description: describe(brandName, model, layer, pieces.length),
      picture: [0, 1, 2].map((view) => ({ url: picture('converter', number + view * 1000) })),
      specificationList,
    },
  };
}

/**
 * Models are split at spaces, so a model's name can't contain one.
 */
export const converters: readonly Converter[] = Object.entries(brands).flatMap(([initial, group]) =>
  group.flatMap((brand) =>
    MAKERS[initial][brand.brandName].split(' ').map((model, index) => converterOf(brand, model, index)),
  ),
);

/** What the catalogue costs by the month. */
export const packages: readonly PayPriceOption[] = [
  { longTime: 1, specialPrice: 39, costPrice: 39 },
  { longTime: 6, specialPrice: 189, costPrice: 234 },
  { longTime: 12, specialPrice: 299, costPrice: 468 },
];

/**
 * Accepts the months as text or number, and charges the special price: "6" costs 189. Any other
 * term gives undefined.
 */
export function catalogueOffer(months: unknown): Offer | undefined {
  const found = packages.find(({ longTime }) => longTime === Number(months));
  return found && { title: `三元催化会员${found.longTime}个月`, money: found.specialPrice, rights: [['catalysts']] };
}
