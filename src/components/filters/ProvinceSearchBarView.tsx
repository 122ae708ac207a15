import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { getProvinceArr } from '@/services/regions/provinceAndCity';

import { NONE } from './entries';
import {
  FilterSearchBar,
  type PanelHeightSettings,
  panelMaxHeight,
  type SearchBarSettings,
} from './FilterSearchBar';
import { TwoLevelList } from './TwoLevelList';

export type ProvinceQuery = { keyword: string; category?: string };

type Props = SearchBarSettings &
  PanelHeightSettings & {
    reloadAction?: (query: ProvinceQuery) => void;
    /** Takes the keyword in place of `reloadAction` when it is submitted or cleared. */
    onSearch?: (keyword: string) => void;
    /** False for a keyword field without the choice of a province. */
    showLeftPanel?: boolean;
    defaultInputVal?: string;
    /** Any new value puts `defaultInputVal` into the field again. */
    resetInput?: unknown;
    containerStyle?: StyleProp<ViewStyle>;
  };

const ROW_HEIGHT = 44;

/** A search bar with a choice of province, which reloads on explicit acts only. */
export function ProvinceSearchBarView({
  reloadAction,
  onSearch,
  showLeftPanel = true,
  defaultInputVal = '',
  resetInput,
  searchInputBgColor = 'white',
  ...props
}: Props) {
  const [provinces] = useState(getProvinceArr);
  const [chosen, setChosen] = useState(0);
  const [keyword, setKeyword] = useState(defaultInputVal);

  const reload = (text: string, province = chosen) =>
    reloadAction?.(showLeftPanel ? { keyword: text, category: provinces[province] } : { keyword: text });
  const search = (text: string) => (onSearch ? onSearch(text) : reload(text));

  const mounted = useRef(false);
  const putDefault = useEffectEvent(() => {
    if (mounted.current) setKeyword(defaultInputVal);
    if (!mounted.current || defaultInputVal) reload(defaultInputVal);
    mounted.current = true;
  });
  useEffect(() => putDefault(), [defaultInputVal, resetInput]);

  const choose = (province: number) => {
    if (province === chosen) return;
    setChosen(province);
    reload(keyword, province);
  };
  const panel = (close: () => void) => (
    <TwoLevelList
      entries={provinces.map((text) => ({ text }))}
      pair={[chosen, NONE]}
      onChoose={([province]) => {
        close();
        choose(province);
      }}
      rowHeight={ROW_HEIGHT}
      separatorHeight={1}
      maxHeight={panelMaxHeight((ROW_HEIGHT + 1) * provinces.length, props)}
    />
  );
  return (
    <FilterSearchBar
      {...props}
      searchInputBgColor={searchInputBgColor}
      keyword={keyword}
      onChangeKeyword={setKeyword}
      onSubmit={() => search(keyword)}
      onClear={() => search('')}
      label={showLeftPanel ? provinces[chosen] : undefined}
      panel={panel}
    />
  );
}
