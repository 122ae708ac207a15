import { createRef, type ReactNode } from 'react';

import { AuctionDropdownMenu, type DropdownMenuHandle } from '@/components/filters/AuctionDropdownMenu';
import type { Pair } from '@/components/filters/entries';
import { KeywordBar } from '@/components/filters/KeywordBar';
import { panelHeight } from '@/components/filters/panelHeight';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type OlderChoices, type OlderFilterColumn, withOlderChoice } from './olderLists';

type OlderListParams = { title?: string | null; type?: string | null; keyword?: string | null };

type State = {
  /** The list comes with its menus. */
  menus: readonly OlderFilterColumn[] | null;
  choices: OlderChoices;
  keyword: string;
  /** Counts the searches: one for the same keyword loads the rows again. */
  searches: number;
  ids?: ReadIds;
};

/** How one of the lists is loaded. */
export type OlderList = {
  title: string;
  menus: [action: string, fields: object];
  rows: [action: string, fields?: object];
  /** What the search screen calls the list; one without can't be searched again. */
  searchedAs?: string;
};

/** A list of the older disposal board under menus that narrow it down. The lists differ in their actions and rows. */
export abstract class OlderListPage<Row> extends BasePage<ScreenProps, State> {
  protected readonly params: OlderListParams = getParams(this);
  private readonly menu = createRef<DropdownMenuHandle>();

  state: State = { menus: null, choices: {}, keyword: String(this.params.keyword ?? ''), searches: 0 };

  protected abstract readonly list: OlderList;
  protected abstract renderRow(row: Row, ids?: ReadIds): ReactNode;
  /** Stands between the bar and the menus. */
  protected renderBanner(): ReactNode {
    return null;
  }

  protected screenDidMount(): void {
    afterTransitions(() => this.loadMenus());
  }

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  private loadMenus(): void {
    this.requests.loadList<OlderFilterColumn>(...this.list.menus, (menus) =>
      this.setState({ menus: menus.filter(({ values }) => listOf(values).length > 0) }),
    );
  }

  private readonly choose = (column: number, pair: Pair): void =>
    this.setState(({ menus, choices }) => ({ choices: withOlderChoice(choices, menus![column], pair) }));

  /** Another search begins without the choices of the last one. */
  private readonly searchCallback = (keyword = ''): void => {
    this.menu.current?.resetSelectIndex();
    this.setState(({ searches }) => ({ keyword, choices: {}, searches: searches + 1 }));
  };

  private readonly toSearch = (): void => {
    const { title, searchedAs } = this.list;
    this.navigateWithoutAnimation('AuctionSearchPage', { type: searchedAs, typeName: title, callback: this.searchCallback });
  };

  private renderList(menus: readonly OlderFilterColumn[]): ReactNode {
    const { choices, keyword, searches, ids } = this.state;
    const { rows, searchedAs } = this.list;
    const [action, fields] = rows;
    return (
      <AuctionDropdownMenu
        ref={this.menu}
        data={menus}
        handler={this.choose}
        bgColor="#F5F5F5"
        tintColor="#454545"
        selectItemColor="red"
        maxHeight={panelHeight()}
      >
        {!!searchedAs && !!keyword && <KeywordBar keyword={keyword} onClose={() => this.searchCallback()} />}
        <QueryList<Row>
          action={action}
          hasOwnPageSize
          query={{ ...fields, ...choices, keyword }}
          choices={searches}
          separatorMarginLeft={10}
          renderItem={(row) => this.renderRow(row, ids)}
        />
      </AuctionDropdownMenu>
    );
  }

  render(): ReactNode {
    const { menus } = this.state;
    const { title, searchedAs } = this.list;
    const bar = {
      title,
      barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__,
      ...(searchedAs && { rightItemTitle: '搜索', rightItemFunc: this.toSearch }),
    };
    return (
      <ScreenFrame screen={this} bar={bar} header={this.renderBanner()}>
        {menus && this.renderList(menus)}
      </ScreenFrame>
    );
  }
}
