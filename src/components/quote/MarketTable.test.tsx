import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { HttpUtils } from '@/services/http/HttpUtils';
import type { ServerCallback } from '@/services/http/post';
import type { ProductTable, QuoteRow } from '@/services/quotes/quote';
import { globals } from '@/base/globals';

import { MarketTable } from './MarketTable';

const row = (id: number, item: string[], more?: Partial<QuoteRow>): QuoteRow => ({ id, item, price: `${id}`, uad: '涨10', time: '10:30', ...more });
const market = (body: QuoteRow[]): ProductTable => ({ hasRight: true, data: { head: ['城市', '料型'], body } });
const TABLE = market([
  row(1, ['江阴', '打包\n压块'], { isConfig: 1, remarks: '现款' }),
  row(2, ['江阴', '重废']),
  row(3, ['唐山', '']),
  row(4, ['唐山']),
  row(5, []),
]);
const prices = () => screen.getAllByTestId('market-row').map((entry) => /(\d)涨10/.exec(textOf(entry))![1]).join('');
const textOf = (node: any): string => (typeof node === 'string' ? node : (node.children ?? []).map(textOf).join(''));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function choose(title: string, value: string): void {
  fireEvent.press(screen.getByText(title));
  act(() => jest.advanceTimersByTime(600));
  fireEvent.press(screen.getAllByText(value).at(-1)!);
  act(() => jest.advanceTimersByTime(600));
}

/** The panel's list is as high as its parent says. */
const layOut = () =>
  screen.UNSAFE_root
    .findAll((node) => typeof node.type === 'string' && Boolean(node.props.onLayout))
    .forEach((node) => fireEvent(node, 'layout', { nativeEvent: { layout: { width: 390, height: 600 } } }));

test('one choice filters at a time, by the text as it was sent', () => {
  const { rerender } = render(<MarketTable look="detail" table={TABLE} mvid={3} pid={21} />);
  layOut();
  expect(prices()).toBe('1234');
  choose('料型', '打包压块');
  expect(prices()).toBe('14');
  choose('城市', '唐山');
  expect(prices()).toBe('34');
  choose('城市', '全部');
  expect(prices()).toBe('1234');

  rerender(<MarketTable look="detail" table={market([row(6, ['常州', '小废'])])} mvid={3} pid={21} />);
  expect(prices()).toBe('6');
  fireEvent.press(screen.getByText('料型'));
  expect(screen.queryAllByText('小废')).toHaveLength(0);
});

test('the table of an area has no stars, and leaves out rows without the chosen column', () => {
  render(<MarketTable look="area" table={TABLE} mvid={3} />);
  layOut();
  expect(screen.queryAllByTestId('quote-star')).toHaveLength(0);
  choose('料型', '打包压块');
  expect(prices()).toBe('1');
});

test('a refused star goes back; a row leads to its history', () => {
  globals.userInfo = { corpID: 1 };
  const navigate = jest.spyOn(HttpUtils, 'navigate').mockImplementation(() => {});
  let answer: ServerCallback = () => {};
  const post = jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _body, callback) => void (answer = callback));
  render(<MarketTable look="detail" table={TABLE} mvid={3} pid={21} />);
  fireEvent.press(screen.getAllByLabelText('取消订阅')[0]);
  expect(post.mock.calls[0][1]).toEqual({ pid: 1, mvid: 3, isConfig: false, isPush: true });
  expect(screen.queryByLabelText('取消订阅')).toBeNull();
  expect(screen.getByText('处理中')).toBeTruthy();
  act(() => answer(null, '操作失败'));
  expect(screen.getByLabelText('取消订阅')).toBeTruthy();
  expect(screen.queryByText('处理中')).toBeNull();

  fireEvent.press(screen.getByText('打包压块', { exact: false }));
  expect(navigate).toHaveBeenCalledWith('SpotHistoryTrendPage', { data: TABLE.data!.body![0], id: 3, pid: 21 });
});

test('waits for its prices, and shows them to those with the right alone', () => {
  const { rerender } = render(<MarketTable look="older" mvid={3} />);
  expect(screen.getByText('加载中')).toBeTruthy();
  rerender(<MarketTable look="older" table={{ ...TABLE, hasRight: false }} mvid={3} />);
  expect(screen.getByText('您暂无权限查看此内容')).toBeTruthy();
  expect(screen.queryAllByTestId('market-row')).toHaveLength(0);
});

test('a star that was turned stays so when the prices load again meanwhile, until a later reply tells otherwise', () => {
  globals.userInfo = { corpID: 1 };
  let answer: ServerCallback = () => {};
  jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _body, callback) => void (answer = callback));
  const reloaded = () => <MarketTable look="detail" table={market([row(8, ['江阴', '重废'])])} mvid={3} pid={21} />;
  const { rerender } = render(reloaded());
  fireEvent.press(screen.getByLabelText('订阅'));
  rerender(reloaded());
  act(() => answer('订阅成功', null));
  expect(screen.getByLabelText('取消订阅')).toBeTruthy();
  // The server was asked for these before it knew.
  rerender(reloaded());
  expect(screen.getByLabelText('取消订阅')).toBeTruthy();
  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByLabelText('取消订阅')).toBeTruthy();
  rerender(reloaded());
  expect(screen.getByLabelText('订阅')).toBeTruthy();
});
