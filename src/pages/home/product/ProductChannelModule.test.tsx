import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { UserWatchContext } from '@/components/screen/UserWatchContext';
import { userChanges } from '@/services/account/userChanges';
import { UserWatch } from '@/services/account/UserWatch';
import { HttpUtils } from '@/services/http/HttpUtils';
import { unasked } from '@/services/http/unasked';
import { __INDEX_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { ProductChannelModule } from './ProductChannelModule';

const navigation = {
  addListener: () => () => undefined,
  isFocused: () => true,
  state: { key: 'k1', routeName: 'HomePage' },
} as unknown as ScreenNavigation;

test('figures that only an account could see go with it, even if no others come', async () => {
  const post = jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _params, done) =>
    done?.({ news: [], fgcyData: [{ name: '报废汽车回收价', mvnid: 1, list: [] }] }, null, ''),
  );
  const watch = new UserWatch(navigation, (shown) => shown());
  watch.start();
  render(
    <UserWatchContext value={watch}>
      <ProductChannelModule navigation={navigation} pid={2706} />
    </UserWatchContext>,
  );
  await screen.findByText('报废汽车回收价');

  post.mockImplementation(async (_action, _params, done) => done?.(null, '无法连接到服务器', ''));
  globals.userInfo = { corpID: 7 };
  act(userChanges.tell);
  await screen.findByText('点击重新加载');
  expect(screen.queryByText('报废汽车回收价')).toBeNull();
});

test.each([
  ['nothing', {}, 1],
  ['an empty list', { news: [] }, 1],
  ['news', { news: [{ id: 1, type: 'news', text: '废钢上涨' }] }, 2],
])('after a reply with %s and a return in vain, trying again asks for the page that is missing', async (_name, reply, page) => {
  const post = jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _params, done) => done?.(reply, null, ''));
  render(<ProductChannelModule navigation={navigation} pid={2706} />);
  await act(async () => undefined);

  post.mockImplementation(async (_action, _params, done) => done?.(null, '无法连接到服务器', ''));
  await act(async () => unasked.during(true, () => events.emit(__INDEX_MODULES_RELOAD_NOTIFICATION__)));
  fireEvent.press(await screen.findByText('点击重新加载'));
  await act(async () => undefined);
  expect(post).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({ page }), expect.anything(), expect.anything());
});
