import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { SearchField } from '@/components/filters/SearchField';
import { Text } from '@/components/text/Text';
import type { TextInputHandle } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { afterTransitions } from '@/shell/afterTransitions';
import { globals } from '@/shell/globals';
import type { ScreenNavigation } from '@/shell/navigationTypes';

import { ZVNavigatorBar } from './ZVNavigatorBar';

type Props = {
  /** The keyword at the start. */
  text?: string;
  placeholder?: string;
  /** Called with the keyword, which may be empty, when the keyboard's search key is pressed. */
  searchAction?(keyword: string): void;
  navigation?: Pick<ScreenNavigation, 'goBack'>;
};

/** The top bar of screens that begin with a search: a field, and a button that leaves. */
export function SearchNavigatorBar({
  text = '',
  placeholder = '请输入搜索的内容',
  searchAction,
  navigation,
}: Props) {
  const [keyword, setKeyword] = useState(text);
  const input = useRef<TextInputHandle>(null);
  useEffect(() => afterTransitions(() => input.current?.focus()), []);

  const rowHeight = globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
  const boxHeight = (rowHeight * 30) / 44;
  const search = () => {
    Keyboard.dismiss();
    searchAction?.(keyword);
  };
  const cancel = () => {
    Keyboard.dismiss();
    navigation?.goBack();
  };

  const field = (
    <View style={[styles.row, { width: globals.__ScreenWidth__, height: rowHeight }]}>
      <View style={[styles.box, { height: boxHeight }]}>
        <SearchField
          ref={input}
          value={keyword}
          placeholder={placeholder}
          color="white"
          iconColor="white"
          clearColor="white"
          iconStays
          fixedSize={false}
          onChangeText={setKeyword}
          onSubmit={search}
        />
      </View>
      <ZVTouchableOpacity
        accessibilityRole="button"
        activeOpacity={1}
        style={[styles.cancel, { height: rowHeight }]}
        onPress={cancel}
      >
        <Text style={styles.cancelText}>取消</Text>
      </ZVTouchableOpacity>
    </View>
  );
  return <ZVNavigatorBar backButtonShow={false} titleView={field} />;
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center' },
  box: {
    flex: 1,
    paddingLeft: 10,
    borderRadius: 4.5,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#8BC8FC',
  },
  cancel: { width: 50, alignItems: 'flex-end', justifyContent: 'center' },
  cancelText: { fontSize: 16, color: 'white' },
});
