/*
 * Answers the requests about an account's lot subscriptions: the choices to filter by, the saving,
 * listing and removing of subscriptions, and the feed of lots that fit them. Wishes become lots in
 * lotsFor alone, which serves both the feed and the few pushed lots. An id from a request is
 * looked up among the account's own subscriptions, so changing, deleting or reading one of another
 * account ends in a Failure.
 */
import type { DisposalSubscription, FeedPage, SubscriptionRow } from '../../src/pages/disposal/subscriptions/subscription';
import type { ChoiceColumn, ChoiceEntry } from '../../src/pages/disposal/subscriptions/choices';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { daysAgo } from '../data/calendar';
import { industries, type Lot, lots } from '../data/lots';
import { lotRow } from '../disposal/lotRows';
import { isWished, type LotSubscription, type LotWish, subscribe, subscriptionsOf, titleOf, unsubscribe } from '../disposal/lotSubscriptions';
import { pageOf } from '../requests/paging';
import { regionMenu, SECTIONS, textOf } from './lotLists';

const entryOf = (text: string): ChoiceEntry => ({ text, value: text });
const column = (name: string, texts: readonly string[]): ChoiceColumn => ({ name, values: ['全部', ...texts].map(entryOf) });

/**
 * Puts each region and the places below it into one list, so that regionEntry can find a text with
 * a single search. The first nested entry of a region is skipped, and a region without nested
 * entries adds just itself.
 */
const regions = regionMenu.values.flatMap(({ text, value, values = [] }) => [{ text, value }, ...values.slice(1)]);
/**
 * A value that the menu doesn't know is shown as its own text instead of failing.
 */
const regionEntry = (value: string): ChoiceEntry => ({ value, text: regions.find((region) => region.value === value)?.text ?? value });

/** How many days back each choice reaches. */
const TIMES = { 今天: 1, 近三天: 3, 近一周: 7, 近一月: 30 };

/** The texts of a list that comes as a text itself. */
function textsIn(list: unknown): string[] {
  try {
    // A missing field becomes the text "undefined", which JSON.parse rejects, so it ends in the
    // Failure below. "[]" is a valid empty list.
    const texts: unknown = JSON.parse(String(list));
    // Entries that aren't texts are dropped silently; JSON that is no array falls through to the
    // Failure.
    if (Array.isArray(texts)) return texts.filter((text) => typeof text === 'string');
  } catch {
    // Answered as any other request that can't be read.
  }
  throw new Failure('订阅内容有误');
}

function subscriptionBy(id: unknown, account: Account): LotSubscription {
  // Compared as texts, so 12 and "12" find the same subscription.
  const found = subscriptionsOf(account).find((one) => String(one.id) === String(id));
  if (!found) throw new Failure('该订阅已删除');
  return found;
}

const sectionOf = ({ label }: Lot) => Object.keys(SECTIONS).find((section) => SECTIONS[section] === label) ?? '';

/**
 * Goes through the lots and not the wishes, so a lot that fits several wishes comes once and the
 * order of lots is kept. No wishes give no lots.
 */
const lotsFor = (wishes: readonly LotWish[]): Lot[] =>
  lots.filter((lot) => wishes.some((wish) => isWished(wish, lot, sectionOf(lot), textOf(lot))));

/**
 * The limit holds for all pushed subscriptions together, not for each one.
 */
const PUSHED = 3;

/** The newest lots of the subscriptions that someone wants to be told of. */
export const lotsPushedTo = (account?: Account): Lot[] =>
  account ? lotsFor(subscriptionsOf(account).filter(({ push }) => push)).slice(0, PUSHED) : [];

/**
 * The handlers that assert accountOf(session)! are wrapped in loggedIn, and the assertion relies
 * on that. The filter menu needs no account.
 */
export const lotSubscriptionActions: Actions = {
  'disposalNew/getDisFilterNav.do': (): ChoiceColumn[] => [
    column('行业', industries),
    { name: '地区', values: regionMenu.values as ChoiceEntry[] },
    column('处置类型', Object.keys(SECTIONS)),
  ],

  'disposalNew/getSubs.do': loggedIn((body, session): SubscriptionRow[] =>
    pageOf(subscriptionsOf(accountOf(session)!), body).map((one) => ({ id: one.id, title: titleOf(one) })),
  ),

  'disposalNew/subDetails.do': loggedIn(({ id }, session): DisposalSubscription => {
    const found = subscriptionBy(id, accountOf(session)!);
    return {
      labelData: found.sections.map(entryOf),
      industryTypeData: found.industries.map(entryOf),
      regionData: found.regions.map(regionEntry),
      keyword: found.keyword,
      push: found.push,
    };
  }),

  'disposalNew/setSub.do': loggedIn(({ id, keyword, industryType, region, label, push }, session) => {
    const account = accountOf(session)!;
    const wish: LotWish = {
      keyword: typeof keyword === 'string' ? keyword.trim() : '',
      industries: textsIn(industryType),
      regions: textsIn(region),
      sections: textsIn(label),
      push: push === true,
    };
    // An empty title means that nothing was chosen. This comes before both branches, so such a
    // wish is never stored.
    if (!titleOf(wish)) throw new Failure('请至少选择一个订阅');
    // A changed subscription keeps its id, because the wish has none to overwrite it. An unknown
    // id fails here and doesn't create a new subscription.
    if (id) Object.assign(subscriptionBy(id, account), wish);
    else subscribe(account, wish);
    return '保存成功';
  }),

  'disposalNew/delSub.do': loggedIn(({ id }, session) => {
    const account = accountOf(session)!;
    unsubscribe(account, subscriptionBy(id, account));
    return '删除成功';
  }),

  'disposalNew/subArticleNav.do': loggedIn((_body, session): ChoiceColumn[] => [
    {
      name: '订阅',
      values: [
        { text: '全部', value: '' },
        ...subscriptionsOf(accountOf(session)!).map((one) => ({ text: titleOf(one), value: one.id })),
      ],
    },
    {
      name: '时间',
      values: [{ text: '全部时间', value: '' }, ...Object.entries(TIMES).map(([text, value]) => ({ text, value }))],
    },
  ]),

  'disposalNew/getSubArticle.do': loggedIn(({ keyword, dateTime, subscribeID, ...paging }, session): FeedPage => {
    const account = accountOf(session)!;
    const wishes = subscribeID ? [subscriptionBy(subscribeID, account)] : subscriptionsOf(account);
    // Today counts as the first day: choice 1 starts at daysAgo(0), choice 7 at daysAgo(6).
    const since = dateTime ? daysAgo(Number(dateTime) - 1) : '';
    const found = lotsFor(wishes).filter((lot) => lot.updateTime >= since && textOf(lot).includes(keyword ?? ''));
    // The count covers all lots found, not just the page that is sent.
    return { count: found.length, data: pageOf(found, paging).map(lotRow) };
  }),
};
