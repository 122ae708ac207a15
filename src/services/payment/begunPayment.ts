import { isFullMember } from '@/services/account/roles';
import { storage } from '@/services/storage/storage';

/** Kept from one start to the next: how many logins are due. */
const LOGINS_DUE = 'loginsDueForPayment';
/** One may come while the payment page is still open, as after a restart; the other one learns what came of it. */
const WHILE_OPEN = 2;
/** In one run of the app, since the server counts refused logins and locks the account. */
const MOST_TRIES = 3;

let due = 0;
let tries = 0;
/** It was begun in this run, and nothing has told yet what came of it. */
let isUnanswered = false;

function change(logins: number): Promise<void> {
  due = logins;
  return storage.setItem(LOGINS_DUE, String(logins));
}

/**
 * A payment that may make the user a member, which the app learns with a login only. Its result may never
 * come: a phone can end the app while WeChat is open, and not every way back from there brings one.
 */
export const begunPayment = {
  /** Before the other app takes over. */
  async begin(): Promise<void> {
    tries = MOST_TRIES;
    isUnanswered = true;
    await change(WHILE_OPEN);
  },

  /** As the app starts. */
  async recall(): Promise<void> {
    due = Number(await storage.getItem(LOGINS_DUE)) || 0;
    tries = MOST_TRIES;
  },

  /** Whether a login is due, and may be tried. */
  isOpen: (): boolean => due > 0 && tries > 0,

  isUnanswered: (): boolean => isUnanswered,

  /** Whether the user is to be asked for the login: once, and not while the result may still come. */
  takeQuestion(): boolean {
    const isAsked = !isUnanswered && due === WHILE_OPEN && !isFullMember();
    if (isAsked) begunPayment.learn();
    return isAsked;
  },

  /** Its result has come. */
  answer(isPaid: boolean): void {
    isUnanswered = false;
    if (due && !isPaid) void change(1);
  },

  /** A login has told of the user's role. */
  learn(): void {
    isUnanswered = false;
    if (due) void change(isFullMember() ? 0 : due - 1);
  },

  /** Returns how often a login may still be tried. */
  noteRefusal(isFinal: boolean): number {
    tries = isFinal ? 0 : tries - 1;
    return tries;
  },

  forget: (): Promise<void> => change(0),
};
