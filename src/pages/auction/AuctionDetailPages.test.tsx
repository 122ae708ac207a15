import { act, render, screen, waitFor } from '@testing-library/react-native';

import { HttpUtils } from '@/services/http/HttpUtils';
import { storage } from '@/services/storage/storage';
import { events, LISTING_READ } from '@/base/events';
import type { ScreenNavigation } from '@/base/navigationTypes';

import AuctionDetailPages from './AuctionDetailPages';

jest.mock('@/components/web/WebFrame', () => ({ WebFrame: () => null }));

const open = (reply: unknown, data: object) => {
  const post = jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _params, done) => done?.(reply, null, ''));
  const state = { key: 'k1', routeName: 'AuctionDetailPages', params: { data } };
  const navigation = { addListener: () => () => undefined, isFocused: () => false, state };
  render(<AuctionDetailPages navigation={navigation as unknown as ScreenNavigation} />);
  return post;
};

test.each([
  ['sell', '供应详情', 'disposalNew/getSalesNote.do', {}, 0],
  ['buy', '求购详情', 'disposalNew/getSalesNote.do', { fromSearch: true }, 1],
  ['dispose', '企业处置详情', 'disposalNew/getArt.do', { isFromModule0: true }, 1],
])('a listing "%s" is marked as read, and lists that wait for it are told', async (type, title, action, opener, told) => {
  const listener = jest.fn();
  const stop = events.on(LISTING_READ, listener);
  const post = open({ title: '报废公交车' }, { id: type, type, ...opener });
  await waitFor(() => expect(screen.getByText('报废公交车')).toBeTruthy());
  expect(screen.getByText(title)).toBeTruthy();
  expect(post).toHaveBeenCalledWith(action, { id: type }, expect.anything(), expect.anything());
  await act(async () => undefined);
  expect(await storage.getIdsForKey('news')).toContain(type);
  expect(listener).toHaveBeenCalledTimes(told);
  stop();
});

test('an empty reply offers to load again and marks nothing', async () => {
  open(null, { id: 'empty', type: 'sell' });
  await waitFor(() => expect(screen.getByText('点击重新加载')).toBeTruthy());
  expect(await storage.getIdsForKey('news')).not.toContain('empty');
});
