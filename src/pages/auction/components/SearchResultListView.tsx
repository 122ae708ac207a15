/*
 * Shows a paged list of listings under drop-down menus that filter it. The menus are loaded first,
 * and until they arrive the cover stands without a list. A choice in a menu produces a new filter
 * in the state, and from there it reaches the list as part of its query. Rows get the ids of
 * listings already read, which are refreshed when LISTING_READ is sent.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AuctionDropdownMenu } from '@/components/filters/AuctionDropdownMenu';
import type { Pair } from '@/components/filters/entries';
import { panelHeight } from '@/components/filters/panelHeight';
import { QueryList } from '@/components/list/QueryList';
import { ListingRow } from '@/components/lots/ListingRow';
import { RequestCover } from '@/components/screen/RequestCover';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { listOf } from '@/services/http/paging';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';
import type { ListingOpener } from '@/services/lots/openListing';
import { afterTransitions } from '@/base/afterTransitions';
import { events, LISTING_READ } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { EVERYTHING, EVERYTHING_FOUND, type ListingFilter, type ListingFilterColumn, withChoice } from '../sections';

type Props = ScreenProps & {
  /** The section. */
  type: string;
  /** What the menus are asked for by, when it isn't the section. */
  menusOf?: string;
  /** Leaves all listings of the section when it is missing. */
  keyword?: string;
  /**
   * Falls back to 50 rows when it isn't given.
   */
  pageSize?: number;
  opener?: ListingOpener;
};

type State = TabModuleState & {
  /** The list comes with its menus. */
  menus: readonly ListingFilterColumn[] | null;
  /**
   * Replaced as a whole by withChoice and spread into the list's query.
   */
  filter: ListingFilter;
};

/** The listings of one section, or those of them that hold a search text, under menus that narrow them down. */
export class SearchResultListView extends TabModuleBase<Props, State> {
  protected readonly moduleName = 'SearchResultListView';

  /**
   * Tests for undefined and not for emptiness, so an empty keyword still counts as a search and
   * starts from EVERYTHING_FOUND. This runs once; a keyword that changes later reaches the query
   * but doesn't reset the filter.
   */
  state: State = { menus: null, filter: this.props.keyword === undefined ? EVERYTHING : EVERYTHING_FOUND };

  protected moduleDidMount(): void {
    // A listing opened from here sends this event after storing its mark, so the ids are read
    // again while the list is still mounted.
    this.own(events.on(LISTING_READ, () => this.updateReadIds()));
    afterTransitions(() => this.loadMenus());
  }

  private loadMenus(): void {
    // The default refers to type, which works because type is taken out first in the same pattern.
    const { type, menusOf = type } = this.props;
    // Columns without values are dropped before they are stored, so no menu opens empty. The
    // stored array is also the one that menu positions refer to, so filtering later, during
    // render, would shift them.
    this.requests.loadList<ListingFilterColumn>('disposalNew/getDisFilterNav2.do', { type: menusOf }, (menus) =>
      this.setState({ menus: menus.filter(({ values }) => listOf(values).length > 0) }),
    );
  }

  /**
   * The column is a position in the menus of the state, which renderList passes on in the same
   * order. The non-null assertion holds because the menus are drawn after they have been loaded.
   */
  private readonly menuItemSelected = (column: number, pair: Pair): void =>
    this.setState(({ menus, filter }) => ({ filter: withChoice(filter, menus![column], pair) }));

  private renderList(menus: readonly ListingFilterColumn[]): ReactNode {
    // The filter is spread last into the query, so a key it shares with keyword, pageSize or type
    // takes the filter's value.
    const { type, keyword, pageSize = 50, opener } = this.props;
    const { ids, filter } = this.state;
    return (
      <AuctionDropdownMenu
        data={menus.map(({ name, values }) => ({ placeholder: name, values }))}
        handler={this.menuItemSelected}
        bgColor="white"
        tintColor="black"
        openColor={globals.__NAV_BAR_BG_COLOR__}
        iconSize={9}
        selectItemColor="red"
        maxHeight={panelHeight()}
      >
        <QueryList<DisposalLotSummary>
          action="disposalNew/getDisAndSales.do"
          query={{ keyword, pageSize, type, ...filter }}
          separatorView={() => null}
          renderItem={(row) => (
            <ListingRow row={row} ids={ids} keyword={keyword} opener={opener} style={styles.listing} />
          )}
        />
      </AuctionDropdownMenu>
    );
  }

  /**
   * An empty array of menus is truthy, so a section without filters still gets its list; null
   * alone holds it back.
   */
  render(): ReactNode {
    const { menus } = this.state;
    return (
      <RequestCover requests={this.requests} style={styles.page}>
        {menus && this.renderList(menus)}
      </RequestCover>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F5F5F5' },
  listing: { marginTop: 10, marginHorizontal: 5 },
});
