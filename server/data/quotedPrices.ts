import { taxOf } from './commodities';
import { indicators } from './indicators';
import { isOpenProduct, type Market, markets } from './markets';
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
  /** What everybody may see: its history, or the price of the day alone. Without it, both are for members of the channel. */
  open?: 'history' | 'price';
};

const openIf = (isOpen: boolean) => (isOpen ? 'history' : undefined);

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
      open: openIf(market.isOpen),
    }),
  ),
);

const ofTables = priceTables.flatMap(({ channelId, name: tableName, prices }) => {
  // Such as "港口库存/万吨".
  const [kind, unit] = tableName.split('/');
  return prices.map((item, row): QuotedPrice => ({
    item,
    channelId,
    name: item.name,
    texts: [item.name, '', kind],
    priceType: kind,
    unit,
    // The head of each table is for everybody, and so is what an open market quotes as well.
    open: openIf(row === 0 || isOpenProduct(item.movesAs)),
  }));
});

const ofIndicators = indicators.map((item, place): QuotedPrice => {
  const { channelId, kind, name, unit } = item;
  const before = indicators[place - 1];
  // Each kind is headed by the figure of the whole country, or else of the first city.
  const isFirst = before?.kind !== kind || before.channelId !== channelId;
  return { item, channelId, name, texts: [name, '', kind], priceType: kind, unit, open: openIf(isFirst) };
});

const ofIndexes = Object.values(scrapIndexes).flatMap((indexes) =>
  indexes.map(
    (item, row): QuotedPrice => ({
      item,
      channelId: 21,
      name: `废钢指数-${item.name}`,
      texts: [item.name, '', '废钢指数'],
      priceType: '指数',
      // The service publishes its indexes.
      open: row === 0 ? 'history' : 'price',
    }),
  ),
);

const ofSpreads = spreads.map(
  (item): QuotedPrice => ({
    item,
    channelId: item.channelId,
    name: item.name,
    texts: [item.name, '', '价差'],
    priceType: '价差',
    unit: item.unit,
    // Whoever knows one of its prices would know the other by it.
    open: openIf(item.parts!.every(([, { id }]) => isOpenProduct(id))),
  }),
);

export const quotedPrices: readonly QuotedPrice[] = [...ofMarkets, ...ofTables, ...ofIndicators, ...ofIndexes, ...ofSpreads];

const byId = new Map(quotedPrices.map((quoted) => [String(quoted.item.id), quoted]));

export const findQuotedPrice = (id: unknown) => byId.get(String(id));
