/**
 * Lists the channels that a new user has and those that can be added, plus the suggested search
 * words. The ids are the keys by which channel icons, stocks and watched contracts are found.
 */
export type Channel = { id: number; text: string };

/** The channels of a new user, in the order of the tabs. The first two keep their places. */
export const channels: Channel[] = [
  { id: -1, text: '短信' },
  { id: 0, text: '推荐' },
  { id: 21, text: '废钢' },
  { id: 4000, text: '7x24' },
  { id: 9, text: '小金属' },
  { id: 52, text: '铁合金' },
  { id: 38, text: '煤焦' },
  { id: 36, text: '铁矿石' },
  { id: 98, text: '废纸' },
  { id: 2706, text: '汽车' },
  { id: 100, text: '泽沃号' },
  { id: 3000, text: '视频' },
];

/**
 * Shares no id with the list above, so the two can be joined without duplicates.
 */
export const moreChannels: Channel[] = [
  { id: 1000, text: '有色资源' },
  { id: 2000, text: '不锈钢资源' },
  { id: 22, text: '钢坯' },
  { id: 11, text: '建筑钢材' },
  { id: 2, text: '板材' },
  { id: 7, text: '基本金属' },
  { id: 20, text: '废有色' },
  { id: 2713, text: '家电' },
  { id: 484, text: '不锈钢' },
  { id: 486, text: '废不锈钢' },
  { id: 3, text: '长材' },
  { id: 501, text: '炉料' },
  { id: 95, text: '塑料' },
  { id: 96, text: '废塑料' },
];

export const hotWords = ['重废价格', '钢厂调价', '304废不锈钢', '光亮铜', '硅锰招标', '铁矿石'];
