/*
 * Shows the quotes of one area as a pager of varieties, with a title that opens a menu of areas.
 * Choosing an area changes the title at once and sends a request; the answer brings new tables,
 * while a failure puts the title back. For this the area in the title lives in the state and the
 * area of the last answer in `shownArea`. The areas on the menu come with the same answers, so
 * there are none before the first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { MarketFilterPanel } from '@/components/quote/MarketFilterPanel';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ChannelPager } from '@/components/tabs/ChannelPager';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { labelledOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { FysQuoteTableView, type Variety } from './FysQuoteTableView';

/** The answer of "index/fysQuoteNav.do": all areas, and what is quoted in the one that was asked for. */
export type AreaNavigation = {
  areas?: { values?: { text: string }[] | null } | null;
  variety?: Variety[] | null;
};

type State = {
  area: string;
  areas: string[];
  /** Nothing until the server has answered. */
  varieties: Variety[] | null;
  /** Rises with each answer, whose tables are all new. */
  edition: number;
  menuIsOpen: boolean;
};

/** What non-ferrous scrap costs in one area, with a table for each variety. */
export default class FysCityPage extends BasePage<ScreenProps, State> {
  /**
   * Must stand before `shownArea`: fields are initialised in order, and that one reads this state.
   */
  state: State = { area: getParams(this).pName ?? '', areas: [], varieties: null, edition: 0, menuIsOpen: false };

  /** The area whose prices are in sight. */
  private shownArea = this.state.area;

  protected screenDidMount(): void {
    this.load(this.state.area);
  }

  private load(area: string): void {
    this.requests.load<AreaNavigation>(
      'index/fysQuoteNav.do',
      { area },
      ({ areas, variety }) => {
        // Moves on only when an answer is accepted. With A in sight and B chosen, a failure still
        // finds A here and the title returns to it.
        this.shownArea = area;
        this.setState(({ edition }) => ({
          areas: labelledOf<{ text: string }>(areas?.values).map(({ text }) => text),
          varieties: labelledOf(variety),
          edition: edition + 1,
        }));
      },
      {
        // An empty array passes, as an area may have nothing quoted. `keepsContent` is settled
        // when the request starts: false for the first load, true once varieties have been stored.
        accepts: (reply) => Array.isArray(reply?.variety),
        keepsContent: this.state.varieties !== null,
        // The title never names another area than the prices below it.
        failed: (error) => {
          tellConnectionLost(error);
          this.setState({ area: this.shownArea });
        },
      },
    );
  }

  /**
   * Written as an arrow field so that `this` holds when the title calls it; the updater form makes
   * quick taps build on one another.
   */
  private readonly toggleMenu = (): void => this.setState(({ menuIsOpen }) => ({ menuIsOpen: !menuIsOpen }));
  private readonly closeMenu = (): void => this.setState({ menuIsOpen: false });

  /**
   * Closes the menu without waiting for the answer; the old tables may stand under the new title
   * until it comes.
   */
  private readonly chooseArea = (area: string): void => {
    this.setState({ area, menuIsOpen: false });
    this.load(area);
  };

  private createTitle(): ReactNode {
    const { area, menuIsOpen } = this.state;
    return (
      <ZVTouchableOpacity
        testID="area-title"
        accessibilityRole="button"
        aria-expanded={menuIsOpen}
        activeOpacity={1}
        style={[styles.title, { minWidth: globals.__ScreenWidth__ / 2 }]}
        onPress={this.toggleMenu}
      >
        <Text numberOfLines={1} style={styles.area}>
          {area}
        </Text>
        <Icon name={menuIsOpen ? 'chevron-up' : 'chevron-down'} size={12} color="white" />
      </ZVTouchableOpacity>
    );
  }

  /**
   * While the menu is closed or no areas are known, the panel gets undefined instead of an empty
   * list. The layer begins below the navigation bar, which leaves the title free to close the menu
   * again.
   */
  private createMenu(): ReactNode {
    const { area, areas, menuIsOpen } = this.state;
    return (
      <View style={[styles.menu, { top: globals.__SYS_NAV_BAR_HEIGHT__ }]}>
        <MarketFilterPanel
          values={menuIsOpen && areas.length > 0 ? areas : undefined}
          chosen={area}
          onChoose={this.chooseArea}
          onClose={this.closeMenu}
        />
      </View>
    );
  }

  render(): ReactNode {
    const { varieties, edition } = this.state;
    // The edition as key mounts the pager anew after an answer, so no page or table state of the
    // former area carries over. Null varieties become an empty pager.
    return (
      <ScreenFrame screen={this} bar={{ titleView: this.createTitle() }} overlay={this.createMenu()}>
        <ChannelPager key={edition} channels={varieties ?? []}>
          {(variety) => <FysQuoteTableView navigation={this.props.navigation} data={variety} />}
        </ChannelPager>
      </ScreenFrame>
    );
  }
}

/**
 * The menu's layer covers the page even when closed; `box-none` lets touches through to the tables
 * wherever no child takes them.
 */
const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', gap: 6, alignItems: 'center', justifyContent: 'center' },
  area: { flexShrink: 1, fontSize: 18, color: 'white' },
  menu: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden', pointerEvents: 'box-none' },
});
