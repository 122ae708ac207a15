import { toWxMiniProgram } from '@/services/sharing/handOffs';

import { answerVerb, readVerb } from './linkVerbs';

jest.mock('@/services/sharing/handOffs', () => ({ toWxMiniProgram: jest.fn() }));

test.each([
  ['http://toPay', 'topay', []],
  ['http://topay/', 'topay', []],
  ['http://Collection/', 'collection', []],
  ['http://goshare/TAKE_PHOTO/', 'goshare', ['TAKE_PHOTO']],
  ['http://zv_policydata2:80', 'zv_policydata2', ['80']],
  ['http://replay:7|%E5%88%98%7C%E6%95%8F|42', 'replay', ['7', '刘|敏', '42']],
  ['http://replay/7%7C100%%7C42', 'replay', ['7', '100%', '42']],
  ['http://tel', 'tel', []],
])('reads %s', (address, verb, parts) => {
  expect(readVerb(address)).toMatchObject({ verb, parts: parts.length ? parts : [''] });
});

test.each(['http://telecom.example/', 'http://follow.example', 'http://localhost/tel', 'https://a.example/http://toPay', 'tel:1'])(
  'takes %s for an address',
  (address) => expect(readVerb(address)).toBeNull(),
);

test('a mini program opens from every text, whatever else its screen answers', () => {
  const toshare = jest.fn();
  expect(answerVerb('http://mini_program:gh_1/', { toshare })).toBe(true);
  expect(jest.mocked(toWxMiniProgram).mock.calls).toEqual([['gh_1']]);
  expect(toshare).not.toHaveBeenCalled();
});
