import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FilterEntry, findPosByCity, FIRST, type Pair } from '@/components/filters/entries';
import type { MenuQuery } from '@/components/filters/SearchMenuBase';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { NewsList, type NewsListKind, type SearchNews } from '@/components/newsList/NewsList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { groupsOf } from '@/services/http/paging';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type AlloyPrice, AlloyPriceRowView } from './components/AlloyPriceRowView';

type State = {
  /** The provinces with their cities; nothing until they have come. */
  menuData: FilterEntry[] | null;
};

const GRADES = ['P91', 'H13', '42CrMo', 'Ni2'];
/** The entry of that section's menu which looks at the whole country. */
const WHOLE_COUNTRY = 301;

/** Prices of alloy scrap by region and grade. */
export default class SteelScrapAlloyListPage extends BasePage<ScreenProps, State> {
  state: State = { menuData: null };

  private readonly params = getParams(this);

  protected screenDidMount(): void {
    this.requests.load('index/queryDuvavavYardFiter.do', null, (menu) =>
      this.setState({ menuData: groupsOf<FilterEntry>(menu) }),
    );
  }

  private placeIn(menu: FilterEntry[]): Pair {
    const { id, pid, subscription } = this.params;
    return id === WHOLE_COUNTRY && pid === SCRAP_STEEL ? FIRST : findPosByCity(menu, subscription);
  }

  private readonly renderSearch = (search: SearchNews, list: ReactNode): ReactNode => {
    const menuData = this.state.menuData!;
    return (
      <SearchMenuBar
        placeholder="请输入关键词搜索"
        menuData={menuData}
        checkIndexArr={this.placeIn(menuData)}
        containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
        reloadAction={({ left, right, keyword }: MenuQuery<FilterEntry | object>) =>
          search({ title: keyword, province: (left as FilterEntry)?.text, city: right?.text })
        }
      >
        <View style={styles.grades}>
          {GRADES.map((title) => (
            <ZVTouchableOpacity
              key={title}
              accessibilityRole="button"
              style={styles.grade}
              onPress={() => search({ title })}
            >
              <Text style={{ fontSize: 16, color: globals.__NAV_BAR_BG_COLOR__ }}>{title}</Text>
            </ZVTouchableOpacity>
          ))}
        </View>
        {list}
      </SearchMenuBar>
    );
  };

  private readonly kind: NewsListKind<AlloyPrice> = {
    action: 'index/queryAlloyData.do',
    style: styles.list,
    separatorView: () => <View style={styles.gap} />,
    renderSearch: this.renderSearch,
    renderRow: (row) => (
      <AlloyPriceRowView data={row} onClick={(price) => openHistory(historyOf(price, ['diffName']))} />
    ),
  };

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.pName }}>
        {this.state.menuData && <NewsList screen={this} kind={this.kind} />}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  grades: { flexDirection: 'row', paddingBottom: 10 },
  grade: { flex: 1, alignItems: 'center', paddingVertical: 4 },
  list: { flex: 1, backgroundColor: '#F6F6F6' },
  gap: { height: 8, backgroundColor: '#F6F6F6' },
});
