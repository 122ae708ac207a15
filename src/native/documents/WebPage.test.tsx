import { render, screen } from '@testing-library/react-native';

import { WebPage, type WebSource } from './WebPage';

// The library's own wrapper for Android runs; only what is native is left out.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({ __esModule: true, default: {} }));
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({ __esModule: true, default: 'RNCWebView' }));

test.each<[WebSource, string[]]>([
  [{ uri: 'https://zelvo.example/' }, ['phoneNumber']],
  [{ html: '<p>2850</p>' }, ['none']],
])('the native view gets its detectors as a list, since a text ends the Android app: %j', (source, detectors) => {
  const handlers = { onRequest: jest.fn(), onMessage: jest.fn(), onChange: jest.fn(), onLoad: jest.fn(), onFail: jest.fn() };
  render(<WebPage source={source} scriptFor={() => ''} {...handlers} />);

  const [view] = screen.root.findAll(({ type }) => String(type) === 'RNCWebView');
  expect(view.props.dataDetectorTypes).toEqual(detectors);
});
