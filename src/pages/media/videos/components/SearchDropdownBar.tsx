/*
 * Frames a screen with a back button and a search field at the top and the caller's content below.
 * The text and the focus of the field are state here, and an effect that watches both hands the
 * keyword to `reloadAction` while the field isn't focused.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/bars/BackButton';
import { SearchField } from '@/components/filters/SearchField';
import { globals } from '@/base/globals';

type Props = {
  goBack(): void;
  /** Called once at first, then whenever the field is left or emptied, but not while the user types. */
  reloadAction(query: { keyword: string }): void;
  autoFocus?: boolean;
  placeholder?: string;
  searchBarHeight?: number;
  /** What is searched. */
  children?: ReactNode;
};

/** The bar of the video screens: the way back and a keyword. */
export function SearchDropdownBar({ searchBarHeight = 36, placeholder = '请输入想搜索的内容', ...props }: Props) {
  const [keyword, setKeyword] = useState('');
  const [isFocused, setFocused] = useState(false);
  // Reads the latest keyword and `reloadAction` without being a dependency, so a parent that
  // passes a new function on each render doesn't set off a reload.
  const reload = useEffectEvent(() => props.reloadAction({ keyword }));
  // The first run has an empty keyword and no focus, which makes the first load. Typing "a" and
  // "ab" runs it again without effect; leaving the field then sends "ab" once. Leaving it
  // unchanged reloads too.
  useEffect(() => {
    if (!isFocused) reload();
  }, [keyword, isFocused]);

  return (
    <View style={styles.screen}>
      <View
        style={{
          height: globals.__SYS_NAV_BAR_HEIGHT__,
          paddingTop: globals.__SYS_STATE_BAR_HEIGHT__,
          backgroundColor: globals.__NAV_BAR_BG_COLOR__,
        }}
      >
        <View style={styles.row}>
          <BackButton extraWidth={-6} onPress={props.goBack} />
          <View style={[styles.field, { height: searchBarHeight, borderRadius: searchBarHeight / 2 }]}>
            <SearchField
              value={keyword}
              placeholder={placeholder}
              autoFocus={props.autoFocus}
              color="#333333"
              placeholderColor="#999999"
              onChangeText={setKeyword}
              onFocusChange={setFocused}
            />
          </View>
        </View>
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  field: { flex: 1, paddingLeft: 12, backgroundColor: 'white' },
});
