import type { GoodsKind } from '../../src/pages/commodity/alloy/AlloyGoodsListView';
import type { AlloyGoods } from '../../src/pages/commodity/alloy/AlloyGoodsRow';
import type { SalesNoteDetail } from '../../src/services/market/salesNote';
import { accountOf } from '../accounts';
import { type Actions, Failure } from '../action';
import { alloyKinds, findSalesNote, type PublishedNote, salesNotes } from '../data/salesNotes';
import { pageOf } from '../paging';
import { isMember } from '../rights';
import { found } from '../search';
import { isWithin } from './regions';

const goodsOf = ({ id, note, quantity, company, datetime, photos, hasVerifiedSeller }: PublishedNote): AlloyGoods => ({
  id,
  note,
  quantity,
  province: company.province,
  city: company.city,
  datetime,
  firstPhoto: photos[0],
  verification: hasVerifiedSeller,
});

export const salesNoteActions: Actions = {
  'goodsSource/alloyPriceNav.do': (): GoodsKind[] => [{ text: '全部', value: 0 }, ...alloyKinds],

  'goodsSource/alloyPrice.do': ({ type, search, province, city, productID, ...body }): AlloyGoods[] => {
    const wanted = salesNotes.filter(
      ({ side, kind, company }) =>
        side === type && (!productID || kind === Number(productID)) && isWithin(company, province, city),
    );
    return pageOf(found(wanted, ({ note, company }) => [note, company.province, company.city], search), body).map(goodsOf);
  },

  'business/getSalesNoteDetail.do': ({ id }, session): SalesNoteDetail => {
    const published = findSalesNote(id);
    if (!published) throw new Failure('该货源已下架');
    const { photos, sms } = published;
    const isCall = isMember(accountOf(session));
    return {
      salesNote: {
        ...goodsOf(published),
        // Those who may not call learn only that there is a number.
        sms: sms && (isCall ? sms : '****'),
        pics: photos.join(','),
      },
      isCall,
    };
  },

  /** Counts who asks for the seller, and tells whether they may call. */
  'business/saveSalesNoteCorpSMSHits.do': (_body, session): boolean => isMember(accountOf(session)),
};
