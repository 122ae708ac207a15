import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { AuctionDropdownMenu, type DropdownMenuHandle } from '@/components/filters/AuctionDropdownMenu';
import type { Pair } from '@/components/filters/entries';
import { panelHeight } from '@/components/filters/panelHeight';
import { SearchField } from '@/components/filters/SearchField';
import { Icon } from '@/components/icons/Icon';
import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { ListingRow } from '@/components/lots/ListingRow';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isIphoneX } from '@/services/device/device';
import { groupsOf, listOf } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { storage } from '@/services/storage/storage';
import { __SYS_NOTIFICATION_SUBSCRIBE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ChoiceColumn, ChoiceEntry } from './choices';
import type { FeedPage } from './subscription';

type Filter = { text: string; value: ChoiceEntry['value'] | null };

type State = {
  menus: ChoiceColumn[];
  /** What is chosen in each menu: a subscription, and since when. */
  filters: readonly [subscription: Filter, time: Filter];
  /** As typed; the list is searched for it when it is next loaded from its beginning. */
  keyword: string | null;
  count: number | null;
  ids: ReadIds;
};

const ANY: Filter = { text: '全部', value: null };
const NO_SUBSCRIPTIONS: ChoiceColumn = { values: [{ text: '全部' }] };
const [SUBSCRIPTION, TIME] = [0, 1];
/** Where the menus are kept that the feed was last shown with. */
const STORED = 'navResulte';

/** The listings that fit the user's subscriptions. */
export default class BookingPage extends BasePage<ScreenProps, State> {
  private readonly dropdown = createRef<DropdownMenuHandle>();
  private readonly list = createRef<ListHandle<DisposalLotSummary>>();

  state: State = {
    menus: [NO_SUBSCRIPTIONS, { values: [{ text: '全部时间' }] }],
    filters: [ANY, { text: '时间', value: null }],
    keyword: null,
    count: null,
    ids: [],
  };

  protected screenDidMount(): void {
    this.queryNavigationData();
    this.own(events.on(__SYS_NOTIFICATION_SUBSCRIBE__, () => this.queryNavigationData()));
  }

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  /** What another user has subscribed to is gone, even if nothing else comes. */
  protected userDidChange(shown: () => void): void {
    const keepsContent = unasked.keepsContent();
    if (!keepsContent) this.setState({ count: null });
    this.queryNavigationData(() => {
      if (keepsContent) return;
      this.setState(({ menus }) => ({ menus: [NO_SUBSCRIPTIONS, menus[TIME]] }));
      this.chooseAny();
    });
    shown();
  }

  private queryNavigationData(failed?: () => void): void {
    this.requests.load(
      'disposalNew/subArticleNav.do',
      {},
      async (reply) => {
        const menus = listOf<ChoiceColumn>(reply).map((menu) => ({ ...menu, values: groupsOf<ChoiceEntry>(menu.values) }));
        if (menus.length < 2) return;
        this.setState({ menus });
        const text = JSON.stringify(reply);
        if ((await storage.getItem(STORED)) === text || this.requests.isClosed) return;
        void storage.setItem(STORED, text);
        this.chooseAny();
      },
      { background: true, failed },
    );
  }

  /** Shows what fits any subscription; the time stays as it was chosen. */
  private chooseAny(): void {
    this.dropdown.current?.closeImmediately();
    this.dropdown.current?.resetAllBut(TIME);
    this.setState(({ filters }) => ({ filters: [ANY, filters[TIME]] }), this.loadAnew);
  }

  private readonly loadAnew = (): void => {
    this.list.current?.scrollToTop(false);
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  private readonly toSearch = (): void => {
    Keyboard.dismiss();
    this.loadAnew();
  };

  private readonly menuItemSelected = (column: number, [left, right]: Pair): void => {
    const entry = this.state.menus[column].values[left];
    // The first of a group's choices stands for the group.
    const { text, value = null } = (right > 0 && entry.values?.[right]) || entry;
    this.setState(({ filters: [subscription, time] }) => ({
      filters: column === SUBSCRIPTION ? [{ text, value }, time] : [subscription, { text, value }],
    }));
  };

  private readonly take = (reply?: Partial<FeedPage> | null): unknown => {
    this.setState({ count: reply?.count ?? 0 });
    return reply?.data;
  };

  private renderFilter(column: number): ReactNode {
    return (
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.filter, column === SUBSCRIPTION && styles.subscription]}
        onPress={() => this.dropdown.current?.openOrClosePanel(column)}
      >
        <Text numberOfLines={1} style={styles.filterText}>
          {this.state.filters[column].text}
        </Text>
        <Icon name="chevron-down" size={10} color="#454545" />
      </ZVTouchableOpacity>
    );
  }

  private renderHeader(): ReactNode {
    const color = globals.__AUCTION_NAV_NAR_BG_COLOR__;
    return (
      <View style={styles.header}>
        {this.renderFilter(SUBSCRIPTION)}
        {this.renderFilter(TIME)}
        <Text testID="feed-count" style={[styles.count, { color }]}>
          <Text style={styles.bold}>{this.state.count}</Text>条
        </Text>
      </View>
    );
  }

  render(): ReactNode {
    const { menus, filters, keyword, ids } = this.state;
    const search = (
      <View style={[styles.search, { width: 0.8 * globals.__ScreenWidth__ }]}>
        <SearchField
          value={keyword ?? ''}
          placeholder="请输入项目关键词"
          color="#454545"
          placeholderColor="#999999"
          onChangeText={(text) => this.setState({ keyword: text })}
          onSubmit={this.toSearch}
        />
      </View>
    );
    return (
      <ScreenFrame
        screen={this}
        bar={{ titleView: search, wideTitle: true, barBGColor: 'transparent', backButtonColor: '#454545' }}
        header={this.renderHeader()}
        style={styles.page}
      >
        <AuctionDropdownMenu
          ref={this.dropdown}
          data={menus}
          showHeader={false}
          handler={this.menuItemSelected}
          selectItemColor="red"
          maxHeight={panelHeight()}
        >
          <View style={styles.list}>
            <QueryList<DisposalLotSummary, FeedPage>
              ref={this.list}
              action="disposalNew/getSubArticle.do"
              query={{ subscribeID: filters[SUBSCRIPTION].value, dateTime: filters[TIME].value }}
              surroundings={() => ({ keyword: this.state.keyword })}
              pick={this.take}
              separatorView={() => null}
              renderItem={(row) => <ListingRow row={row} ids={ids} style={styles.row} />}
            />
          </View>
          <View style={[styles.bar, isIphoneX() && styles.notch]}>
            <ZVTouchableOpacity
              accessibilityRole="button"
              style={styles.manage}
              onPress={() => this.navigateWithHorizontal('BookingChargerPage')}
            >
              <Text style={styles.manageText}>订阅管理</Text>
            </ZVTouchableOpacity>
          </View>
        </AuctionDropdownMenu>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#EFEFEF' },
  list: { flex: 1, backgroundColor: '#EFEFEF' },
  search: { height: 32, paddingLeft: 12, borderRadius: 16, backgroundColor: 'white' },
  header: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 14 },
  // Its name can be long; the time and the count stay whole beside it.
  subscription: { flexShrink: 1 },
  filter: { flexShrink: 0, minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 5 },
  filterText: { flexShrink: 1, fontSize: 15, color: '#454545' },
  count: { flexShrink: 0, marginLeft: 'auto', fontSize: 15 },
  bold: { fontSize: 15, fontWeight: 'bold' },
  row: { marginTop: 10, marginHorizontal: 10 },
  bar: { paddingHorizontal: 30, paddingVertical: 8, backgroundColor: 'white' },
  notch: { paddingBottom: 30 },
  manage: { minHeight: 42, alignItems: 'center', justifyContent: 'center', borderRadius: 21, backgroundColor: '#3675FC' },
  manageText: { fontSize: 16, fontWeight: '600', color: 'white' },
});
