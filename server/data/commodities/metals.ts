/*
 * Holds the metal sections of the price list as plain data, which the commodities index expands
 * into one product per grade and city. Scrap and some alloys name in `follows` the variety whose
 * market they move with, even one in another section, as 钼铁 does with 2203.
 */
import { type Channel, variety } from './channel';

/**
 * The first city has the usual price and the others derive from it: copper costs 78540 in 上海,
 * 79170 in 广州 and 77910 in 天津.
 */
const EXCHANGE_PLACES = '上海 广州 天津';

/**
 * Positions of grades and cities go into product ids, so append new ones rather than reorder:
 * 1#废紫铜 in 佛山 is 201 * 1000 + 100 + 1 = 201101. That leaves room for ten grades per variety.
 */
export const metalChannels: Channel[] = [
  {
    id: 7,
    name: '基本金属',
    varieties: [
      variety(71, '铜', EXCHANGE_PLACES, { '1#电解铜': 78540 }),
      variety(72, '铝', EXCHANGE_PLACES, { A00铝: 20160 }),
      variety(73, '锌', EXCHANGE_PLACES, { '0#锌': 22480 }),
      variety(74, '铅', EXCHANGE_PLACES, { '1#铅': 16720 }),
      variety(75, '镍', EXCHANGE_PLACES, { '1#电解镍': 122300 }, { step: 50 }),
      variety(76, '锡', EXCHANGE_PLACES, { '1#锡': 264000 }, { step: 500 }),
    ],
  },
  {
    id: 8,
    name: '贵金属',
    varieties: [
      variety(81, '贵金属', '上海', { 黄金: 772, 铂: 248, 钯: 246, 铑: 1265 }, { unit: '元/克', step: 1 }),
      variety(82, '白银', '上海', { '1#白银': 8240 }, { unit: '元/千克', step: 5 }),
    ],
  },
  {
    id: 20,
    name: '废有色',
    varieties: [
      variety(201, '废铜', '台州 佛山 清远 汨罗 天津 临沂 上海', { 光亮铜: 72300, '1#废紫铜': 70600, 黄杂铜: 47800 }, { step: 100, follows: 71 }),
      variety(202, '废铝', '台州 佛山 汨罗 临沂 天津 郑州', { 型材白料: 16950, 破碎生铝: 15300, 轮毂: 17600, 易拉罐: 13700 }, { step: 50, follows: 72 }),
      variety(203, '废锌', '台州 佛山 天津', { 破碎锌: 17250 }, { step: 50, follows: 73 }),
      variety(204, '废铅', '济南 许昌 合肥', { 电动车电瓶: 10150 }, { step: 25, follows: 74 }),
    ],
  },
  {
    id: 9,
    name: '小金属',
    varieties: [
      variety(2202, '稀土', '包头 南昌', { 氧化镨钕: 432000, 氧化镝: 1620000, 氧化铽: 7100000 }, { step: 1000 }),
      variety(2203, '钨钼', '长沙 郑州 南昌', { '黑钨精矿65%': 168000, 钼铁60: 232000 }, { step: 500 }),
      variety(2204, '锑铋', '长沙 南宁', { '1#锑锭': 228000, 精铋: 145000 }, { step: 500 }),
    ],
  },
  {
    id: 52,
    name: '铁合金',
    varieties: [
      variety(521, '硅锰', '银川 呼和浩特 贵阳 南宁 天津', { 'FeMn68Si18': 5720 }, { step: 20, width: 100 }),
      variety(522, '硅铁', '银川 呼和浩特 兰州 西宁', { 'FeSi72': 5480, 'FeSi75': 5950 }, { step: 20, width: 100 }),
      variety(523, '铬铁', '呼和浩特 成都 太原', { '高碳铬铁55': 7850, '低碳铬铁': 13600 }, { step: 50, width: 100 }),
      variety(524, '钒铁', '攀枝花 成都', { 'FeV50': 86500 }, { step: 500, width: 1000 }),
      variety(525, '钼铁', '郑州 沈阳', { 'FeMo60': 232000 }, { step: 500, follows: 2203 }),
      variety(526, '锰铁', '南宁 贵阳 天津', { 高碳锰铁65: 6350 }, { step: 50 }),
      variety(527, '镍铁', '天津 宁波', { '高镍铁 10-15%': 948 }, { step: 2 }),
      variety(528, '钛铁', '沈阳 成都', { 'FeTi30': 12100 }, { step: 50 }),
    ],
  },
];
