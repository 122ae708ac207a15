/*
 * Lists companies by region and keyword, with their distance from the user. The region menu is
 * loaded once at the start; a choice in it is turned into a `place`, which goes to the list as its
 * selection and to the server with each request. Typing changes only the keyword, while submitting
 * or clearing the search replaces `place` to set off a load. What the screen was opened with adds
 * the entry and section to the requests.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CompanyRow } from '@/components/company/CompanyRow';
import { CapacityLine } from '@/components/company/ScrapBaseRowView';
import { type FilterEntry, FIRST, NONE, type Pair } from '@/components/filters/entries';
import { panelHeight } from '@/components/filters/panelHeight';
import { SearchBarFrame } from '@/components/filters/SearchBarFrame';
import { TwoLevelList } from '@/components/filters/TwoLevelList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { groupsOf } from '@/services/http/paging';
import type { ScrapBase } from '@/services/market/scrapBase';
import { photosOf } from '@/services/images/images';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { SelectionList } from './components/SelectionList';
import type { YardParams } from './yard';

/**
 * Replaces two fields of `ScrapBase` with raw ones; `createRow` derives the picture and the
 * distance from them.
 */
export type FactoryRow = Omit<ScrapBase, 'firstAvatar' | 'distance'> & {
  /** Addresses of pictures, joined by commas. */
  avatar?: string | null;
  /** How far away it is, in metres. */
  space?: number | null;
};

type Params = YardParams & {
  /** The channel that the screen was opened from. */
  superPid?: number | string;
};

type State = {
  menu: readonly FilterEntry[];
  /**
   * The chosen positions, province first and city second, as indices into `menu`.
   */
  pair: Pair;
  /** The province whose cities are looked at. */
  lookingInto: number;
  /** As typed; it counts from the next load on, which typing alone doesn't start. */
  keyword: string;
  /** Each search makes a new one. */
  place: Place;
};

const ALL_CITIES = '全部';

type Place = { province: string; city: string };

/** The place that a choice in the menu stands for; an entry without cities stands for none. */
export function placeOf(menu: readonly FilterEntry[], [left, right]: Pair): Place {
  // The left index must lie within `menu`, since the entry is read without a check.
  const { text, values } = menu[left];
  if (right === NONE) return { province: '', city: '' };
  // The first position stands for the whole province, whose plain menu text is sent instead of a
  // value.
  if (right === 0) return { province: text, city: ALL_CITIES };
  const city = values![right];
  // A city's value starts with the full name of its province: '江苏省,苏州市' gives 江苏省, with the city
  // taken from the entry's text. A city without a value falls back to the province's menu text.
  return { province: String(city.value ?? text).split(',')[0], city: city.text };
}

export function kilometresOf(metres: FactoryRow['space']): number | null {
  // Dividing by 10 before rounding and by 100 after it keeps two decimals: 1234 becomes 123.4,
  // then 123, then 1.23. A distance of 0 stays 0, while null and undefined give null.
  return metres === null || metres === undefined ? null : Math.round(Number(metres) / 10) / 100;
}

/** The companies of a menu's entry, such as the importers of iron ore. */
export default class FactoryBasePage extends BasePage<ScreenProps, State> {
  /**
   * The screen can be used before the menu arrives: one entry stands in the menu, and the list
   * starts with the whole country.
   */
  state: State = {
    menu: [{ text: '地区筛选' }],
    pair: FIRST,
    lookingInto: NONE,
    keyword: '',
    place: { province: '全国', city: ALL_CITIES },
  };

  private readonly params: Params = getParams(this);

  protected screenDidMount(): void {
    this.requests.loadList<FilterEntry>(
      'disposalNew/getCity.do',
      {},
      (reply) => {
        const menu = groupsOf<FilterEntry>(reply);
        // An empty reply leaves the starting entry in place, because `placeOf` and the menu need
        // at least one.
        if (menu.length) this.setState({ menu });
      },
      { keepsContent: true },
    );
  }

  /**
   * The parameters are built by a function, so that they are read from the state when it is called
   * and not when the screen is created. Missing coordinates are turned from null into undefined.
   */
  private readonly fetch = this.requests.pages(
    'index/queryNearYardByJiancai2.do',
    () => ({
      ...this.state.place,
      keyword: this.state.keyword,
      id: this.params.id,
      pid: this.params.pid,
      lng: globals.longitude ?? undefined,
      lat: globals.latitude ?? undefined,
    }),
    ({ list }) => list,
  );

  /**
   * The copy has the same values but is a new object, so the list gets a changed `selection` even
   * when only the keyword differs.
   */
  private readonly search = (): void => this.setState(({ place }) => ({ place: { ...place } }));

  /**
   * Pair and place are set in one step from the same menu, so the marked choice and the loaded
   * region can't drift apart.
   */
  private readonly menuItemSelected = (pair: Pair): void =>
    this.setState(({ menu }) => ({ pair, place: placeOf(menu, pair) }));

  private readonly createRow = (row: FactoryRow): ReactNode => {
    const { corpID } = row;
    // Passes on the channel that the screen was opened from, not the `pid` that the list is asked
    // with.
    const open = () =>
      this.navigateWithHorizontal('SteelScrapBaseDetailPageNew', { corpID, pid: this.params.superPid });
    // The derived picture and distance stand after the spread row, so they win over fields of the
    // same name.
    return (
      <ZVTouchableOpacity testID="scrap-base" activeOpacity={0.7} onPress={open}>
        <CompanyRow {...row} firstAvatar={photosOf(row.avatar)[0]} pictureStyle={styles.picture}>
          <CapacityLine {...row} distance={kilometresOf(row.space)} distanceLabel="距您" />
        </CompanyRow>
      </ZVTouchableOpacity>
    );
  };

  /**
   * Looking into a province only changes which cities are listed; the place, and with it the list
   * of companies, changes when an entry is chosen.
   */
  private readonly createMenu = (close: () => void): ReactNode => {
    const { menu, pair, lookingInto } = this.state;
    return (
      <TwoLevelList
        entries={menu}
        pair={pair}
        lookingInto={lookingInto}
        maxHeight={panelHeight()}
        onLookInto={(group) => this.setState({ lookingInto: group })}
        onChoose={(choice) => {
          close();
          this.menuItemSelected(choice);
        }}
      />
    );
  };

  render(): ReactNode {
    const { keyword, place } = this.state;
    const { id, pid, pName } = this.params;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: pName ?? '',
          showBarBorderBottomLine: true,
          rightItemTitle: '申请加入',
          rightItemFunc: () => this.navigateWithHorizontal('JoinPage', { id, pid }),
        }}
      >
        <SearchBarFrame
          searchInputBgColor="#F4F4F4"
          placeholder="请输入企业名称"
          label={place.city}
          keyword={keyword}
          onChangeKeyword={(text) => this.setState({ keyword: text })}
          onSubmit={this.search}
          onClear={this.search}
          menuCloseAction={() => this.setState({ lookingInto: NONE })}
          panel={this.createMenu}
        >
          <SelectionList<FactoryRow>
            selection={place}
            separatorView={() => null}
            onFetch={this.fetch}
            renderItem={this.createRow}
          />
        </SearchBarFrame>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ picture: { width: 120, height: 100 } });
