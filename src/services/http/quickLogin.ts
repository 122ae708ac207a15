import { AlertUtils } from '@/services/alerts/AlertUtils';
import { DBManager } from '@/services/storage/DBManager';
import { logout } from '@/services/account/logout';
import { userChanges } from '@/services/account/userChanges';
import { showUpdate, type UpdateInfo } from '@/services/update/update';

import { globals } from '@/base/globals';

import { callAction, failureText, ResultCode, UNKNOWN_ERROR, UNREACHABLE } from './dataServer';
import { getSystemParams } from './deviceParams';
import { type LoginFailure, toLoginPage } from './loginPage';
import { showRenewalPrompt } from './renewalPrompt';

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

type StoredUser = NonNullable<Awaited<ReturnType<typeof DBManager.queryUserInfo>>>;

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
  underWay ??= logInAgain()
    .catch(() => failed(UNKNOWN_ERROR))
    .then((outcome) => {
      underWay = null;
      last = outcome;
      return outcome;
    });
  void underWay.then((tell) => tell(onLogin, onFail));
}

const failed =
  (text: string, code?: number): Outcome =>
  (_onLogin, onFail) =>
    onFail(text, code);

async function logInAgain(): Promise<Outcome> {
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
  if (!reply) return failed(UNREACHABLE);
  if (reply.ok === true) {
    if (!reply.returnValue) return failed(UNKNOWN_ERROR);
    welcome(reply.returnValue, user);
    return (onLogin) => onLogin();
  }
  if (reply.code === ResultCode.locked) {
    AlertUtils.lockAccount(reply.message);
    return failed(reply.message ?? '', reply.code);
  }
  if (reply.code === ResultCode.signedInElsewhere) {
    await logout().catch(() => undefined);
    return failed(reply.message ?? '', reply.code);
  }
  return failed(failureText(reply));
}

function welcome(result: LoginResult, user: StoredUser): void {
  if (result.recharge) showRenewalPrompt(result.recharge);
  showUpdate(result.update, result.forceUpdate, result.updateUrl);
  saveData(result, user);
}

/** Renews the user row after a silent login. */
export function saveData(result: LoginResult, stored?: StoredUser | null): void {
  if (!stored?.username || !stored.password) return;
  saveLogin(result, stored.username, stored.password);
}

/** Makes the account of a login's answer the app's user. */
export function saveLogin(result: LoginResult, phone: string, password?: string | null): void {
  last = null;
  const { corpID, roleID } = globals.userInfo ?? {};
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
  // A silent login of the same user changes nothing; were it told, a server that forgets each session would be asked for ever.
  if (corpID !== result.corpID || roleID !== result.roleID) userChanges.tell();
}
