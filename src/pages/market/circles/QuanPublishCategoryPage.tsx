/*
 * Lets the user settle the circle and the type of a new post, then opens the form when a category
 * is tapped. The circles come from the route if the page before had them, and from the server
 * otherwise. Everything on the page hangs on the chosen circle: its name is the title and opens
 * the menu of circles, and its categories fill the list. The type is kept apart from it, so
 * changing the circle does not reset the type.
 */
import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import type { ColumnMenuHandle } from '@/components/filters/ColumnMenu';
import { SettingRow } from '@/components/form/SettingRow';
import { Icon } from '@/components/icons/Icon';
import { RadioMark } from '@/components/icons/RadioMark';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import type { QuanCategory, QuanCircle, QuanCircleLists } from '@/services/market/quanCircle';
import type { PostType } from '@/services/market/quanPost';
import { afterTransitions } from '@/base/afterTransitions';
import type { ScreenProps } from '@/base/navigationTypes';

import { TYPE_NAMES } from './circleFilters';
import { QuanSelectMenu } from './components/menus';
import { allCircles, circleListsOf, hasCircles } from './followedCircles';

/**
 * Without a circle the page has a bare title bar and no content, which is how it looks while the
 * circles are loading.
 */
type State = { circles: QuanCircle[]; circle?: QuanCircle; type: PostType };

/**
 * Shared by the name in the heading and the radio marks, so that both show a type in the same
 * colour.
 */
const TYPE_COLORS = { sell: colors.alert, buy: colors.accent };

/** Asks where a new post belongs: its circle, its category, and whether it offers or looks for something. */
export default class QuanPublishCategoryPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  private readonly menu = createRef<ColumnMenuHandle>();

  /**
   * The circle handed over wins, then the first of the list. With neither, it stays undefined
   * until load has an answer. The type always begins as 'sell', whatever the page before was
   * showing.
   */
  state: State = { circles: listOf(this.params.list), circle: this.params.data ?? this.params.list?.[0], type: 'sell' };

  /**
   * A page opened with circles makes no request; one opened without them, as from the trade of a
   * channel, fetches them after the transition.
   */
  protected screenDidMount(): void {
    if (!this.state.circles.length) afterTransitions(() => this.load());
  }

  private load(): void {
    this.requests.load<QuanCircleLists>(
      'business/queryQuan2.do',
      null,
      (reply) => {
        // Flattens the reply into one list, in the same way as the page of circles does before it
        // hands its own over, so the menu gets the same kind of list from either source.
        const circles = allCircles(circleListsOf(reply));
        // The first circle is chosen at once. If there is none, this is undefined and the page
        // keeps its empty look.
        this.setState({ circles, circle: circles[0] });
      },
      { accepts: hasCircles },
    );
  }

  /**
   * The last step: the category's id becomes `vid`, which the form uses for its requests, while
   * the two names are there to be shown as tags.
   */
  private open(circle: QuanCircle, { id, name }: QuanCategory): void {
    const { type } = this.state;
    this.navigateWithHorizontal('QuanPublishPage', { vid: id, vName: name, pName: circle.name, type });
  }

  /**
   * The menu marks its entry by position, so the circle is looked up by quanID: among circles 4, 9
   * and 12, circle 9 gives 1. Comparing ids rather than objects also finds a circle that came
   * separately in `data`.
   */
  render(): ReactNode {
    const { circles, circle } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: '商圈', titleView: circle && this.renderTitle(circle) }}>
        {circle && (
          <>
            {this.renderTypes()}
            {this.renderCategories(circle)}
            <QuanSelectMenu
              ref={this.menu}
              circles={circles}
              chosen={circles.findIndex(({ quanID }) => quanID === circle.quanID)}
              callback={(chosen) => this.setState({ circle: chosen })}
            />
          </>
        )}
      </ScreenFrame>
    );
  }

  /**
   * The menu is drawn under the same condition as this title. Its ref is read on the press and not
   * during render, because it is not set before the menu has mounted.
   */
  private renderTitle({ name }: QuanCircle): ReactNode {
    return (
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`商圈：${name}`}
        hitSlop={10}
        style={styles.title}
        onPress={() => this.menu.current?.showOrClose()}
      >
        <Text numberOfLines={1} style={styles.titleText}>
          {name}
        </Text>
        <Icon name="chevron-down" size={12} color="white" />
      </ZVTouchableOpacity>
    );
  }

  /**
   * A tap on an option changes nothing but the type; it reaches the form when a category is opened
   * afterwards.
   */
  private renderTypes(): ReactNode {
    const { type } = this.state;
    return (
      <View style={styles.types}>
        <Text style={styles.heading}>
          {'我要发布 [ '}
          <Text style={[styles.type, { color: TYPE_COLORS[type] }]}>{TYPE_NAMES[type]}</Text>
          {' ]'}
        </Text>
        <View style={styles.options}>
          {(['sell', 'buy'] as const).map((option) => (
            <ZVTouchableOpacity
              key={option}
              accessibilityRole="radio"
              aria-checked={option === type}
              hitSlop={8}
              style={styles.option}
              onPress={() => this.setState({ type: option })}
            >
              <RadioMark on={option === type} color={TYPE_COLORS[option]} />
              <Text style={styles.optionText}>{TYPE_NAMES[option]}</Text>
            </ZVTouchableOpacity>
          ))}
        </View>
      </View>
    );
  }

  /**
   * The key gives each circle a scroll view of its own, so the categories of a newly chosen circle
   * start at the top instead of where the last ones were scrolled to.
   */
  private renderCategories(circle: QuanCircle): ReactNode {
    // Brings the circle's categories into a list whose length can be tested, so that a circle
    // without any shows a note rather than a blank space.
    const categories = listOf<QuanCategory>(circle.list);
    return (
      <ScrollView key={circle.quanID}>
        {categories.map((category) => (
          <SettingRow key={category.id} text={category.name} onPress={() => this.open(circle, category)} />
        ))}
        {!categories.length && <Text style={styles.empty}>暂无数据</Text>}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  title: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  titleText: { flexShrink: 1, fontSize: 18, color: 'white' },
  types: {
    padding: 15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 14,
    backgroundColor: colors.page,
  },
  heading: { flexGrow: 1, fontSize: 15, color: colors.text },
  type: { fontSize: 20, fontWeight: 'bold' },
  options: { flexDirection: 'row', gap: 14 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  optionText: { fontSize: 15, color: colors.text },
  empty: { padding: 60, fontSize: 14, textAlign: 'center', color: colors.faintText },
});
