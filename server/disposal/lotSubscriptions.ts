/*
 * Keeps what each account wants to hear of in memory and decides whether a lot fits such a wish.
 * Subscribing and unsubscribing store a new array for the account, so lists handed out earlier
 * stay as they were.
 */
import { type Account, sampleAccounts } from '../users/accounts';
import type { Lot } from '../data/lots';
import { regionOf } from './lotRows';

/** What someone wants to hear of; an empty list leaves it open. */
export type LotWish = { keyword: string; industries: string[]; regions: string[]; sections: string[]; push: boolean };
export type LotSubscription = LotWish & { id: number };

const FIRST_ID = 691_000;
let lastId = FIRST_ID;

const subscription = (wish: LotWish): LotSubscription => ({ ...wish, id: ++lastId });

/**
 * The sample member starts with two subscriptions, made while the module loads; subscription and
 * lastId therefore have to stand above this map.
 */
const saved = new Map<number, LotSubscription[]>([
  [
    sampleAccounts.member.id,
    [
      subscription({ keyword: '', industries: ['钢铁冶金'], regions: ['江苏', '浙江'], sections: [], push: true }),
      subscription({ keyword: '电缆', industries: [], regions: [], sections: ['拍卖招标'], push: false }),
    ],
  ],
]);

/** The latest first. */
export const subscriptionsOf = (account: Account): readonly LotSubscription[] => saved.get(account.id) ?? [];

export function subscribe(account: Account, wish: LotWish): void {
  saved.set(account.id, [subscription(wish), ...subscriptionsOf(account)]);
}

/**
 * Goes by the object itself, so gone has to be one that subscriptionsOf returned; a copy with the
 * same id removes nothing.
 */
export const unsubscribe = (account: Account, gone: LotSubscription): void =>
  void saved.set(account.id, subscriptionsOf(account).filter((one) => one !== gone));

/**
 * Leaves out what is empty: the member's first sample reads "钢铁冶金、江苏、浙江".
 */
export const titleOf = ({ keyword, sections, industries, regions }: LotWish): string =>
  [keyword, ...sections, ...industries, ...regions].filter(Boolean).join('、');

/**
 * One match is enough. For regions a lot offers both its province and the text of regionOf, so
 * "江苏" and "江苏 无锡" would each find a lot from there.
 */
const leavesOpen = (wanted: readonly string[], ...own: string[]) =>
  !wanted.length || own.some((text) => wanted.includes(text));

/** Whether a lot of a section, whose whole text is given, is what someone waits for. */
export const isWished = (wish: LotWish, lot: Lot, section: string, text: string): boolean =>
  leavesOpen(wish.sections, section) &&
  leavesOpen(wish.industries, lot.owner.industry) &&
  leavesOpen(wish.regions, lot.owner.province, regionOf(lot)) &&
  text.includes(wish.keyword);
