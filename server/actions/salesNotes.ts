/*
 * Lists alloy notes and scrap offers, and shows the details of either as one kind of sales note.
 * The lists filter first, then search, then cut out a page and only then build rows. Details are
 * looked up by id across several stores, and the telephone number is masked at the very end,
 * according to membership.
 */
import type { GoodsKind } from '../../src/pages/commodity/alloy/AlloyGoodsListView';
import type { AlloyGoods } from '../../src/pages/commodity/alloy/AlloyGoodsRow';
import type { SupplyDemandPost } from '../../src/components/market/SupplyDemandRowView';
import type { SalesNote, SalesNoteDetail } from '../../src/services/market/salesNote';
import { accountOf } from '../users/accounts';
import { type Actions, Failure } from '../action';
import { findGoodsSource, type GoodsSource } from '../data/goodsSources';
import { findGoodsRequest } from '../data/goodsSources/requests';
import { alloyKinds, findSalesNote, type PublishedNote, salesNotes } from '../data/salesNotes';
import { noteRow, scrapOffers } from '../data/scrapNotes';
import { pageOf } from '../requests/paging';
import { isMember } from '../memberships/rights';
import { found } from '../requests/search';
import { isWithin } from './regions';

/**
 * The row for a list carries the first photo only, which is undefined when there are none.
 */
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

/**
 * Puts the number in unmasked; whoever sends this note out has to mask it.
 */
const alloyNote = (published: PublishedNote): SalesNote => ({
  ...goodsOf(published),
  sms: published.sms,
  pics: published.photos.join(','),
});

/**
 * Goods have no transport or state of their own, so the id picks them and they stay the same on
 * each request: id 7 gives 7 % 3 = 1, "卖方送货", and 7 % 5 = 2, null.
 */
const TRANSPORTS = ['买方自提', '卖方送货', null];
const STATES = [null, 'finish', null, 'close', ''];

/**
 * The company needs at least one contact, for the first one's number is read without a check.
 */
function scrapNote(source: GoodsSource): SalesNote {
  const { id, content, company, photos, updateTime, hits } = source;
  return {
    note: content,
    pics: photos.join(','),
    datetime: updateTime,
    hits,
    corpName: company.name,
    sms: company.contacts[0].tel,
    transport: TRANSPORTS[id % TRANSPORTS.length],
    status: STATES[id % STATES.length],
    province: company.province,
    city: company.city,
  };
}

/**
 * Alloy notes are tried first, then goods on offer, then requests for goods; should an id occur
 * twice, the earlier store wins.
 */
function findNote(id: unknown): SalesNote {
  const published = findSalesNote(id);
  if (published) return alloyNote(published);
  const source = findGoodsSource(id) ?? findGoodsRequest(id);
  if (!source) throw new Failure('该货源已下架');
  return scrapNote(source);
}

export const salesNoteActions: Actions = {
  'goodsSource/alloyPriceNav.do': (): GoodsKind[] => [{ text: '全部', value: 0 }, ...alloyKinds],

  'goodsSource/alloyPrice.do': ({ type, search, province, city, productID, ...body }): AlloyGoods[] => {
    // The kind 0, "全部", counts as no choice and lets every kind through, but the side must always
    // match.
    const wanted = salesNotes.filter(
      ({ side, kind, company }) =>
        side === type && (!productID || kind === Number(productID)) && isWithin(company, province, city),
    );
    return pageOf(found(wanted, ({ note, company }) => [note, company.province, company.city], search), body).map(goodsOf);
  },

  'business/querySalesNote.do': ({ typeID, content, ...body }): SupplyDemandPost[] => {
    const offers = found(scrapOffers(typeID), ({ content: text, company }) => [text, company.province, company.city], content);
    return pageOf(offers, body).map(noteRow);
  },

  'business/getSalesNoteDetail.do': ({ id }, session): SalesNoteDetail => {
    // Still holds the full number here. An empty number stays empty below instead of turning into
    // asterisks.
    const note = findNote(id);
    const isCall = isMember(accountOf(session));
    // Those who may not call learn only that there is a number.
    return { salesNote: { ...note, sms: note.sms && (isCall ? note.sms : '****') }, isCall };
  },

  /** Counts who asks for the seller, and tells whether they may call. */
  'business/saveSalesNoteCorpSMSHits.do': (_body, session): boolean => isMember(accountOf(session)),
};
