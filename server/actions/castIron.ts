import type { CastIronPriceTable } from '../../src/pages/commodity/prices/castIron';
import type { Actions } from '../action';
import { findChannel, type Product, productsBy, taxOf } from '../data/commodities';
import { quoteOf, quoteTime } from '../data/prices';
import { maySeePrice, priceFor } from '../memberships/prices';
import type { Session } from '../http/session';

const PIG_IRON = 37;
const { varieties } = findChannel(PIG_IRON)!;

const rowsOf = (products: readonly Product[], session: Session) =>
  products.map((product) => {
    const quote = quoteOf(product);
    return {
      productID: product.id,
      province: product.place.province,
      variety: product.variety.name,
      specification: product.grade,
      originplace: product.city,
      tax: taxOf(product),
      lastprice: priceFor(product, session),
      uad: quote.uad,
      time: quoteTime(product, quote),
      role: maySeePrice(product, session),
    };
  });

export const castIronActions: Actions = {
  'index/castIronSummaryNavigation.do': () => varieties.map(({ name: category }) => ({ category })),

  'index/getCastIronSummary.do': ({ label }, session): CastIronPriceTable => ({
    nav: { province: '省份', 'specification+originplace': '规格', 'lastprice+tax': '报价', 'uad+time': '涨跌' },
    filter: { province: '省份', specification: '规格', tax: '票税' },
    list: rowsOf(productsBy({ varietyId: varieties.find(({ name }) => name === label)?.id, channelId: PIG_IRON }), session),
  }),

  // Entries of the menu have the ids of their varieties; the others stand for all of them.
  'index/getCastIronQuotation.do': ({ id }, session): CastIronPriceTable => {
    const varietyId = varieties.find((variety) => String(variety.id) === String(id))?.id;
    return {
      nav: { originplace: '产地', specification: '规格', lastprice: '报价', uad: '涨跌', time: '日期' },
      filter: { originplace: '产地', ...(varietyId ? { specification: '规格' } : { variety: '品种' }) },
      list: rowsOf(productsBy({ varietyId, channelId: PIG_IRON }), session),
    };
  },
};
