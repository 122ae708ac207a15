/*
 * Lets phones in by password, login key, SMS code or a token for their number, and handles
 * registration, signing out and sending codes. Each login ends in loginByPassword or
 * loginByNumber, which refuse locked accounts before they enter the session and build the same
 * reply. A proven number takes the account over from other phones; a password doesn't.
 */
import { type Account, findAccount, openAccount, specialist } from '../users/accounts';
import { type Actions, Failure, LOCKED, SIGNED_IN_ELSEWHERE } from '../action';
import { acceptInvitation, welcome } from '../users/invitations';
import { isLoginKey, loginKeyOf } from '../users/loginKeys';
import { takeVouchedNumber } from '../users/mobileOperator';
import { checkPassword } from '../users/passwords';
import { spendPassedPuzzle } from '../puzzles/slidePuzzles';
import { enter, type Session } from '../http/session';
import { sendSmsCode, takeSmsCode } from '../users/smsCodes';

type LoginRequest = { sms?: string; password?: string; code?: string; inviteCode?: string };

/**
 * The failure's text is just the specialist's phone number; the LOCKED code tells what it means.
 */
function refuseLocked(account: Account): void {
  if (account.locked) throw new Failure(specialist.tel, LOCKED);
}

/**
 * A password logs in beside other phones, but not where the account was taken over from: there the
 * user has to prove the number again.
 */
function loginByPassword(sms: string, password: unknown, session: Session) {
  // A phone can remember an account that was opened before the server's last start.
  const account = findAccount(sms) ?? (isLoginKey(String(sms), password) ? openAccount(String(sms)) : undefined);
  // An unknown number and a wrong password get the same message, so the answer doesn't show which
  // numbers have accounts. The lock is checked afterwards, for the same reason.
  if (!account || !checkPassword(account, password)) throw new Failure('账号或密码错误');
  refuseLocked(account);
  // Bars only the account that was taken over; the phone can still log in to another.
  if (session.displacedAccountId === account.id) {
    throw new Failure('您的账号已在其他设备登录', SIGNED_IN_ELSEWHERE);
  }
  enter(session, account.id, false);
  return loginResult(account, session);
}

/** The owner of a number gets in without a password, and gets an account if there is none. */
function loginByNumber(sms: string, session: Session) {
  const account = findAccount(sms) ?? welcome(sms);
  refuseLocked(account);
  enter(session, account.id, true);
  return loginResult(account, session);
}

function loginResult(account: Account, session: Session) {
  // Read before the reset below, so only the first login reports true.
  const mobileVarietyPop = Boolean(account.isNew);
  account.isNew = false;
  // The password field carries the login key, not what the user typed; the phone can send it back
  // as its password.
  return {
    corpID: account.id,
    sms: account.sms,
    username: specialist.name,
    password: loginKeyOf(account.sms),
    tel: specialist.tel,
    adUrl: '',
    quanUrl: `/corp/home.do?corpID=${account.id}`,
    uploadUrl: '/business/uploadPhoto.do',
    roleID: account.roleID,
    isYard: account.isYard,
    isTest: 0,
    avatar: account.avatar,
    sessionID: session.id,
    recharge: account.recharge ?? '',
    mobileVarietyPop,
  };
}

export const loginActions: Actions = {
  'mobile/login.do': ({ sms = '', password, code }: LoginRequest, session) => {
    // A code takes precedence over a password sent with it.
    if (!code) return loginByPassword(sms, password, session);
    takeSmsCode(sms, code);
    return loginByNumber(sms, session);
  },

  'mobile/quickLogin.do': ({ accessToken }, session) =>
    loginByNumber(takeVouchedNumber(accessToken), session),

  'mobile/mobileRegister.do': ({ sms = '', code = '', inviteCode }: LoginRequest) => {
    // The code is taken before the account is looked up, so even a refused registration uses it
    // up.
    takeSmsCode(sms, code);
    if (findAccount(sms)) throw new Failure('该手机号码已注册，请直接登录');
    if (inviteCode) acceptInvitation(inviteCode, sms);
    welcome(sms);
    return '';
  },

  'mobile/signOut.do': (_body, session) => {
    // Only this session loses its account; the login key isn't touched.
    delete session.accountId;
    return true;
  },

  'mobile/sendValidateCode.do': ({ sms, verifyToken }, session) => {
    // The passed puzzle is spent here, so each code that is sent needs a new one.
    if (!spendPassedPuzzle(verifyToken, session)) throw new Failure('请先完成滑动验证');
    sendSmsCode(String(sms));
    return true;
  },
};
