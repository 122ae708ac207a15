import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';

import { HttpUtils } from '@/services/http/HttpUtils';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { FuturesHistoryView } from './FuturesHistoryView';

test('the days of a chosen period take the place of all', () => {
  const post = jest.spyOn(HttpUtils, 'post').mockResolvedValue(undefined);
  HttpUtils.logService = jest.fn();
  const push = jest.fn();
  const navigation = {
    state: { key: 'k1', routeName: 'FuturesDetailPage' },
    isFocused: () => true,
    addListener: () => () => {},
    push,
  } as unknown as ScreenNavigation;
  const view = createRef<FuturesHistoryView>();
  render(<FuturesHistoryView ref={view} code="rb2701" navigation={navigation} />);
  view.current!.searchAction();
  const [route, { data }] = push.mock.lastCall!;
  expect(route).toBe('DateRangePickerPage');
  act(() => data.callback('2026-03-02', '2026-03-09'));
  expect(post.mock.calls.map(([, fields]) => fields)).toEqual([
    { code: 'rb2701', begin: '', end: '' },
    { code: 'rb2701', begin: '2026-03-02', end: '2026-03-09' },
  ]);
});
