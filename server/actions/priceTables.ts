import type { SpotGrid } from '../../src/pages/spot/YsGridDataPage';
import type { PriceRow } from '../../src/services/quotes/quote';
import { type Actions, Failure } from '../action';
import { channels, productsBy } from '../data/commodities';
import { quoteOf, quoteTime } from '../data/prices';
import { cokeChanges, findPriceTable } from '../data/priceTables';
import { maySeePrice, priceFor } from '../memberships/prices';

/** The channels of the spot grid. */
const SPOT_CHANNELS = [7, 20, 52, 9];

export const priceTableActions: Actions = {
  'index/priceBygangpi.do': ({ id }, session): PriceRow[] => {
    const table = findPriceTable(id);
    if (!table) throw new Failure('没有找到该价格表');
    return table.prices.map((item) => {
      const quote = quoteOf(item);
      return {
        ...item.fields,
        pid: item.id,
        shortName: item.name,
        priceStr: priceFor(item, session),
        uad: quote.uad,
        dateTime: quoteTime(item, quote),
        role: maySeePrice(item, session),
      };
    });
  },

  'index/queryCokePrice.do': () => cokeChanges,

  'index/xianHuo.do': (_body, session): SpotGrid => ({
    head: [
      { name: '品名', value: 'shortName', flex: 4 },
      { name: '价格', value: 'priceStr' },
      { name: '涨跌', value: 'uad', flex: 2 },
      { name: '时间', value: 'dateTime', flex: 2 },
    ],
    data: channels
      .filter(({ id }) => SPOT_CHANNELS.includes(id))
      .flatMap(({ varieties }) => varieties)
      .map(({ id }) => {
        const [product] = productsBy({ varietyId: id });
        const quote = quoteOf(product);
        return {
          pid: product.id,
          shortName: `${product.city}${product.grade}`,
          priceStr: priceFor(product, session),
          uad: quote.uad,
          dateTime: quoteTime(product, quote),
        };
      }),
  }),
};
