import {
  type Account,
  findAccount,
  openAccount,
  specialist,
} from '../accounts';
import { type Actions, Failure, LOCKED, SIGNED_IN_ELSEWHERE } from '../action';
import { endOtherSessions, type Session } from '../session';
import { sendSmsCode, takeSmsCode } from '../smsCodes';
import { spendPassedPuzzle } from '../puzzles/slidePuzzles';

type LoginRequest = { sms?: string; password?: string; code?: string; loginType?: string };

/**
 * A password logs in beside other phones. An SMS code takes the account over: the others are logged
 * out, and can't log themselves in again until their user does.
 */
function login({ sms = '', password, code, loginType }: LoginRequest, session: Session): Account {
  if (code) takeSmsCode(sms, code);
  const account = findAccount(sms) ?? (code ? openAccount(sms) : undefined);
  if (!account || (!code && account.password !== password)) throw new Failure('账号或密码错误');
  if (account.locked) throw new Failure(specialist.tel, LOCKED);
  if (loginType === 'auto' && session.displacedAccountId === account.id) {
    throw new Failure('您的账号已在其他设备登录', SIGNED_IN_ELSEWHERE);
  }
  session.accountId = account.id;
  delete session.displacedAccountId;
  if (code) endOtherSessions(account.id, session);
  return account;
}

export const loginActions: Actions = {
  'mobile/login.do': (body: LoginRequest, session) => {
    const account = login(body, session);
    return {
      corpID: account.id,
      username: specialist.name,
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
    };
  },

  'mobile/signOut.do': (_body, session) => {
    delete session.accountId;
    return true;
  },

  'mobile/sendValidateCode.do': ({ sms, verifyToken }, session) => {
    if (!spendPassedPuzzle(verifyToken, session)) throw new Failure('请先完成滑动验证');
    sendSmsCode(String(sms));
    return true;
  },
};
