import { isFullMember } from '@/services/account/roles';
import { userChanges } from '@/services/account/userChanges';
import { storage } from '@/services/storage/storage';

/** Kept from one start to the next: how many logins are due. */
const LOGINS_DUE = 'loginsDueForPayment';
/** One may come while the payment page is still open, as after a restart; the other one learns what came of it. */
const WHILE_OPEN = 2;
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
let due = 0;

const openOrder = () => (last?.state === 'open' && Date.now() - begunAt < PAYABLE_MS ? last : undefined);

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
    last = order;
    begunAt = Date.now();
    if (order.makesMember) await change(WHILE_OPEN);
  },

  /** As the app starts. */
  async recall(): Promise<void> {
    due = Number(await storage.getItem(LOGINS_DUE)) || 0;
  },

  needsLogin: (): boolean => due > 0,

  /** Whether the user is to be asked for the login: once, and not while the result may still come. */
  takeQuestion(): boolean {
    const isAsked = last?.state !== 'open' && due === WHILE_OPEN && !isFullMember();
    if (isAsked) void change(due - 1);
    return isAsked;
  },

  /** Its result has come; what follows a payment does so once. */
  answer(order: BegunOrder, isPaid: boolean): void {
    if (order.state === 'paid') return;
    if (order.makesMember) void change(isPaid ? WHILE_OPEN : Math.min(due, 1));
    if (isPaid) conclude(order);
    else order.state = 'ended';
  },

  /** The user is back. Returns what loads again all that may have been paid for, unless something has told by then. */
  lookBack(): () => void {
    const order = last;
    const logins = due;
    return () => {
      if (!order || order !== openOrder() || due < logins) return;
      userChanges.notePurchase();
      userChanges.tell();
    };
  },

  /** A login has told of the user's role. Who has become a member while an order was open has paid it. */
  learn(wasMember: boolean): void {
    const order = openOrder();
    const wasDue = due > 0;
    if (wasDue) void change(isFullMember() ? 0 : due - 1);
    if (!order?.makesMember || !isFullMember()) return;
    if (!wasMember) conclude(order);
    // What a member has bought in addition, no login tells.
    else if (wasDue) userChanges.notePurchase();
  },

  /** No login will be granted unseen: the next one, whenever it comes, tells. */
  giveUp(): void {
    if (due) void change(0);
  },

  /** The user has left the account. */
  forget(): Promise<void> {
    last = undefined;
    return change(0);
  },
};
