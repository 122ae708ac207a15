/*
 * Renders filter menus and steers them by taps, the back key, a keyboard event and the imperative
 * handle, then reads the outcome from the header labels, the presence of the panel and the order
 * of callback calls. System events are not simulated: spies record the listener registered last,
 * and the test calls it directly. Fake timers are in force in each test, so time passes for the
 * menus and the list below them when a test advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';

import { QueryList } from '@/components/list/QueryList';
import { TabPage, TabPagerView, type TabPagerHandle } from '@/components/tabs/TabPagerView';
import * as backKey from '@/native/input/backKey';
import * as keyboard from '@/native/input/keyboard';
import { HttpUtils } from '@/services/http/HttpUtils';

import { DropdownLinkMenu, type DropdownLinkMenuHandle } from './DropdownLinkMenu';
import { DropdownMenu, type DropdownMenuHandle } from './DropdownMenu';

/**
 * Builds a one-level column in which an entry's index is the argument's position: `column('全国',
 * '江苏')` has 江苏 as entry 1.
 */
const column = (...names: string[]) => ({ values: names.map((text) => ({ text })) });
/**
 * Reads the first three buttons at most, so a menu of two columns gives two labels.
 */
const labels = () => screen.getAllByRole('button').slice(0, 3).map((cell) => textOf(cell));
/**
 * Joins the strings of a rendered tree depth first; a node without children counts as ''.
 */
const textOf = (node: any): string => (typeof node === 'string' ? node : (node.children ?? []).map(textOf).join(''));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The spy keeps the real function running and merely records the handlers passed to it.
 */
const onBackKey = jest.spyOn(backKey, 'onBackKey');
/** Whether a panel took the press. */
const pressBack = () => {
  // The answer leaves `act` through this variable, while `void` keeps the handler's result from
  // becoming the return value of the callback.
  let isTaken = false;
  act(() => void (isTaken = onBackKey.mock.lastCall![0]()));
  return isTaken;
};

test('the back key closes an open panel, but not one in a tab out of sight', () => {
  const tabs = createRef<TabPagerHandle>();
  render(
    <TabPagerView ref={tabs}>
      <TabPage tabLabel="供应">
        <DropdownMenu data={[column('全国', '江苏')]} />
      </TabPage>
      <TabPage tabLabel="求购" />
    </TabPagerView>,
  );
  // Hidden elements are included because a panel left open in the other tab would otherwise look
  // closed.
  const isOpen = () => screen.queryByTestId('filter-panel', { includeHiddenElements: true }) !== null;
  fireEvent.press(screen.getByText('全国'));
  act(() => tabs.current!.goToPage(1));
  // The array is evaluated from left to right, so the press comes before the look at the panel.
  // Out of sight the press is refused and the panel stays; back on its page the same press closes
  // it.
  expect([pressBack(), isOpen()]).toEqual([false, true]);
  act(() => tabs.current!.goToPage(0));
  expect([pressBack(), isOpen()]).toEqual([true, false]);
});

test('a search beside an open panel closes it', () => {
  const watched = jest.spyOn(keyboard, 'watchKeyboard');
  render(<DropdownMenu data={[column('全国', '江苏')]} />);
  fireEvent.press(screen.getByText('全国'));
  // Calls the latest keyboard listener by hand, with an event that says the keyboard has come up.
  act(() => watched.mock.lastCall![0]({ shown: true, height: 0, duration: 0 }));
  expect(screen.queryByTestId('filter-panel')).toBeNull();
});

test('the list under the menu loads once for each choice, also for what is chosen already', () => {
  const post = jest.spyOn(HttpUtils, 'post').mockResolvedValue(undefined as never);
  // Stands for a screen whose query depends on the choice. Choosing 江苏 twice sets the same state
  // again, so a changed query alone could not explain a second load.
  function Yards() {
    const [province, choose] = useState(0);
    return (
      <DropdownMenu data={[column('全国', '江苏')]} handler={(_column, entry) => choose(entry)}>
        <QueryList action="yards.do" query={{ province }} renderItem={() => null} />
      </DropdownMenu>
    );
  }
  render(<Yards />);
  const asked = () => post.mock.calls.map(([, fields]) => (fields as { province: number }).province);
  for (const text of ['江苏', '江苏', '全国']) {
    fireEvent.press(screen.getAllByRole('button')[0]);
    // The text can stand both in the header and in the panel; the last match is taken to press the
    // entry, not the label.
    fireEvent.press(screen.getAllByText(text).at(-1)!);
    // Lets pending timers run before the next round opens the panel again.
    act(() => jest.advanceTimersByTime(600));
  }
  // The first 0 is the load on mounting; the three choices add 1, 1 and 0.
  expect(asked()).toEqual([0, 1, 1, 0]);
});

test('one panel is open at a time, and choices from code are told like taps', () => {
  const calls: string[] = [];
  const menu = createRef<DropdownMenuHandle>();
  render(
    <DropdownMenu
      ref={menu}
      data={[column('全部品种', '重废'), column('全部地区', '江苏', '上海')]}
      chosen={[1, 9]}
      handler={(...choice) => calls.push(choice.join())}
      menuOpen={() => calls.push('open')}
      menuClose={() => calls.push('close')}
    />,
  );
  // A choice that is gone reads as the first entry.
  expect(labels()).toEqual(['重废', '全部地区']);
  act(() => menu.current!.openOrClosePanel(0));
  // Opening column 1 while column 0 is open closes the first panel, hence 'close' before the
  // second 'open'.
  act(() => menu.current!.openOrClosePanel(1));
  fireEvent.press(screen.getByTestId('filter-backdrop'));
  // `splice(0)` also empties the record, so the next expectation starts afresh.
  expect(calls.splice(0)).toEqual(['open', 'close', 'open', 'close']);
  act(() => menu.current!.setActivityIndex(1, 2));
  expect(labels()).toEqual(['重废', '上海']);
  // The handler is told before `menuClose`, which is called here although the backdrop has already
  // closed the panel.
  expect(calls.splice(0)).toEqual(['1,2', 'close']);
  // A reset goes to the first entries, not back to `chosen`, and calls none of the callbacks.
  act(() => menu.current!.resetSelectIndex());
  expect(labels()).toEqual(['全部品种', '全部地区']);
  expect(calls).toEqual([]);
});

test('the first column of a linked menu decides about the others', () => {
  const menu = createRef<DropdownLinkMenuHandle>();
  const seen: number[] = [];
  const kinds = [
    { text: '废钢', quoteList: [column('全部品种', '重废'), column('全部地区', '江苏')] },
    { text: '废纸', quoteList: [column('全部纸种', '黄板纸')] },
  ];
  render(
    <DropdownLinkMenu
      ref={menu}
      data={[column('全部', '废钢', '废纸'), column('全部品种')]}
      dropShow={kinds}
      handler={(columns) => seen.push(columns.length)}
    />,
  );
  // Goes through the handle, which calls the handler as a tap would, so the linked columns are
  // exchanged too.
  const choose = (at: number, entry: number) => act(() => menu.current!.setActivityIndex(at, entry));
  choose(0, 1);
  choose(1, 1);
  expect(labels()).toEqual(['废钢', '重废', '全部地区']);
  choose(0, 2);
  expect(labels()).toEqual(['废纸', '全部纸种']);
  // 全部 matches no kind, so the columns of 废纸 stay.
  choose(0, 0);
  expect(labels()).toEqual(['全部', '全部纸种']);
  // The handler gets the columns from before each choice: two at first, three after 废钢 brought its
  // two, and two again after 废纸.
  expect(seen).toEqual([2, 3, 3, 2]);
});
