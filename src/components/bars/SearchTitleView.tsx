import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SearchField } from '@/components/filters/SearchField';
import { Text } from '@/components/text/Text';
import type { TextInputHandle } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';

type FieldLook = Omit<ComponentProps<typeof SearchField>, 'value' | 'onChangeText' | 'onSubmit' | 'onClear' | 'ref'>;

type SearchTitleProps = {
  /** The keyword at the start. */
  text?: string;
  /** Stands before the field, such as a back button. */
  start?: ReactNode;
  field?: FieldLook;
  boxStyle?: StyleProp<ViewStyle>;
  /** Called with the keyword, which may be empty, when the keyboard's search key is pressed. */
  onSearch?(keyword: string): void;
  /** Emptying the field searches at once, too. */
  searchesWhenCleared?: boolean;
  onCancel?(): void;
};

/** The title row of a bar that is for searching: a field that takes the focus, and a button that leaves. */
export function SearchTitleView({ text = '', start, field, boxStyle, onSearch, ...props }: SearchTitleProps) {
  const [keyword, setKeyword] = useState(text);
  const input = useRef<TextInputHandle>(null);
  useEffect(() => afterTransitions(() => input.current?.focus()), []);

  const height = globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
  const search = () => {
    Keyboard.dismiss();
    onSearch?.(keyword);
  };
  const cancel = () => {
    Keyboard.dismiss();
    props.onCancel?.();
  };
  return (
    <View style={[styles.row, { width: globals.__ScreenWidth__, height }]}>
      {start}
      <View style={[styles.box, { height: (height * 30) / 44 }, boxStyle]}>
        <SearchField
          placeholder="请输入搜索的内容"
          {...field}
          ref={input}
          value={keyword}
          onChangeText={setKeyword}
          onSubmit={search}
          onClear={props.searchesWhenCleared ? () => onSearch?.('') : undefined}
        />
      </View>
      <ZVTouchableOpacity
        accessibilityRole="button"
        activeOpacity={1}
        style={[styles.cancel, { height }]}
        onPress={cancel}
      >
        <Text style={styles.cancelText}>取消</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingRight: 10, flexDirection: 'row', alignItems: 'center' },
  box: {
    flex: 1,
    paddingLeft: 10,
    borderRadius: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#F4F4F4',
  },
  cancel: { width: 50, alignItems: 'flex-end', justifyContent: 'center' },
  cancelText: { fontSize: 16, color: 'white' },
});
