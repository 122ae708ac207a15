import type { Account } from './accounts';
import { Failure } from '../action';
import { present } from '../clock';
import { isLoginKey } from './loginKeys';

const MAX_TRIES = 10;
const WINDOW_MS = 10 * 60_000;

const wrongTries = new Map<Account, { count: number; since: number }>();

/** Takes effect on this phone and all others; the keys that phones keep stay good. */
export function changePassword(account: Account, password: string): void {
  account.password = password;
  wrongTries.delete(account);
}

/** Whether the password, or the key that stands for it, is right; too many wrong ones bar the way for a while. */
export function checkPassword(account: Account, password: unknown): boolean {
  if (isLoginKey(account.sms, password)) return true;
  const last = wrongTries.get(account);
  const tries = last && present() - last.since < WINDOW_MS ? last : { count: 0, since: present() };
  if (tries.count >= MAX_TRIES) throw new Failure('密码错误次数过多，请稍后再试或使用验证码登录');
  if (password === account.password) {
    wrongTries.delete(account);
    return true;
  }
  tries.count++;
  wrongTries.set(account, tries);
  return false;
}
