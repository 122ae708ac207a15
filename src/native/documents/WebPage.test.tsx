import { act, render, screen } from '@testing-library/react-native';

import { WebPage, type WebSource } from './WebPage';

// The library's own wrapper for Android runs; only what is native is left out.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({ __esModule: true, default: {} }));
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({ __esModule: true, default: 'RNCWebView' }));

const nativeView = () => screen.root.findAll(({ type }) => String(type) === 'RNCWebView')[0];
const handlers = { onRequest: jest.fn(), onMessage: jest.fn(), onChange: jest.fn(), onLoad: jest.fn(), onFail: jest.fn() };

test.each<[WebSource, string[]]>([
  [{ uri: 'https://zelvo.example/' }, ['phoneNumber']],
  [{ html: '<p>2850</p>' }, ['none']],
])('the native view gets its detectors as a list, since a text ends the Android app: %j', (source, detectors) => {
  render(<WebPage source={source} scriptFor={() => ''} {...handlers} />);

  expect(nativeView().props.dataDetectorTypes).toEqual(detectors);
});

test('a page whose process has ended begins anew where the reader was, but not forever', () => {
  render(<WebPage source={{ uri: 'https://zelvo.example/' }} scriptFor={() => ''} {...handlers} />);
  const nativeEvent = { url: 'https://zelvo.example/lot', title: '', canGoBack: true };
  const end = () => act(() => nativeView().props.onRenderProcessGone({ nativeEvent }));
  const load = () => act(() => nativeView().props.onLoadingFinish({ nativeEvent }));
  // This load makes the lot page the place to return to and sets the count of vain tries to 0.
  load();

  // No load follows within the loop, so the tries add up: three ends each bring a new view, the
  // fourth keeps the old one, and the source stays the lot page throughout.
  for (const isNew of [true, true, true, false]) {
    // The library names each of its views.
    const { messagingModuleName: name } = nativeView().props;
    end();
    expect(nativeView().props.messagingModuleName !== name).toBe(isNew);
    expect(nativeView().props.newSource).toEqual({ uri: nativeEvent.url });
  }
});
