/*
 * Serves the lists of yards, works, dismantlers and car markets. Most handlers choose some
 * companies and hand them to nearPage, which filters by the request, sorts by distance, cuts out a
 * page and only then makes rows. Handlers for yards and works add contacts to those rows, while
 * the scrap base lists send them as they are. Price notices and markets take a path of their own
 * but are paged in the same way.
 */
import type { NewsItem } from '../../src/components/feed/pressRow';
import type { FactoryRow } from '../../src/pages/steel/yards/FactoryBasePage';
import type { YardRow } from '../../src/pages/steel/yards/yard';
import type { ScrapBase } from '../../src/services/market/scrapBase';
import type { MarketListRow } from '../../src/services/quotes/markets';
import { getProvinceCityJson } from '../../src/services/regions/provinceAndCity';
import type { Actions } from '../action';
import { baseNotices } from '../data/baseNotices';
import { companiesIn, type Company } from '../data/companies';
import { baseRow, companiesWhere, isCertified, nearestFirst, spotOf, tradeOfSection } from '../data/scrapBases';
import { kilometres } from '../data/places';
import { pageOf } from '../requests/paging';
import { found } from '../requests/search';
import { marketRow, marketsIn } from './quotes';
import { promote } from '../memberships/promotions';

const CARS = 2706;

const ofSection = (pid: unknown) => companiesIn(tradeOfSection(pid));

/** A page of those that a request asks for, the nearest first. */
function nearPage(some: readonly Company[], body: any): { company: Company; row: ScrapBase }[] {
  // The same spot serves the sorting and the rows, so the order and what a row says of its place
  // agree.
  const spot = spotOf(body);
  // Sorting has to come before the paging: a page cut first would be sorted only within itself.
  const wanted = nearestFirst(companiesWhere(some, body), spot);
  return pageOf(wanted, body).map((company) => ({ company, row: baseRow(company, spot) }));
}

const withContacts = ({ company, row }: { company: Company; row: ScrapBase }): YardRow => ({
  ...row,
  list: company.contacts.slice(0, 1 + (company.id % 2)).map(({ name, tel }) => ({ name, tel })),
});

const yardsNear = (body: any): YardRow[] => nearPage(ofSection(body.pid), body).map(withContacts);

/** Of the companies of a section some run a works, the others a yard. */
const isWorks = ({ id }: Company) => id % 2 === 0;

/** What the bases of a place have changed in their prices. */
function adjustments({ province, city, keyword }: any): NewsItem[] {
  // The set compares objects, not ids, so a notice counts only if its base is the very object that
  // companiesIn gives. The keyword is held back here because it is meant for the notices' titles
  // below.
  const there = new Set(companiesWhere(companiesIn('yard'), { province, city }));
  const notices = baseNotices.filter(({ base }) => there.has(base));
  return found(notices, ({ title }) => [title], keyword).map(({ id, title, time }) => ({
    id,
    type: 'article',
    text: title,
    time,
  }));
}

export const yardActions: Actions = {
  'index/jidiByDuvavav.do': (body): ScrapBase[] | NewsItem[] => {
    // Type 2 asks for price notices, 0 for certified yards, and any other value, or none, for all
    // yards.
    if (Number(body.type) === 2) return pageOf(adjustments(body), body);
    const yards = companiesIn('yard');
    const some = Number(body.type) === 0 ? yards.filter(isCertified) : yards;
    return nearPage(some, body).map(({ row }) => row);
  },

  'index/disQueryQuote.do': (body, session): MarketListRow[] => {
    const { province, title } = body;
    const there = marketsIn(CARS).filter((market) => !province || province === '全国' || market.province === province);
    const rows: MarketListRow[] = found(there, (market) => [market.title], title).map((market) => marketRow(market, session));
    // The ad goes in before the paging and so counts as a row: 25 markets make 26 rows, with the
    // ad second in the whole list and not on each page. A single market or an empty result gets no
    // ad.
    if (rows.length > 1) rows.splice(1, 0, { title: '', time: '', ad: promote('bases') });
    return pageOf(rows, body);
  },

  'index/disEnterprise.do': (body): ScrapBase[] =>
    nearPage(companiesIn('dismantler'), { ...body, keyword: body.title }).map(({ row }) => row),

  'index/queryNearYard.do': yardsNear,
  'index/queryNearYardFys.do': (body): YardRow[] =>
    nearPage(ofSection(body.pid).filter((one) => !isWorks(one)), body).map(withContacts),
  'index/queryNearFactoryFys.do': (body): YardRow[] =>
    nearPage(ofSection(body.pid).filter(isWorks), body).map(withContacts),

  'index/queryNearYardByJiancai2.do': (body) => {
    // Needed again for the distances, since nearPage returns only companies and rows. Without a
    // spot the space stays empty; otherwise kilometres become whole metres, 1.2346 giving 1235.
    const spot = spotOf(body);
    const list = nearPage(ofSection(body.pid), body).map((near): YardRow & FactoryRow => ({
      ...withContacts(near),
      space: spot && Math.round(kilometres(near.company, spot) * 1000),
      avatar: near.company.photos.join(','),
    }));
    return { list, adMobile: promote('membership', 'yards') };
  },

  'disposalNew/getCity.do': () =>
    getProvinceCityJson().map(({ text, values }) => ({
      text,
      value: text,
      values: values.map((city, index) => ({ text: city.text, value: index ? `${text},${city.text}` : text })),
    })),
};
