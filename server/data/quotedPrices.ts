import { taxOf } from './commodities';
import { indicators } from './indicators';
import { type Market, markets } from './markets';
import type { Priced } from './prices';
import { priceTables } from './priceTables';
import { scrapIndexes } from './scrapIndex';
import { spreads } from './spreads';

/** A price with a history, which can be followed and certified: that of a product, or one of a table. */
export type QuotedPrice = {
  item: Priced;
  channelId: number;
  /** Where a product is listed. */
  market?: Market;
  name: string;
  /** What rows show of it, the most telling first. */
  texts: readonly string[];
  priceType: string;
  unit?: string;
};

const ofMarkets = markets.flatMap((market) =>
  market.products.map(
    (item): QuotedPrice => ({
      item,
      channelId: market.channel.id,
      market,
      name: `${item.city}${item.grade}`,
      texts: [item.city, item.grade, market.variety.name, item.unit],
      priceType: `市场价(${taxOf(item)})`,
      unit: item.unit,
    }),
  ),
);

const ofTables = priceTables.flatMap(({ channelId, name: tableName, prices }) => {
  // Such as "港口库存/万吨".
  const [kind, unit] = tableName.split('/');
  return prices.map((item): QuotedPrice => ({ item, channelId, name: item.name, texts: [item.name, '', kind], priceType: kind, unit }));
});

const ofIndicators = indicators.map(
  (item): QuotedPrice => ({ item, channelId: item.channelId, name: item.name, texts: [item.name, '', item.kind], priceType: item.kind, unit: item.unit }),
);

const ofIndexes = Object.values(scrapIndexes).flat().map(
  (item): QuotedPrice => ({ item, channelId: 21, name: `废钢指数-${item.name}`, texts: [item.name, '', '废钢指数'], priceType: '指数' }),
);

const ofSpreads = spreads.map(
  (item): QuotedPrice => ({ item, channelId: item.channelId, name: item.name, texts: [item.name, '', '价差'], priceType: '价差', unit: item.unit }),
);

export const quotedPrices: readonly QuotedPrice[] = [...ofMarkets, ...ofTables, ...ofIndicators, ...ofIndexes, ...ofSpreads];

const byId = new Map(quotedPrices.map((quoted) => [String(quoted.item.id), quoted]));

export const findQuotedPrice = (id: unknown) => byId.get(String(id));
