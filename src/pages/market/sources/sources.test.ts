/*
 * Checks how ads are mixed into offers, and how a sub-channel menu is cleaned, turned into the
 * value to send and searched by id.
 */
import type { AdRecord } from '@/services/ads/storedAds';

import { isAdRow, withAds } from './adRows';
import { choiceValue, menuOf, placeOfKind } from './subChannel';

const posts = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));
const ads = (count: number): AdRecord[] => Array.from({ length: count }, () => ({ imgUrl: 'ad' }));

// With 20 offers, ads go before offers 0, 4, 8, 12 and 16; each earlier ad shifts the next by one,
// hence rows 0, 5, 10, 15 and 20. The sixth ad has no place left.
test.each([
  [20, 6, [0, 5, 10, 15, 20]],
  [3, 2, [0]],
  [20, 1, [0]],
  [0, 2, []],
])('%d offers take the first of %d ads, one before every fourth', (offers, given, places) => {
  const rows = withAds(posts(offers), ads(given));
  expect(rows.flatMap((row, index) => (isAdRow(row) ? [index] : []))).toEqual(places);
  expect(rows).toHaveLength(offers + places.length);
});

test('a choice of a sub-channel sends an id, or the text of the entry or of its group', () => {
  // The null entries and the one without text or name must drop out, or the places below would not
  // match.
  const [regions, kinds] = menuOf([
    { name: 'category', values: [{ name: '江苏', values: [{ text: '全部' }, { name: '无锡' }] }, null] },
    null,
    { name: 'vid', values: [{ id: 21, name: '废钢' }, { id: 98, text: '废纸' }, { id: 3 }] },
  ]);
  expect(choiceValue(regions, [0, 0])).toBe('江苏');
  expect(choiceValue(regions, [0, 1])).toBe('无锡');
  expect(choiceValue(kinds, [1, -1])).toBe(98);
  expect([placeOfKind(kinds, '98'), placeOfKind(kinds, 5), placeOfKind(undefined, 5)]).toEqual([1, -1, -1]);
});
