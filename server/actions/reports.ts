/*
 * Serves the report shop: the menu of series, the searchable list, a report's details and the
 * order for a series. Rights and prices hang on the series, so one purchase covers all its
 * reports. Rows and details both ask mayRead, which keeps the lock shown in a list in step with
 * the document handed out.
 */
import type { ReportChannelItem, ReportInfo, ReportRow } from '../../src/pages/news/reports/report';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { findReport, findSeries, reportChannels, type Report, reports, reportSeries, type ReportSeries } from '../data/reports';
import { documentAddress } from '../documents';
import { type Offer, wxOrder } from '../memberships/orders';
import { pageOf } from '../requests/paging';
import { picture } from '../pictures';
import { hasRight, purchasesOf } from '../memberships/rights';

/**
 * The pid with which a request asks for bought reports alone.
 */
const BOUGHT = -1;
const LONGEST_LIST = 60;
/** The cover that names no series. */
const PLAIN_COVER = 4;

/** Daily and weekly reports belong to the membership of their channel. */
const isIncluded = ({ period }: ReportSeries) => period === '日报' || period === '周报';

/**
 * Two ways lead to a report: a right to its series, or, for daily and weekly ones only, a right to
 * the channel.
 */
const mayRead = (account: Account | undefined, series: ReportSeries) =>
  hasRight(account, 'report', series.id) || (isIncluded(series) && hasRight(account, 'channel', series.channelId));

/**
 * Takes the account first, so that the function it returns can be given to map.
 */
const rowOf =
  (account: Account | undefined) =>
  ({ id, series, title, date, time, updateTime }: Report): ReportRow => ({
    articleID: id,
    reportID: series.id,
    title: `${title} ${date}`,
    infoItemName: title,
    // Of a report on one day, the row shows when it came out.
    date: updateTime.startsWith(date) ? '' : date,
    updateTime: time,
    role: mayRead(account, series),
  });

/**
 * The value is the series id, which report/index.do takes back as reportID.
 */
const periodsOf = (category: string, product: string) =>
  reportSeries
    .filter((series) => series.category === category && series.product === product)
    .map(({ period, id }) => ({ text: period, value: id }));

/** Annual reports are sold by the staff. */
const isSoldHere = ({ period }: ReportSeries) => period !== '年报';

/**
 * The price comes from the series, never from the request; an unknown or annual series yields no
 * offer at all.
 */
function offerFor(reportID: unknown): Offer | undefined {
  const series = findSeries(reportID);
  if (!series || !isSoldHere(series)) return undefined;
  return { title: `${series.title} 1年`, money: series.price, rights: [['report', series.id]] };
}

export const reportActions: Actions = {
  'report/navigation.do': (): ReportChannelItem[] =>
    reportChannels.map(({ id, category, name, products }) => ({
      id,
      text: name,
      value: category,
      values: products.map((product) => ({ text: product, value: product, values: periodsOf(category, product) })),
    })),

  'report/index.do': (body, session): { list: ReportRow[] } => {
    const { category, productName, reportID, search, pid } = body;
    const account = accountOf(session);
    // Visitors get an empty list here, so asking for bought reports finds them nothing.
    const bought = account && Number(pid) === BOUGHT ? purchasesOf(account, 'report') : [];
    // A missing search becomes one empty word, which every title includes; "废钢 日报" needs both
    // words in the title.
    const words = String(search ?? '').split(/\s+/);
    // An empty wish fits everything. Both sides are compared as text, so 12 and "12" are equal.
    const fits = (wanted: unknown, own: unknown) => !wanted || String(wanted) === String(own);
    const found = reports.filter(
      ({ series, title }) =>
        fits(category, series.category) &&
        fits(productName, series.product) &&
        fits(reportID, series.id) &&
        (Number(pid) !== BOUGHT || bought.includes(String(series.id))) &&
        words.every((word) => title.includes(word)),
    );
    return { list: pageOf(found, body).map(rowOf(account)) };
  },

  'report/info.do': ({ articleID }, session): ReportInfo => {
    const report = findReport(articleID);
    if (!report) throw new Failure('该报告不存在或已下架');
    const { series } = report;
    const account = accountOf(session);
    // The list holds up to 60 reports of the same series, the requested one not left out on
    // purpose. Series 3 has cover 3 * 5 + 4 = 19.
    return {
      title: series.title,
      coverImage: picture('cover', series.id * 5 + PLAIN_COVER),
      price: series.price,
      isPay: isSoldHere(series),
      pdfUrl: mayRead(account, series) ? documentAddress(report.id) : undefined,
      list: reports
        .filter((other) => other.series === series)
        .slice(0, LONGEST_LIST)
        .map(rowOf(account)),
    };
  },

  'pay/reportOrder.do': loggedIn(({ reportID, money }, session) => wxOrder(session, offerFor(reportID), money)),
};
