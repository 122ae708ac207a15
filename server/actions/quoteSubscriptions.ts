import type { QuoteMarketRow } from '../../src/services/quotes/markets';
import type { QuoteRow } from '../../src/services/quotes/quote';
import type { SubscribedPrices, SubscriptionNavigation } from '../../src/pages/spot/subscriptions/subscriptions';
import { sampleAccounts } from '../users/accounts';
import type { Actions } from '../action';
import { type Channel, channels } from '../data/commodities';
import { areaId, type Market } from '../data/markets';
import { quoteOf, quoteTime } from '../data/prices';
import { type QuotedPrice, quotedPrices } from '../data/quotedPrices';
import { followedPrices, notifiedPrices } from '../users/marks';
import { pageOf } from '../requests/paging';
import { maySeePrice, priceFor } from '../memberships/prices';
import { found } from '../requests/search';
import type { Session } from '../http/session';
import { filtersOf, marketRow, marketsIn } from './quotes';
import { starOf } from './quoteStars';

/** What the sample member follows from the start. */
for (const { item } of quotedPrices.slice(0, 5)) {
  followedPrices.set(item.id, sampleAccounts.member.id, true);
  notifiedPrices.set(item.id, sampleAccounts.member.id, true);
}

/** The channels in which prices to follow are offered. */
const SHOWN = [21, 98, 11, 22, 52, 20, 486, 38, 36, 37, 7, 2706];
const shownChannels = SHOWN.map((id) => channels.find((channel) => channel.id === id)!);

const columnsOf = (channel: Channel) => {
  const [varieties, areas] = filtersOf(channel);
  const [all, ...others] = areas.values;
  return [varieties, { ...areas, values: [{ ...all, text: '所有地区' }, ...others] }];
};

const groupOf = (channel: Channel) => ({ id: channel.id, text: channel.name, quoteList: columnsOf(channel) });

const subscribed = (session: Session) =>
  quotedPrices.filter(({ item }) => followedPrices.has(item.id, session.accountId));

/** What a search for prices looks through. */
const textsOf = ({ title, channel, variety, province, products }: Market) => [
  title,
  channel.name,
  ...products.map(({ city, grade }) => `${province}${city}${variety.name}${grade}价格`),
];

const fits = (wanted: unknown, own?: number) => !wanted || Number(wanted) === own;

function priceRow(quoted: QuotedPrice, session: Session): QuoteRow {
  const { item, texts } = quoted;
  const quote = quoteOf(item);
  return {
    id: item.id,
    item: [...texts],
    price: priceFor(item, session),
    uad: quote.uad,
    time: quoteTime(item, quote),
    ...starOf(item.id, session),
  };
}

export const quoteSubscriptionActions: Actions = {
  // The first group has the filters to begin with; it is no kind of its own.
  'quote/navigationAll.do': (): SubscriptionNavigation => ({
    show: [{ text: '全部', quoteList: columnsOf(shownChannels[0]) }, ...shownChannels.map(groupOf)],
  }),

  'quote/corpSubscribesNav.do': (_body, session): SubscriptionNavigation => {
    const rows = subscribed(session);
    const provinces = new Set(rows.flatMap(({ market }) => market?.province ?? []));
    const areas = [{ text: '所有地区', id: 0 }, ...[...provinces].map((text) => ({ text, id: areaId(text) }))];
    const followed = channels.filter((channel) => rows.some(({ channelId }) => channelId === channel.id));
    return { show: [{ text: '全部', quoteList: [{ name: 'area', values: areas }] }, ...followed.map(groupOf)] };
  },

  'applets/queryQuote.do': (body, session): QuoteMarketRow[] => {
    const { id, filter } = body;
    return pageOf(found(marketsIn(id, filter), textsOf, filter?.search), body).map((market) => marketRow(market, session));
  },

  'quote/corpSubscribesData.do': (body, session): SubscribedPrices => {
    const { id, filter } = body;
    const chosen = subscribed(session).filter(
      ({ channelId, market }) =>
        fits(id, channelId) && fits(filter?.variety, market?.variety.id) && fits(filter?.area, market && areaId(market.province)),
    );
    const prices = found(chosen, ({ texts, market }) => [...texts, market?.title ?? ''], filter?.search);
    return {
      hasRight: prices.some(({ item }) => maySeePrice(item, session)),
      data: { body: pageOf(prices, body).map((quoted) => priceRow(quoted, session)) },
    };
  },
};
