/*
 * Lists data series under dropdown filters and collects some of them for comparison. One
 * navigation request brings both the menus and the user's comparison entries; until it has
 * arrived, placeholder menus stand in and no series are listed. A choice in a menu updates the
 * filter, which goes to the list as its query. Adding a series is saved on the server first and
 * then joins the collection, whose size shows on the badge in the title bar. The collection is
 * handed to the comparison screen as it is, which is why this screen draws itself again on focus.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/components/badge/Badge';
import { DropdownMenu } from '@/components/filters/DropdownMenu';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { labelledOf, listOf } from '@/services/http/paging';
import { changeInWords } from '@/services/values/changeTexts';
import { timeColor } from '@/services/values/timeColors';
import type { ScreenProps } from '@/base/navigationTypes';

import { type DataModelRow, type FilterMenu, holds, type ModelNavigation, type PkItem } from './dataModel';

type State = {
  /** Nothing until it has arrived. */
  menuData: FilterMenu[] | null;
  /** The comparison screen removes entries from this very list. */
  pkList: PkItem[];
  /**
   * Keyed by the name of a menu, with the id of its chosen value; menus not yet touched have no
   * entry.
   */
  filter: Record<string, FilterMenu['values'][number]['id']>;
};

/**
 * One value for each menu, so the bar has its labels before the reply. Choices made in these
 * placeholders are ignored, as the state holds no menus yet.
 */
const WAITING: FilterMenu[] = ['品种筛选', '地区筛选'].map((text) => ({ values: [{ text, id: 0 }] }));
const BLUE = '#4971B2';

/** The menus of a reply that have something to choose. */
const menusOf = (reply: unknown): FilterMenu[] =>
  listOf<FilterMenu>(reply)
    .map((menu) => ({ ...menu, values: labelledOf<FilterMenu['values'][number]>(menu.values) }))
    .filter(({ values }) => values.length);

/** All data series under filters; any of them opens its chart or joins the comparison. */
export default class DataModelPage extends BasePage<ScreenProps, State> {
  state: State = { menuData: null, pkList: [], filter: {} };

  protected screenDidMount(): void {
    this.queryNavigation();
  }

  /**
   * Entries removed on the comparison screen vanish from the array without a state update here, so
   * the badge would keep the old count if nothing forced a new drawing.
   */
  protected componentDidFocus(): void {
    this.forceUpdate();
  }

  /**
   * Another user has other comparison entries, so these are fetched again; the callback runs once
   * the new state is in place.
   */
  protected userDidChange(shown: () => void): void {
    this.queryNavigation(shown);
  }

  private queryNavigation(shown?: () => void): void {
    this.requests.load<ModelNavigation>('treasure/navigation.do', null, (reply) => {
      // Menus that have arrived once are kept, even an empty list of them, since only null counts
      // as missing. A later reply therefore renews the comparison entries alone and cannot shift
      // the menus under the filters already chosen.
      const menuData = this.state.menuData ?? menusOf(reply?.variety);
      this.setState({ menuData, pkList: listOf<PkItem>(reply?.pk) }, shown);
    });
  }

  private saveDataType({ productID }: DataModelRow): void {
    // The check runs against the state at the time of the reply: two quick presses on the same
    // series send two requests, and the second reply finds the entry present and changes nothing.
    // What is added is the entry from the server, not the row that was pressed.
    this.requests.send<PkItem>('treasure/saveDataType.do', { productID }, (item) =>
      this.setState(({ pkList }) => ({ pkList: holds(pkList, item.productID) ? pkList : [...pkList, item] })),
    );
  }

  private readonly turnToPKList = (): void => {
    const { pkList } = this.state;
    // Hands over the array itself and not a copy, so that deletions made over there reach this
    // screen.
    if (pkList.length) this.navigateWithHorizontal('DataCompareListPage', { data: pkList });
    else AlertUtils.alertWithMsg('请先添加要PK的品种！');
  };

  /**
   * Takes positions, not ids: choose(1, 2) looks up the third value of the second menu and stores
   * its id under that menu's name. This works because the dropdown is given the same array that is
   * searched here. A menu without a name is passed over, as it has no key to filter by.
   */
  private readonly choose = (menu: number, value: number): void => {
    const { name, values } = this.state.menuData?.[menu] ?? {};
    if (name && values) this.setState(({ filter }) => ({ filter: { ...filter, [name]: values[value].id } }));
  };

  render(): ReactNode {
    const { menuData, filter } = this.state;
    // The changed key builds the dropdown anew when the real menus arrive, so nothing it remembers
    // of the placeholders carries over. The list is mounted only then, inside the same dropdown.
    return (
      <ScreenFrame screen={this} bar={{ title: '数据模型', rightItemView: this.rightItemView() }}>
        <DropdownMenu
          key={menuData ? 'menus' : 'waiting'}
          data={menuData ?? WAITING}
          bgColor="#f5f5f5"
          tintColor="#454545"
          selectItemColor="red"
          handler={this.choose}
        >
          {menuData && (
            <QueryList<DataModelRow>
              action="treasure/queryData.do"
              isWhole
              query={{ filter }}
              renderItem={this.renderRow}
              separatorMarginLeft={0}
            />
          )}
        </DropdownMenu>
      </ScreenFrame>
    );
  }

  /**
   * Stays pressable with an empty collection, in which case the press leads to a hint and not to
   * another screen.
   */
  private rightItemView(): ReactNode {
    return (
      <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="PK" hitSlop={8} style={styles.compare} onPress={this.turnToPKList}>
        <Text style={styles.compareText}> PK </Text>
        <Badge count={this.state.pkList.length} style={styles.badge} />
      </ZVTouchableOpacity>
    );
  }

  /**
   * Two touch areas lie inside each other: the row opens the chart of its series, while the inner
   * one adds it to the comparison and takes the press for itself. The inner one is left out for a
   * series already collected. A missing price leaves just the text of the change.
   */
  private readonly renderRow = (row: DataModelRow): ReactNode => (
    <ZVTouchableOpacity
      testID="data-model"
      activeOpacity={0.7}
      style={styles.row}
      onPress={() => this.navigateWithHorizontal('DataChartPage', { pids: row.productID })}
    >
      <View style={styles.line}>
        <Text style={[styles.text, styles.name]}>{row.mainName}</Text>
        {!holds(this.state.pkList, row.productID) && (
          <ZVTouchableOpacity accessibilityRole="button" activeOpacity={1} hitSlop={10} onPress={() => this.saveDataType(row)}>
            <Text style={styles.add}>+PK</Text>
          </ZVTouchableOpacity>
        )}
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>{`${row.lastPrice ?? ''}${changeInWords(row.lastUAD)}`}</Text>
        <Text style={[styles.time, timeColor(row.updateTime)]}>{row.updateTime}</Text>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  compare: { paddingVertical: 8, paddingRight: 12 },
  compareText: { fontSize: 14, color: 'white' },
  badge: { position: 'absolute', top: 0, right: 0 },
  row: { gap: 6, padding: 10, backgroundColor: 'white' },
  line: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, fontSize: 15, color: '#454545' },
  name: { color: BLUE },
  add: { fontSize: 15, color: BLUE },
  time: { fontSize: 15, color: '#454545' },
});
