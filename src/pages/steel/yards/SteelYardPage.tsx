/*
 * Loads a filter menu first, then draws a search bar with the list inside it once that menu has
 * entries. Each query that the bar reports becomes the selection in the state, and SelectionList
 * reacts to it by asking for rows through fetch, whose fields join the selection to the ids and
 * the user's position. The id decides, by way of yardSource, which action is asked, while the pid
 * decides how a row looks and which detail page it opens. The page stands alone with its own bar
 * or, with isHidden, inside another screen.
 */
import { createRef, type ReactNode } from 'react';

import { AdStrip } from '@/components/ads/AdStrip';
import { ScrapBaseRowView } from '@/components/company/ScrapBaseRowView';
import { CallSheet, type CallSheetHandle } from '@/components/dialogs/CallSheet';
import { findPosByCity } from '@/components/filters/entries';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import type { ListHandle } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { RequestCover } from '@/components/screen/RequestCover';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { groupsOf, labelledOf } from '@/services/http/paging';
import { asMember } from '@/services/market/callCompany';
import { BUILDING_STEEL, IRON_ORE } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { Contact } from '../bases/base';
import { SelectionList } from './components/SelectionList';
import { YardItemView } from './components/YardItemView';
import { yardSource } from './yardSource';
import { joinItem, type Menu, openBase, type Selection, selectionOf, type YardParams, type YardRow } from './yard';

type Props = ScreenProps & {
  /** Leaves out the bar, for a list among the tabs of another screen. */
  isHidden?: boolean;
  /** Takes the place of the id that the screen was opened with. */
  sid?: number;
};

type State = {
  menu: Menu;
  selection: Selection | null;
  ad?: AdRecord;
};

type YardPage = { list?: YardRow[] | null; adMobile?: AdRecord | null };

const SCRAP_BASES = 9;
const AD_HEIGHT = 120 / 750;

/** The bases, yards or factories of a section near the user. */
export default class SteelYardPage extends BasePage<Props, State> {
  /**
   * While selection is null the list asks for nothing; the bar's first report through reloadAction
   * sets it going.
   */
  state: State = { menu: [], selection: null };

  private readonly params: YardParams = getParams(this);
  /**
   * Field initialisers run from top to bottom, so params has to stand above this line, and id
   * above fetch, which picks its action from it once for the life of the page. A missing id
   * becomes NaN, for which yardSource gives its fallback action.
   */
  private readonly id = this.props.sid ?? Number(this.params.id);
  private readonly pid = Number(this.params.pid);
  private readonly list = createRef<ListHandle<YardRow>>();
  private readonly callSheet = createRef<CallSheetHandle>();

  protected screenDidMount(): void {
    this.requests.load(
      'index/queryDuvavavYardFiter.do',
      { pid: this.params.pid, id: this.id },
      (menu) => this.setState({ menu: groupsOf<Menu[number]>(menu) }),
      { accepts: (menu) => labelledOf(menu).length > 0 },
    );
  }

  private readonly fields = () => ({
    pid: this.params.pid,
    id: this.id,
    ...this.state.selection,
    lng: globals.longitude ?? undefined,
    lat: globals.latitude ?? undefined,
    attrID: yardSource(this.id).attrID,
  });

  /**
   * Replies come in two shapes: a bare array of rows, or an object with the rows in list and
   * perhaps an advert. A reply without an advert leaves the present one standing; a new query in
   * reloadAction is what clears it.
   */
  private readonly takePage = (reply: YardRow[] | YardPage) => {
    if (Array.isArray(reply)) return reply;
    if (reply.adMobile) this.setState({ ad: reply.adMobile });
    return reply.list;
  };
  private readonly fetch = this.requests.pages(yardSource(this.id).action, this.fields, this.takePage);

  /**
   * Contacts with an empty or absent tel are dropped before the sheet gets them. The ref is read
   * inside the callback, so it is looked up at the moment of the call.
   */
  private readonly callPhone = (all: Contact[]): void =>
    asMember(IRON_ORE, () => this.callSheet.current?.call(all.filter(({ tel }) => tel)));

  private readonly createRow = (row: YardRow, index: number): ReactNode => {
    const isOre = this.pid === IRON_ORE;
    const showPrice = this.pid !== BUILDING_STEEL;
    // Travels with the navigation params to the detail page, which may call it much later; hence
    // the list is looked up through the ref then and not now.
    const refresh = () => this.list.current?.refresh();
    return (
      <ZVTouchableOpacity
        testID="scrap-base"
        activeOpacity={0.7}
        onPress={() => openBase(this, isOre, { row, index, pid: this.params.pid, refresh })}
      >
        {isOre ? (
          <YardItemView {...row} showPrice={showPrice} onCall={this.callPhone} />
        ) : (
          <ScrapBaseRowView {...row} showPrice={showPrice} />
        )}
      </ZVTouchableOpacity>
    );
  };

  private createContent(): ReactNode {
    const { menu, selection, ad } = this.state;
    // The starting position is searched for in the menu by findPosByCity, so the bar must not be
    // mounted before the menu is there.
    if (!menu.length) return null;
    return (
      <SearchMenuBar
        containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
        menuData={menu}
        checkIndexArr={findPosByCity(menu, this.params.subscription)}
        placeholder={this.id === SCRAP_BASES ? '请输入基地名称' : '请输入公司名称'}
        reloadAction={(query) => this.setState({ selection: selectionOf(query), ad: undefined })}
      >
        <SelectionList<YardRow>
          ref={this.list}
          selection={selection}
          headerView={() => <AdStrip screen={this} ad={ad} heightToWidth={AD_HEIGHT} />}
          onFetch={this.fetch}
          renderItem={this.createRow}
        />
      </SearchMenuBar>
    );
  }

  render(): ReactNode {
    // Without a ScreenFrame there is no overlay to hold the call sheet, so it is mounted beside
    // the content. Either branch has to mount it, or callPhone finds an empty ref and does
    // nothing.
    if (this.props.isHidden) {
      return (
        <RequestCover requests={this.requests}>
          {this.createContent()}
          <CallSheet ref={this.callSheet} />
        </RequestCover>
      );
    }
    const bar = { title: this.params.pName ?? '', ...joinItem(this, this.id) };
    return (
      <ScreenFrame screen={this} bar={bar} overlay={<CallSheet ref={this.callSheet} />}>
        {this.createContent()}
      </ScreenFrame>
    );
  }
}
