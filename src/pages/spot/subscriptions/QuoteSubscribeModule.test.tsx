/*
 * Drives the subscriptions screen through its rendered text and checks the requests that it sends.
 * HttpUtils.post is replaced by a recorder, so a request stays open until a test answers it by
 * hand; this lets a test act between question and answer. The setup renders the user's own quotes
 * before each test, and a test usually starts by answering the first list request.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, ScrollView } from 'react-native';

import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { ServerCallback } from '@/services/http/post';
import * as session from '@/services/http/session';
import * as links from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { OWN_QUOTES, QuoteSubscribeModule } from './QuoteSubscribeModule';
import { filterColumns, type QuoteKind } from './subscriptions';

const AREAS = { name: 'area', values: [{ text: '所有地区', id: 0 }, { text: '江苏', id: 10 }] };
/**
 * The first kind has no id and stands for the whole; the second is the one that the shop test
 * expects to find by its id 21.
 */
const KINDS: QuoteKind[] = [{ text: '全部', quoteList: [AREAS] }, { id: 21, text: '废钢', quoteList: [AREAS] }];
const navigation = { addListener: () => () => {} } as unknown as ScreenNavigation;

const asked: { action: string; body: any; answer: ServerCallback }[] = [];
/**
 * Takes the newest request of an action, since the same action is asked repeatedly. If none was
 * sent, reading from the result throws and the test fails there.
 */
const latest = (action: string) => asked.findLast((request) => request.action === action)!;
/**
 * Ids count up from the first argument and also appear in the names: prices(100, 20) gives 重废100
 * to 重废119. Separate ranges tell the pages apart.
 */
const prices = (from: number, count: number) => ({
  hasRight: true,
  data: { body: Array.from({ length: count }, (_, index) => ({ id: from + index, item: [`重废${from + index}`], isConfig: true })) },
});

beforeEach(async () => {
  jest.useFakeTimers();
  // Emptied in place, because the recorder and latest share this one array.
  asked.length = 0;
  globals.userInfo = { corpID: 1 };
  jest.spyOn(session, 'isUserKnown').mockResolvedValue(true);
  // Nothing is answered here; the callback is kept beside the body for the test to call.
  jest.spyOn(HttpUtils, 'post').mockImplementation(async (action, body, answer) => void asked.push({ action, body, answer }));
  const quoteList = filterColumns(KINDS.slice(1), KINDS[0]);
  const tab = { id: OWN_QUOTES, text: '自选行情', quoteList };
  render(<QuoteSubscribeModule pid={OWN_QUOTES} index={0} showData={[tab]} dropShow={KINDS} navigation={navigation} />);
  // Lets waiting promise callbacks run, among them the mocked isUserKnown, before a test looks for
  // requests.
  await act(async () => undefined);
});
afterEach(() => jest.useRealTimers());

const LIST = 'quote/corpSubscribesData.do';

test('all pages of a list are those of one search, whatever is typed meanwhile', () => {
  act(() => latest(LIST).answer(prices(100, 20), null));
  const field = screen.getByPlaceholderText('输入关键词汇搜索');
  // Typing alone must not change the running search: page 2 below is still asked with an empty
  // one.
  fireEvent.changeText(field, '江阴');
  const list = screen.UNSAFE_getByType(FlatList);
  fireEvent(list.findByType(ScrollView), 'layout', { nativeEvent: { layout: { width: 300, height: 600 } } });
  fireEvent(list, 'endReached', { distanceFromEnd: 0 });
  act(() => jest.advanceTimersByTime(1000));
  expect(latest(LIST).body).toMatchObject({ page: 2, id: 0, filter: { search: '' } });
  act(() => latest(LIST).answer(prices(200, 3), null));

  fireEvent(field, 'submitEditing');
  // Submitting starts again at page 1 with the typed text.
  expect(latest(LIST).body).toMatchObject({ page: 1, filter: { search: '江阴' } });
  // The old rows are gone although the new search has not been answered yet.
  expect(screen.queryByText('重废100')).toBeNull();
});

test("a choice from columns that the user's own kinds replace is taken back", () => {
  act(() => latest(LIST).answer(prices(100, 1), null));
  fireEvent.press(screen.getByText('所有地区'));
  fireEvent.press(screen.getByText('江苏'));
  // The choice sends the id 10 of 江苏, not its text.
  expect(latest(LIST).body.filter).toEqual({ search: '', area: 10 });
  // The user's own kinds arrive after the choice and bring new columns. The list has to be asked
  // again without the area, or it would be filtered by something that the menu no longer shows as
  // chosen.
  act(() => latest('quote/corpSubscribesNav.do').answer({ show: KINDS }, null));
  expect(latest(LIST).body.filter).toEqual({ search: '' });
  expect(screen.getByText('所有地区')).toBeTruthy();
});

test.each([
  ['masked by the server', { hasRight: true, price: '****' }],
  ['sent without the right to it', { hasRight: false, price: 2210 }],
])('a price that is %s leads to the membership, beside one that is open', async (_, { hasRight, price }) => {
  const open = jest.spyOn(HttpUtils, 'navigate').mockImplementation();
  const offer = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation();
  // The first row has a readable price in both cases, so it shows whether the reply's hasRight
  // counts beside the row's own price.
  const body = [{ id: 1, item: ['沙钢重废'], price: 2300 }, { id: 2, item: ['唐山粉矿'], price }];
  act(() => latest(LIST).answer({ hasRight, data: { body } }, null));
  // A figure that was sent without the right to it must not reach the screen.
  expect(screen.queryByText('2210')).toBeNull();
  fireEvent.press(screen.getByText('唐山粉矿'));
  await act(async () => undefined);
  expect(open).not.toHaveBeenCalled();
  expect(offer).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('沙钢重废'));
  // With the right, the open price leads on; without it, even the readable 2300 does not.
  expect(open).toHaveBeenCalledTimes(hasRight ? 1 : 0);
});

test('the shop begins with the kind of a closed price only while the user follows no other', async () => {
  const offer = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation();
  const open = jest.spyOn(HttpUtils, 'navigation', 'get').mockReturnValue(navigation);
  const push = jest.spyOn(links, 'navigate').mockImplementation();
  // Answers the latest list with one masked price, taps it, runs the callback that the alert
  // received as its third argument and returns the parameters of the navigation that follows.
  const tap = async () => {
    act(() => latest(LIST).answer({ hasRight: true, data: { body: [{ id: 2, item: ['唐山粉矿'], price: '****' }] } }, null));
    fireEvent.press(screen.getByText('唐山粉矿'));
    await act(async () => undefined);
    offer.mock.lastCall![2]!();
    return push.mock.lastCall![2];
  };
  act(() => latest('quote/corpSubscribesNav.do').answer({ show: KINDS }, null));
  expect(await tap()).toEqual({ guessVid: { id: 21 } });
  // Submitting the search sends a new list request, which the second tap needs to have something
  // to answer.
  fireEvent(screen.getByPlaceholderText('输入关键词汇搜索'), 'submitEditing');
  expect(await tap()).toEqual({ guessVid: { id: 0 } });
  // The getter is restored by hand at the end of this test.
  open.mockRestore();
});

test('a cancelled price is asked to be neither followed nor sent, whatever its row holds', () => {
  act(() => latest(LIST).answer(prices(100, 1), null));
  fireEvent.press(screen.getByLabelText('取消订阅'));
  const save = latest('quote/saveCorpMobilePushAndConfig.do');
  // The row came with isConfig true, yet both flags are sent as false. toEqual also rejects
  // further fields of the row in the body.
  expect(save.body).toEqual({ pid: 100, isConfig: false, isPush: false });
  // The save fails, so the price has to stay in the list.
  act(() => save.answer(null, '稍后再试'));
  expect(screen.getByText('重废100')).toBeTruthy();
});
