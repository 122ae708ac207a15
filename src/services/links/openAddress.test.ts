import { openExternalUrl } from '@/native/otherApps/externalUrl';
import { settings } from '@/settings';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { openAddress, openBodyLink, openPicture } from './openAddress';

jest.mock('@/native/otherApps/externalUrl', () => ({
  canOpenExternalUrl: async () => true,
  openExternalUrl: jest.fn(async () => undefined),
}));

const push = jest.fn();
const navigation = { push } as unknown as ScreenNavigation;

test.each([
  ['http://a.example/b.do?x=1', 'page'],
  ['https://a.example/b.pdf', 'outside'],
  ['https://a.example/b.html', 'outside'],
  ['tel:13800138000', 'outside'],
  ['https://a.example/b.png', 'gallery'],
  ['javascript:alert(".htm")', 'nowhere'],
  ['intent://a.pdf', 'nowhere'],
  ['file:///a.png', 'nowhere'],
  ['/quan/a.do', 'nowhere'],
])('%s leads to: %s', async (address, place) => {
  expect(openAddress(navigation, address)).toBe(place === 'page');
  await Promise.resolve().then(() => undefined);
  expect(jest.mocked(openExternalUrl).mock.calls).toEqual(place === 'outside' ? [[address]] : []);
  expect(push).toHaveBeenCalledTimes(place === 'gallery' ? 1 : 0);
});

test('the picture of an ad opens its page, any other picture itself', () => {
  const page = 'https://a.example/b?showTitleBar=true';
  openPicture(navigation, `https://a.example/b.png?url=${encodeURIComponent(page)}`);
  openPicture(navigation, 'https://a.example/b.png?url=javascript%3Aa');
  expect(push.mock.calls).toMatchObject([
    ['QuanPage', { data: { url: page, showWebViewTitleBar: true } }],
    ['ImageGalleryPage', { transition: 'null', data: { showPageMark: false } }],
  ]);
});

test.each([
  ['/quan/a.do', 'QuanPage'],
  ['https://m.zelvo.example/a.do', 'QuanPage'],
  ['https://content.zelvo.example/a.html', 'outside'],
  ['https://a.example/?zelvo.example', 'outside'],
  ['tel:13800138000', 'outside'],
  ['http://toPay', 'nowhere'],
  ['http', 'nowhere'],
  ['javascript:alert(1)', 'nowhere'],
])('in a text that is part of a screen %s leads to: %s', async (address, place) => {
  const { contentHost } = settings;
  settings.contentHost = 'https://content.zelvo.example';
  openBodyLink(navigation, address);
  settings.contentHost = contentHost;
  await Promise.resolve().then(() => undefined);
  expect(jest.mocked(openExternalUrl).mock.calls).toEqual(place === 'outside' ? [[address]] : []);
  expect(push.mock.calls.map(([route]) => route)).toEqual(place === 'QuanPage' ? [place] : []);
});

test('two quick taps on a link lead there once, a later one leads there again', () => {
  jest.useFakeTimers();
  const tap = () => openBodyLink(navigation, '/quan/b.do');
  tap();
  tap();
  expect(push).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(600);
  tap();
  expect(push).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
