import { randomInt } from 'node:crypto';

import { Failure } from '../action';
import { present } from '../clock';

type SmsCode = { sms: string; code: string; sentAt: number; tries: number };

const RESEND_MS = 60_000;
const VALID_MS = 5 * 60_000;
const MAX_TRIES = 5;
const KEPT = 50;

const sent = new Map<string, SmsCode>();

/** "Sends" a code to a phone: it stands in the server's output and at /__dev/sms. */
export function sendSmsCode(sms: string, resendMs = RESEND_MS): string {
  if (!/^1\d{10}$/.test(sms)) throw new Failure('请输入正确的手机号码');
  const last = sent.get(sms);
  if (last && present() - last.sentAt < resendMs) throw new Failure('发送过于频繁，请稍后再试');
  const code = String(randomInt(100_000, 1_000_000));
  sent.delete(sms);
  sent.set(sms, { sms, code, sentAt: present(), tries: 0 });
  if (sent.size > KEPT) sent.delete([...sent.keys()][0]);
  console.log(`SMS to ${sms}: ${code}`);
  return code;
}

/** A code opens the door once, within five minutes and five tries. */
export function takeSmsCode(sms: string, code: string): void {
  const wanted = sent.get(sms);
  if (!wanted || present() - wanted.sentAt > VALID_MS || wanted.tries >= MAX_TRIES) {
    throw new Failure('验证码已失效，请重新获取');
  }
  wanted.tries++;
  if (wanted.code !== code) throw new Failure('验证码错误');
  sent.delete(sms);
}

/** The codes that can still be used, newest first. */
export function sentSmsCodes(): { sms: string; code: string; time: string }[] {
  return [...sent.values()]
    .reverse()
    .map(({ sms, code, sentAt }) => ({ sms, code, time: new Date(sentAt).toISOString() }));
}
