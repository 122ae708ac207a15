/*
 * Calls the login handlers directly, without HTTP, and lets sessions play the phones. The tests
 * cover the limit on wrong passwords, the takeover of an account by its number's owner, and
 * registration by SMS code.
 */
import { openTestAccount } from '../users/accounts';
import { vouchForNumber } from '../users/mobileOperator';
import { openSession, type Session } from '../http/session';
import { sendSmsCode, sentSmsCodes } from '../users/smsCodes';
import { loginActions } from './login';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));

const phone = () => openSession().session;
/**
 * Without a given session, each call comes from a new phone.
 */
const logIn = (body: object, session: Session = phone()): any =>
  loginActions['mobile/login.do'](body, session);

test('wrong passwords bar the way for a while, the key of a logged-in phone does not count', () => {
  const { sms, password } = openTestAccount('member');
  const key = logIn({ sms, password }).password;
  expect(key).not.toBe(password);
  // Each attempt uses a new session, so the limit has to follow the account and not the phone.
  // After ten failures even the right password is refused.
  for (let i = 0; i < 10; i++) expect(() => logIn({ sms, password: `${i}` })).toThrow('账号或密码错误');
  expect(() => logIn({ sms, password })).toThrow('密码错误次数过多');
  expect(logIn({ sms, password: key })).toMatchObject({ sms });
});

test('the owner of a number takes its account over from other phones', () => {
  const { sms, password, id } = openTestAccount('member');
  const [first, second] = [phone(), phone()];
  const key = logIn({ sms, password }, first).password;
  const accessToken = vouchForNumber(sms);
  // A function, because the same call must succeed once and then fail: the first use spends the
  // token.
  const quickLogin = () => loginActions['mobile/quickLogin.do']({ accessToken }, second);
  expect(quickLogin()).toMatchObject({ sms, corpID: id });
  expect(quickLogin).toThrow('本机号码校验失败');
  expect([first.accountId, second.accountId]).toEqual([undefined, id]);
  // The key is still the right one, but this phone lost the account to the second.
  expect(() => logIn({ sms, password: key }, first)).toThrow('您的账号已在其他设备登录');
});

test('only the owner of a number can register it, and once', () => {
  const sms = '15100000001';
  const register = (code?: string) => loginActions['mobile/mobileRegister.do']({ sms, code }, phone());
  const newCode = () => {
    sendSmsCode(sms);
    // Relies on the newest code standing first.
    return sentSmsCodes()[0].code;
  };
  expect(() => register()).toThrow('验证码');
  expect(register(newCode())).toBe('');
  // A new code makes sure that the refusal comes from the existing account, not from a spent code.
  expect(() => register(newCode())).toThrow('已注册');
  expect(logIn({ sms, code: newCode() })).toMatchObject({ sms, mobileVarietyPop: true });
  expect(logIn({ sms, code: newCode() })).toMatchObject({ mobileVarietyPop: false });
});
