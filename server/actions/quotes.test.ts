import type { ResourceGroup } from '../../src/pages/commodity/prices/resourcePrices';
import type { PriceHistory } from '../../src/pages/spot/history';
import type { PriceRow } from '../../src/services/quotes/quote';
import { priceTables } from '../data/priceTables';
import type { Session } from '../http/session';
import { openTestAccount } from '../users/accounts';
import { metalPriceActions } from './metalPrices';
import { priceTableActions } from './priceTables';
import { quoteActions } from './quotes';

test('a price has the same time in lists, in tables and in its history', () => {
  const session: Session = { id: 'quotes', accountId: openTestAccount('member').id };
  const groups = metalPriceActions['index/queryFYSData.do']({}, session) as ResourceGroup[];
  const listed = groups.flatMap(({ mobileProductPrice }) => mobileProductPrice!.map(({ pid, lastTime }) => [pid, lastTime]));
  const inTables = priceTables.flatMap(({ id }) =>
    (priceTableActions['index/priceBygangpi.do']({ id }, session) as PriceRow[]).map(({ pid, dateTime }) => [pid, dateTime]),
  );
  for (const [productID, time] of [...listed, ...inTables]) {
    const [{ showDatetime }] = (quoteActions['quote/queryQuoteData.do']({ productID }, session) as PriceHistory).data!;
    expect([productID, showDatetime]).toEqual([productID, time]);
  }
});
