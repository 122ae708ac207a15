/*
 * Renders the article page with a fake frame and plays the frame's part by calling the callbacks
 * it was given. It shows that a verb does nothing while another site is shown or sends it, and
 * opens an article once the page's own host is back.
 */
import { act, render } from '@testing-library/react-native';

import { HttpUtils } from '@/services/http/HttpUtils';
import type { ScreenNavigation } from '@/base/navigationTypes';

import VipNewsContentPage from './VipNewsContentPage';

let frame: any;
jest.mock('@/components/web/WebFrame', () => ({
  WebFrame: (props: any) => {
    // Each render overwrites this, so the test calls the latest callbacks.
    frame = props;
    return null;
  },
}));

const URL = 'https://data.example/article.jsp?id=5';
const VERB = 'http://newsdetail/123';

test('only the page of the article itself asks something of the app', () => {
  globalThis.fetch = jest.fn().mockRejectedValue(new Error('offline'));
  jest.spyOn(HttpUtils, 'post').mockImplementation(async (action, _params, done) => {
    if (action === 'articlePayment/getNews.do') done?.({ url: URL, title: '调查' }, null, '');
  });
  const state = { key: 'k1', routeName: 'VipNewsContentPage', params: { data: { data: { id: 5 } } } };
  const navigation = { addListener: () => () => undefined, isFocused: () => false, push: jest.fn(), state };
  render(<VipNewsContentPage navigation={navigation as unknown as ScreenNavigation} />);

  const show = (url: string) => act(() => frame.onChange({ url, title: '', canGoBack: false }));
  // This host begins with the same letters as the article's, so a comparison by prefix would
  // wrongly accept it.
  show('https://data.example.other/');
  expect(frame.onRequest(VERB)).toBe(true);
  frame.onMessage(VERB, 'https://data.example.other/');
  frame.onMessage(VERB, null);
  expect(navigation.push).not.toHaveBeenCalled();

  show(URL);
  // False means that the app has answered the verb itself; an ordinary link on the same host is
  // left to the frame.
  expect([frame.onRequest(VERB), frame.onRequest('https://data.example/more')]).toEqual([false, true]);
  expect(navigation.push).toHaveBeenCalledWith('VipNewsContentPage', {
    transition: 'forHorizontal',
    data: { data: { id: '123' } },
  });
});
