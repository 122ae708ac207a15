/*
 * Holds three pages behind a tab bar at the bottom and shows one at a time. Pressing a tab calls
 * `show`, and the home page can ask for another page by its title through `showNamed`. The state
 * keeps the current page and the pages made so far, so a page is built at its first visit and then
 * only hidden.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import PolicyReportIndexPage from './PolicyReportIndexPage';
import { TreasureHomePage } from './TreasureHomePage';

type State = { page: number; /** Pages are made when they are first shown, and kept. */ made: readonly number[] };

/**
 * The order matters: a title's index is its page number. Index 0 is the home page, and the others
 * pass `index - 1` as their `tabIndex`.
 */
const TITLES = ['数据宝', '政策法规', '市场报告'];

/** The data hub: figures, policies and reports on the markets. */
export default class TreasureIndexPage extends BasePage<ScreenProps, State> {
  state: State = { page: 0, made: [0] };

  /**
   * Works from the latest state, so quick presses in a row lose no page. From page 0 with `[0]`,
   * `show(2)` gives page 2 with `[0, 2]`; `show(0)` then changes only the page and leaves the list
   * as it was.
   */
  private readonly show = (page: number): void =>
    this.setState(({ made }) => ({ page, made: made.includes(page) ? made : [...made, page] }));

  /**
   * `indexOf` gives -1 for a title that is no tab, and 0 is the home page that makes this call.
   * Neither changes anything.
   */
  private readonly showNamed = (title: string): void => {
    const page = TITLES.indexOf(title);
    if (page > 0) this.show(page);
  };

  render(): ReactNode {
    const { navigation } = this.props;
    const { page, made } = this.state;
    return (
      <View style={styles.fill}>
        {TITLES.map(
          (title, index) =>
            made.includes(index) && (
              <View key={title} style={index === page ? styles.fill : styles.hidden}>
                {index ? (
                  <PolicyReportIndexPage navigation={navigation} tabIndex={index - 1} title={title} />
                ) : (
                  <TreasureHomePage navigation={navigation} newsHeaderMoreCallback={this.showNamed} />
                )}
              </View>
            ),
        )}
        <View role="tablist" style={[styles.bar, { minHeight: globals.__SYS_TAB_BAR_HEIGHT__ }]}>
          {TITLES.map((title, index) => (
            <ZVTouchableOpacity
              key={title}
              role="tab"
              aria-selected={index === page}
              activeOpacity={1}
              style={styles.tab}
              onPress={() => this.show(index)}
            >
              <Text style={{ fontSize: 14, color: index === page ? globals.__NAV_BAR_BG_COLOR__ : 'gray' }}>{title}</Text>
            </ZVTouchableOpacity>
          ))}
        </View>
      </View>
    );
  }
}

/**
 * `display: 'none'` takes a page out of the layout but leaves it mounted, so its state is still
 * there when its tab is pressed again.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: 'white' },
  hidden: { display: 'none' },
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#d8d8d8' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
