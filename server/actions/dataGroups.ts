/*
 * Builds the data pages: the tabs, the groups of price cards and a short overview. Each list
 * passes through cardsOf, which decides card by card what the session may see. The tabs hand out
 * group ids joined by commas, and the list action takes such ids back as mvnIds.
 */
import type { DataGroup, DataNavTab, DataOverview } from '../../src/pages/data/dataGroup';
import type { DataSeries } from '../../src/services/quotes/dataSeries';
import type { Actions } from '../action';
import { channels } from '../data/commodities';
import { groupsNamed, groupsOfChannel, type SeriesGroup } from '../data/dataGroups';
import { quoteOf, quoteTime } from '../data/prices';
import { picture } from '../pictures';
import { maySeePrice } from '../memberships/prices';
import type { Session } from '../http/session';

/**
 * These are channel ids. The tabs appear in the order of channels, so rearranging this list
 * changes nothing.
 */
const TABS = [21, 11, 486, 98, 7, 36];
const CARDS = 8;
const CLOSED = '***';

/** The overview has this one group: its "更多" asks for the rest without naming a group. */
const OVERVIEW: SeriesGroup = {
  id: 0,
  channelId: 21,
  name: '废钢数据',
  series: groupsOfChannel(21).flatMap(({ series }) => series.slice(0, CARDS)),
};

function cardsOf({ series }: SeriesGroup, session: Session): DataSeries[] {
  return series.map(({ item, name, unit }) => {
    const quote = quoteOf(item);
    // Without the right, the card still shows name, time and chart, but the price becomes *** and
    // the change 0, so that the change doesn't hint at the price.
    const role = maySeePrice(item, session);
    return {
      pid: item.id,
      shortName: name,
      dateTime: quoteTime(item, quote),
      priceStr: role ? quote.priceStr : CLOSED,
      uad: role ? quote.change : 0,
      unit: unit ?? '',
      barChart: picture('barChart', item.id),
      role,
    };
  });
}

const groupFor = (group: SeriesGroup, session: Session): DataGroup => ({
  name: group.name,
  mvnId: group.id,
  hasChild: false,
  pattern: 1,
  list: cardsOf(group, session),
});

export const dataGroupActions: Actions = {
  'index/dataNav.do': (): DataNavTab[] =>
    channels
      .filter(({ id }) => TABS.includes(id))
      .map(({ id, name }) => ({ name, mvnIds: groupsOfChannel(id).map((group) => group.id).join(','), hasChild: false })),

  /** The full list of one group, or the beginnings of several. */
  'index/dataList.do': ({ mvnIds, all }, session): DataGroup[] | DataSeries[] => {
    // A request that names no group gets the overview's cards, whatever "all" says.
    if (mvnIds === undefined) return cardsOf(OVERVIEW, session);
    const groups = groupsNamed(mvnIds);
    // With "all" the reply is one flat list of cards; below, it is a list of groups that each hold
    // their cards.
    if (all) return groups.flatMap((group) => cardsOf(group, session));
    // A group asked for alone is shown whole. Of several, each is cut to its first 8 cards, on a
    // copy, so the shared group keeps its full series.
    const isOne = groups.length === 1;
    return groups.map((group) => groupFor(isOne ? group : { ...group, series: group.series.slice(0, CARDS) }, session));
  },

  'index/shuju.do': (_body, session): DataOverview => ({
    title: '数据订阅与咨询，请致电 400-000-0000',
    shuju: [{ title: OVERVIEW.name, listData: cardsOf(OVERVIEW, session).filter((_, index) => index % 4 === 0) }],
  }),
};
