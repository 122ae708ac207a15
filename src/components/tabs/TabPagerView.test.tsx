/*
 * Presses tabs and draws the pager again in various ways to see which page ends up in front. The
 * first tests change the pager's props directly; the others put it on a screen, where a redraw for
 * a changed user must be told apart from one that the owner wants.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import type { ScreenNavigation, ScreenProps } from '@/base/navigationTypes';
import { userChanges } from '@/services/account/userChanges';
import { HttpUtils } from '@/services/http/HttpUtils';

import { type TabChange, TabPage, TabPagerView } from './TabPagerView';

/**
 * `stays` turns off the return to the first page; without it the pager's own default applies.
 */
type Props = { names?: string[]; initialPage?: number; stays?: boolean; onChange?(change: TabChange): void };

/**
 * Keys are the names, so a page is recognised when its index changes.
 */
const pager = ({ names = ['废钢', '钢厂', '快讯'], initialPage, stays, onChange }: Props = {}) => (
  <TabPagerView
    initialPage={initialPage}
    autoResetCurrentPage={stays ? false : undefined}
    handleChangeTab={onChange}
  >
    {names.map((name) => (
      <TabPage key={name} tabLabel={name} />
    ))}
  </TabPagerView>
);

/**
 * A tab's test id joins its name and its index, so one id checks both which page is shown and
 * where it stands.
 */
const choose = (name: string) => fireEvent.press(screen.getByTestId(name));
const expectTab = (name: string) => expect(screen.getByTestId(name)).toBeSelected();

test.each([
  ['goes back to its first page', false, '废钢_0'],
  ['stays where its owner wants that', true, '钢厂_1'],
])('a pager that is drawn again %s', (_, stays, expected) => {
  const { rerender } = render(pager({ stays }));
  choose('钢厂_1');
  expectTab('钢厂_1');
  rerender(pager({ stays }));
  expectTab(expected);
});

test('the shown page stays in front when others go or come; once it is gone, the first one is entered', () => {
  const changes: unknown[] = [];
  const onChange = ({ i, from }: TabChange) => changes.push([i, from]);
  const { rerender } = render(pager({ stays: true, onChange }));
  choose('快讯_2');
  rerender(pager({ stays: true, onChange, names: ['废钢', '快讯'] }));
  expectTab('快讯_1');
  rerender(pager({ stays: true, onChange, names: ['废铜', '废钢', '钢厂', '快讯'] }));
  expectTab('快讯_3');
  choose('钢厂_2');
  rerender(pager({ stays: true, onChange, names: ['废铜', '废钢', '快讯'] }));
  expectTab('废铜_0');
  // Only a change of page is reported, not a new index: 快讯 moves from 2 to 1 and then to 3 without
  // a call. The last entry has -1 because 钢厂, shown before, is no longer among the pages.
  expect(changes).toEqual([[2, 0], [2, 3], [0, -1]]);
});

describe('on a screen', () => {
  const navigation = {
    state: { key: 'k1', routeName: 'SpotPage' },
    isFocused: () => true,
    addListener: () => () => {},
  } as unknown as ScreenNavigation;

  class Markets extends BasePage<ScreenProps, { area: string; initialPage?: number }> {
    state: { area: string; initialPage?: number } = { area: '全国' };
    render() {
      return <ScreenFrame screen={this}>{pager(this.state)}</ScreenFrame>;
    }
  }

  /** Loads the area of the user. */
  class OwnMarkets extends Markets {
    /**
     * Keeps the reload open until a test calls it, so that other changes can come between the
     * login and its answer.
     */
    answer = () => {};
    protected userDidChange(shown: () => void): void {
      this.answer = () => this.setState({ area: '江苏' }, shown);
    }
  }

  // Leaves the third page in front, away from the initial one, so that any return shows.
  function open<Screen extends Markets>(Page: new (props: ScreenProps) => Screen): Screen {
    HttpUtils.logService = jest.fn();
    let page!: Screen;
    render(<Page navigation={navigation} ref={(it: Screen | null) => void (it && (page = it))} />);
    choose('快讯_2');
    return page;
  }

  // Both steps make the screen draw its pager again; only the one made by `setState` outside a
  // renewal leads back to the first page.
  test('the tab stays after a login, and returns after a choice', () => {
    const page = open(Markets);
    act(userChanges.tell);
    expectTab('快讯_2');
    act(() => page.setState({ area: '山东' }));
    expectTab('废钢_0');
  });

  // A new `initialPage` wins even while the reload is open, and the late answer does not move the
  // tab away from it. The last steps show that the renewal has ended: an ordinary change of area
  // leads from page 2 back to 0 again.
  test('the tab stays when a screen loads again for its user, unless another one is asked for meanwhile', () => {
    const page = open(OwnMarkets);
    act(userChanges.tell);
    act(() => page.answer());
    expectTab('快讯_2');
    act(userChanges.tell);
    act(() => page.setState({ initialPage: 1 }));
    expectTab('钢厂_1');
    act(() => page.answer());
    expectTab('钢厂_1');
    act(() => page.setState({ initialPage: 0 }));
    choose('快讯_2');
    act(() => page.setState({ area: '山东' }));
    expectTab('废钢_0');
  });
});
