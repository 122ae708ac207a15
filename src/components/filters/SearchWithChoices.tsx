import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { NONE } from './entries';
import {
  SearchBarFrame,
  type PanelHeightSettings,
  panelMaxHeight,
  type SearchBarSettings,
} from './SearchBarFrame';
import { TwoLevelList } from './TwoLevelList';

export type ChoiceQuery = { keyword: string; category?: string };

export type ChoiceSearchSettings = SearchBarSettings &
  PanelHeightSettings & {
    reloadAction?: (query: ChoiceQuery) => void;
    /** Takes the keyword in place of `reloadAction` when it is submitted or cleared. */
    onSearch?: (keyword: string) => void;
    /** False for a keyword field without the choices. */
    showLeftPanel?: boolean;
    defaultInputVal?: string;
    /** Any new value puts `defaultInputVal` into the field again. */
    resetInput?: unknown;
    containerStyle?: StyleProp<ViewStyle>;
    ref?: Ref<ChoiceSearchHandle>;
  };

export type ChoiceSearchHandle = {
  /** Reports what stands in the bar, for a choice that the host offers beside it. */
  report(): void;
};

type Props = ChoiceSearchSettings & {
  choices: readonly string[];
  /** Reloads at each change of the text; otherwise on explicit acts only. */
  followsTyping?: boolean;
};

const ROW_HEIGHT = 44;

/** A search bar with one list of choices, the first of which stands at the start. */
export function SearchWithChoices({
  choices,
  followsTyping = false,
  reloadAction,
  onSearch,
  showLeftPanel = true,
  defaultInputVal = '',
  resetInput,
  searchInputBgColor = 'white',
  ref,
  ...props
}: Props) {
  const [chosen, setChosen] = useState(0);
  const [keyword, setKeyword] = useState(defaultInputVal);

  const reload = (text: string, choice = chosen) =>
    reloadAction?.(showLeftPanel ? { keyword: text, category: choices[choice] } : { keyword: text });
  useImperativeHandle(ref, () => ({ report: () => reload(keyword) }));
  const search = (text: string) => {
    if (onSearch) onSearch(text);
    else if (!followsTyping) reload(text);
  };
  const type = (text: string) => {
    setKeyword(text);
    if (followsTyping && text !== keyword) reload(text);
  };

  const mounted = useRef(false);
  const putDefault = useEffectEvent(() => {
    if (mounted.current) setKeyword(defaultInputVal);
    if (!mounted.current || defaultInputVal) reload(defaultInputVal);
    mounted.current = true;
  });
  useEffect(() => putDefault(), [defaultInputVal, resetInput]);

  const choose = (choice: number) => {
    if (choice === chosen) return;
    setChosen(choice);
    reload(keyword, choice);
  };
  const panel = (close: () => void) => (
    <TwoLevelList
      entries={choices.map((text) => ({ text }))}
      pair={[chosen, NONE]}
      onChoose={([choice]) => {
        close();
        choose(choice);
      }}
      rowHeight={ROW_HEIGHT}
      separatorHeight={1}
      maxHeight={panelMaxHeight((ROW_HEIGHT + 1) * choices.length, props)}
    />
  );
  return (
    <SearchBarFrame
      {...props}
      searchInputBgColor={searchInputBgColor}
      keyword={keyword}
      onChangeKeyword={type}
      onSubmit={() => search(keyword)}
      onClear={() => search('')}
      label={showLeftPanel ? (choices[chosen] ?? '') : undefined}
      panel={panel}
    />
  );
}
