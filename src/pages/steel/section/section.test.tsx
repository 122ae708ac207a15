/*
 * Checks which actions and looks a menu entry leads to, how a tab loads and shows its rows, and
 * how cities are found and remembered. The choices of actions and kinds are tested as plain
 * functions. The tab is rendered against a replaced `HttpUtils.post` that records requests, so
 * each test decides when and in which order replies arrive.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { HttpUtils } from '@/services/http/HttpUtils';
import type { ServerCallback } from '@/services/http/post';
import * as session from '@/services/http/session';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { citySections, foundCities, rememberCity } from './city/cities';
import { initActionByPid, searchedActions } from './sectionActions';
import { kindOf } from './sectionKinds';
import { SectionTab, type SectionTabProps } from './SectionTab';

// The pairs walk through the order of the rules. An id of '5' misses the row for 5 and gets the
// section's general row, and a pid of '21' misses the section altogether and gets the defaults.
// Entry 25 of section 11 has to be caught before that section's general row.
test.each([
  [21, 5, 'queryForecastByDuvavavNavigation', 'forecastByDuvavav'],
  [21, '5', 'queryByDuvavavCityNavigation', 'queryByDuvavavCity'],
  ['21', 5, 'queryByJianCaiDataNavigation', 'queryByJianCity'],
  [11, 25, 'queryByJianCaiDataNavigation', 'queryByJianCity'],
  [11, 26, 'queryByJiancaiNavigation', 'newsByJianCai'],
  [11, 1, 'queryByJianCaiCityNavigation', 'queryByJianCity'],
  [0, 136, 'queryByFysZiyuanNavigation', 'newsByFys'],
  [1000, 1, 'queryByFysTiaojiaNavigation', 'newsByFys'],
  [36, 267, 'ironTransactionPriceNav', 'ironTransactionPrice'],
  [36, 1, 'queryByJianCaiDataNavigation', 'queryByJianCity'],
  [undefined, undefined, 'queryByJianCaiDataNavigation', 'queryByJianCity'],
])('the entry %p %p asks for its own tabs and rows', (pid, id, navigation, list) =>
  expect(initActionByPid({ pid, id })).toEqual({ navigation: `index/${navigation}.do`, list: `index/${list}.do` }),
);

// Entries 5 and 267 lose their id in a search, so 21 falls back to its general row and 36 to the
// defaults; entry 25 keeps its own.
test('searched pages know neither forecasts nor transactions', () => {
  expect(searchedActions({ pid: 21, id: 5 })).toEqual(initActionByPid({ pid: 21 }));
  expect(searchedActions({ pid: 36, id: 267 })).toEqual(initActionByPid({ pid: 36 }));
  expect(searchedActions({ pid: 11, id: 25 })).toEqual(initActionByPid({ pid: 11, id: 25 }));
});

// Rows are told apart by identity, which works because the kinds are built once when the module
// loads.
test('the order of the kinds decides how a tab looks', () => {
  const ore = { pid: 36, id: 267 };
  const news = kindOf('日评', { pid: 21 });
  // The space at the end makes this another name, so it matches no category and ends at the news.
  expect(kindOf('市场库存 ', { id: 171 })).toBe(news);
  expect(kindOf('日评', { pid: 36, id: '267' })).toBe(news);
  // No category row fits here, so the entry's own row for 267 in section 36 holds; in the next
  // line the category row for '基地' stands earlier and wins.
  expect(kindOf('成交', ore)).not.toBe(news);
  expect(kindOf('基地', ore)).toBe(kindOf('基地', {}));
  expect(kindOf('市场库存', { id: 171 })).not.toBe(kindOf('市场库存', { id: '171' }));
  expect(kindOf('市场库存', {}).pagination).toBe(false);
});

describe('a tab', () => {
  // Requests in the order they were made, each with the callback that answers it.
  const asked: { body: any; answer: ServerCallback }[] = [];
  const push = jest.fn();
  const place = { action: 'index/queryByJianCity.do', id: 1, pid: 11 };
  const tab = (props: Partial<SectionTabProps> = {}) => <SectionTab {...place} type="工程价格" city="上海" {...props} />;
  const price = (originPlace: string) => ({ pid: 7, originPlace, name: '螺纹钢', shortName: '螺纹', priceStr: '3230', uad: '涨20' });
  // Answers the latest request only; an older one has to be answered through its own entry in
  // `asked`.
  const answer = (reply: unknown, error: string | null = null) => act(() => asked.at(-1)!.answer(reply, error));

  beforeEach(() => {
    jest.useFakeTimers();
    asked.length = 0;
    push.mockClear();
    globals.userInfo = null;
    HttpUtils.setNavigation({ push } as unknown as ScreenNavigation);
    // Nothing is answered by itself, so a tab stays loading until a test calls the recorded
    // callback.
    jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, body, callback) => {
      asked.push({ body, answer: callback });
    });
  });

  afterEach(() => jest.useRealTimers());

  test('shows nothing of the city before, and a load that failed can be repeated', () => {
    render(tab());
    // Kept so that it can be answered once more after the city has changed.
    const first = asked[0];
    expect(first.body).toEqual({ id: 1, pName: '上海', category: '工程价格', page: 1, pageSize: 20 });
    answer([price('上海')]);
    expect(screen.getByText('参考价')).toBeTruthy();

    screen.rerender(tab({ city: '杭州' }));
    expect(screen.queryByText('螺纹钢')).toBeNull();
    expect(screen.queryByText('参考价')).toBeNull();
    // A late reply for the city before must not bring its rows back under the new one.
    act(() => first.answer([price('上海')], null));
    expect(screen.queryByText('螺纹钢')).toBeNull();

    // The new city's load fails, and tapping the message has to ask for page 1 of the same city
    // again.
    answer(null, '');
    fireEvent.press(screen.getByText('加载失败,点击重新加载'));
    expect(asked.at(-1)!.body).toMatchObject({ pName: '杭州', page: 1 });
    answer([price('杭州')]);
    expect(screen.getByText('杭州')).toBeTruthy();
  });

  // Role 0 is a real role and opens the history; it must not be treated like the missing role,
  // which leads to the purchase page.
  test.each([
    [null, 'PurchasePage'],
    [9, 'PurchasePage'],
    [0, 'SpotHistoryTrendPage'],
  ])('leads a user with the role %p from a price to %s', async (roleID, route) => {
    jest.spyOn(session, 'isUserKnown').mockResolvedValue(true);
    globals.userInfo = { corpID: 1, roleID };
    render(tab());
    answer([price('上海')]);
    fireEvent.press(screen.getByText('螺纹钢'));
    // The tap waits for the promise of `isUserKnown`; this lets it settle before the navigation is
    // read.
    await act(async () => {});
    expect(push.mock.lastCall[0]).toBe(route);
  });

  // Texts such as '涨20' stay as they are, a number gets its word from its sign, so -20 becomes
  // '跌20', and null adds nothing. Only the part behind the price decides the colour.
  test.each([
    ['涨20', '3230涨20', 'red'],
    [-20, '3230跌20', 'green'],
    [null, '3230', '#454545'],
  ])('writes the change %p behind its price, which alone is neither risen nor fallen', (uad, text, color) => {
    render(tab());
    answer([{ ...price('上海'), uad }]);
    expect(screen.getByText(text)).toHaveStyle({ color });
  });

  // '库存' is one of the report categories, whose reply is an object with `price` and `news` instead
  // of a plain list of rows.
  test('holds figures above its news', () => {
    globals.userInfo = { corpID: 1, name: '周晓燕', tel: '13700000000' };
    render(tab({ type: '库存' }));
    answer({ price: [{ pid: 5, shortName: '螺纹钢库存', priceStr: '86', uad: '涨2', unit: '万吨' }], news: [{ id: 3, text: '库存周评' }] });
    expect(screen.getByText('当期')).toBeTruthy();
    expect(screen.getByText('螺纹钢库存')).toBeTruthy();
    expect(screen.getByText('拨打电话')).toBeTruthy();
    fireEvent.press(screen.getByText('库存周评'));
    expect(push.mock.lastCall).toEqual(['NewsContentPage2', expect.objectContaining({ data: { data: { id: 3 } } })]);
  });
});

test('cities are found by name and letter, and the latest picks are remembered', () => {
  const entry = (city: string, citySpell: string) => ({ city, citySpell });
  const cities = [entry('安庆', 'A'), entry('安阳', 'A'), entry('包头', 'B'), entry('鞍山', 'A')];
  // Only neighbours with the same letter share a section: 鞍山 follows a B, so it starts a second A
  // instead of joining the first.
  expect(citySections(cities).map(({ key, data }) => key + data.length)).toEqual(['A2', 'B1', 'A1']);
  expect(foundCities(cities, 'a')).toHaveLength(3);
  expect(foundCities(cities, '安')).toHaveLength(2);

  // Picking a city that is already there moves it to the front, and the list stays at nine.
  const recent = [...'一二三四五六七八九'];
  rememberCity('三', recent);
  expect(globals.steelSearchCity).toEqual([...'三一二四五六七八九']);
  // A new city pushes out the last of the nine. `recent` is passed in its first order again, so
  // the expected result also shows that the call before left the array untouched.
  rememberCity('十', recent);
  expect(globals.steelSearchCity).toEqual([...'十一二三四五六七八']);
  rememberCity('', []);
  expect(globals.steelSearchCity).toHaveLength(9);
});
