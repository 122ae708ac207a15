import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

const SECRET_FILE = resolve('.cache/login-secret');
const BYTES = 32;

/** Outlives the server, so that phones stay logged in when it starts anew. */
function readSecret(): Buffer {
  const fresh = randomBytes(BYTES);
  try {
    mkdirSync(dirname(SECRET_FILE), { recursive: true });
    writeFileSync(SECRET_FILE, fresh, { flag: 'wx', mode: 0o600 });
    return fresh;
  } catch {
    return storedSecret() ?? fresh;
  }
}

function storedSecret(): Buffer | undefined {
  try {
    const stored = readFileSync(SECRET_FILE);
    return stored.length === BYTES ? stored : undefined;
  } catch {
    return undefined;
  }
}

let secret: Buffer | undefined;

/** What a phone keeps instead of the password, to log its user in again unseen. */
export function loginKeyOf(sms: string): string {
  secret ??= readSecret();
  return createHmac('sha256', secret).update(sms).digest('base64url');
}

export function isLoginKey(sms: string, key: unknown): boolean {
  const [wanted, given] = [loginKeyOf(sms), String(key ?? '')].map((text) => Buffer.from(text));
  return wanted.length === given.length && timingSafeEqual(wanted, given);
}
