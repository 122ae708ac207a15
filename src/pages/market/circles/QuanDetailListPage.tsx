/*
 * Loads the user's circles, then shows the posts of one of them under a bar of circles and a bar
 * of filters. The state holds the chosen circle and its filters; the post list is built from these
 * and is keyed by the counter `choices`, so a new choice replaces the list rather than updating
 * it. The circle bar is keyed by `edition` in the same way, which rises when an answer from the
 * server is taken over. Menus are driven through refs, because opening, closing and resetting them
 * happens outside the state.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import type { ColumnMenuHandle } from '@/components/filters/ColumnMenu';
import { IconButton } from '@/components/icons/IconButton';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import type { QuanCircle, QuanCircleLists } from '@/services/market/quanCircle';
import { afterTransitions } from '@/base/afterTransitions';
import type { ScreenProps } from '@/base/navigationTypes';

import { captionsOf, type CircleFilters, nextSort, NO_FILTERS, queryOf } from './circleFilters';
import { FilterBar } from './components/FilterBar';
import { QuanAreaMenu, QuanCategoryMenu, QuanTypeMenu } from './components/menus';
import { PostList } from './components/PostList';
import { QuanNavScrollBar } from './components/QuanNavScrollBar';
import { allCircles, circleListsOf, hasCircles } from './followedCircles';

type State = {
  /**
   * Null until the first answer, which keeps the hint for users without circles from showing while
   * the load is still under way.
   */
  lists: QuanCircleLists | null;
  /** Whose posts are shown. */
  circle?: QuanCircle;
  filters: CircleFilters;
  /** Counts the choices: each loads the posts anew, also one that changes nothing. */
  choices: number;
  /** Counts the answers with the circles, for the bar that keeps lists of its own. */
  edition: number;
};

/** What traders offer and look for in the circles that the user follows, one circle at a time. */
export default class QuanDetailListPage extends BasePage<ScreenProps, State> {
  /**
   * Type, region and category, in this order: pressFilter finds them by index and renderPosts
   * hands the refs out by position, so both depend on it.
   */
  private readonly menus = [createRef<ColumnMenuHandle>(), createRef<ColumnMenuHandle>(), createRef<ColumnMenuHandle>()];

  state: State = { lists: null, filters: NO_FILTERS, choices: 0, edition: 0 };

  protected screenDidMount(): void {
    afterTransitions(() => this.load());
  }

  /**
   * The lists may differ for another user, so they are fetched again; `shown` is passed along to
   * be called once the answer has been handled.
   */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  /**
   * Runs at the start and after a change of user. It decides separately whether the circle bar
   * must be rebuilt and whether the shown circle must change, so a reload that brings nothing new
   * leaves both alone.
   */
  private load(shown?: () => void): void {
    this.requests.load<QuanCircleLists>(
      'business/queryQuan2.do',
      null,
      (reply) => {
        const lists = circleListsOf(reply);
        // What the same user has changed there, but not saved, stays.
        const isSame = this.userWatch.isForSameUser() && JSON.stringify(lists) === JSON.stringify(this.state.lists);
        // The new edition remounts the bar, which drops the lists it keeps itself. With edition 1,
        // a changed answer makes it 2; an equal answer for the same user leaves 1 and the bar as
        // it is.
        if (!isSame) this.setState(({ edition }) => ({ lists, edition: edition + 1 }));
        // The update above touches just the lists and the edition, so the circle read here is
        // right even if that update is still pending. If the circle is no longer among the
        // followed ones, the first takes its place; with none followed that is undefined, and
        // render shows the hint.
        const { circle } = this.state;
        // After a login or a purchase the user stays where he was.
        if (!lists.myQuan.some(({ quanID }) => quanID === circle?.quanID)) this.titleViewDidSelectedCallback(lists.myQuan[0]);
        shown?.();
      },
      { accepts: hasCircles },
    );
  }

  private readonly closeMenus = (): void => this.menus.forEach(({ current }) => current?.close());

  /** Shows another circle, without the filters of the one before. */
  private readonly titleViewDidSelectedCallback = (circle?: QuanCircle): void => {
    // The menus remember their own choice, so they are reset together with the filters; otherwise
    // a menu would still mark a choice that the query no longer contains.
    this.menus.forEach(({ current }) => current?.initializeState());
    this.setState(({ choices }) => ({ circle, filters: NO_FILTERS, choices: choices + 1 }));
  };

  /**
   * Takes over lists that were changed in the bar. The edition stays, so the bar is not remounted
   * by its own change.
   */
  private readonly horizontalScrollViewCallback = (lists: QuanCircleLists): void => {
    this.setState({ lists });
    const [first] = lists.myQuan;
    // With circle 5 shown, lists that begin with 7 move the screen to 7, even if 5 is still
    // followed; lists that begin with 5 keep the loaded posts and the filters.
    if (this.state.circle?.quanID !== first.quanID) this.titleViewDidSelectedCallback(first);
  };

  /**
   * Changes the given filters and keeps the others, working on the latest state so that quick
   * choices do not undo each other. Raising `choices` from 3 to 4 gives PostList a new key, and so
   * a fresh list.
   */
  private filter(part: Partial<CircleFilters>): void {
    this.setState(({ filters, choices }) => ({ filters: { ...filters, ...part }, choices: choices + 1 }));
  }

  /**
   * The captions 0 to 2 belong to the menus. A higher index finds no menu and moves the sorting on
   * to its next value instead.
   */
  private readonly pressFilter = (index: number): void => {
    const menu = this.menus[index]?.current;
    // The pressed menu is left out, because closing it first would make showOrClose open it again
    // rather than close it. For the sorting, `menu` is undefined and all the menus close.
    this.menus.forEach(({ current }) => current !== menu && current?.close());
    if (menu) menu.showOrClose();
    else this.filter({ sortType: nextSort(this.state.filters.sortType) });
  };

  /**
   * Hands over the circles already loaded, so that the next page need not fetch them and starts
   * with the circle shown here. Before the first answer there is nothing to hand over, and a press
   * does nothing.
   */
  private readonly publish = (): void => {
    const { lists, circle } = this.state;
    if (lists) this.navigateWithHorizontal('QuanPublishCategoryPage', { list: allCircles(lists), data: circle });
  };

  /**
   * The search covers the current circle and type; region, category and sorting are not carried
   * over.
   */
  private readonly search = (): void => {
    const { circle, filters } = this.state;
    this.navigateWithoutAnimation('QuanSearchPage', { id: circle?.quanID, type: filters.type });
  };

  /**
   * Before the first answer the body is empty, afterwards it has the posts or the hint. The
   * buttons in the bar wait for a circle, since both of them refer to it.
   */
  render(): ReactNode {
    const { lists, circle, edition } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: '商圈', rightItemView: circle && this.renderActions() }}>
        {lists && (
          <QuanNavScrollBar
            key={edition}
            data={lists}
            shownID={circle?.quanID}
            requests={this.requests}
            selectItemAction={this.titleViewDidSelectedCallback}
            callback={this.horizontalScrollViewCallback}
            openPannel={this.closeMenus}
          />
        )}
        {circle && this.renderPosts(circle)}
        {lists && !circle && <Text style={styles.hint}>尚未关注商圈</Text>}
      </ScreenFrame>
    );
  }

  private renderActions(): ReactNode {
    return (
      <View style={styles.actions}>
        <IconButton label="发布" name="compose" size={22} color="white" hitSlop={8} onPress={this.publish} />
        <IconButton label="搜索" name="search" size={22} color="white" hitSlop={8} onPress={this.search} />
      </View>
    );
  }

  /**
   * The menus follow the list inside the same view, so they are drawn over it, and the filter bar
   * above stays reachable while one is open. They lie outside the keyed list and therefore keep
   * their choice when it is replaced.
   */
  private renderPosts(circle: QuanCircle): ReactNode {
    const { filters, choices } = this.state;
    const [type, region, category] = this.menus;
    return (
      <>
        <FilterBar captions={captionsOf(filters)} menus={this.menus.length} onPress={this.pressFilter} />
        <View style={styles.posts}>
          <PostList
            key={choices}
            navigation={this.props.navigation}
            action="business/queryListSell.do"
            hasOwnPageSize
            query={queryOf(circle, filters)}
            type={filters.type}
            keyboardDismissMode="on-drag"
            allLoadedView={this._renderPaginationAllLoadedView}
          />
          <QuanTypeMenu ref={type} callback={(chosen) => this.filter({ type: chosen })} />
          <QuanAreaMenu ref={region} callback={(chosen) => this.filter({ region: chosen })} />
          <QuanCategoryMenu ref={category} circle={circle} callback={(chosen) => this.filter({ category: chosen })} />
        </View>
      </>
    );
  }
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 16 },
  posts: { flex: 1 },
  hint: { padding: 60, fontSize: 14, textAlign: 'center', color: colors.faintText },
});
