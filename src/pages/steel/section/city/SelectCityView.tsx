/*
 * Offers the opener's city and the recent ones as chips, all cities under their letters, and
 * search results laid over that list. The search bar's first report starts the request; once
 * cities are there, later keywords only search what was loaded. Every pick, from a chip, a row or
 * a result, ends in cityItemClick. The size of the letters comes from the screen's height and in
 * turn narrows the chips.
 */
import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LetterIndex } from '@/components/filters/LetterIndex';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { cellWidth } from '@/components/grid/cells';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { isIphoneX } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type CityEntry, type CitySection, citySections, foundCities, rememberCity } from './cities';
import { CityList, type CityListHandle, CityRows } from './CityList';

type Params = {
  currentCity?: string | null;
  historyCity?: string[] | null;
  callback?(city: string): void;
};

/**
 * The same entries twice, flat for the search and grouped for the list, so both are set together.
 * The status only matters while there are no sections, when it decides what stands in their place.
 */
type State = { cities: CityEntry[]; sections: CitySection[]; keyword: string; status: 'loading' | 'failed' | 'ready' };

const isText = (value: unknown) => typeof value === 'string' && value !== '';

/**
 * A fixed divisor, not the number of sections, so the letter size is known before any city has
 * loaded.
 */
const LETTERS = 26;
/** What stands above and below the column of letters. */
const AROUND_LETTERS = 55 + 8 + 32;
const HOME_INDICATOR = 20;

/** Lets the user pick a city: the place that its opener began with, a recent one, or any by letter or search. */
export default class SelectCityView extends BasePage<ScreenProps, State> {
  /**
   * Fields are initialized from top to bottom, and recent reads params, so this one has to come
   * first.
   */
  private readonly params: Params = getParams(this);
  private readonly recent = listOf<string>(this.params.historyCity);
  private readonly list = createRef<CityListHandle>();
  /**
   * Shares the height that the bars and AROUND_LETTERS leave. A screen of 800 with bars of 44 and
   * 24 leaves 800 - 68 - 95 = 637, which is 24.5 a letter. It is worked out once, when the screen
   * is created.
   */
  private readonly letterSize =
    (globals.__ScreenHeight__ -
      globals.__SYS_NAV_TITLE_BAR_HEIGHT__ -
      globals.__SYS_STATE_BAR_HEIGHT__ -
      AROUND_LETTERS -
      (!globals.__IS_ANDROID__ && isIphoneX() ? HOME_INDICATOR : 0)) /
    LETTERS;

  state: State = { cities: [], sections: [], keyword: '', status: 'loading' };

  private readonly requestData = (): void => {
    // On a retry this brings back the loading text and disables the touchable until the answer is
    // there.
    this.setState({ status: 'loading' });
    this.requests.loadList<CityEntry>(
      'index/queryCity.do',
      {},
      (rows) => {
        // Entries without a name or a letter are dropped before anything uses them: the search
        // calls includes on the name, and the letter becomes a section's key.
        const cities = rows.filter(({ city, citySpell }) => isText(city) && isText(citySpell));
        this.setState({ cities, sections: citySections(cities), status: 'ready' });
      },
      { background: true, failed: () => this.setState({ status: 'failed' }) },
    );
  };

  /** The search bar reports for the first time when it is shown. */
  private readonly reloadAction = ({ keyword }: { keyword: string }): void => {
    this.setState({ keyword });
    // Looks at the cities and not at the status, so a keyword entered after a failure also tries
    // the request again.
    if (!this.state.cities.length) this.requestData();
  };

  /**
   * Saves first, then goes back, and calls the opener last, if it gave a callback. With A, B and C
   * as recent cities, picking B saves B, A, C.
   */
  private readonly cityItemClick = (city: string): void => {
    rememberCity(city, this.recent);
    this.goBack();
    this.params.callback?.(city);
  };

  /**
   * The names serve as keys, so they must not repeat. rememberCity sees to that by taking the
   * picked name out before it puts it in front.
   */
  private createChips(title: string, names: readonly string[]): ReactNode {
    // Takes off 16 for the box's margins, letterSize + 6 at the letters' side, and 40 for the left
    // padding and the right margins of three chips. A width of 390 with letters of 24 leaves 304
    // for the three.
    const width = cellWidth(globals.__ScreenWidth__ - 16 - (this.letterSize + 6) - 40, 3);
    return (
      <>
        <Text fixedSize style={styles.tag}>
          {title}
        </Text>
        <View style={styles.chips}>
          {names.map((name) => (
            <ZVTouchableOpacity
              key={name}
              testID="city-chip"
              accessibilityRole="button"
              activeOpacity={0.7}
              style={[styles.chip, { width }]}
              onPress={() => this.cityItemClick(name)}
            >
              <Text numberOfLines={1} style={styles.city}>
                {name}
              </Text>
            </ZVTouchableOpacity>
          ))}
        </View>
      </>
    );
  }

  private createEmpty(): ReactNode {
    const { status } = this.state;
    // A finished load without cities leaves the place blank. Only the failed state can be tapped.
    if (status === 'ready') return null;
    const failed = status === 'failed';
    return (
      <ZVTouchableOpacity disabled={!failed} style={styles.empty} onPress={this.requestData}>
        <Text style={styles.emptyText}>{failed ? '点击重新加载' : '城市数据加载中...'}</Text>
      </ZVTouchableOpacity>
    );
  }

  private createResults(): ReactNode {
    const { cities, keyword } = this.state;
    // Before there are cities no results cover the list, so the loading or retry text stays within
    // reach. Once there are, a keyword that matches nothing still shows the panel, with a count of
    // 0.
    if (!keyword || !cities.length) return null;
    const results = foundCities(cities, keyword);
    return (
      <ScrollView
        testID="city-results"
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        style={styles.results}
      >
        <Text style={styles.count}>{`找到 ${results.length} 个城市`}</Text>
        <CityRows cities={results} onPick={this.cityItemClick} />
      </ScrollView>
    );
  }

  /**
   * The results come last in the box because they are positioned over the list and the letters,
   * which stay mounted beneath. The '#' before the keys makes index 0 the head and 1 the first
   * section, as showLetter counts them.
   */
  render(): ReactNode {
    const { sections } = this.state;
    const { currentCity } = this.params;
    return (
      <ScreenFrame
        screen={this}
        style={styles.page}
        bar={{
          title: '城市切换',
          barBGColor: 'white',
          backButtonShow: false,
          leftItemTitle: '关闭',
          leftTitleStyle: styles.close,
          // Closing neither saves a city nor calls the opener back.
          leftItemFunc: () => this.goBack(),
        }}
      >
        <SearchMenuBar placeholder="请输入城市名、拼音或首字母查询" searchInputBgColor="white" reloadAction={this.reloadAction}>
          <View style={styles.box}>
            <CityList
              ref={this.list}
              sections={sections}
              onPick={this.cityItemClick}
              empty={this.createEmpty()}
              head={
                <>
                  {currentCity ? this.createChips('您所在的地区', [currentCity]) : null}
                  {this.recent.length > 0 && this.createChips('最近访问', this.recent)}
                </>
              }
            />
            {sections.length > 0 && (
              <LetterIndex
                letters={['#', ...sections.map(({ key }) => key)]}
                letterSize={this.letterSize}
                onLetter={(index) => this.list.current?.showLetter(index)}
              />
            )}
            {this.createResults()}
          </View>
        </SearchMenuBar>
      </ScreenFrame>
    );
  }
}

/**
 * The box hides its overflow, so the list and the results over it are cut to its rounded corners.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#F6F5F5' },
  close: { fontSize: 16, color: '#454545' },
  box: { flex: 1, marginHorizontal: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  tag: { marginTop: 12, marginLeft: 10, fontSize: 16, color: 'gray' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 10 },
  chip: {
    height: 40,
    marginTop: 10,
    marginRight: 10,
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'gray',
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  city: { fontSize: 16, color: '#404040' },
  empty: { minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  emptyText: { fontSize: 14, color: 'gray' },
  results: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  count: { padding: 10, fontSize: 14, color: '#454545', backgroundColor: '#F6F5F5' },
});
