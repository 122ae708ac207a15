/*
 * Lists the notices that fit the user's subscriptions and lays the subscriptions themselves over
 * that list while they are managed. A choice in the menus goes into `choices`, which is part of
 * the list's query. The subscriptions are fetched when the user first asks to manage them, and the
 * layer appears only with the reply. After a deletion, or a change noticed on return, both the
 * subscriptions and the list are loaded again.
 */
import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AuctionDropdownMenu } from '@/components/filters/AuctionDropdownMenu';
import type { Pair } from '@/components/filters/entries';
import { panelHeight } from '@/components/filters/panelHeight';
import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { OldDisposalRowView } from '@/components/lots/OldDisposalRowView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { groupsOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import type { OldDisposalRow } from '@/services/lots/oldDisposalRow';
import { ReloadFlag } from '@/services/state/ReloadFlag';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ChoiceColumn, ChoiceEntry } from './choices';
import { askToDelete, type CorpDisposalSubscription } from './olderSubscription';
import { AddSubscriptionRow, OlderSubscriptionRow } from './OlderSubscriptionRow';

type Params = { title?: string; /** One subscription, whose notices alone are listed. */ id?: string | number };

type State = {
  /**
   * Null until the menus have arrived. The list is a child of the menu component, so it isn't
   * drawn before then either.
   */
  menus: ChoiceColumn[] | null;
  /** The chosen text of each menu, by the menu's name. */
  choices: Record<string, string>;
  /**
   * Null until they are first fetched, and again after a change of user; `toManage` takes null as
   * the sign to fetch.
   */
  subscriptions: CorpDisposalSubscription[] | null;
  /**
   * True only while `subscriptions` is set: the two are filled together and cleared together.
   */
  isManaging: boolean;
  ids: ReadIds;
};

/** The notices of the older board that fit the user's subscriptions, and these themselves. */
export default class MySubscribePage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  private readonly list = createRef<ListHandle<OldDisposalRow>>();
  private readonly changed = new ReloadFlag('auctionSubscribeDidUpdateData');

  state: State = { menus: null, choices: {}, subscriptions: null, isManaging: false, ids: [] };

  protected screenDidMount(): void {
    this.requests.loadList<ChoiceColumn>('disposal/queryDisposaltype.do', null, (menus) =>
      this.setState({ menus: menus.map((menu) => ({ ...menu, values: groupsOf<ChoiceEntry>(menu.values) })) }),
    );
  }

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
    // The flag is asked only while the layer is shown; otherwise the short circuit leaves it
    // untouched.
    if (this.state.isManaging && this.changed.take()) this.reload();
  }

  /** The list loads again by itself. */
  protected userDidChange(shown: () => void): void {
    // Another user must not see the former one's subscriptions, so they are dropped and the layer
    // is closed before `shown` runs.
    if (this.userWatch.isForSameUser()) shown();
    else this.setState({ subscriptions: null, isManaging: false }, shown);
  }

  /**
   * The list's ref is empty as long as the menus are missing, hence the optional call.
   */
  private readonly reload = (): void => {
    this.queryCorpDisposal();
    this.list.current?.refresh();
  };

  private queryCorpDisposal(): void {
    // Turning `isManaging` on here opens the layer at the first press of 管理 and leaves it open
    // after a `reload`.
    const show = (subscriptions: CorpDisposalSubscription[]) => this.setState({ subscriptions, isManaging: true });
    this.requests.loadList('disposal/queryCorpDisposal.do', null, show, { keepsContent: true });
  }

  private readonly toManage = (): void => {
    if (this.state.subscriptions) this.setState(({ isManaging }) => ({ isManaging: !isManaging }));
    else this.queryCorpDisposal();
  };

  /**
   * Returns the value from before the toggle: true means that going back was used up by closing
   * the layer. As the subscriptions are present whenever the layer is open, `toManage` toggles
   * here and never fetches.
   */
  protected ignoreBack(): boolean {
    const { isManaging } = this.state;
    if (isManaging) this.toManage();
    return isManaging;
  }

  /**
   * The left index picks an entry and the right one a value within it, where 0 stands for the left
   * entry itself. [2, 3] gives the text of `values[2].values[3]`, while [2, 0] gives that of
   * `values[2]`, as does a right index with nothing behind it. `menus` can't be null here, since
   * the menu component is drawn only when they are set.
   */
  private readonly menuItemSelected = (column: number, [left, right]: Pair): void => {
    const { name = '', values } = this.state.menus![column];
    const { text } = (right > 0 && values[left].values?.[right]) || values[left];
    this.setState(({ choices }) => ({ choices: { ...choices, [name]: text } }));
  };

  private renderSubscriptions(): ReactNode {
    return (
      <ScrollView style={styles.layer}>
        {this.state.subscriptions?.map((row) => (
          <OlderSubscriptionRow key={row.id} row={row} isEditable onDelete={() => askToDelete(this, row, this.reload)} />
        ))}
        <AddSubscriptionRow />
      </ScrollView>
    );
  }

  render(): ReactNode {
    // An `id` narrows the query to one subscription and takes the manage button away, so the layer
    // can't be opened on such a screen.
    const { title = '我的订阅', id } = this.params;
    const { menus, choices, isManaging, ids } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title,
          barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__,
          // `goBack` runs only if there was no layer to close.
          leftItemFunc: () => this.ignoreBack() || this.goBack(),
          ...(!id && { rightItemTitle: isManaging ? '完成' : '管理', rightItemFunc: this.toManage }),
        }}
      >
        {menus && (
          <AuctionDropdownMenu
            data={menus}
            handler={this.menuItemSelected}
            bgColor="white"
            tintColor="black"
            selectItemColor="red"
            maxHeight={panelHeight()}
          >
            <QueryList<OldDisposalRow>
              ref={this.list}
              action="disposal/queryMyDisposalNews.do"
              hasOwnPageSize
              query={{ ...choices, id }}
              separatorMarginLeft={10}
              renderItem={(row) => <OldDisposalRowView row={row} ids={ids} deadlineLabel="拍卖时间：" />}
            />
          </AuctionDropdownMenu>
        )}
        {isManaging && this.renderSubscriptions()}
      </ScreenFrame>
    );
  }
}

/**
 * The layer covers the list without unmounting it, so `reload` can still reach the list through
 * its ref.
 */
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, backgroundColor: 'white' } });
