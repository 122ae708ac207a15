/*
 * Runs taps on icons, quote cards and price cards through the link functions and compares the
 * screens that were recorded with the expected routes and data. `opened` is filled while a test
 * runs and is replaced before each one, so several calls within one test add up in order and an
 * empty list means that nothing was opened.
 */
import { MORE_TEXT } from '@/components/quote/PriceCardSwiper';
import { type OpenedScreen, openedScreens } from '@/services/links/openedScreens.fixture';

import { hasPriceTable, openIcon, openQuoteCard } from './channelLinks';

let opened: OpenedScreen[];

beforeEach(() => {
  opened = openedScreens();
});

/**
 * The tests spread this record and change what they need. Its name lacks 价格, so a search for the
 * price icon passes it over.
 */
const icon = { id: 7, pid: 3, pName: '入口' };

// The first four rows come from the table of own targets, where a target without a `data` function
// sends undefined. The last row has no such target, so the whole item goes along with the ordinary
// link.
test.each([
  ['priceEstimation', 'PriceCalculatePage', undefined],
  ['hejinduvavavByDuvavav', 'SteelScrapAlloyListPage', { pName: '入口' }],
  ['jinkoushangBytiekuangshi', 'FactoryBasePage', { pName: '入口', id: 7, pid: 3, superPid: 36 }],
  ['hjfgSource', 'SteelScrapAlloyGoodsPage', undefined],
  ['longhulist', 'LonghuPage', { ...icon, pURL: 'longhulist' }],
])('the icon %s opens %s', (pURL, route, data) => {
  openIcon({ ...icon, pURL }, 36);
  expect(opened).toEqual([{ route, data, transition: 'forHorizontal' }]);
});

// The id decides before the link does: `longhulist` opens a page in the table above, yet under id
// 423 it opens nothing until a market is given.
test('the icon of a market opens it once it is known', () => {
  const entry = { ...icon, id: 423, pURL: 'longhulist' };
  openIcon(entry, 9);
  expect(opened).toEqual([]);
  openIcon(entry, 9, { id: 1, title: '稀土' });
  expect(opened).toMatchObject([{ route: 'OldSpotDetailPage', data: { data: { id: 1 } } }]);
});

test('the last quote card leads to the prices of the channel, where it has any', () => {
  const prices = { id: 8, pid: 52, pName: '合金价格', pURL: 'jiagebiaoByDUD' };
  const more = { name: MORE_TEXT };
  openQuoteCard(more, 52, [{ ...icon, pName: null }, icon]);
  openQuoteCard(more, 52, [icon, { ...prices, pLogo: 'a.png' }]);
  openQuoteCard(more, 21, [prices]);
  expect(opened).toMatchObject([
    { route: 'FerroalloyPricePage', data: prices },
    { route: 'IndustryDataPage', data: { pid: 21 } },
  ]);
});

// The index counts from zero, so 1 and 2 are the second and third card.
test.each([
  [22, 0, true],
  [36, 5, true],
  [38, 0, false],
  [38, 1, true],
  [38, 2, true],
  [38, 3, false],
  [21, 1, false],
])('whether a price card of channel %i at %i has a table', (channel, index, has) => {
  expect(hasPriceTable(channel, index)).toBe(has);
});
