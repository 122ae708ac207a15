import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { NO_MEMBER, ON_TRIAL } from '@/services/account/roles';
import { userChanges } from '@/services/account/userChanges';
import { storage } from '@/services/storage/storage';
import type { ScreenNavigation } from '@/base/navigationTypes';

import AuctionDetailPage from './AuctionDetailPage';

jest.mock('@/components/web/WebFrame', () => ({ WebFrame: () => null }));

const MEMBER = 1;

async function open(data: object, reply: object) {
  const post = jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _params, done) =>
    done?.({ title: '光亮铜线', tel: '13700000001', ...reply }, null, ''),
  );
  const push = jest.fn();
  const navigation = {
    push,
    addListener: () => () => undefined,
    isFocused: () => true,
    state: { key: 'k1', routeName: 'AuctionDetailPage', params: { data } },
  };
  render(<AuctionDetailPage navigation={navigation as unknown as ScreenNavigation} />);
  await screen.findByText('光亮铜线');
  return { post, push };
}

test.each([
  [{ id: 1 }, 'disposal/getNews.do', 'new', true],
  [{ id: 2, type: 'fyszy' }, 'index/getFysNews.do', 'fyszy', true],
  [{ id: 3, type: 'buy' }, 'disposal/detail.do', 'buy', false],
  [{ id: 4, type: 'sell', isFromResource: true }, 'business/detail.do', 'sell', false],
])('%j is read with %s', async (data, action, type, isShared) => {
  const { post } = await open(data, { roleID: MEMBER });
  expect(post).toHaveBeenCalledWith(action, { type, id: data.id }, expect.anything(), expect.anything());
  expect(screen.queryAllByText('分享')).toHaveLength(isShared ? 1 : 0);
  expect((await storage.getIdsForKey('news')).map(String).includes(String(data.id))).toBe(type === 'new');
});

test.each([
  [{ type: 'new' }, NO_MEMBER, 'AuctionPurchasePage'],
  [{ type: 'fyszy' }, NO_MEMBER, 'FyszyPurchasePage'],
  // On trial everything but the marketplace is open.
  [{ type: 'sell', isFromResource: true }, ON_TRIAL, 'PurchasePage'],
])('%j leads those at level %p to %s', async (data, roleID, shop) => {
  const { push } = await open({ id: 5, ...data }, { roleID });
  fireEvent.press(screen.getByText('查看联系方式'));
  expect(push).toHaveBeenCalledWith(shop, expect.objectContaining({ transition: 'forVertical' }));
});

test('a membership opens the contacts as soon as it is paid', async () => {
  const { post } = await open({ id: 6, type: 'fyszy', isHidden: true }, { roleID: NO_MEMBER });
  expect(screen.queryByText('导出至微信')).toBeNull();
  post.mockImplementation(async (_action, _params, done) => done?.({ title: '光亮铜线', roleID: MEMBER }, null, ''));
  act(userChanges.tell);
  expect(await screen.findByText('拨打联系电话')).toBeTruthy();
});

test('a document that the server does not make is answered with the reason', async () => {
  const { post } = await open({ id: 7 }, { roleID: MEMBER });
  const alert = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation();
  post.mockImplementation(async (_action, _params, done) => done?.('今日导出次数已用完', null, ''));
  fireEvent.press(screen.getByText('导出至微信'));
  expect(alert).toHaveBeenCalledWith('今日导出次数已用完');
});
