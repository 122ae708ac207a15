import { render, screen } from '@testing-library/react-native';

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
