/*
 * Checks how feed rows, flash news and price notices look for given data. The rows are rendered
 * for real and queried by their visible text, so a changed wording breaks these tests as a changed
 * colour does. The price notice is checked through its plain function, without rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { changeLook } from './AdjustPriceRowView';
import { FeedItemRow } from './FeedItemRow';
import { FlashNewsItemView } from './FlashNewsItemView';
import type { NewsItem } from './pressRow';
import type { ReadIds } from '@/services/storage/readMarks';

/**
 * Flattens the style, which may be nested arrays, so that the colour that wins can be read as one
 * field.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

/**
 * The base that each case overrides. Its time of day makes the row count as today's, hence the red
 * time of unread rows.
 */
const article: NewsItem = { id: 1, type: 'news', text: '标题', time: '10:35', hits: 0 };

// The id is the number 1 while the read marks hold '1', so the cases also cover matching across
// the two types. 'grey' is no colour here but stands for the look's own time colour, filled in
// below. The ad keeps '#123456' although its id is marked as read.
test.each<[string, Partial<NewsItem>, ids: ReadIds | null, title: string, time: string]>([
  ['an unread row', {}, null, '#222222', 'red'],
  ['an older row', { time: '05-06' }, [], '#222222', 'grey'],
  ['a read row', {}, ['1'], '#9DA1A2', '#9DA1A2'],
  ['a pinned row', { top: true }, [], 'red', 'red'],
  ['a pinned row that was read', { top: true }, ['1'], '#EF6062', '#EF6062'],
  ['an ad', { type: 'ad', color: '#123456' }, ['1'], '#123456', 'red'],
])('%s has its colours in both looks', (_name, fields, ids, title, time) => {
  const item = { ...article, ...fields };
  // A pinned title shares its text with the badge, so only a pattern finds it; a string has to
  // match the whole text.
  const titleText = item.top ? /标题/ : '标题';
  for (const useNewStyle of [true, false]) {
    const base = useNewStyle ? 'black' : '#9DA1A2';
    const view = render(<FeedItemRow item={item} ids={ids} useNewStyle={useNewStyle} />);
    const titleStyle = StyleSheet.flatten(screen.getByText(titleText).props.style);
    expect(titleStyle.color).toBe(title);
    expect(styleOf(item.time!).color).toBe(time === 'grey' ? base : time);
    // With 0 hits no count of views may appear.
    expect(screen.queryByText(/浏览/)).toBeNull();
    view.unmount();
  }
});

test('an ad shows its whole title, and a deleted row nothing', () => {
  const lines = () => screen.getByText('标题').props.numberOfLines;
  const { rerender } = render(<FeedItemRow item={article} />);
  expect(lines()).toBe(3);
  rerender(<FeedItemRow item={{ ...article, type: 'ad' }} />);
  // No limit reaches the native text as undefined, not as 0.
  expect(lines()).toBeUndefined();
  rerender(<FeedItemRow item={{ ...article, deleted: true }} />);
  expect(screen.toJSON()).toBeNull();
});

test('flash news offers notifications of its subject only', () => {
  const toggle = jest.fn();
  const { rerender } = render(<FlashNewsItemView title="调价" time="10:35" />);
  expect(screen.queryByText(/通知/)).toBeNull();
  // With `push` already on, the button offers to cancel, and a tap hands over the subject's id, 7.
  rerender(<FlashNewsItemView title="调价" pId={7} push pushAndConfig={toggle} />);
  fireEvent.press(screen.getByText('取消通知'));
  expect(toggle).toHaveBeenCalledWith(7);
});

// The first notice holds both a rise and a fall, and the fall must win.
test.each([
  ['上调30后又下调', '↓', 'green'],
  ['上浮20', '↑', 'red'],
  ['持平', '', '#999999'],
])('a price notice marks the change %s', (change, arrow, color) => {
  expect(changeLook(change)).toEqual({ arrow, color });
});
