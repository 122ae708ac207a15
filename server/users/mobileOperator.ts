import { randomUUID } from 'node:crypto';

import { Failure } from '../action';
import { present } from '../clock';

const VALID_MS = 2 * 60_000;

const tokens = new Map<string, { sms: string; madeAt: number }>();

/** Plays the mobile operator, who knows the number of each SIM card and vouches for it by a token. */
export function vouchForNumber(sms: string): string {
  if (!/^1\d{10}$/.test(sms)) return '';
  const token = randomUUID();
  tokens.set(token, { sms, madeAt: present() });
  return token;
}

/** The number that a token vouches for; each token serves once. */
export function takeVouchedNumber(token: unknown): string {
  const vouched = tokens.get(String(token));
  tokens.delete(String(token));
  if (!vouched || present() - vouched.madeAt > VALID_MS) throw new Failure('本机号码校验失败，请使用其他方式登录');
  return vouched.sms;
}
