/*
 * Asks the server's actions and pages as several sample accounts and checks that a price or phone
 * number masked in one reply is not given away by another. The readers turn replies of different
 * shapes into pairs of key and price, and seenBy gathers these under the name of the reply. The
 * first test takes the keys that are closed to an account whose trial is over, looks for the same
 * keys with an open price, then repeats the round for those who may see them. The later tests
 * cover histories, articles and contacts.
 */
import { actions } from '../actions';
import { companiesIn } from '../data/companies';
import { findProduct, productsBy } from '../data/commodities';
import { millNotices } from '../data/millNotices';
import { pricesOfMill } from '../data/millPrices';
import { findMill } from '../data/mills';
import { historyOf } from '../data/prices';
import { selfMediaArticles } from '../data/selfMedia';
import { diaryAuthors } from '../data/selfMedia/authors';
import { findSeries } from '../data/series';
import type { Session } from '../http/session';
import { pages } from '../pages';
import { accountOf, openTestAccount, type SampleAccount } from '../users/accounts';
import { grant } from './rights';

/** The prices of a reply, each under what names it in all replies. */
type Prices = [key: string, price: unknown][];

/**
 * "trial" is an account whose trial has ended, while "newcomer" is one whose trial is still
 * running. Every call opens an account of its own, so rights granted in one test do not reach
 * another.
 */
const as = (like: SampleAccount): Session => ({ id: like, accountId: openTestAccount(like).id });
/**
 * The large page size comes first in the spread, so a body can still set its own.
 */
const ask = (action: string, body: object, session: Session): any => actions.get(action)!({ pageSize: 1000, ...body }, session);

/**
 * Lists count as records too, but without an id of their own they drop out in the readers. Null,
 * text and numbers end the recursion.
 */
const recordsIn = (reply: unknown): any[] =>
  reply && typeof reply === 'object' ? [reply, ...Object.values(reply).flatMap(recordsIn)] : [];

const PRICES = ['priceStr', 'price', 'avg', 'lastprice', 'lastPrice', 'productPrice'];

/** Rows that have the id of their product or, in the data service, of a series that repeats one. */
const byId = (reply: unknown): Prices =>
  recordsIn(reply).flatMap((row): Prices => {
    // The product's id goes before the row's own, so that rows of different lists meet under one
    // key.
    const id = row.pid ?? row.productID ?? row.id;
    const price = PRICES.map((name) => row[name]).find((value) => ['string', 'number'].includes(typeof value));
    // A series that repeats a daily price is filed under the id of that price. String makes 21 and
    // '21' the same key, which the Set in the first test relies on.
    return id === undefined || price === undefined ? [] : [[String(findSeries(id)?.daily?.id ?? id), price]];
  });

/** The cards of the home tab name a variety and its cities. */
const byCity = ({ topData }: any): Prices =>
  topData.flatMap(({ mobileVarietyNew: { id }, data }: any) =>
    data.map(({ place, priceStr }: any) => [String(productsBy({ varietyId: id, city: place })[0].id), priceStr]),
  );

const onMap = (session: Session): Prices => {
  const html = pages['/map/zvduvavav_standard_map.jsp'](new URLSearchParams(), session);
  // The lazy middle part crosses line breaks up to the next bold text: data-message="a,21"
  // followed by <b>2500 gives ['21', '2500'].
  return [...html.matchAll(/data-message="[^",]+,(\d+)"[^]*?<b>([^<]+)/g)].map(([, id, price]) => [id, price]);
};

/** What a mill pays for a kind of scrap. */
const ofMill = (id: number, kind: string) => `${findMill(id)!.name}${kind}`;
const byMill = (reply: unknown): Prices =>
  recordsIn(reply).flatMap((row): Prices => (row.factoryID && row.priceStr ? [[ofMill(row.factoryID, row.name), row.priceStr]] : []));

/**
 * Mills whose id ends in 1 show their prices to everybody, so such a mill would leave nothing
 * closed to test.
 */
const notice = millNotices.find(({ mill, from }) => from >= 0 && mill.id % 10 !== 1 && pricesOfMill(mill.id).length > 3)!;
/**
 * Keys are built by ofMill, as in byMill, so a kind of scrap in the notice is compared with the
 * same kind in the mill lists.
 */
const inNotice = ({ article }: any): Prices =>
  // The first price stands in the notice's text, which everybody may read.
  [...article.content.matchAll(/<tr><td>([^<]+)<\/td><td>([^<]+)/g)].slice(2).map(([, kind, price]) => [ofMill(notice.mill.id, kind), price]);

const scrap = { id: 21, pid: 21, cid: 21 };
const metals = { id: 20, pid: 20, cid: 20 };

/** Everything that sends prices, with how to read them. */
const REPLIES: [action: string, body?: object, read?: (reply: any) => Prices][] = [
  ['quote/queryQuote.do', scrap],
  ['quote/queryQuote.do', metals],
  ['applets/queryQuote.do', { page: 1 }],
  ['quote/corpSubscribesData.do'],
  ['index/priceSummaryDetaile.do', scrap],
  ['index/priceSummaryDetaile.do', { cid: 20, city: '广东' }],
  ['index/queryFYSData.do'],
  ['index/fysLongHuList.do'],
  ['index/queryAlloyData.do'],
  ['index/xianHuo.do'],
  ['index/priceBygangpi.do', { id: 9601 }],
  ['index/priceBygangpi.do', { id: 9614 }],
  ['index/newsAd.do'],
  ['index/getCastIronQuotation.do'],
  ['index/bulletinByDuvavav.do', { id: 1 }],
  ['index/fgzsByDuvavav.do', { id: 2 }],
  ['index/tysjByDuvavav.do'],
  ['index/sjByGangpi.do'],
  ['index/queryByDuvavavCity.do', { category: '市场价' }],
  ['index/queryByJianCity.do', { category: '库存' }],
  ['index/queryByJianCity.do', { category: '成交量' }],
  ['index/queryByGcNavigation.do', { id: 103 }],
  ['index/dataList.do'],
  ['index/dataList.do', { mvnIds: '1716,201', all: true }],
  ['index/shuju.do'],
  ['index/industrialData.do', scrap],
  ['index/industrialData.do', metals],
  ['index/indexByProduct_v2.do', { pid: 2706 }],
  ['index/indexByProduct_v2.do', { pid: 52 }],
  ['index/indexByProduct_v2.do', scrap, byCity],
  ['treasure/index.do'],
  ['treasure/queryData.do'],
  ['futures/basisDiffNav.do', { variety: '钢材' }],
];

const MILL_REPLIES: typeof REPLIES = [
  ['index/queryFactoryLastData.do', { id: notice.mill.id }, byMill],
  ['index/getProductLastData.do', {}, byMill],
  ['applets/getNews2.do', { id: notice.id }, inNotice],
];


const isClosed = ([, price]: Prices[number]) => String(price).startsWith('***');

/** What someone sees in each reply. */
function seenBy(session: Session): Record<string, Prices> {
  ask('quote/saveCorpMobilePushAndConfig.do', { pid: 1716010, isPush: false, isConfig: true }, session);
  // The body is part of the name because some actions are asked several times; by the action
  // alone, later replies would replace earlier ones.
  const replies = [...REPLIES, ...MILL_REPLIES].map(([action, body = {}, read = byId]) => [
    `${action} ${JSON.stringify(body)}`,
    read(ask(action, body, session)),
  ]);
  return { ...Object.fromEntries(replies), map: onMap(session) };
}

test('a price that one reply closes stands in no other, and members read it in all', () => {
  const trial = seenBy(as('trial'));
  const closed = new Set(Object.values(trial).flat().filter(isClosed).map(([key]) => key));
  // If one list gives ['21', '***'] and another ['21', '2500'], the second lands here with the
  // name of its reply, so a failure shows where the price got out.
  const given = Object.entries(trial).flatMap(([reply, prices]) =>
    prices.filter((price) => !isClosed(price) && closed.has(price[0])).map((price) => [reply, ...price]),
  );
  expect(given).toEqual([]);

  for (const like of ['member', 'newcomer'] as const) {
    for (const [reply, prices] of Object.entries(seenBy(as(like)))) {
      expect([reply, prices.filter(isClosed)]).toEqual([reply, []]);
      // Masking may change a price but must neither drop nor reorder rows.
      expect([reply, prices.map(([key]) => key)]).toEqual([reply, trial[reply].map(([key]) => key)]);
      // A reader that finds nothing would pass the checks above without proving anything.
      expect([reply, prices.length]).not.toEqual([reply, 0]);
    }
  }
});

test('the board of the mills that pay most is for everybody', () => {
  const boardFor = (session: Session) => ask('index/duvAvavLongHuList.do', {}, session).map((card: any) => card.solrFactoryLastData);
  expect(boardFor({ id: 'visitor' })).toEqual(boardFor(as('member')));
});

const DAYS = { begin: '2000-01-01', end: '2100-01-01' };

test.each([
  ['quote/queryQuoteData.do', { productID: 1716010 }],
  ['quote/getPdfData.do', { productID: 1716010, ...DAYS }],
  ['index/queryFactoryDataType.do', { factoryID: notice.mill.id, name: '中废' }],
  ['treasure/queryQuoteDataType.do', { pid: '985001,985002' }],
  ['futures/basisDiff.do', { id: 692002 }],
])('%s has the history of a closed price for members only, and tells others so', async (action, body) => {
  // With the right to export, this account can be refused only for lacking the channel, which is
  // the refusal meant here.
  const exporter = as('trial');
  grant(accountOf(exporter)!, 'priceExport');
  // Being async turns an error thrown by the action into a rejected promise, which rejects needs.
  const answer = async (session: Session) => ask(action, body, session);
  await expect(answer(exporter)).rejects.toThrow('开通该频道的会员');
  await expect(answer({ id: 'visitor' })).rejects.toThrow('请先登录');
  await expect(answer(as('member'))).resolves.toBeTruthy();
});

test('authors tell how their market has moved, and not the prices that lists close', () => {
  const given = diaryAuthors.flatMap(({ corpID, productId }) => {
    const prices = new Set(historyOf(findProduct(productId)!).slice(0, 20).map(({ price }) => String(price)));
    // Only runs of three or more digits count as possible prices, so "12" is passed over; match
    // gives null where there are none.
    return selfMediaArticles
      .filter(({ author }) => author.corpID === corpID)
      .flatMap(({ title, body }) => `${title}${body}`.match(/\d{3,}/g) ?? [])
      .filter((figure) => prices.has(figure));
  });
  expect(given).toEqual([]);
});

test('the number of a maker of machines is kept from the same people on all pages', () => {
  const [{ id }] = companiesIn('maker');
  const number = /1370000\d{4}/;
  const seen = (session: Session) => [
    ask('index/shebeiByFBxg.do', { page: 1 }, session)[0].sms,
    JSON.stringify(ask('business/companyInfo.do', { corpID: id }, session).corp),
    JSON.stringify(ask('business/getCorpInfo.do', { corpID: id }, session)),
    pages['/data2/company.html'](new URLSearchParams({ id: String(id) }), session),
  ].map((text) => number.test(text));
  const ofNobody = [false, false, false, false];
  expect([seen({ id: 'visitor' }), seen(as('trial'))]).toEqual([ofNobody, ofNobody]);
  // Those on trial and members must see a number in all four places, eight times true in all.
  expect([...seen(as('newcomer')), ...seen(as('member'))]).not.toContain(false);
});
