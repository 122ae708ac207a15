import { type Account, MEMBER, ON_TRIAL } from '../users/accounts';

/**
 * What can be bought. Most kinds are sold for single items too, by their ids: the channel 21, the
 * report 5.
 */
export type RightKind =
  /** Prices, news and calls of a commodity channel. Makes its owner a member. */
  | 'channel'
  /** A price forecast. */
  | 'forecast'
  /** Tenders, auctions and their contacts. */
  | 'disposal'
  /** Offers of non-ferrous metals. */
  | 'metals'
  /** The catalogue of catalytic converters. */
  | 'catalysts'
  /** Price certificates. */
  | 'priceExport'
  /** A paid article; without an id, all of them. */
  | 'article'
  | 'report'
  /** A turn of the prize wheel. */
  | 'prizeDraw';

/** What accounts have bought while the server runs: the ids of each kind, "all" for the whole kind. */
const bought = new Map<number, Map<RightKind, Set<string>>>();

const ALL = 'all';

function boughtBy(account: Account, kind: RightKind): Set<string> {
  const kinds = bought.get(account.id) ?? new Map<RightKind, Set<string>>();
  const ids = kinds.get(kind) ?? new Set<string>();
  bought.set(account.id, kinds.set(kind, ids));
  return ids;
}

/** Whether an item, or without an id everything of its kind, is someone's own, so that there is nothing left to buy. */
export function owns(account: Account | undefined, kind: RightKind, id?: unknown): boolean {
  if (!account) return false;
  const ids = boughtBy(account, kind);
  return Boolean(account.rights?.includes(kind)) || ids.has(ALL) || (id !== undefined && ids.has(String(id)));
}

/** Whether someone may see it, if only on trial. Visitors have no rights. */
export const hasRight = (account: Account | undefined, kind: RightKind, id?: unknown): boolean =>
  owns(account, kind, id) || Boolean(account?.trial?.includes(kind));

/** Gives a right for good, once its order is paid. The next reply of every action follows it. */
export function grant(account: Account, kind: RightKind, id?: unknown): void {
  boughtBy(account, kind).add(id === undefined ? ALL : String(id));
  if (kind !== 'channel') return;
  account.roleID = MEMBER;
  delete account.recharge;
}

/** The ids of what someone bought one by one, the latest first, such as the reports under "我的已购". */
export const purchasesOf = (account: Account, kind: RightKind): string[] =>
  [...boughtBy(account, kind)].filter((id) => id !== ALL).reverse();

/** A full member, who may also call the people behind prices and offers. */
export const isMember = (account: Account | undefined) => account?.roleID === MEMBER;

/** Whoever is refused hears that the trial is over, so it must not be under way. */
export const mayCallSellers = (account: Account | undefined) => isMember(account) || account?.roleID === ON_TRIAL;

/** Members have price certificates among their benefits; others buy them. */
export const mayExport = (account: Account | undefined) => isMember(account) || hasRight(account, 'priceExport');

/** The `roleName` of the channel lists; the app takes "已购买" for a member. */
export function roleName(account: Account | undefined): string {
  if (!account) return '';
  return isMember(account) ? '已购买' : '试用会员';
}
