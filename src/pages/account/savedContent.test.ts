import { labelOf, labelOfFavourite, targetOf, targetOfVisit } from './savedContent';

const thing = (favoriteType?: number) => ({ id: 5, title: '标题', favoriteType });

test.each([
  [1, '[供应]', '[供应]', 'QuanDetailPage', { id: 5, type: 'sell' }],
  [2, '[求购]', '[求购]', 'QuanDetailPage', { id: 5, type: 'buy' }],
  [3, '[资产处置]', '[资产处置]', 'AuctionDetailPage', { id: 5, type: 'new' }],
  [4, '[废有色资源]', '[废有色资源]', 'AuctionDetailPage', { id: 5, type: 'fyszy' }],
  [6, '[货源]', '[其他]', 'ResourceDetailPage', { id: 5, type: 'other' }],
  ['6', '[货源]', '[其他]', 'ResourceDetailPage', { id: 5, type: 'other' }],
  [5, '[其他]', '[其他]', 'NewsContentPage2', { data: { title: '标题', id: 5 } }],
  [undefined, '[其他]', '[其他]', 'NewsContentPage2', { data: { title: '标题', id: 5 } }],
])('a favourite of kind %s is %s and opens', (sent, label, historyLabel, ...target) => {
  const kind = sent as number;
  expect([labelOfFavourite(kind), labelOf(kind)]).toEqual([label, historyLabel]);
  expect(targetOf(thing(kind))).toEqual(target);
});

test.each([
  ['article', 1, 'NewsContentPage2', { data: { title: '标题', id: 5 } }],
  ['other', 6, 'NewsContentPage2', { data: { title: '标题', id: 5 } }],
  ['zelvohao', 5, 'NewsContentPage', { data: { title: '标题', id: 5 }, isFromBusiness: 'zelvo' }],
  ['disposal', 3, 'AuctionDetailPage', { data: { title: '标题', id: 5 }, id: 5 }],
  ['supply', 1, 'QuanDetailPage', { id: 5, type: 'sell' }],
  ['toString', 2, 'QuanDetailPage', { id: 5, type: 'buy' }],
])('a visit to "%s" opens again', (type, kind, ...target) => {
  expect(targetOfVisit(type, thing(kind))).toEqual(target);
});
