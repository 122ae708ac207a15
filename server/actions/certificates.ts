/*
 * Exports the price history of one quoted item as a PDF certificate and sells the membership for
 * it. The export runs a chain of checks, from the right to export through the item, the right to
 * its history and the dates to the presence of quotes. Only after these is the document drawn and
 * stored, and the reply is what keepFile returns.
 */
import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { now } from '../data/calendar';
import { historyOf } from '../data/prices';
import { findQuotedPrice } from '../data/quotedPrices';
import { drawPriceCertificate } from '../documents/priceCertificate';
import { type Offer, wxOrder } from '../memberships/orders';
import { maySeeHistory, needRight } from '../memberships/prices';
import { mayExport } from '../memberships/rights';
import { keepFile } from '../media/uploads';

const OFFER: Offer = { title: '价格单导出', money: 99, rights: [['priceExport']] };
const LONGEST_NOTE = 30;

const isDay = (text: unknown): text is string => /^\d{4}-\d\d-\d\d$/.test(String(text));

export const certificateActions: Actions = {
  'quote/getPdfData.do': loggedIn(async ({ productID, begin, end, notes }, session) => {
    if (!mayExport(accountOf(session))) throw new Failure('您暂无权限导出价格');
    const quoted = findQuotedPrice(productID);
    if (!quoted) throw new Failure('没有找到该品种的价格');
    // The right to a history depends on the item, so this can only follow the lookup.
    needRight(maySeeHistory(quoted.item, session), session);
    // Dates of this shape sort as text in calendar order, so a plain comparison works; equal dates
    // pass and give one day.
    if (!isDay(begin) || !isDay(end) || begin > end) throw new Failure('请选择正确的起止日期');
    const quotes = historyOf(quoted.item, begin, end);
    if (!quotes.length) throw new Failure('所选时间内没有价格');
    const certificate = await drawPriceCertificate({
      specifications: quoted.name,
      priceType: quoted.priceType,
      begin,
      end,
      notes: String(notes ?? '').slice(0, LONGEST_NOTE),
      issued: now(),
      unit: quoted.unit,
      quotes,
    });
    return keepFile(certificate, 'pdf', 'application/pdf');
  }),

  'pay/quoteVIPByYear.do': loggedIn(({ money }, session) => wxOrder(session, OFFER, money)),
};
