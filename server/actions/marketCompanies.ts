/*
 * Offers the companies that can be booked for a market and takes the booking requests. A market
 * leads to companies through its channel's trade and its province.
 */
import type { BookingCompany } from '../../src/pages/spot/booking';
import { type Actions, Failure } from '../action';
import { companies, type TradeName } from '../data/companies';
import { findMarket, type Market } from '../data/markets';
import { companyPage } from '../pages/shops';

/** Who works for the buyers and sellers of a channel. */
const PARTNERS: Record<number, TradeName> = { 21: 'yard', 98: 'paper', 52: 'alloy', 20: 'metals', 486: 'metals' };

const MOST = 6;

/**
 * A channel without an entry in PARTNERS gives undefined, which no company's trade equals, so the
 * list is empty.
 */
export const bookableCompanies = ({ channel, province }: Market) =>
  companies
    .filter(({ trade, province: own }) => trade === PARTNERS[channel.id] && own === province)
    .slice(0, MOST);

export const marketCompanyActions: Actions = {
  'quote/getCompanies.do': ({ mvid }): BookingCompany[] => {
    // An unknown market is answered with an empty list, not a Failure.
    const market = findMarket(mvid);
    return (market ? bookableCompanies(market) : []).map(({ id, name, logo, province, buys, capacity }) => ({
      id,
      company: name,
      introduction: `位于${province}，代加工${buys}，月处理能力${capacity}吨，可上门看货、现场过磅，当日结算。`,
      iconUrl: logo,
      webUrl: companyPage(id),
    }));
  },

  'futures/futuresAccount.do': ({ id, sms, name }) => {
    // Needs exactly eleven digits beginning with 1, so spaces or a country code are refused.
    if (!id || !/^1\d{10}$/.test(String(sms)) || !name) throw new Failure('请填写正确的手机号码和公司名称');
    return '预约成功';
  },
};
