import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { AuctionDropdownMenu, type DropdownMenuHandle } from '@/components/filters/AuctionDropdownMenu';
import type { FilterEntry, Pair } from '@/components/filters/entries';
import { panelHeight } from '@/components/filters/panelHeight';
import { SearchField } from '@/components/filters/SearchField';
import { Icon } from '@/components/icons/Icon';
import type { ListHandle } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { groupsOf } from '@/services/http/paging';
import type { ScreenProps } from '@/base/navigationTypes';

import { type CompanySummary, type RegionChoice, regionOf } from './company';

type State = RegionChoice & {
  menu: readonly FilterEntry[];
  /** As typed; the list is searched for it when it is next loaded from its beginning. */
  keyword: string;
};

/** Shown until the regions are there; they are asked for again each time the menu is opened without them. */
const NO_REGIONS: readonly FilterEntry[] = [{ text: '地区筛选' }];

/** The companies of the disposal board, by region and name. */
export abstract class CompanyBrowserPage extends BasePage<ScreenProps, State> {
  private readonly dropdown = createRef<DropdownMenuHandle>();
  private readonly list = createRef<ListHandle<CompanySummary>>();

  state: State = { menu: NO_REGIONS, area: '全国', region: '', keyword: '' };

  /** What the list asks for. */
  protected get question() {
    return {
      ref: this.list,
      action: 'disposalNew/getCompanies.do',
      query: { region: this.state.region },
      surroundings: () => ({ keyWord: this.state.keyword }),
    };
  }

  protected screenDidMount(): void {
    this.loadRegions();
  }

  private loadRegions(): void {
    const show = (reply: unknown) => {
      const menu = groupsOf<FilterEntry>(reply);
      if (menu.length) this.setState({ menu });
    };
    this.requests.load('disposalNew/getCity.do', {}, show, { background: true });
  }

  private readonly openRegions = (): void => {
    if (this.state.menu === NO_REGIONS) this.loadRegions();
    this.dropdown.current?.openOrClosePanel(0);
  };

  private readonly menuItemSelected = (_column: number, pair: Pair): void =>
    this.setState(({ menu, region }) => regionOf(menu, pair, region));

  protected readonly toSearch = (): void => {
    Keyboard.dismiss();
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  protected renderArea(color: string): ReactNode {
    return (
      <ZVTouchableOpacity
        testID="company-area"
        accessibilityRole="button"
        style={styles.area}
        onPress={this.openRegions}
      >
        <Text fixedSize numberOfLines={1} style={[styles.areaText, { color }]}>
          {this.state.area}
        </Text>
        <Icon name="chevron-down" size={11} color={color} />
      </ZVTouchableOpacity>
    );
  }

  protected renderField(): ReactNode {
    return (
      <SearchField
        value={this.state.keyword}
        placeholder="请输入企业名称"
        color="#454545"
        placeholderColor="#999999"
        onChangeText={(keyword) => this.setState({ keyword })}
        onSubmit={this.toSearch}
      />
    );
  }

  /** The list, over which the regions drop. */
  protected renderMenu(list: ReactNode): ReactNode {
    return (
      <AuctionDropdownMenu
        ref={this.dropdown}
        data={[{ values: this.state.menu }]}
        showHeader={false}
        handler={this.menuItemSelected}
        maxHeight={panelHeight()}
        listBGcolor="#F5F5F5"
        tintColor="#454545"
        selectItemColor="red"
      >
        <View style={styles.list}>{list}</View>
      </AuctionDropdownMenu>
    );
  }
}

const styles = StyleSheet.create({
  area: { maxWidth: 110, minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 5 },
  areaText: { flexShrink: 1, fontSize: 15 },
  list: { flex: 1 },
});
