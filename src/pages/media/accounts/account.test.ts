/*
 * Pins down, status by status, which notice owners and visitors get and whether the account may
 * publish or edit, then the cases without an account and the wording of a refusal.
 */
import { type AccountReply, mayEdit, mayPublish, noticeOf, refusalOf } from './account';

const zelvoSign = { zelvoSignID: 1, corpID: 7, nickname: '老孙' };
const OTHERS = '对不起,他/她尚未开通泽沃号...';

test.each<[AccountReply['status'], own: string | undefined, others: string | undefined, publishes: boolean, edits: boolean]>([
  [undefined, undefined, undefined, true, true],
  [0, undefined, '', false, true],
  [1, undefined, OTHERS, false, false],
  [2, undefined, '该用户已关闭泽沃号...', false, false],
  [3, undefined, undefined, false, true],
])('an account with status %s', (status, own, others, publishes, edits) => {
  // An account is present in each row, so status 0 gives visitors an empty notice here, not
  // `OTHERS`.
  const reply = { zelvoSign, status };
  expect([noticeOf(reply, true), noticeOf(reply, false)]).toEqual([own, others]);
  expect([mayPublish(reply), mayEdit(reply)]).toEqual([publishes, edits]);
});

test('no account, and why one was refused', () => {
  expect(noticeOf({ status: 0 }, true)).toBe('对不起,您尚未开通泽沃号...');
  expect(noticeOf({ status: 0 }, false)).toBe(OTHERS);
  expect(noticeOf({}, true)).toBe('');
  expect(refusalOf({ zelvoSign: { ...zelvoSign, remark: '' }, status: 3 })).toContain('未能通过审核');
  expect(refusalOf({ zelvoSign: { ...zelvoSign, remark: '昵称不雅' }, status: 3 })).toBe('昵称不雅');
  // A leftover remark doesn't count as a refusal unless the status is 3.
  expect(refusalOf({ zelvoSign: { ...zelvoSign, remark: '旧' } })).toBeUndefined();
});
