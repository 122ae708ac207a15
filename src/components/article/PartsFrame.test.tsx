import { act, render, screen } from '@testing-library/react-native';

import { PAGE_READY } from '@/services/html/htmlPage';

import { PartsFrame } from './PartsFrame';

/** What each web view was told to run, the newest view last. */
const mockViews: string[][] = [];
jest.mock('react-native-webview', () => {
  const { createElement, forwardRef, useImperativeHandle, useState } = jest.requireActual('react');
  return {
    WebView: forwardRef((props: object, ref: unknown) => {
      const [scripts] = useState(() => {
        mockViews.push([]);
        return mockViews[mockViews.length - 1];
      });
      useImperativeHandle(ref, () => ({ injectJavaScript: (script: string) => scripts.push(script) }));
      return createElement('WebView', props);
    }),
  };
});

const view = () => screen.root.findAll(({ type }) => String(type) === 'WebView')[0];
const getsReady = () =>
  act(() => view().props.onMessage({ nativeEvent: { data: PAGE_READY, url: 'about:blank' } }));

test('an article shows again after the phone has ended its web view', () => {
  render(
    <PartsFrame style="" names={['content']} parts={{ content: 'steel' }} onLink={() => false} onMessage={jest.fn()} />,
  );
  getsReady();
  act(() => view().props.onContentProcessDidTerminate());
  getsReady();
  expect(mockViews).toEqual([[expect.stringContaining('steel')], [expect.stringContaining('steel')]]);
});
