import { DBManager } from '@/services/storage/DBManager';
import { begunPayment } from '@/services/payment/begunPayment';
import { storage } from '@/services/storage/storage';
import { globals } from '@/base/globals';

import { callAction, ResultCode, UNREACHABLE } from './dataServer';
import { firstScreen } from './firstScreen';
import { type LoginFailure, toLoginPage } from './loginPage';
import { quickLogin, renewLogin } from './quickLogin';
import { serverState } from './serverState';
import { systemHeaders } from './systemHeaders';

/** Answers users alone, and changes nothing. */
export const FOR_USERS = 'index/giveService.do';
/** A slow server must not keep the app from asking for its content; all requests share this wait. */
const PATIENCE_MS = 3000;
const BUSY_MS = 10_000;

/** Kept when the server could not be told of a logout: a browser goes on with its session, also after a restart. */
const SIGN_OUT_IS_DUE = 'signOutIsDue';

/** While the server is asked: what requests wait for. */
let settling: Promise<void> | null = null;

/** After a while without requests the server may have forgotten the user. */
export function doubtSession(): void {
  if (serverState.session === 'sound') serverState.session = 'doubtful';
  void sessionSettled();
}

/** The user is back, maybe from a payment that has brought no result. */
export function doubtPayment(): void {
  if (begunPayment.isOpen()) doubtSession();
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
  if (!isSound) settling ??= withPatience(settle().finally(() => (settling = null)));
  return settling;
}

async function withPatience(work: Promise<void>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<void>((resolve) => (timer = setTimeout(resolve, PATIENCE_MS)));
  await Promise.race([work, patience]);
  clearTimeout(timer);
}

async function settle(): Promise<void> {
  while (serverState.session !== 'sound') {
    const doubt = serverState.session;
    serverState.session = 'sound';
    if (await (doubt === 'doubtful' ? logInIfForgotten() : logInAnew())) continue;
    // The next request tries again.
    if (serverState.session === 'sound') serverState.session = doubt;
    return;
  }
}

async function logInIfForgotten(): Promise<boolean> {
  const reply = await callAction(FOR_USERS, {}, systemHeaders());
  if (reply?.code !== ResultCode.notLoggedIn) {
    if (reply) await followUpPayment();
    return reply !== null;
  }
  if (await canLogInUnseen()) return logIn(quickLogin);
  // Without the password, as after a reload over plain HTTP, only the user can log in again.
  if (globals.userInfo) askForLogin();
  return true;
}

/** What was paid without a result shows with a login. */
async function followUpPayment(): Promise<void> {
  if (!begunPayment.isOpen()) return;
  if ((await canLogInUnseen()) || begunPayment.takeQuestion()) serverState.session = 'outdated';
}

async function logInAnew(): Promise<boolean> {
  let isSettled = true;
  if (await canLogInUnseen()) isSettled = await logIn(renewLogin);
  // A user whose password is not at hand keeps the session, but only a login tells of a new role.
  else if (globals.userInfo) askForLogin();
  else isSettled = await endSession();
  if (isSettled) void storage.setItem(SIGN_OUT_IS_DUE, '0');
  return isSettled;
}

async function endSession(): Promise<boolean> {
  return (await callAction('mobile/signOut.do', null, systemHeaders())) !== null;
}

/** At the start the server may answer before there is a screen to open the login page over. */
function askForLogin(code?: number): void {
  void firstScreen().then(() => toLoginPage(code));
}

async function canLogInUnseen(): Promise<boolean> {
  const user = await DBManager.queryUserInfo();
  return Boolean(user?.username && user.password);
}

/** Whether the server has answered for the app's user, with a login or a refusal. */
const logIn = (by: typeof renewLogin | typeof quickLogin): Promise<boolean> =>
  new Promise((done) => {
    const failed: LoginFailure = (text, code) => {
      if (code === ResultCode.signedInElsewhere) askForLogin(code);
      const isRefused = text !== UNREACHABLE && text !== 'cancel';
      // A busy server has time for it soon. The last try waits until the user comes back.
      if (isRefused && begunPayment.noteRefusal(code === ResultCode.locked) > 1) setTimeout(doubtPayment, BUSY_MS);
      done(isRefused);
    };
    void by(() => done(true), failed);
  });
