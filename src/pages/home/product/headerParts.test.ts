/*
 * Checks the pure helpers behind the channel's header: how a reply is made into parts and
 * categories, which colours a change gets, and how sizes follow from the width of the screen. No
 * component is drawn; the functions get plain values, with 375 as the width throughout.
 */
import { globals } from '@/base/globals';

import { namedSubscriptions, partsOf } from './channelParts';
import { futuresBoxSize } from './FuturesStripView';
import { sentimentBars } from './MarketSentimentView';
import { priceCardSize } from './PriceStripView';
import { referenceColors } from './ReferencePrices';
import { categoriesOf } from './rollingCategories';

// The name goes to icons that have no subscription, the leading icon included, while id 4 keeps
// its own. With a blank name on icon 3 there is nothing to hand out, and the icons come back
// unchanged.
test('the leading icon names what the others belong to', () => {
  const icons = [{ id: 3, pName: '钢厂调价' }, { id: 4, subscription: '自己的' }, { id: 5 }];
  expect(namedSubscriptions(icons).map(({ subscription }) => subscription)).toEqual(['钢厂调价', '自己的', '钢厂调价']);
  const unnamed = [{ id: 3, pName: '' }, { id: 5 }];
  expect(namedSubscriptions(unnamed)).toEqual(unnamed);
});

test('a damaged reply has empty parts', () => {
  const parts = partsOf({ futures: {}, newsNav: [null, { category: '钢厂' }] } as never);
  expect(parts).toMatchObject({ futures: [], newsNav: [{ category: '钢厂' }], products: [] });
  expect(categoriesOf([{ values: [{ text: '废钢' }, {}] }])).toEqual([{ text: '废钢' }]);
  expect([categoriesOf(null), categoriesOf([]), categoriesOf([{}])]).toEqual([[], [], []]);
});

// Only without a rise or fall do the two colours differ: black for the price, grey for the change.
// A missing change counts as such a case.
test.each([
  ['稳', 'black', '#666666'],
  ['平', 'black', '#666666'],
  ['涨20', '#FD201B', '#FD201B'],
  ['-20', '#0F8D30', '#0F8D30'],
  [undefined, 'black', '#666666'],
])('the colours beside the change %s', (uad, price, change) => {
  expect(referenceColors(uad)).toEqual({ price, change });
});

// A box 111 wide is 62.16 high on Android (0.56 of the width) and 66.6 elsewhere (0.6). Bars are
// scaled to the greatest value: with 8 as the maximum at 60, a 4 gets 30. All zeros must give 0,
// although there is no maximum to scale by.
test('boxes, cards and bars share the width', () => {
  expect(futuresBoxSize(375).width).toBe(111);
  expect(futuresBoxSize(375).height).toBeCloseTo(globals.__IS_ANDROID__ ? 62.16 : 66.6);
  expect(priceCardSize(375).width).toBeCloseTo(152.27);
  const bars = sentimentBars([0, 4, 8, 0, 0, 0, 0, 0, 0, 0, 0], 375);
  expect(bars[0].width).toBeCloseTo(25.9, 1);
  expect(bars.slice(0, 3).map(({ height }) => height)).toEqual([0, 30, 60]);
  expect(sentimentBars([0, 0], 375)[0].height).toBe(0);
});
