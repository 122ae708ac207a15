/*
 * Presents scrap bases: their details, lists by place or distance, the menu of places, and
 * following. List actions filter or sort all companies, cut out a page and summarise just that
 * page for the session; the details build on the same summary. Follow marks are kept per account
 * in followedBases, which the summaries read back.
 */
import type { CorpInfo, ScrapBaseSummary } from '../../src/pages/steel/bases/base';
import type { PlaceBases } from '../../src/pages/steel/bases/SteelScrapBaseList';
import type { CountedPlace } from '../../src/base/globals';
import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { companies, companiesIn, type Company, findCompany } from '../data/companies';
import { companiesWhere, isCertified, nearestFirst, pricesAt, specialityOf, spotOf } from '../data/scrapBases';
import { newsOfSection } from '../data/sectionNews';
import { followedBases } from '../users/marks';
import { pageOf } from '../requests/paging';
import { contactsFor } from '../memberships/contacts';
import { promote } from '../memberships/promotions';
import { picture } from '../pictures';
import type { Session } from '../http/session';

/**
 * Looked up on each call, while the usual base below is picked once, when the module loads.
 */
const yards = () => companiesIn('yard');

/** The app asks for this one when a link names none. */
const USUAL_BASE = '2510924';
/**
 * The first yard stands in for USUAL_BASE, so that id needs no company of its own.
 */
const [usualBase] = yards();

/**
 * Latitude comes first, each with six decimals, as in "31.230400,121.473700".
 */
const coordinate = ({ lat, lng }: Company) => `${lat.toFixed(6)},${lng.toFixed(6)}`;

/**
 * A company with an owner shows the owner's words, or nothing if there are none. For the others a
 * sentence is composed: a capacity of 500 without a speciality gives "月处理能力500吨，现场过磅，当日结算。"
 */
function introductionOf(company: Company): string {
  if (company.ownerId) return company.introduction ?? '';
  const speciality = specialityOf(company);
  const special = speciality ? `，长期高价收${speciality}` : '';
  return `月处理能力${company.capacity}吨${special}，现场过磅，当日结算。`;
}

const summaryOf = (company: Company, session: Session): ScrapBaseSummary => ({
  corpID: company.id,
  corpName: company.name,
  credit: isCertified(company),
  isFollow: followedBases.has(company.id, session.accountId),
  firstAvatar: company.photos[0],
  introduction: introductionOf(company),
  address: company.address,
  qqCoordinate: coordinate(company),
});

/**
 * The result is HTML, one line for each price, and an empty string when there are no prices.
 */
function quoteText(company: Company): string {
  const lines = pricesAt(company).map(
    ({ name, price, uad, unit }) => `${name}：<b>${price}</b>${unit}（${uad}）`,
  );
  return lines.join('<br>');
}

function corpInfo(company: Company, session: Session): CorpInfo {
  // Both the list and linkTel draw on these contacts, so they agree on what the session may see;
  // with no contact linkTel is empty.
  const contacts = contactsFor(company, session);
  const speciality = specialityOf(company);
  // For a yard, articleID is the first scrap article in the section's news, or undefined if there
  // is none; other trades get null.
  return {
    ...summaryOf(company, session),
    avatar: company.photos.join(','),
    creditText: isCertified(company) ? '信用等级AAA' : null,
    list: contacts.map(({ name, tel }) => ({ name, tel })),
    buyInfo: [company.buys, speciality].filter(Boolean).join('、'),
    sellInfo: company.sells,
    quoteText: quoteText(company),
    articleID: company.trade === 'yard' ? newsOfSection(21).find(({ channel }) => channel === '废钢')?.id : null,
    mapURL: `@origin/map/place.do?lat=${company.lat.toFixed(4)}&lng=${company.lng.toFixed(4)}`,
    lAL: coordinate(company),
    province: company.province,
    city: company.city,
    ad: picture('strip', 1),
    linkTel: contacts[0]?.tel ?? '',
  };
}

/** Each province with its cities; the ids are the numbers of bases there. */
function placesWithBases(): CountedPlace[] {
  // Groups companies by province or city, in order of first appearance, and keeps each group's
  // members, so that the cities can be counted within their province.
  const count = (key: 'province' | 'city', some: readonly Company[]) => {
    const names = [...new Set(some.map((one) => one[key]))];
    return names.map((text) => ({ text, there: some.filter((one) => one[key] === text) }));
  };
  // A province with three bases in one city and two in another gets the id 5, its "全部" also 5, and
  // the cities 3 and 2. Such ids can repeat and can't serve as keys.
  return count('province', yards()).map(({ text, there }) => ({
    text,
    id: there.length,
    values: [
      { text: '全部', id: there.length },
      ...count('city', there).map((city) => ({ text: city.text, id: city.there.length })),
    ],
  }));
}

/**
 * Makes both the action that follows and the one that stops following; an unknown company is
 * refused before any mark is set.
 */
const follow = (isFollowed: boolean) =>
  loggedIn(({ corpID }, session) => {
    if (!findCompany(corpID)) throw new Failure('没有找到该基地');
    followedBases.set(corpID, accountOf(session)!.id, isFollowed);
    return true;
  });

export const scrapBaseActions: Actions = {
  'business/getCorpInfo.do': ({ corpID }, session): CorpInfo => {
    // Compared as text, since the id may arrive as a number or a string.
    const company = String(corpID) === USUAL_BASE ? usualBase : findCompany(corpID);
    if (!company) throw new Failure('没有找到该基地');
    return corpInfo(company, session);
  },

  'business/queryDuvavavYardFiter2.do': placesWithBases,

  'business/queryDuvavavYard.do': (body, session): PlaceBases => ({
    list: pageOf(companiesWhere(yards(), body), body).map((one) => summaryOf(one, session)),
    ad: [promote('prices', 'bases')],
  }),

  'business/queryNearYard.do': (body, session): ScrapBaseSummary[] =>
    pageOf(nearestFirst(yards(), spotOf(body)), body).map((one) => summaryOf(one, session)),

  /** Whatever they deal in: dismantlers and traders are followed on the same page. */
  'business/myFollowYard.do': loggedIn((body, session): ScrapBaseSummary[] => {
    // The order is that of the companies, not that in which they were followed.
    const followed = companies.filter(({ id }) => followedBases.has(id, session.accountId));
    return pageOf(followed, body).map((one) => summaryOf(one, session));
  }),

  'business/saveYardFollow.do': follow(true),
  'business/deleteYardFollow.do': follow(false),

  /** How many bases of a place, beside the one that is looked at, a question for a price would reach. */
  'business/addBaseInquiry.do': (place) => ({ count: Math.max(0, companiesWhere(yards(), place).length - 1) }),
};
