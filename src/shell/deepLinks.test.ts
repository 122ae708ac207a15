import { readDeepLink } from './deepLinks';

const ANDROID = 'zelvo200300400://zelvo200300400/';
const IOS = 'zelvo200300400://';
const news = { kind: 'news', id: '77' };
const map = { from: 'pelko', type: 'duvavav', id: '12', title: '重废', options: '河北/唐山' };

test.each([
  [`${ANDROID}news/77`, true, news],
  [`${IOS}x/news/77`, false, news],
  [`${IOS}news/77`, false, null],
  [`${ANDROID}news/`, true, null],
  [`${ANDROID}tab`, true, { kind: 'tab', name: 'Tab' }],
  [`${IOS}tab/bidding`, false, { kind: 'tab', name: 'AuctionIndexPage' }],
  [`${IOS}tab/toString`, false, null],
  [
    `${IOS}quan/pelko/duvavav/12/${encodeURIComponent('重废')}/${encodeURIComponent('河北/唐山')}`,
    false,
    { kind: 'page', params: map },
  ],
  [`${ANDROID}quan/pelko/web/0/x/https://h.example`, true, null],
  [`${ANDROID}SettingPage`, true, null],
])('%s (Android: %p)', (url, android, link) => {
  expect(readDeepLink(url, android)).toEqual(link);
});
