import { photoOf } from '../../pictures';
import { daysOfTrade, monthAndDay, PRICES_KNOWN } from '../calendar';
import { type Channel, channels, type Product, productsBy, type Variety } from '../commodities';
import { marketChange } from '../marketMoves';
import { quoteOf } from '../prices';
import { type ArticleText, heading, table, text } from './article';

const FIRST_ID = 310_001;
const DAYS = 22;
const LONGEST_TABLE = 8;
/** How long the editors take for one after another of a section's varieties. */
const WRITING_MINUTES = 12;

const MOODS: [title: string, market: string, outlook: string][] = [
  ['偏强运行', '市场询价增多，低价货源减少，贸易商报价随之上抬。', '短期货源仍偏紧，预计后市稳中偏强。'],
  ['弱势下行', '下游按需采购，成交以小单为主，部分商家让利出货。', '需求未见明显改善，预计后市延续弱稳。'],
  ['平稳运行', '买卖双方多持观望态度，价格变动不大，成交一般。', '供需暂时平衡，预计后市以稳为主。'],
];

/** How a market is spoken of that has moved by so much. */
export function moodOf(change: number) {
  if (!change) return MOODS[2];
  return change > 0 ? MOODS[0] : MOODS[1];
}

export function priceTable(products: readonly Product[], days: number): string {
  const rows = products.slice(0, LONGEST_TABLE).map((product) => {
    const { priceStr, uad } = quoteOf(product, days);
    return [product.city, product.grade, priceStr, uad];
  });
  return table(['地区', '规格', `价格(${products[0].unit})`, '涨跌'], rows);
}

/** What a section's editors write about a variety on one day. */
function bulletin(channel: Channel, variety: Variety, days: number, id: number): ArticleText {
  const products = productsBy({ varietyId: variety.id });
  const [mood, market, outlook] = moodOf(marketChange(products, days));
  return {
    id,
    title: `${monthAndDay(days)}${variety.name}市场价格${mood}`,
    channel: channel.name,
    day: days,
    clock: PRICES_KNOWN + channel.varieties.indexOf(variety) * WRITING_MINUTES + (id % WRITING_MINUTES),
    summary: `${variety.name}市场${mood}。${market}`,
    picture: id % 3 ? undefined : photoOf(variety.name, id),
    body:
      text(`${monthAndDay(days)}${variety.name}市场${mood}。${market}主要地区价格如下：`) +
      priceTable(products, days) +
      heading('后市预测') +
      text(outlook),
  };
}

const varieties = channels.flatMap((channel) => channel.varieties);

/** The daily news of each section of the trade, a month back. */
export const bulletins: ArticleText[] = channels.flatMap((channel) =>
  channel.varieties.flatMap((variety) =>
    daysOfTrade(DAYS).map((days) => bulletin(channel, variety, days, FIRST_ID + varieties.indexOf(variety) * 50 + days)),
  ),
);
