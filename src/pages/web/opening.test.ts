/*
 * Checks how `openingOf` turns route params into the first address and look of the web screen: for
 * paths, whole addresses, no address, and links from other apps. Font size and user live in
 * `globals`, so they are put back after each test.
 */
import { globals } from '@/base/globals';

import { openingOf } from './opening';

const base = globals.__SYS_BASE_HTTP_URL__;
const homeUrl = (url?: string) => openingOf({ data: { url } }).homeUrl;

afterEach(() => {
  globals.font = 0;
  globals.userInfo = null;
});

test('a path is a page of the data server and learns the font size', () => {
  // With font 0 the size is 16 + 0, joined by & because the path already has a query; font 2 below
  // gives 18.
  expect(homeUrl('/a.do?x=1')).toBe(`${base}/a.do?x=1&c=16`);
  globals.font = 2;
  expect(homeUrl('/agreement.jsp')).toBe(`${base}/agreement.jsp?c=18`);
  expect(homeUrl('agreement.jsp')).toBe(`${base}/agreement.jsp?c=18`);
  expect(homeUrl('https://a.example/b')).toBe('https://a.example/b');
});

test('without an address the user sees the own web home page', () => {
  expect(homeUrl()).toBe(base);
  globals.userInfo = { corpID: 1, quanUrl: '/quan/home.do?id=1' };
  // The user's own page is put under the base without the font size.
  expect(homeUrl()).toBe(`${base}/quan/home.do?id=1`);
});

test('an address can ask for no loading view', () => {
  // The two settings disagree here, and the address wins.
  const data = { url: 'https://a.example/?startInLoadingState=false', startInLoadingState: true };
  expect(openingOf({ data }).startInLoadingState).toBe(false);
  expect(openingOf({ data: { url: 'https://a.example/' } }).startInLoadingState).toBe(true);
});

test('another app opens the price map with a quote', () => {
  const params = { from: 'pelko', type: 'duvavav', id: '12', title: '重废', options: '' };
  // The exact comparison also shows that the empty `options` leave no trace.
  expect(openingOf(params)).toEqual({
    homeUrl: globals.__DEFAULT_DUVAVAV_URL__,
    isDuvavav: true,
    startInLoadingState: false,
    showWebViewTitleBar: true,
    quote: { id: '12', title: '重废' },
  });
  const data = { url: 'https://a.example/', isDuvavav: true, from: 'linkedme', id: 3, title: 'a' };
  expect(openingOf({ data })).toMatchObject({ quote: { id: 3, title: 'a' }, showWebViewTitleBar: true });
});

// A refused address counts as none, so the user lands on the home page, still with a title bar.
test.each([
  ['https://a.example/?b=%26c', 'https://a.example/?b=%26c'],
  ['javascript:alert(1)', base],
  ['file:///etc/hosts', base],
])('another app that opens "%s" gets %s', (options, address) => {
  expect(openingOf({ from: 'pelko', type: 'web', options })).toMatchObject({
    homeUrl: address,
    showWebViewTitleBar: true,
  });
});
