import { fireEvent, render, screen } from '@testing-library/react-native';

import type { CommentRecord } from './comment';
import { CommentRowView } from './CommentRowView';

test('a damaged reply takes neither the comment nor the other replies with it', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const reply = { commentID: 2, userName: '乙' };
  const listComment = [
    null,
    { ...reply, content: { damaged: true } },
    { ...reply, commentID: 3, content: '同意', toUser: '{"name":{"a":1},"id":{}}' },
  ] as unknown as CommentRecord[];
  const item = { commentID: 1, userName: '甲', content: '价格稳定', listComment };
  render(<CommentRowView item={item} navigation={{} as never} />);
  expect(screen.getByText('价格稳定')).toBeTruthy();
  expect(screen.getByText(/同意/)).toBeTruthy();
});

test('a reply goes to whom the reader taps, under the comment on top', () => {
  const answered = jest.fn();
  const reply: CommentRecord = { commentID: 2, corpID: 20, userName: '乙', content: '同意', toUser: '{"name":"甲","id":10}' };
  const item: CommentRecord = { commentID: 1, corpID: 10, userName: '甲', content: '价格稳定', listComment: [reply] };
  const { rerender } = render(<CommentRowView item={item} callback={answered} navigation={{} as never} />);
  fireEvent.press(screen.getByText('价格稳定'));
  fireEvent.press(screen.getAllByRole('button', { name: '回复' })[0]);
  expect(answered.mock.calls).toEqual([
    ['{"name":"甲","id":10}', '甲', 1],
    ['{"name":"乙","id":20}', '乙', 1],
  ]);

  rerender(<CommentRowView isNew item={item} callback={answered} navigation={{} as never} />);
  expect(screen.getAllByRole('button', { name: '回复' })).toHaveLength(1);
  fireEvent.press(screen.getByText('价格稳定'));
  expect(answered).toHaveBeenCalledTimes(2);
});

test.each([
  [0, false, false],
  [1, true, false],
  [2, true, true],
  ['2', false, false],
])('an account of level %p', (level, hasTag, hasBadge) => {
  const item = { commentID: 1, userName: '甲', zelvoSignLevel: level } as CommentRecord;
  render(<CommentRowView item={item} navigation={{} as never} />);
  expect([screen.queryByText('泽沃号') !== null, screen.queryByTestId('verified') !== null]).toEqual([hasTag, hasBadge]);
});
