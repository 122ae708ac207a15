import type { QuoteItem } from '../../src/components/quote/QuoteCard';
import type { CardGroup, IndustryReport, SoldReport } from '../../src/pages/data/industryReport';
import type { Actions } from '../action';
import { findChannel } from '../data/commodities';
import { groupsOfChannel } from '../data/dataGroups';
import { changeInPercent, quoteOf, quoteTime } from '../data/prices';
import type { QuotedPrice } from '../data/quotedPrices';
import { reportSeries } from '../data/reports';
import { newsOfSection } from '../data/sectionNews';
import { pageOf } from '../requests/paging';
import { newsPage } from './sectionChannels';

const SCRAP_STEEL = 21;
const CARDS = 4;
const WEEK = 7;

function quoteCard({ item, name }: QuotedPrice): QuoteItem {
  const quote = quoteOf(item);
  const uadRange = changeInPercent(quote);
  return { pid: item.id, name, avg: quote.priceStr, uad: quote.change, uadRange, dataTime: quoteTime(quote, item.id) };
}

const offers: SoldReport[] = reportSeries.map(({ id, title, price }) => ({
  text: title,
  price: `¥${price}`,
  link: `@origin/data2/reports/offer.html?id=${id}`,
}));

export const industryReportActions: Actions = {
  'index/industrialData.do': (body, session): IndustryReport => {
    const channel = findChannel(body.pid) ?? findChannel(SCRAP_STEEL)!;
    const groups = groupsOfChannel(channel.id);
    const seriesOf = (name: string) => groups.find((group) => group.name === name)?.series ?? [];
    const cards = (name: string, series: readonly QuotedPrice[]): CardGroup => ({ name, list: series.slice(0, CARDS).map(quoteCard) });
    const sumOf = (name: string, days = 0) =>
      Number(seriesOf(name).reduce((sum, { item }) => sum + quoteOf(item, days).price, 0).toFixed(1));
    const [prices, others = prices] = groups;

    return {
      sdContrast: { name: `${channel.name}供需对比`, supply: sumOf('出货量'), demand: Number((sumOf('出货量', WEEK) * 1.08).toFixed(1)) },
      stockContrast: { name: `${channel.name}库存对比`, stock: sumOf('库存'), lastStock: sumOf('库存', WEEK) },
      supply: cards('供应', seriesOf('出货量')),
      demand: cards('需求', seriesOf('成交量')),
      stock: cards('库存', seriesOf('库存')),
      profit: cards('利润', seriesOf('利润')),
      priceIndex: cards('价格指数', prices.series),
      priceDifference: cards('价差', others.series),
      analysis: { list: newsPage(newsOfSection(channel.id), body, session) },
      industryReport: { list: pageOf(offers, body) },
    };
  },
};
