import { AlertUtils } from '@/services/alerts/AlertUtils';
import { DBManager } from '@/services/storage/DBManager';
import { leaveAccount } from '@/services/account/logout';
import { userChanges } from '@/services/account/userChanges';
import { begunPayment } from '@/services/payment/begunPayment';
import { showUpdate, type UpdateInfo } from '@/services/update/update';
import { globals } from '@/base/globals';

import { callAction, failureText, ResultCode, UNKNOWN_ERROR, UNREACHABLE } from './dataServer';
import { getSystemParams } from './deviceParams';
import { type LoginFailure, toLoginPage } from './loginPage';
import { showRenewalPrompt } from './renewalPrompt';
import { serverState } from './serverState';

/** What the data server tells of an account after a login. */
export type LoginResult = {
  corpID: number;
  /** The name of the user's customer-service specialist. */
  username?: string | null;
  /** The number that was logged in with; only the phone's own number needs telling. */
  sms?: string | null;
  /** What a silent login sends as the password. */
  password?: string | null;
  avatar?: string | null;
  sessionID?: string | null;
  adUrl?: string | null;
  tel?: string | null;
  quanUrl?: string | null;
  uploadUrl?: string | null;
  roleID?: number | null;
  isYard?: number | null;
  isTest?: number | null;
  /** A notice that the membership runs out. */
  recharge?: string | null;
  /** The user has not been asked yet which metals are of interest. */
  mobileVarietyPop?: boolean;
} & UpdateInfo;

/** A server that forgets each session at once would be asked for everything for ever. */
const FORGETFUL_MS = 60_000;
let renewedAt = 0;
/** The count of changes at the last silent login that no screen was told of: what is on show may date from before. */
let untold: number | undefined;
let returns = 0;

/** How often a user whom the server had forgotten was logged in again unseen. */
export const countReturns = (): number => returns;

/** A silent login that has ended tells how to whoever waited for it. */
type Outcome = (onLogin: () => void, onFail: LoginFailure) => void;

let underWay: Promise<Outcome> | null = null;
let last: Outcome | null = null;

/** How the last silent login ended, unless the user has logged in since. A request notes it when sent. */
export const lastLogin = (): Outcome | null => last;

/**
 * Logs the stored user in again without asking; without a stored user it opens the login page. All
 * who ask meanwhile share one login, since the server counts the failed ones and locks the account.
 * So does a request that was refused after a login which it was sent before: it gives what
 * `lastLogin` was then.
 */
export function quickLogin(onLogin: () => void, onFail: LoginFailure, known = last): void {
  if (!underWay && last && last !== known) {
    last(onLogin, onFail);
    return;
  }
  void (underWay ?? start()).then((tell) => tell(onLogin, onFail));
}

/** As `quickLogin`, to learn what has changed for the user: a login that began earlier may not know it yet. */
export async function renewLogin(onLogin: () => void, onFail: LoginFailure): Promise<void> {
  await underWay;
  (await start(false))(onLogin, onFail);
}

function start(wasForgotten = true): Promise<Outcome> {
  underWay = logInAgain(wasForgotten)
    .catch(() => failed(UNKNOWN_ERROR))
    .then((outcome) => {
      underWay = null;
      last = outcome;
      return outcome;
    });
  return underWay;
}

const failed =
  (text: string, code?: number): Outcome =>
  (_onLogin, onFail) =>
    onFail(text, code);

async function logInAgain(wasForgotten: boolean): Promise<Outcome> {
  const user = await DBManager.queryUserInfo();
  if (!user?.username || !user.password) {
    return (onLogin, onFail) => toLoginPage(null, onFail, onLogin);
  }
  const reply = await callAction('mobile/login.do', {
    ...(await getSystemParams()),
    sms: user.username,
    password: user.password,
    loginType: 'auto',
  });
  if (globals.userInfo?.corpID !== user.corpID) {
    // The server takes the app now for a user who has left it.
    serverState.session = 'outdated';
    return failed('cancel');
  }
  if (!reply) return failed(UNREACHABLE);
  if (reply.ok === true) {
    if (!reply.returnValue) return failed(UNKNOWN_ERROR);
    if (wasForgotten) showNotices(reply.returnValue);
    renew(reply.returnValue, user.username, user.password, wasForgotten);
    return (onLogin) => onLogin();
  }
  if (reply.code === ResultCode.locked) {
    AlertUtils.lockAccount(reply.message);
    return failed(reply.message ?? '', reply.code);
  }
  if (reply.code === ResultCode.signedInElsewhere) {
    await leaveAccount();
    return failed(reply.message ?? '', reply.code);
  }
  return failed(failureText(reply));
}

/** What the screens show may date from the time when the server had forgotten the user. */
function renew(result: LoginResult, phone: string, password: string, wasForgotten: boolean): void {
  const before = globals.userInfo;
  saveLogin(result, phone, password);
  const after = globals.userInfo;
  const now = Date.now();
  if (wasForgotten) returns++;
  const isOther = before?.corpID !== after?.corpID || before?.roleID !== after?.roleID;
  if (isOther || now - renewedAt > FORGETFUL_MS) userChanges.tell();
  else if (wasForgotten) untold = userChanges.count();
  renewedAt = now;
}

/** Tells the screens of a silent login that they have not heard of, and answers whether there was one. */
export function tellOfReturn(): boolean {
  const isUntold = untold === userChanges.count();
  if (isUntold) userChanges.tell();
  return isUntold;
}

function showNotices({ recharge, update, forceUpdate, updateUrl }: LoginResult): void {
  if (recharge) showRenewalPrompt(recharge);
  showUpdate(update, forceUpdate, updateUrl);
}

/** As `saveLogin`, for whoever has logged in by a request of his own. */
export function saveData(result: LoginResult, stored?: { username?: string | null; password?: string | null } | null): void {
  if (!stored?.username || !stored.password) return;
  saveLogin(result, stored.username, stored.password);
}

/** Makes the account of a login's answer the app's user. */
export function saveLogin(result: LoginResult, phone: string, password?: string | null): void {
  last = null;
  serverState.session = 'sound';
  void DBManager.saveUsers({
    corpID: result.corpID,
    name: result.username,
    username: phone,
    password,
    adUrl: result.adUrl ?? '',
    tel: result.tel ?? '',
    quanUrl: result.quanUrl ?? '',
    uploadUrl: result.uploadUrl ?? '',
    roleID: result.roleID,
    isYard: result.isYard,
    isTest: result.isTest,
    extra: '',
  });
  begunPayment.learn();
}
