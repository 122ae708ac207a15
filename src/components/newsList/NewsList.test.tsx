/*
 * Checks `NewsList` against a replaced `HttpUtils.post`: `show` mounts the list, `answer` hands
 * rows to the waiting request, and the tests read the screen or the request bodies. The navigation
 * is a stub whose `focus` plays the return to the screen. A table at the end checks which action
 * `initActionByPid` picks for a section.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ProvinceSearchBarView } from '@/components/filters/ProvinceSearchBarView';
import { Text } from '@/components/text/Text';
import { HttpUtils } from '@/services/http/HttpUtils';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { markRead, wasRead } from '@/services/storage/readMarks';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { NewsList, type NewsListKind } from './NewsList';
import { initActionByPid } from './sectionNews';

type Row = { id: number | string; text: string };

const post = jest.spyOn(HttpUtils, 'post');

let focus: () => void;
const navigation = {
  // Keeps the latest listener whatever the event is called. `NewsList` registers one when it
  // mounts, so `focus` is set only after `show`.
  addListener: (_event: string, listener: () => void) => {
    focus = listener;
    return () => undefined;
  },
} as unknown as ScreenNavigation;

const kind: NewsListKind<Row> = {
  action: 'index/news.do',
  fields: { id: 5 },
  renderRow: ({ id, text }, { ids }) => <Text>{`${text}${wasRead(ids, id) ? '（已读）' : ''}`}</Text>,
};

const host = { props: { navigation }, requests: new ScreenRequests() };
const show = (more?: Partial<NewsListKind<Row>>) => {
  render(<NewsList kind={{ ...kind, ...more }} screen={host} />);
  // Lets promises started by mounting settle before the test goes on.
  return act(async () => {});
};
/**
 * The third argument of `post` is its callback, and null tells it that there was no error. Only
 * the newest request is answered.
 */
const answer = (...rows: Row[]) => act(() => post.mock.lastCall![2]!(rows, null, ''));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
// Forgets the calls of the test before and keeps requests from going out, so replies come from
// `answer` alone.
beforeEach(() => post.mockReset().mockResolvedValue(undefined as never));

test('rows turn into read ones when the reader comes back', async () => {
  await show();
  answer({ id: 1, text: '甲' }, { id: 2, text: '乙' });
  expect(screen.getByText('甲')).toBeTruthy();
  // The mark is a string while the row's id is the number 1; the two must still match.
  await markRead('1');
  await act(async () => focus());
  expect(screen.getByText('甲（已读）')).toBeTruthy();
  expect(screen.getByText('乙')).toBeTruthy();
});

test('a search bar starts the list, and its fields go with every request', async () => {
  await show({
    renderSearch: (search, list) => (
      <ProvinceSearchBarView showLeftPanel={false} reloadAction={search}>
        {list}
      </ProvinceSearchBarView>
    ),
  });
  // Comparing the whole list of calls also proves that the list doesn't load once by itself and
  // again through the bar.
  expect(post.mock.calls.map(([, body]) => body)).toEqual([{ id: 5, keyword: '', page: 1, pageSize: 20 }]);
  const field = screen.getByPlaceholderText('请输入想搜索的内容');
  fireEvent.changeText(field, '重废');
  fireEvent(field, 'submitEditing');
  expect(post.mock.lastCall![1]).toMatchObject({ id: 5, keyword: '重废', page: 1 });
});

// The type counts: 21 has an action of its own, but '21' gets the general one, as 37 and undefined
// do.
test.each([
  [21, 'index/forecastByDuvavav.do'],
  [501, 'index/newsBySteelBpc.do'],
  ['21', 'index/news.do'],
  [37, 'index/news.do'],
  [undefined, 'index/news.do'],
])('section %p is listed by %s', (pid, action) => expect(initActionByPid(pid)).toBe(action));
