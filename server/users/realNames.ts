import { randomUUID } from 'node:crypto';

import type { Account } from './accounts';
import { Failure } from '../action';

type Person = { name?: string; idCardNumber?: string };

/** Whose face is being checked, by account. */
const orders = new Map<number, string>();
const verified = new Set<number>();

const cardOf = ({ name, idCardNumber }: Person) => `${name} ${idCardNumber}`;

/** Whether the user's name has been verified, which those who offer goods need. */
export const hasVerifiedName = (account: Account | undefined) =>
  account !== undefined && verified.has(account.id);

export function prepareFaceCheck(account: Account, person: Person) {
  if (!person.name || !person.idCardNumber) throw new Failure('请填写姓名和身份证号');
  orders.set(account.id, cardOf(person));
  const [faceId, orderNo, nonce, sign] = Array.from({ length: 4 }, () => randomUUID());
  return { faceId, orderNo, nonce, userId: String(account.id), sign };
}

export function finishFaceCheck(account: Account, person: Person): void {
  if (orders.get(account.id) !== cardOf(person)) throw new Failure('认证失败，请重新提交');
  orders.delete(account.id);
  verified.add(account.id);
}
