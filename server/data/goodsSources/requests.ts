/*
 * Derives sample requests from the same stocks as the offers, so that demand matches supply in
 * each channel. Stocks are expanded to buyers with goods, then given an amount, text and date by
 * their running index, and sorted once at load.
 */
import { photoOf } from '../../pictures';
import { published } from '../calendar';
import { companiesIn } from '../companies';
import type { GoodsSource } from '.';
import { type Stock, stocks } from './wares';

const FIRST_ID = 668_001;
const DAYS = 11;
const TERMS = ['现款结算', '货到付款', '长期要货', '可上门看货', '有货请带照片联系'];

/** "PB粉" of "PB粉港口现货，铁品位61.5%". */
const nameIn = (content: string) => content.split('，')[0].replace(/(港口)?现货$/, '').replace(/[A-Z\d]$/, '$& ');

/** Companies look for the same goods, one for every two offers. */
const wanted = ({ channelId, trade, count, goods }: Stock) => {
  // Steps of five from the fourth company on, so that neighbouring requests come from different
  // buyers where the trade has enough of them.
  const buyers = companiesIn(trade);
  return Array.from({ length: Math.ceil(count / 2) }, (_, index) => ({
    ...goods[index % goods.length],
    channelId,
    company: buyers[(index * 5 + 3) % buyers.length],
  }));
};

/** What traders look for, newest first. */
export const goodsRequests: readonly GoodsSource[] = stocks
  .flatMap(wanted)
  .map(({ channelId, company, content, quantity, unit = '吨' }, index) => {
    // Takes 30% to 100% of the usual quantity in steps of five: 300 at index 1 gives 60%, 180.
    // Small shares would round to 0, hence the least of 5.
    const amount = Math.max(5, Math.round((quantity * (0.3 + ((index * 3) % 8) / 10)) / 5) * 5);
    return {
      channelId,
      company,
      id: FIRST_ID + index,
      content: `求购${nameIn(content)}${amount}${unit}，${TERMS[index % TERMS.length]}`,
      quantity: amount,
      unit,
      photos: index % 3 ? [photoOf(content, index * 4 + 1)] : [],
      hits: 20 + ((index * 97) % 600),
      updateTime: published((index * 7) % DAYS, 490 + ((index * 137) % 550)).updateTime,
      isCall: true,
    };
  })
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime));

export const findGoodsRequest = (id: unknown) => goodsRequests.find((request) => String(request.id) === String(id));
