import type { SummaryPrice } from '../../src/pages/spot/components/SummaryPriceCard';
import type { SummaryCategory } from '../../src/pages/spot/PriceSummaryPage';
import type { Actions } from '../action';
import { channels, type Product, productsBy, taxOf } from '../data/commodities';
import { quoteOf, quoteTime } from '../data/prices';
import { pageOf } from '../requests/paging';
import { tileOf } from '../pictures';
import { maySeePrice, priceFor } from '../memberships/prices';
import type { Session } from '../http/session';
import { starOf } from './quoteStars';

function rowOf(product: Product, session: Session): SummaryPrice {
  const quote = quoteOf(product);
  return {
    pid: product.id,
    originPlace: product.city,
    diffName: product.grade,
    tax: taxOf(product),
    specification: product.unit,
    priceStr: priceFor(product, session),
    uad: quote.uad,
    dateTime: quoteTime(product, quote),
    role: maySeePrice(product, session),
    ...starOf(product.id, session),
  };
}

export const priceSummaryActions: Actions = {
  'index/priceSummary.do': (): SummaryCategory[] =>
    channels.map(({ id: cid, name, varieties }) => ({
      name,
      list: varieties.flatMap(({ id: vid, grades }) =>
        Object.keys(grades).map((grade, index) => ({
          cid,
          vid,
          name: grade,
          logo: tileOf(grade, index),
        })),
      ),
    })),

  'index/priceSummaryDetaile.do': ({ cid, vid, title, city, ...page }, session): SummaryPrice[] => {
    const products = productsBy({ channelId: cid, varietyId: vid, province: city });
    const rows = products.filter(({ grade }) => !title || grade === title);
    return pageOf(rows.map((product) => rowOf(product, session)), page);
  },
};
