import { isFullMember } from '@/services/account/roles';
import { userChanges } from '@/services/account/userChanges';
import { storage } from '@/services/storage/storage';
import { globals } from '@/base/globals';

/** Kept from one start to the next: how many logins are due. */
const LOGINS_DUE = 'loginsDueForPayment';
/**
 * How many logins an order calls for: the first may come before it is paid, as after a restart, and the second
 * one learns what came of it.
 */
const PER_ORDER = 2;
/** Whoever has not paid by then has given it up. */
const PAYABLE_MS = 900_000;

/** An order that WeChat or Alipay was given. */
export type BegunOrder = {
  /** Whoever pays becomes a member, which the app learns with a login only. */
  readonly makesMember: boolean;
  /** What follows once it is paid, whoever tells. */
  readonly finish: (orderedAt: number) => void;
  readonly orderedAt: number;
  readonly buyer?: number;
  /** The buyer was a member already, or had paid for it before: becoming one tells nothing of this order. */
  readonly isForMember: boolean;
  /** "open" until something tells what came of it. */
  state: 'open' | 'ended' | 'paid';
};

/** The one that was begun last in this run. */
let last: BegunOrder | undefined;
let due = 0;
/** How many logins have told of the user's role. */
let told = 0;

/** What the user has ordered last, if it may be paid for by now; with a time, only what was ordered since then. */
function openSince(time = 0): BegunOrder | undefined {
  if (last?.state !== 'open' || last.buyer !== globals.userInfo?.corpID || last.orderedAt < time) return undefined;
  return Date.now() - last.orderedAt < PAYABLE_MS ? last : undefined;
}

function change(logins: number): Promise<void> {
  due = logins;
  return storage.setItem(LOGINS_DUE, String(logins));
}

function conclude(order: BegunOrder): void {
  order.state = 'paid';
  order.finish(order.orderedAt);
}

/**
 * The payment under way. Its result may never come: a phone can end the app while WeChat is open, and not every
 * way back from there brings one.
 */
export const begunPayment = {
  /** Before the other app takes over. */
  async begin(makesMember: boolean, finish: BegunOrder['finish']): Promise<BegunOrder> {
    const isForMember = isFullMember() || (due > 0 && last?.state === 'paid');
    const buyer = globals.userInfo?.corpID;
    const order: BegunOrder = { makesMember, finish, orderedAt: Date.now(), buyer, isForMember, state: 'open' };
    last = order;
    if (makesMember) await change(PER_ORDER);
    return order;
  },

  /** As the app starts. */
  async recall(): Promise<void> {
    due = Number(await storage.getItem(LOGINS_DUE)) || 0;
  },

  needsLogin: (): boolean => due > 0,

  openSince,

  /** Whether the user is to be asked for the login: once, and not while the result may still come. */
  takeQuestion(): boolean {
    const isAsked = last?.state !== 'open' && due === PER_ORDER && !isFullMember();
    if (isAsked) void change(due - 1);
    return isAsked;
  },

  /** Its result has come; what follows a payment does so once. */
  answer(order: BegunOrder, isPaid: boolean): void {
    if (order.state === 'paid') return;
    if (order.makesMember) void change(isPaid ? PER_ORDER : Math.min(due, 1));
    if (isPaid) conclude(order);
    else order.state = 'ended';
  },

  /** The user is back. Returns what loads again all that may have been paid for, unless something has told by then. */
  lookBack(): () => void {
    const order = last;
    const before = told;
    return () => {
      const hasYetToPay = order?.makesMember && !isFullMember() && told > before;
      if (!order || order !== openSince() || hasYetToPay) return;
      userChanges.notePurchase(order.orderedAt);
      userChanges.tell();
    };
  },

  /**
   * A login has told of the user's role. Who has become a member by an open order has paid it; what a member has
   * bought in addition, no login tells.
   */
  learn(): void {
    const order = openSince();
    const mayBecomeMember = order?.makesMember && !isFullMember();
    told++;
    // As long as it can be paid, each return to the app may be the one from paying it.
    if (due) void change(isFullMember() ? 0 : Math.max(due - 1, mayBecomeMember ? 1 : 0));
    if (order?.makesMember && isFullMember() && !order.isForMember) conclude(order);
  },

  /** The user has left the account or must log in himself: that login tells what has become of the order. */
  forget: (): Promise<void> => change(0),
};
