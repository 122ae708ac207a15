/*
 * Builds the report on one industry: sums of supply and stock, groups of quote cards, and pages of
 * news and offers. The pid picks the channel, whose data groups give most figures and cards; price
 * spreads come from quotedPrices instead. The session goes along to every card, as priceFor needs
 * it for the price.
 */
import type { QuoteItem } from '../../src/components/quote/QuoteCard';
import type { CardGroup, IndustryReport, SoldReport } from '../../src/pages/data/industryReport';
import type { Actions } from '../action';
import { findChannel } from '../data/commodities';
import { groupsOfChannel } from '../data/dataGroups';
import { changeInPercent, quoteOf, quoteTime } from '../data/prices';
import { type QuotedPrice, quotedPrices } from '../data/quotedPrices';
import { reportSeries } from '../data/reports';
import { isNational } from '../data/indicators';
import { newsOfSection } from '../data/sectionNews';
import type { Session } from '../http/session';
import { priceFor } from '../memberships/prices';
import { pageOf } from '../requests/paging';
import { newsPage } from './sectionChannels';

const SCRAP_STEEL = 21;
const CARDS = 4;
const WEEK = 7;

function quoteCard({ item, name }: QuotedPrice, session: Session): QuoteItem {
  const quote = quoteOf(item);
  const uadRange = changeInPercent(quote);
  return { pid: item.id, name, avg: priceFor(item, session), uad: quote.change, uadRange, dataTime: quoteTime(item, quote) };
}

/**
 * toFixed gives a text, which Number turns back: 1234.56 becomes 1234.6, and 12.04 becomes plain
 * 12.
 */
const rounded = (value: number) => Number(value.toFixed(1));

/**
 * Built once at load and the same for each channel; only the page differs by request.
 */
const offers: SoldReport[] = reportSeries.map(({ id, title, price }) => ({
  text: title,
  price: `¥${price}`,
  link: `@origin/data2/reports/offer.html?id=${id}`,
}));

export const industryReportActions: Actions = {
  'index/industrialData.do': (body, session): IndustryReport => {
    // An unknown pid falls back to channel 21, which therefore has to exist.
    const channel = findChannel(body.pid) ?? findChannel(SCRAP_STEEL)!;
    const groups = groupsOfChannel(channel.id);
    // A name without a group gives an empty list, so its sum is 0 and its cards are empty.
    const seriesOf = (name: string) => groups.find((group) => group.name === name)?.series ?? [];
    const cards = (name: string, series: readonly QuotedPrice[]): CardGroup => ({ name, list: series.map((one) => quoteCard(one, session)) });
    /** Of each variety in the whole country, which the regions are parts of. */
    const countryOf = (name: string) => seriesOf(name).filter(isNational);
    const sumOf = (name: string, days = 0) => countryOf(name).reduce((sum, { item }) => sum + quoteOf(item, days).price, 0);
    // Demand is supply less the daily growth of the stock: supply 50 with stock up from 630 to 700
    // in a week gives 50 - 70 / 7 = 40.
    const [supply, stock, lastStock] = [sumOf('出货量'), sumOf('库存'), sumOf('库存', WEEK)];
    // The first group feeds the price index, so the channel needs at least one group and their
    // order matters.
    const [prices] = groups;
    const spreads = quotedPrices.filter(({ channelId, priceType }) => channelId === channel.id && priceType === '价差');

    return {
      // What was sold and not stored has been used.
      sdContrast: { name: `${channel.name}供需对比`, supply: rounded(supply), demand: rounded(supply - (stock - lastStock) / WEEK) },
      stockContrast: { name: `${channel.name}库存对比`, stock: rounded(stock), lastStock: rounded(lastStock) },
      supply: cards('供应', countryOf('出货量')),
      demand: cards('需求', seriesOf('成交量').slice(0, CARDS)),
      stock: cards('库存', countryOf('库存')),
      profit: cards('利润', countryOf('利润')),
      priceIndex: cards('价格指数', prices.series.slice(0, CARDS)),
      priceDifference: cards('价差', spreads),
      analysis: { list: newsPage(newsOfSection(channel.id), body, session) },
      industryReport: { list: pageOf(offers, body) },
    };
  },
};
