import { AlertUtils } from '@/services/AlertUtils';
import { DBManager } from '@/services/DBManager';
import { logout } from '@/services/logout';
import { showUpdate, type UpdateInfo } from '@/services/tools/update';

import { callAction, failureText, ResultCode, UNREACHABLE } from './dataServer';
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

/** Logs the stored user in again without asking; without a stored user it opens the login page. */
export function quickLogin(onLogin: () => void, onFail: LoginFailure): void {
  void logInAgain(onLogin, onFail);
}

async function logInAgain(onLogin: () => void, onFail: LoginFailure): Promise<void> {
  const user = await DBManager.queryUserInfo();
  if (!user?.username || !user.password) {
    toLoginPage(null, onFail, onLogin);
    return;
  }
  const reply = await callAction('mobile/login.do', {
    ...(await getSystemParams()),
    sms: user.username,
    password: user.password,
    loginType: 'auto',
  });
  if (!reply) {
    onFail(UNREACHABLE);
  } else if (reply.ok === true) {
    if (reply.returnValue) {
      welcome(reply.returnValue, user);
      onLogin();
    } else {
      onFail('未知错误');
    }
  } else if (reply.code === ResultCode.locked) {
    AlertUtils.lockAccount(reply.message);
    onFail(reply.message ?? '', reply.code);
  } else if (reply.code === ResultCode.signedInElsewhere) {
    await logout().catch(() => undefined);
    onFail(reply.message ?? '', reply.code);
  } else {
    onFail(failureText(reply));
  }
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
}
