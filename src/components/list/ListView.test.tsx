import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Component, createRef } from 'react';

import { Text } from '@/components/text/Text';

import { ListView, type ListHandle , Deliver } from './ListView';

const rows = (from: number, count: number) => Array.from({ length: count }, (_, i) => `row ${from + i}`);
const drawRow = (row: string) => <Text>{row}</Text>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const layout = (height: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width: 300, height } } });

function reachEnd() {
  const list = screen.getByTestId('list');
  const size = { width: 300, height: 600 };
  fireEvent(list, 'layout', layout(600));
  fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 0, y: 0 }, contentSize: size, layoutMeasurement: size } });
  fireEvent(list, 'endReached', { distanceFromEnd: 0 });
}

test('two reports of the end within 500 ms ask for one page, 500 ms after the second', () => {
  const onFetch = jest.fn((page: number, deliver: Deliver) => deliver(rows(1, page === 1 ? 20 : 5)));
  render(<ListView testID="list" onFetch={onFetch} renderItem={drawRow} />);
  expect(screen.getByText('加载中...')).toBeTruthy();
  reachEnd();
  act(() => jest.advanceTimersByTime(300));
  reachEnd();
  act(() => jest.advanceTimersByTime(499));
  expect(onFetch).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(1));
  expect(onFetch.mock.calls.map(([page]) => page)).toEqual([1, 2]);
  expect(screen.getByText('所有数据已加载完毕')).toBeTruthy();
});

test('a list under another screen asks for its next page once it shows again', () => {
  const onFetch = jest.fn((_page: number, deliver: Deliver) => deliver(rows(1, 20)));
  render(<ListView testID="list" onFetch={onFetch} renderItem={drawRow} />);
  reachEnd();
  const list = screen.getByTestId('list');
  fireEvent(list, 'layout', layout(0));
  act(() => jest.advanceTimersByTime(500));
  expect(onFetch).toHaveBeenCalledTimes(1);
  fireEvent(list, 'layout', layout(600));
  act(() => jest.advanceTimersByTime(1000));
  expect(onFetch).toHaveBeenCalledTimes(2);
});

test('new rows that are not measured yet ask for no next page', () => {
  const onFetch = jest.fn((_page: number, deliver: Deliver) => deliver(rows(1, 20)));
  render(<ListView testID="list" onFetch={onFetch} renderItem={drawRow} />);
  const list = screen.getByTestId('list');
  fireEvent(list, 'layout', layout(600));
  fireEvent(list, 'endReached', { distanceFromEnd: 0 });
  act(() => jest.advanceTimersByTime(500));
  fireEvent(list, 'contentSizeChange', 300, 2000);
  act(() => jest.advanceTimersByTime(1000));
  expect(onFetch).toHaveBeenCalledTimes(1);
});

test('without pagination a full page has no footer and no next page', () => {
  const onFetch = jest.fn((_page: number, deliver: Deliver) => deliver(rows(1, 25)));
  render(<ListView testID="list" pagination={false} onFetch={onFetch} renderItem={drawRow} />);
  reachEnd();
  act(() => jest.advanceTimersByTime(1000));
  expect(onFetch).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('加载中...')).toBeNull();
});

test('a screen that sets its state and refreshes fetches with the new state, and redraws its rows', () => {
  const asked: string[] = [];
  class Screen extends Component<object, { filter: string }> {
    state = { filter: 'old' };
    list = createRef<ListHandle<string>>();
    onFetch = (_page: number, deliver: Deliver) => {
      asked.push(this.state.filter);
      deliver(['row']);
    };
    drawRow = (row: string) => <Text>{`${row} ${this.state.filter}`}</Text>;
    change() {
      this.setState({ filter: 'new' });
      this.list.current?.refresh();
    }
    render() {
      return <ListView ref={this.list} onFetch={this.onFetch} renderItem={this.drawRow} />;
    }
  }
  const ref = createRef<Screen>();
  render(<Screen ref={ref} />);
  act(() => ref.current!.change());
  expect(asked).toEqual(['old', 'new']);
  expect(screen.getByText('row new')).toBeTruthy();
});

test('a list that runs empty says so in the middle of its height', () => {
  const list = createRef<ListHandle<string>>();
  const pages = [rows(1, 3), []];
  const emptyView = (height: number) => <Text>{`empty ${height}`}</Text>;
  const onFetch = (_page: number, deliver: Deliver) => deliver(pages.shift());
  render(<ListView ref={list} testID="list" onFetch={onFetch} renderItem={drawRow} emptyView={emptyView} />);
  fireEvent(screen.getByTestId('list'), 'layout', layout(600));
  act(() => list.current!.refresh({ noRefreshAnim: true }));
  fireEvent(screen.getByText(/^empty/), 'layout', layout(0));
  expect(screen.getByText('empty 600')).toBeTruthy();
});

test.each([false, true])('what failed is offered again, in place of the rows or under them; without footers: %s', (hideLoadMoreView) => {
  const replies = [undefined, rows(1, 20), undefined, rows(21, 3)];
  const onFetch = jest.fn((_page: number, deliver: Deliver, fail: () => void) => {
    const reply = replies.shift();
    if (reply) deliver(reply);
    else fail();
  });
  render(<ListView testID="list" {...{ hideLoadMoreView, onFetch }} renderItem={drawRow} />);
  expect(screen.queryByText('暂无数据')).toBeNull();
  fireEvent.press(screen.getByText('加载失败,点击重新加载'));
  reachEnd();
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('加载中...')).toBeNull();
  fireEvent.press(screen.getByText('点击加载更多'));
  expect(onFetch.mock.calls.map(([page]) => page)).toEqual([1, 1, 2, 2]);
  expect(screen.queryByText('所有数据已加载完毕') === null).toBe(hideLoadMoreView);
});

test('rows never answer another question than the present one', () => {
  const fetched: Deliver[] = [];
  const list = (question: string) => (
    <ListView question={question} onFetch={(_page, deliver) => fetched.push(deliver)} renderItem={drawRow} />
  );
  const { rerender } = render(list('old'));
  act(() => fetched[0](['old row']));
  rerender(list('new'));
  expect(screen.queryByText('old row')).toBeNull();
  act(() => fetched[0](['old row']));
  act(() => fetched[1](['new row']));
  expect([screen.queryByText('old row'), screen.queryByText('new row')]).toEqual([null, expect.anything()]);
});
