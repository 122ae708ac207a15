/*
 * Serves a catalogue of catalytic converters: brands and product rows are open to everyone, while
 * the details of a product need the 'catalysts' right. The list and the details both read the same
 * converters in memory, and an id from a list row is what finds its details. Membership is bought
 * through wxOrder, behind a login.
 */
import type { CatalystProduct, CatalystProductRow, CatalystVipReply } from '../../src/pages/spot/catalyst';
import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { brands, catalogueOffer, converters, packages } from '../data/catalysts';
import { wxOrder } from '../memberships/orders';
import { pageOf } from '../requests/paging';
import { hasRight } from '../memberships/rights';

export const catalystActions: Actions = {
  'mia/getBrandList.do': () => brands,

  'mia/getProductList.do': (body): CatalystProductRow[] => {
    // Dropping empty pieces leaves no words for a blank search, and every() then accepts each row.
    // "ABC 12" asks for both "abc" and "12" in the name, in either order.
    const words = String(body.search ?? '').toLowerCase().split(/\s+/).filter(Boolean);
    const found = converters.filter(
      ({ brandId, row }) =>
        (!body.brandId || String(body.brandId) === String(brandId)) &&
        words.every((word) => row.productName!.toLowerCase().includes(word)),
    );
    return pageOf(found, body).map(({ row }) => row);
  },

  'mia/isVip.do': (_body, session): CatalystVipReply => ({
    isVIP: hasRight(accountOf(session), 'catalysts'),
    price: [...packages],
  }),

  'mia/getProductInfo.do': ({ id }, session): CatalystProduct => {
    if (!hasRight(accountOf(session), 'catalysts')) throw new Failure('开通三元催化会员后可查看产品详情');
    const found = converters.find(({ row }) => String(row.id) === String(id));
    if (!found) throw new Failure('该产品不存在或已下架');
    return found.product;
  },

  'pay/miaVIP.do': loggedIn(({ money, month }, session) => wxOrder(session, catalogueOffer(month), money)),
};
