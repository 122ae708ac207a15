import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

import { SearchNavigatorBar } from './SearchNavigatorBar';
import { ZVNavigatorBar } from './ZVNavigatorBar';

const goBack = jest.fn();
const navigation = { goBack };

const bar = () => StyleSheet.flatten((screen.toJSON() as any).props.style);
const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test('the plain bar is blue and goes back once for a double tap', () => {
  render(<ZVNavigatorBar navigation={navigation} />);
  const height = globals.__SYS_NAV_BAR_HEIGHT__;
  expect(bar()).toMatchObject({ backgroundColor: '#3675FC', height });
  const chevron = screen.getByTestId('navigator-back');
  fireEvent.press(chevron);
  fireEvent.press(chevron);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a light ground gets dark items', () => {
  const items = { title: '标题', rightItemTitle: '保存' };
  const { rerender } = render(<ZVNavigatorBar {...items} />);
  expect([colorOf('标题'), colorOf('保存')]).toEqual(['white', 'white']);
  for (const barBGColor of ['white', '#F5F5F5']) {
    rerender(<ZVNavigatorBar {...items} barBGColor={barBGColor} />);
    expect([colorOf('标题'), colorOf('保存')]).toEqual(['black', '#454545']);
  }
});

test.each([
  [null, ''],
  [2026, '2026'],
  [{ name: '废钢' }, ''],
])('the title %p, as a row had it from the server, costs no screen', (title, text) => {
  render(<ZVNavigatorBar title={title as never} />);
  expect(screen.getByText(text)).toBeTruthy();
});

test('the left end shows one thing: a picture, else the chevron, else the text', () => {
  const action = jest.fn();
  const left = { leftItemTitle: '取消', leftItemFunc: action, navigation };
  const { rerender } = render(<ZVNavigatorBar {...left} />);
  expect(screen.queryByText('取消')).toBeNull();
  fireEvent.press(screen.getByTestId('navigator-back'));
  expect(action).toHaveBeenCalledTimes(1);
  expect(goBack).not.toHaveBeenCalled();

  rerender(<ZVNavigatorBar {...left} leftImageSource={{ uri: 'x' }} />);
  expect(screen.queryByTestId('navigator-back')).toBeNull();
  expect(screen.queryByText('取消')).toBeNull();

  rerender(<ZVNavigatorBar {...left} backButtonShow={false} />);
  fireEvent.press(screen.getByText('取消'));
  expect(action).toHaveBeenCalledTimes(2);
});

test('follows the width of the screen, and can do without the status bar', () => {
  render(<ZVNavigatorBar iosStatusbarShow={false} />);
  expect(bar().height).toBe(globals.__SYS_NAV_TITLE_BAR_HEIGHT__);
  globals.__ScreenWidth__ = 777;
  act(() => events.emit(__SYS_WIDTH_UPDATE__));
  expect(bar().width).toBe(777);
});

test('the search bar hands over even an empty keyword, and leaves', () => {
  const search = jest.fn();
  render(<SearchNavigatorBar text="废钢" searchAction={search} navigation={navigation} />);
  const field = screen.getByPlaceholderText('请输入搜索的内容');
  fireEvent(field, 'submitEditing');
  fireEvent.changeText(field, '');
  fireEvent(field, 'submitEditing');
  expect(search.mock.calls).toEqual([['废钢'], ['']]);
  fireEvent.press(screen.getByText('取消'));
  expect(goBack).toHaveBeenCalledTimes(1);
});
