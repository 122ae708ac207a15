import type { SpotGrid } from '../../src/pages/spot/YsGridDataPage';
import type { PriceRow } from '../../src/services/quotes/quote';
import { accountOf } from '../users/accounts';
import { type Actions, Failure } from '../action';
import { channels, productsBy } from '../data/commodities';
import { quoteOf, quoteTime } from '../data/prices';
import { cokeChanges, findPriceTable } from '../data/priceTables';
import { hasRight } from '../memberships/rights';

/** Prices that everybody may see stand at the head of each table. */
const OPEN_ROWS = 1;

/** The channels of the spot grid. */
const SPOT_CHANNELS = [7, 20, 52, 9];

export const priceTableActions: Actions = {
  'index/priceBygangpi.do': ({ id }, session): PriceRow[] => {
    const table = findPriceTable(id);
    if (!table) throw new Failure('没有找到该价格表');
    const isMember = hasRight(accountOf(session), 'channel', table.channelId);
    return table.prices.map((item, index) => {
      const quote = quoteOf(item);
      const role = isMember || index < OPEN_ROWS;
      return {
        ...item.fields,
        pid: item.id,
        shortName: item.name,
        priceStr: role ? quote.priceStr : '****',
        uad: quote.uad,
        dateTime: quoteTime(item, quote),
        role,
      };
    });
  },

  'index/queryCokePrice.do': () => cokeChanges,

  'index/xianHuo.do': (): SpotGrid => ({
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
          priceStr: quote.priceStr,
          uad: quote.uad,
          dateTime: quoteTime(product, quote),
        };
      }),
  }),
};
