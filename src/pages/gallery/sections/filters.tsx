/*
 * Shows dropdown menus, search bars and radio tags, with a log of the callbacks they make. In most
 * sections useCalls supplies both halves: record wraps a callback name into a function that
 * appends to the log, and view is the element that lists the entries, usually placed inside the
 * component under test. Where a section needs to drive a component from outside, it does so
 * through a ref or a changed prop.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AuctionDropdownMenu, type DropdownMenuHandle } from '@/components/filters/AuctionDropdownMenu';
import { DropdownLinkMenu } from '@/components/filters/DropdownLinkMenu';
import { panelHeight } from '@/components/filters/panelHeight';
import { ProvinceSearchBarView } from '@/components/filters/ProvinceSearchBarView';
import { RadioTagGroupView } from '@/components/filters/RadioTagGroupView';
import { SearchFilterMenuView } from '@/components/filters/SearchFilterMenuView';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { SearchMenuBarView, type SearchMenuBarViewHandle } from '@/components/filters/SearchMenuBarView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getProvinceCityJson } from '@/services/regions/provinceAndCity';
import { globals } from '@/base/globals';

/** The calls that a piece made to its host, the newest last. */
function useCalls() {
  const [calls, setCalls] = useState<string[]>([]);
  // The updater form keeps every entry when a component makes several calls in one event;
  // appending to calls itself would keep only the last. Slicing off the first and last character
  // removes the array brackets, so record('handler')(1, 'a') logs handler 1,"a". With no arguments
  // only the name and a space are left, and trim drops the space. An undefined argument is logged
  // as null.
  const record =
    (name: string) =>
    (...args: unknown[]) =>
      setCalls((all) => [...all, `${name} ${JSON.stringify(args).slice(1, -1)}`.trim()]);
  const view = (
    <ScrollView style={styles.calls}>
      {calls.map((call, index) => (
        <Text key={index} testID="call" style={styles.call}>
          {call}
        </Text>
      ))}
    </ScrollView>
  );
  return { record, view };
}

function Button({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <ZVTouchableOpacity style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{title}</Text>
    </ZVTouchableOpacity>
  );
}

/**
 * Wraps each name in an object with a text field, the shape of the menu entries here.
 */
const texts = (...names: string[]) => names.map((text) => ({ text }));

/**
 * Built once at load and shared by several sections. RegionBar and CategoryPanel take COLUMNS[0]
 * as the region list and DropdownByHost addresses columns by number, so the order matters.
 */
const COLUMNS = [
  { name: 'region', values: getProvinceCityJson() },
  { name: 'kind', values: texts('全部品种', '重废', '轻废', '钢筋头', '破碎料') },
  { name: 'period', values: texts('不限时间', '近三天', '近一周') },
];

/**
 * A function, so that both heights are read when a bar is drawn and not when the module loads.
 */
const barArea = () => globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__;

function DropdownMenus() {
  const { record, view } = useCalls();
  return (
    <AuctionDropdownMenu
      data={COLUMNS}
      bgColor="white"
      tintColor="#454545"
      maxHeight={panelHeight()}
      handler={record('handler')}
      menuOpen={record('menuOpen')}
      menuClose={record('menuClose')}
      closeHandler={record('closeHandler')}
    >
      {view}
    </AuctionDropdownMenu>
  );
}

/**
 * The menu's own header is off, so these buttons work it through the ref. Panel 0 is the region
 * column. In the second button, 1 is the kind column and 2 its third entry, counted from zero: 轻废.
 * The optional calls do nothing while the ref is still null.
 */
function DropdownByHost() {
  const { record, view } = useCalls();
  const menu = useRef<DropdownMenuHandle>(null);
  return (
    <View style={styles.fill}>
      <View style={styles.buttons}>
        <Button title="地区" onPress={() => menu.current?.openOrClosePanel(0)} />
        <Button title="选轻废" onPress={() => menu.current?.setActivityIndex(1, [2, -1])} />
        <Button title="重置" onPress={() => menu.current?.resetSelectIndex()} />
      </View>
      <AuctionDropdownMenu
        ref={menu}
        data={COLUMNS}
        showHeader={false}
        maxHeight={panelHeight()}
        handler={record('handler')}
        menuOpen={record('menuOpen')}
        menuClose={record('menuClose')}
      >
        {view}
      </AuctionDropdownMenu>
    </View>
  );
}

/**
 * Each text here equals an entry of the first menu in LinkedDropdowns and holds the columns that
 * belong to it. 全部 has no entry, so there are no linked columns for it.
 */
const KINDS = [
  { text: '废钢', quoteList: [{ values: texts('全部品种', '重废', '轻废') }, { values: texts('全部地区', '江苏') }] },
  { text: '废纸', quoteList: [{ values: texts('全部纸种', '黄板纸') }] },
];

/**
 * The handler logs the number of columns instead of the columns themselves, which keeps the line
 * short.
 */
function LinkedDropdowns() {
  const { record, view } = useCalls();
  return (
    <DropdownLinkMenu
      data={[{ values: texts('全部', '废钢', '废纸') }]}
      dropShow={KINDS}
      bgColor="white"
      tintColor="#454545"
      handler={(columns, column, entry) => record('handler')(columns.length, column, entry)}
    >
      {view}
    </DropdownLinkMenu>
  );
}

function KeywordBar() {
  const { record, view } = useCalls();
  return (
    <SearchMenuBar reloadAction={record('reload')} toSearchAction={record('toSearch')}>
      {view}
    </SearchMenuBar>
  );
}

/**
 * Only names are logged, as a whole region would bring its nested list along. left can be missing
 * or an entry without text, like those in CATEGORIES, so it is narrowed first; a missing name
 * becomes an empty string.
 */
function RegionBar() {
  const { record, view } = useCalls();
  return (
    <SearchMenuBar
      menuData={COLUMNS[0].values}
      containerHeight={barArea()}
      reloadAction={({ keyword, left, right }) =>
        record('reload')(keyword, left && 'text' in left ? left.text : '', right?.text ?? '')
      }
    >
      {view}
    </SearchMenuBar>
  );
}

/**
 * pid is the position in the list, so 全部 is 0 and 铜 is 1. Inserting a name shifts the pids after
 * it.
 */
const CATEGORIES = ['全部', '铜', '铝', '铅', '锌', '锡', '镍', '小金属'].map((name, pid) => ({ pid, name }));

function CategoryBar() {
  const { record, view } = useCalls();
  return (
    <SearchMenuBar
      menuData={CATEGORIES}
      isTwoLevelListView={false}
      listItemHeight={32}
      arrowImgColor="#F5403E"
      containerHeight={barArea()}
      reloadAction={({ keyword }) => record('reload')(keyword)}
      itemClick={record('itemClick')}
    >
      {view}
    </SearchMenuBar>
  );
}

/**
 * The child button opens the bar's menu through the ref. Unlike in RegionBar, left has no
 * fallback, so a reload with nothing chosen logs reload null,"".
 */
function CategoryPanel() {
  const { record, view } = useCalls();
  const bar = useRef<SearchMenuBarViewHandle>(null);
  return (
    <SearchMenuBarView
      ref={bar}
      showLeftPanel
      showRightPanel
      menuData={COLUMNS[0].values}
      containerHeight={barArea()}
      toSearchAction={record('toSearch')}
      reloadAction={({ left, right }) => record('reload')(left?.text, right?.text ?? '')}
    >
      <Button title="打开分类" onPress={() => bar.current?.openMenu()} />
      {view}
    </SearchMenuBarView>
  );
}

/**
 * Brands are grouped under a letter. The ids of the second group start at i + 2, which continues
 * after the 1 above and keeps them unique: 2 to 5.
 */
const BRANDS = [
  { key: 'A', data: [{ id: 1, brandName: '奥迪' }] },
  { key: 'B', data: ['宝马', '奔驰', '本田', '别克'].map((brandName, i) => ({ id: i + 2, brandName })) },
];

function BrandBar() {
  const { record, view } = useCalls();
  return (
    <SearchFilterMenuView
      menuData={BRANDS}
      isTwoLevelListView={false}
      listItemHeight={32}
      arrowImgColor="#F5403E"
      reloadAction={({ keyword }) => record('reload')(keyword)}
      itemClick={record('itemClick')}
    >
      {view}
    </SearchFilterMenuView>
  );
}

function ProvinceBar() {
  const { record, view } = useCalls();
  // Counts presses. The first one changes the default text from empty to 江岭; later ones leave the
  // text as it is, so only the new number in resetInput tells the bar that the button was pressed
  // again.
  const [reset, setReset] = useState(0);
  return (
    <ProvinceSearchBarView
      searchBarHeight={36}
      searchInputBgColor="#F4F4F4"
      placeholder="请输入您想搜索的钢厂名称"
      containerHeight={barArea()}
      defaultInputVal={reset ? '江岭' : ''}
      resetInput={reset}
      reloadAction={record('reload')}
    >
      <Button title="热词：江岭" onPress={() => setReset(reset + 1)} />
      {view}
    </ProvinceSearchBarView>
  );
}

/**
 * With the left panel off, reloadAction and onSearch are logged under separate names, so the log
 * shows which of them ran and in what order.
 */
function KeywordOnly() {
  const { record, view } = useCalls();
  return (
    <ProvinceSearchBarView
      showLeftPanel={false}
      searchInputBgColor="#F4F4F4"
      reloadAction={record('reload')}
      onSearch={record('onSearch')}
    >
      {view}
    </ProvinceSearchBarView>
  );
}

const CITIES = ['全国', '华东', '华北', '华南', '华中', '西南', '东北', '西北', '唐山', '苏州', '邯郸', '武安'];

/**
 * The first group starts with its default choice and is the only one that logs changes. The second
 * has eight tags and -1, an index that matches no tag; the third starts expanded at index 9, which
 * is 苏州.
 */
function RadioTags() {
  const { record, view } = useCalls();
  const items = CITIES.map((city) => ({ city }));
  return (
    <View style={styles.fill}>
      <RadioTagGroupView data={items} foldEnable radioChangeAction={record('change')} />
      <RadioTagGroupView data={items.slice(0, 8)} foldEnable checkedIndex={-1} />
      <RadioTagGroupView data={items} foldEnable expandAll checkedIndex={9} />
      {view}
    </View>
  );
}

export const filterSections = [
  { title: '下拉筛选', View: DropdownMenus },
  { title: '下拉筛选（自绘按钮）', View: DropdownByHost },
  { title: '下拉筛选（联动）', View: LinkedDropdowns },
  { title: '搜索栏', View: KeywordBar },
  { title: '搜索栏（地区）', View: RegionBar },
  { title: '搜索栏（分类）', View: CategoryBar },
  { title: '搜索栏（两级面板）', View: CategoryPanel },
  { title: '搜索栏（品牌）', View: BrandBar },
  { title: '搜索栏（省份）', View: ProvinceBar },
  { title: '搜索栏（仅关键词）', View: KeywordOnly },
  { title: '单选标签', View: RadioTags },
];

const styles = StyleSheet.create({
  fill: { flex: 1 },
  calls: { flex: 1, padding: 15 },
  call: { fontSize: 13, lineHeight: 22, color: '#808080' },
  buttons: { flexDirection: 'row' },
  button: { paddingHorizontal: 15, paddingVertical: 10 },
  buttonText: { fontSize: 15, color: '#3675FC' },
});
