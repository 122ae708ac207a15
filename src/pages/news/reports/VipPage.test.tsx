/*
 * Tests the reports page and its channel view with the server calls replaced. The mocked `post`
 * answers the channel request with whatever `channels` holds at that moment and passes the
 * parameters of report requests to `reports`. Each test therefore sets `channels` before the step
 * that asks for them, then checks what is drawn, requested or navigated to.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';

import { HttpUtils } from '@/services/http/HttpUtils';
import { ActionUtils } from '@/services/links/ActionUtils';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import VipPage from './VipPage';
import { VipReportChannelView } from './VipReportChannelView';

/**
 * The null and empty entries have no text. What should remain is one product, 'a', with one
 * period, 7, which makes the two tabs counted below.
 */
const values = [null, {}, { text: '废钢市场', value: 'a', values: [{}, { text: '周报', value: 7 }] }];
const channel = { id: 1, text: '废钢', value: 'x', values: values as never };

const state = { key: 'k1', routeName: 'VipPage' };
const push = jest.fn();
const navigation = { addListener: () => () => undefined, isFocused: () => true, push, state } as unknown as ScreenNavigation;

/**
 * Read by the mock at the time of each call, so a test can change the answer between the first
 * load and a retry.
 */
let channels: unknown;
const reports = jest.fn();
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(HttpUtils, 'post').mockImplementation(async (action, params, done) => {
    if (action === 'report/navigation.do') done?.(channels, null, '');
    // Records the parameters without calling `done`, so these lists never receive rows.
    if (action === 'report/index.do') reports(params);
  });
});

/** Draws it and lets it read its read marks. */
async function draw(view: ReactElement): Promise<void> {
  render(view);
  await act(async () => {});
}

test('a reply without channels can be asked for again, and what has no name is left out', async () => {
  channels = null;
  await draw(<VipPage navigation={navigation} />);
  // The first entry has no `values`, so the page drops it by its position; null and the empty
  // object go for want of a name. Only `channel` is left.
  channels = [{ id: 9, text: '推荐' }, null, {}, channel];
  fireEvent.press(screen.getByText('点击重新加载'));
  await act(async () => {});
  // The product and its period.
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  expect(reports).toHaveBeenCalledWith(expect.objectContaining({ category: 'x', productName: 'a', reportID: 7 }));
});

test('the channel manager is for those who have logged in', async () => {
  channels = [channel];
  const page = createRef<VipPage>();
  await draw(<VipPage ref={page} navigation={navigation} />);
  globals.userInfo = { corpID: 5 } as typeof globals.userInfo;
  act(() => page.current!.openChannelManager());
  const data = { showData: [channel], type: 'vip', notificationKey: 'vip_news_subscribe_item_key' };
  expect(push).toHaveBeenLastCalledWith('NavMorePage', { transition: 'forHorizontal', data });
  // The same call on the same page now has to lead to the login, which shows that the user is
  // looked up at each press.
  globals.userInfo = null;
  act(() => page.current!.openChannelManager());
  expect(push).toHaveBeenLastCalledWith('UserLoginPage', expect.anything());
});

test('an ad over the reports leads to its link', async () => {
  const open = jest.spyOn(ActionUtils, 'intentAction').mockImplementation();
  const ads = [{ imgUrl: 'https://pictures.example/1.jpg', linkUrl: 'mobilepay', showTitlebar: true }];
  await draw(<VipReportChannelView navigation={navigation} showData={channel} ads={ads} />);
  fireEvent.press(screen.getByRole('imagebutton'));
  expect(open).toHaveBeenCalledWith(expect.anything(), 'mobilepay', true);
});
