/*
 * Lists the goods of one sub-channel under filters that the server defines. The filters are loaded
 * once the page transition is over; until then a menu with two waiting labels is shown, which
 * cannot be opened, and no list. The reply sets the menu and the starting filter together, so the
 * first query is already complete. After that each choice replaces one field of the filter, which
 * is passed on to the list as its query.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AuctionDropdownMenu } from '@/components/filters/AuctionDropdownMenu';
import { FIRST, NONE, type Pair } from '@/components/filters/entries';
import { panelHeight } from '@/components/filters/panelHeight';
import { QueryList } from '@/components/list/QueryList';
import { ResourceItemView } from '@/components/market/ResourceItemView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import type { ScreenProps } from '@/base/navigationTypes';

import { choiceValue, type MenuColumn, menuOf, placeOfKind, type SupplyRow } from './subChannel';

type Params = {
  /** The sub-channel. */
  id?: number | string;
  title?: string;
  /** Stands for the title in links of the server. */
  pName?: string;
  keyword?: string;
};

type State = {
  /** Null until the server has told its filters. */
  menu: MenuColumn[] | null;
  /**
   * Holds the fields of the query by name. It begins with vid alone and gains one for each column
   * chosen from.
   */
  filter: Record<string, unknown>;
};

const WAITING: MenuColumn[] = [
  { name: 'category', values: [{ text: '地区筛选' }] },
  { name: 'channel', values: [{ text: '行业筛选' }] },
];
/** The place of the filter that starts on the sub-channel. */
const KINDS = 1;

/** The goods on offer in one sub-channel. */
export default class ResourceListPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);

  state: State = { menu: null, filter: { vid: this.params.id } };

  protected screenDidMount(): void {
    afterTransitions(() => this.loadMenu());
  }

  /**
   * If the sub-channel is found at place 2 of the second column, the filter starts with the value
   * of entry 2 under that column's name. At -1 chosen is null, its spread adds nothing, and vid
   * alone decides.
   */
  private loadMenu(): void {
    if (this.requests.isClosed) return;
    this.requests.load('business/getType.do', { vid: this.params.id }, (columns) => {
      const menu = menuOf(columns);
      const place = this.placeIn(menu);
      const chosen = place < 0 ? null : this.filterFor(menu[KINDS], [place, NONE]);
      this.setState({ menu, filter: { ...this.state.filter, ...chosen } });
    });
  }

  /**
   * Used for the starting filter and for the entry shown as chosen, so that the two agree.
   */
  private placeIn(menu: readonly MenuColumn[]): number {
    return placeOfKind(menu[KINDS], this.params.id);
  }

  /**
   * The column's name is the key, so a second choice in the same column replaces the first and the
   * other columns keep theirs.
   */
  private filterFor(column: MenuColumn, pair: Pair): Record<string, unknown> {
    return { [column.name]: choiceValue(column, pair) };
  }

  /**
   * Built on the last state, so quick choices in two columns are both kept. While the menu is null
   * the filter stays as it is.
   */
  private readonly choose = (column: number, pair: Pair): void =>
    this.setState(({ menu, filter }) => ({ filter: { ...filter, ...(menu && this.filterFor(menu[column], pair)) } }));

  private readonly renderRow = (row: SupplyRow): ReactNode => {
    // Used only for rows with a sellID; the others are drawn the same way but do not react to a
    // tap.
    const open = () =>
      this.navigateWithHorizontal('AuctionDetailPage', { id: row.sellID, type: 'sell', isFromResource: true });
    return (
      <ZVTouchableOpacity testID="goods-source" activeOpacity={0.9} style={styles.row} onPress={row.sellID ? open : undefined}>
        <ResourceItemView {...row} />
      </ZVTouchableOpacity>
    );
  };

  /**
   * A place of -1 is raised to 0, so the first entry is shown as chosen when the sub-channel is
   * not among the kinds. The list is mounted only with the loaded menu, since an earlier one would
   * query without the starting filter.
   */
  render(): ReactNode {
    const { title, pName, keyword } = this.params;
    const { menu, filter } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: title ?? pName }}>
        <AuctionDropdownMenu
          // The filters of the server stand on other entries than those that wait for them.
          key={menu ? 'loaded' : 'waiting'}
          data={menu ?? WAITING}
          chosen={menu ? [FIRST, [Math.max(0, this.placeIn(menu)), NONE]] : undefined}
          mayOpen={() => menu !== null}
          bgColor="white"
          tintColor="#333333"
          iconSize={16}
          maxHeight={panelHeight()}
          handler={this.choose}
        >
          {menu && (
            <QueryList<SupplyRow>
              action="business/querySell.do"
              hasOwnPageSize
              query={{ ...filter, keyword }}
              pick={(reply) => listOf(reply?.sell)}
              separatorMarginLeft={10}
              separatorMarginRight={10}
              renderItem={this.renderRow}
            />
          )}
        </AuctionDropdownMenu>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ row: { paddingBottom: 15 } });
