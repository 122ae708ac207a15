import { DBManager } from '@/services/storage/DBManager';
import { begunPayment } from '@/services/payment/begunPayment';
import { storage } from '@/services/storage/storage';
import { globals } from '@/base/globals';

import { callAction, ResultCode, UNREACHABLE } from './dataServer';
import { firstScreen } from './firstScreen';
import { type LoginFailure, toLoginPage } from './loginPage';
import { quickLogin, renewLogin, tellOfReturn } from './quickLogin';
import { serverState } from './serverState';
import { systemHeaders } from './systemHeaders';

/** Answers users alone, and changes nothing. */
export const FOR_USERS = 'index/giveService.do';
/** A slow server must not keep the app from asking for its content; all requests share this wait. */
const PATIENCE_MS = 3000;
/** By then a lost connection may be back, or a busy server has time. */
const AGAIN_MS = { failed: 3000, refused: 10_000 };
/** A payment's result comes with the return to the app, or not at all. */
const RESULT_MS = 1000;
/** The server counts refused logins, and locks the account. */
const MOST_REFUSALS = 2;

/** Kept when the server could not be told of a logout: a browser goes on with its session, also after a restart. */
const SIGN_OUT_IS_DUE = 'signOutIsDue';

/** Whether the server has answered for the user; if not, whether it could be asked at all. */
type Answer = 'answered' | 'refused' | 'failed';

/** While the server is asked: what requests wait for. */
let settling: Promise<void> | null = null;
let refusals = 0;
/** Rises when the server turns out to have forgotten the user, and again once his silent login has ended. */
let lapses = 0;
const listeners = new Set<(isAnswered: boolean) => void>();

/** Told each time that the server was asked for its user; it is asked again until it has answered. */
export function onSessionAsked(listener: (isAnswered: boolean) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Asks the server whether it still knows the user, whom it may have forgotten after a while without requests. */
export function doubtSession(): void {
  if (serverState.session === 'sound') serverState.session = 'doubtful';
  void ask();
}

/**
 * Whether the server still takes the app for its user, before he is offered what he may own. Otherwise he is
 * logged in again, and everything loads anew. Without a connection nothing speaks against it.
 */
export async function isUserKnown(): Promise<boolean> {
  const before = lapses;
  // Each tap on a slow line would put the answer off.
  if (!settling) doubtSession();
  await new Promise<void>((resolve) => {
    const stop = onSessionAsked(() => {
      stop();
      resolve();
    });
  });
  return lapses === before;
}

/**
 * For what a forgotten user would see as a stranger does: `done` is called once the server has answered, and
 * everyone has been told if he had to be logged in again.
 */
export function ensureUserKnown(done?: () => void): void {
  if (!globals.userInfo) return;
  doubtSession();
  const stop = onSessionAsked((isAnswered) => {
    if (!isAnswered) return;
    stop();
    tellOfReturn();
    done?.();
  });
}

/** The user is back, maybe from a payment that has brought no result. */
export async function doubtPayment(): Promise<void> {
  const lookAgain = begunPayment.lookBack();
  if (begunPayment.needsLogin()) doubtSession();
  await new Promise((resolve) => setTimeout(resolve, RESULT_MS));
  await sessionSettled();
  lookAgain();
}

/** The user has become a member, which the server tells with a login only. */
export function renewUser(): void {
  serverState.session = 'outdated';
  void sessionSettled();
}

export function signOutLater(): void {
  serverState.session = 'outdated';
  void storage.setItem(SIGN_OUT_IS_DUE, '1');
}

/** Before anyone can log in, so that a new login is not doubted. */
export async function recallSession(): Promise<void> {
  serverState.session = 'doubtful';
  await begunPayment.recall();
  if ((await storage.getItem(SIGN_OUT_IS_DUE)) === '1') serverState.session = 'outdated';
}

/**
 * Resolves when the server takes the app for its user. What everyone may ask for is answered to a
 * forgotten user as to a visitor, with closed prices, so that nobody would notice.
 */
export function sessionSettled(): Promise<void> | null {
  const { session } = serverState;
  const isSound = session === 'sound' || (session === 'doubtful' && !globals.userInfo);
  return isSound ? settling : ask();
}

function ask(): Promise<void> {
  settling ??= withPatience(settle().finally(() => (settling = null)));
  return settling;
}

async function withPatience(work: Promise<void>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<void>((resolve) => (timer = setTimeout(resolve, PATIENCE_MS)));
  await Promise.race([work, patience]);
  clearTimeout(timer);
}

async function settle(): Promise<void> {
  let answer: Answer = 'answered';
  while (answer === 'answered' && serverState.session !== 'sound') {
    const doubt = serverState.session;
    serverState.session = 'sound';
    answer = await (doubt === 'doubtful' ? logInIfForgotten() : logInAnew());
    if (answer !== 'answered') askAgain(doubt, answer);
  }
  // The last one first: whoever has just opened learns of it before all that is on show loads anew.
  for (const listener of [...listeners].reverse()) listener(answer === 'answered');
}

let again: ReturnType<typeof setTimeout> | undefined;

function askAgain(doubt: typeof serverState.session, answer: keyof typeof AGAIN_MS): void {
  const renewDoubt = () => {
    if (serverState.session === 'sound') serverState.session = doubt;
  };
  // Without a connection the next request tries again, too; a busy server is given time.
  if (answer === 'failed') renewDoubt();
  clearTimeout(again);
  again = setTimeout(() => {
    if (answer === 'refused') renewDoubt();
    void ask();
  }, AGAIN_MS[answer]);
}

async function logInIfForgotten(): Promise<Answer> {
  const reply = await callAction(FOR_USERS, {}, systemHeaders());
  if (!reply) return 'failed';
  if (reply.code !== ResultCode.notLoggedIn) {
    await followUpPayment();
    return 'answered';
  }
  lapses++;
  if (await canLogInUnseen()) return logIn(quickLogin).finally(() => lapses++);
  // Without the password, as after a reload over plain HTTP, only the user can log in again.
  if (globals.userInfo) askForLogin();
  return 'answered';
}

/** What was paid without a result shows with a login. */
async function followUpPayment(): Promise<void> {
  if (!begunPayment.needsLogin()) return;
  if ((await canLogInUnseen()) || begunPayment.takeQuestion()) serverState.session = 'outdated';
}

async function logInAnew(): Promise<Answer> {
  let answer: Answer = 'answered';
  if (await canLogInUnseen()) answer = await logIn(renewLogin);
  // A user whose password is not at hand keeps the session, but only a login tells of a new role.
  else if (globals.userInfo) askForLogin();
  else if (!(await callAction('mobile/signOut.do', null, systemHeaders()))) answer = 'failed';
  if (answer === 'answered') void storage.setItem(SIGN_OUT_IS_DUE, '0');
  return answer;
}

/** At the start the server may answer before there is a screen to open the login page over. */
function askForLogin(code?: number): void {
  void firstScreen().then(() => toLoginPage(code));
}

async function canLogInUnseen(): Promise<boolean> {
  const user = await DBManager.queryUserInfo();
  return Boolean(user?.username && user.password);
}

/** A login that is refused again is left to the user. */
const logIn = (by: typeof renewLogin | typeof quickLogin): Promise<Answer> =>
  new Promise((done) => {
    const end = (answer: Answer) => {
      if (answer === 'answered') refusals = 0;
      done(answer);
    };
    const failed: LoginFailure = (text, code) => {
      if (text === UNREACHABLE || text === 'cancel') {
        end('failed');
      } else if (code !== ResultCode.signedInElsewhere && code !== ResultCode.locked && ++refusals < MOST_REFUSALS) {
        end('refused');
      } else {
        void begunPayment.forget();
        if (code !== ResultCode.locked) askForLogin(code);
        end('answered');
      }
    };
    void by(() => end('answered'), failed);
  });
