/*
 * Checks the pure functions behind the circle pages; no component is rendered and no request is
 * sent. Plain objects go in and the results are compared by value, from filters to query and
 * captions, from tables to menu entries, and from a form to its problems and request body. The
 * cases on lists also fix an order or an untouched input, since the menus and the bar of circles
 * depend on both.
 */
import { captionsOf, type CircleFilters, nextSort, NO_FILTERS, queryOf } from './circleFilters';
import { categoryEntries, regionEntries } from './components/menus';
import { follow, idsOf, unfollow } from './followedCircles';
import { bodyOf, checksOf, EMPTY_POST, unitsWith } from './newPost';
import { tradeListOf } from './tradeList';

const circle = (quanID: number) => ({ quanID, name: `商圈${quanID}` });

test('a request carries only the filters that are set, and the captions say which', () => {
  // An empty region and a missing vid or sortType add no keys, so just the circle's id and the
  // default type are left.
  expect(queryOf(circle(3), NO_FILTERS)).toEqual({ id: 3, type: 'sell' });
  const filters: CircleFilters = {
    type: 'buy',
    region: { province: '北京', city: '北京' },
    category: { vid: 7, name: '重废' },
    sortType: 'desc',
  };
  // The category goes out as its vid alone; its name serves the captions.
  expect(queryOf(circle(3), filters)).toEqual({
    id: 3,
    type: 'buy',
    province: '北京',
    city: '北京',
    vid: 7,
    sort: 'price',
    sortType: 'desc',
  });
  expect(captionsOf(filters)).toEqual(['求购', '北京', '重废', '价格↓']);
  // The three values form a ring, so a third tap on the price filter brings back the newest posts.
  expect([undefined, 'desc' as const, 'asc' as const].map(nextSort)).toEqual(['desc', 'asc', undefined]);
});

test('each column begins with all of it, and the table of regions stays as it was', () => {
  // The rows cover a city with a caption of its own for the whole, a plain province, and a
  // province without cities.
  const table = [
    { name: '北京', list: [{ name: '北京', list: [{ name: '东城区' }] }] },
    { name: '江苏', list: [{ name: '无锡', list: [{ name: '江阴市' }] }] },
    { name: '台湾', list: [] },
  ];
  // The copy must be deep: a shallow one would share the nested lists and change along with them,
  // hiding a change made in place.
  const before = structuredClone(table);
  const [everywhere, beijing, jiangsu, empty] = regionEntries(table);
  expect(everywhere).toEqual({ text: '全国', value: {} });
  // Index 0 holds the entry for the whole province, so the first city stands at 1.
  expect(beijing.entries?.[1].entries?.[0]).toEqual({ text: '全区县', value: { province: '北京', city: '北京' } });
  expect(jiangsu.entries?.map(({ text }) => text)).toEqual(['全江苏', '无锡']);
  expect(jiangsu.entries?.[1].entries?.[1].value).toEqual({ province: '江苏', city: '无锡', area: '江阴市' });
  expect(empty.entries).toEqual([]);
  expect(table).toEqual(before);
});

test('a category without kinds is chosen at once, one with kinds as a whole or by a kind', () => {
  const [all, scrap, bales] = categoryEntries([
    { id: 1, name: '重废', childList: [{ id: 11, name: '钢筋头' }] },
    { id: 2, name: '压块', childList: null },
  ]);
  expect(all.value).toEqual({});
  expect(scrap.entries?.map(({ value }) => value)).toEqual([{ vid: 1, name: '重废' }, { vid: 11, name: '钢筋头' }]);
  expect(bales).toEqual({ text: '压块', value: { vid: 2, name: '压块' } });
  expect(categoryEntries([])).toEqual([]);
});

test('a circle that is left and followed again comes last', () => {
  const lists = { myQuan: [circle(1), circle(2)], otherQuan: [circle(3)] };
  const left = unfollow(lists, circle(1));
  // A circle that is left goes to the front of the others, before 3, while following appends it to
  // the end of its list.
  expect(left.otherQuan).toEqual([circle(1), circle(3)]);
  expect(idsOf(follow(left, circle(1)))).toBe('2,1');
});

test('a post is sent when nothing is missing, and a request without price and photos', () => {
  const post = {
    ...EMPTY_POST,
    title: '重废',
    content: '现货',
    price: '2200',
    quantity: '30',
    unit: '车',
    tradeAddress: '江苏 无锡 江阴市',
  };
  // Keeps the texts of those checks whose first member is true, in the order in which checksOf
  // lists them.
  const problems = (type: 'sell' | 'buy', part: object) =>
    checksOf({ ...post, ...part }, type).filter(([isWrong]) => isWrong).map(([, problem]) => problem);
  expect(problems('sell', {})).toEqual([]);
  expect(problems('sell', { price: '', quantity: '' })).toEqual(['单价不能为空', '总量不能为空']);
  expect(problems('buy', { price: '' })).toEqual([]);
  const request = bodyOf(post, 'buy', 5, ['a.jpg']);
  // Just the first space becomes a comma; the one before the district stays.
  expect(request).toMatchObject({ tradeAddress: '江苏,无锡 江阴市', vid: 5 });
  expect(request).not.toHaveProperty('price');
  expect(request).not.toHaveProperty('photo');
  expect(bodyOf(post, 'sell', 5, ['a.jpg', 'b.jpg'])).toMatchObject({ price: '2200', photo: 'a.jpg,b.jpg' });
  expect(bodyOf(post, 'sell', 5, [])).not.toHaveProperty('photo');
  expect(unitsWith('车')).toHaveLength(9);
});

test.each([
  [{ pid: '52', id: 1 }, 'sell', 'index/queryListSellByFDud.do', true],
  [{ pid: 9, id: 73 }, 'buy', 'index/queryListSellByFDud.do', false],
  [{ pid: 20, id: '73' }, 'sell', 'index/queryListBuyByFBxg.do', false],
  [{ pid: 20, id: 1 }, 'buy', 'index/queryListSellByFBxg.do', true],
] as const)('the posts of %j, %s, come from %s', (entry, type, action, isSale) => {
  // isSale can differ from the type asked for: the third row asks for sell and gets false, because
  // its posts come from the list of requests.
  expect(tradeListOf(entry, type)).toEqual({ action, isSale });
  expect(tradeListOf({ pid: 9 }, 'stor')).toBeNull();
});
