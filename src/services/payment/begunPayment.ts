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
  readonly finish: () => void;
  /** "open" until something tells what came of it. */
  state: 'open' | 'ended' | 'paid';
};

/** The one that was begun last in this run. */
let last: BegunOrder | undefined;
let begunAt = 0;
let buyer: number | undefined;
/** The buyer was a member already, or had paid for it before: becoming one tells nothing of this order. */
let isForMember = false;
let due = 0;
/** How many logins have told of the user's role. */
let told = 0;

function openOrder(): BegunOrder | undefined {
  const isPayable = buyer === globals.userInfo?.corpID && Date.now() - begunAt < PAYABLE_MS;
  return isPayable && last?.state === 'open' ? last : undefined;
}

function change(logins: number): Promise<void> {
  due = logins;
  return storage.setItem(LOGINS_DUE, String(logins));
}

function conclude(order: BegunOrder): void {
  order.state = 'paid';
  order.finish();
}

/**
 * The payment under way. Its result may never come: a phone can end the app while WeChat is open, and not every
 * way back from there brings one.
 */
export const begunPayment = {
  /** Before the other app takes over. */
  async begin(order: BegunOrder): Promise<void> {
    isForMember = isFullMember() || (due > 0 && last?.state === 'paid');
    buyer = globals.userInfo?.corpID;
    last = order;
    begunAt = Date.now();
    if (order.makesMember) await change(PER_ORDER);
  },

  /** As the app starts. */
  async recall(): Promise<void> {
    due = Number(await storage.getItem(LOGINS_DUE)) || 0;
  },

  needsLogin: (): boolean => due > 0,

  /** What the user has ordered last, if it may be paid for by now; with a time, only what was ordered since then. */
  openSince: (time = 0): BegunOrder | undefined => (begunAt >= time ? openOrder() : undefined),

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
      if (!order || order !== openOrder() || hasYetToPay) return;
      userChanges.notePurchase(begunAt);
      userChanges.tell();
    };
  },

  /**
   * A login has told of the user's role. Who has become a member by an open order has paid it; what a member has
   * bought in addition, no login tells.
   */
  learn(): void {
    const order = openOrder();
    const mayBecomeMember = order?.makesMember && !isFullMember();
    told++;
    // As long as it can be paid, each return to the app may be the one from paying it.
    if (due) void change(isFullMember() ? 0 : Math.max(due - 1, mayBecomeMember ? 1 : 0));
    if (order?.makesMember && isFullMember() && !isForMember) conclude(order);
  },

  /** The user has left the account or must log in himself: that login tells what has become of the order. */
  forget: (): Promise<void> => change(0),
};
