import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';

import { WebFrame, type WebFrameHandle } from './WebFrame';

/** The phone's web view, which only tells what it was given. */
let view: any;
/**
 * Jest lifts the mock above the imports, and its factory may read an outer variable only if the
 * name starts with "mock". React is required inside it for the same reason.
 */
const mockInject = jest.fn();
jest.mock('react-native-webview', () => {
  const { forwardRef, useImperativeHandle } = jest.requireActual('react');
  return {
    WebView: forwardRef((props: any, ref: any) => {
      view = props;
      useImperativeHandle(ref, () => ({ injectJavaScript: mockInject }));
      return null;
    }),
  };
});

const asks = (url: string, isTopFrame?: boolean) =>
  view.onShouldStartLoadWithRequest({ url, isTopFrame });
/**
 * Wrapped in act so that state updates set off by a message are done before the checks.
 */
const says = (data: string, url: string) => act(() => view.onMessage({ nativeEvent: { data, url } }));

const ADDRESS = { uri: 'https://a.example/' };

test('loads web addresses only, and of these what its holder allows', () => {
  const onRequest = jest.fn((url: string) => {
    // A holder that throws must count as a refusal, not as consent.
    if (url.includes('broken')) throw new Error('broken');
    return !url.includes('no');
  });
  render(<WebFrame source={ADDRESS} onRequest={onRequest} />);
  expect(view.source).toEqual(ADDRESS);
  expect(asks('https://b.example/')).toBe(true);
  expect(asks('https://b.example/no')).toBe(false);
  expect(asks('https://b.example/broken')).toBe(false);
  for (const url of ['file:///a', 'intent://a', 'content://a', 'javascript:a()', 'data:text/html,a', '']) {
    expect(asks(url)).toBe(false);
  }
  // Forgets the earlier calls, so the last check speaks for inner frames alone: they load web
  // addresses without the holder being asked, but still no other scheme.
  onRequest.mockClear();
  expect(asks('https://ad.example/no', false)).toBe(true);
  expect(asks('intent://a', false)).toBe(false);
  expect(onRequest).not.toHaveBeenCalled();
});

test('is not led to other schemes by its holder either', () => {
  const frame = createRef<WebFrameHandle>();
  render(<WebFrame ref={frame} source={{ uri: 'file:///etc/hosts' }} />);
  expect(view.source).not.toHaveProperty('uri');
  frame.current!.load('javascript:a()');
  expect(mockInject).not.toHaveBeenCalled();
  // The quote in the address must arrive escaped, or it would end the string in the injected
  // script early.
  frame.current!.load('https://b.example/"');
  expect(mockInject).toHaveBeenCalledWith('window.location.assign("https://b.example/\\""); true;');
});

test('tells who sent a message', () => {
  const onMessage = jest.fn();
  const { rerender } = render(<WebFrame source={ADDRESS} onMessage={onMessage} />);
  says('a', 'https://ad.example');
  // An origin of "null" reaches the holder as null, while the app's own HTML is told apart by an
  // empty string.
  says('b', 'null');
  rerender(<WebFrame source={{ html: '<p>' }} onMessage={onMessage} />);
  says('c', 'about:blank');
  expect(onMessage.mock.calls).toEqual([
    ['a', 'https://ad.example'],
    ['b', null],
    ['c', ''],
  ]);
});

test('HTML hands over its links as they are written, and its height', () => {
  const onRequest = jest.fn(() => false);
  const onHeight = jest.fn();
  const onMessage = jest.fn();
  render(<WebFrame source={{ html: '<p>' }} {...{ onRequest, onHeight, onMessage }} />);
  // A relative link reaches the holder unresolved, though the frame itself would load only full
  // web addresses.
  says('{"type":"openLink","data":"/quan/a.do"}', 'about:blank');
  says('{"type":"setHeight","data":120}', 'about:blank');
  // A height given as text is no valid report, so it goes to onMessage as an ordinary message;
  // that is the one call counted below.
  says('{"type":"setHeight","data":"120"}', 'about:blank');
  expect(onRequest).toHaveBeenCalledWith('/quan/a.do');
  expect(onHeight.mock.calls).toEqual([[120]]);
  expect(onMessage).toHaveBeenCalledTimes(1);
});
