import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { TextInput, type TextInputHandle } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type BrandSearchHandle = { dismissKeyboardAction(): void };

type Props = Pick<TextInputProps, 'keyboardType' | 'returnKeyType'> & {
  ref?: Ref<BrandSearchHandle>;
  searchText?: string | null;
  placeholder?: string;
  /** What was searched for before; a tap searches for it again. */
  historyKeys?: readonly string[] | null;
  onChangeText?(text: string): void;
  /** Gives the field a button that searches. */
  onClickSearch?(word: string): void;
  /** Clears the history, or the text of a field that only opens a search. */
  onClickDel?(): void;
  onSubmitEditing?(): void;
  onFocus?(): void;
  /** A place that can be changed, before the field. */
  location?: string;
  onClickLocation?(): void;
  /** Makes the field a button that opens a search elsewhere. */
  isFakeAction?: boolean;
  onFakeActionFunc?(): void;
  rightView?: ReactNode;
  style?: StyleProp<ViewStyle>;
  searchStyle?: StyleProp<ViewStyle>;
};

/** A search field with the words that were searched for before. */
export function BrandSearchHeaderView({ ref, ...props }: Props) {
  const { searchText, placeholder, historyKeys, isFakeAction = false, location } = props;
  const input = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => ({ dismissKeyboardAction: () => input.current?.blur() }));

  const search = () => {
    Keyboard.dismiss();
    props.onClickSearch?.(searchText ?? '');
  };

  return (
    <View style={[styles.band, props.style]}>
      <View style={styles.row}>
        {location && (
          <ZVTouchableOpacity accessibilityRole="button" style={styles.place} onPress={props.onClickLocation}>
            <Icon name="pin" size={16} color={colors.softText} />
            <Text style={styles.word}>{location}</Text>
            <Icon name="chevron-down" size={12} color={colors.softText} />
          </ZVTouchableOpacity>
        )}
        {isFakeAction ? (
          <ZVTouchableOpacity
            accessibilityRole="search"
            activeOpacity={0.7}
            style={[styles.field, props.searchStyle]}
            onPress={props.onFakeActionFunc}
          >
            <Icon name="search" size={16} color={colors.faintText} />
            <Text numberOfLines={1} style={[styles.input, !searchText && { color: colors.placeholder }]}>
              {searchText || placeholder}
            </Text>
            {searchText ? <ClearButton icon="close" onPress={props.onClickDel} /> : null}
          </ZVTouchableOpacity>
        ) : (
          <View style={[styles.field, props.searchStyle]}>
            <TextInput
              ref={input}
              style={styles.input}
              value={searchText ?? ''}
              placeholder={placeholder}
              placeholderTextColor={colors.placeholder}
              keyboardType={props.keyboardType}
              returnKeyType={props.returnKeyType}
              onChangeText={props.onChangeText}
              onFocus={props.onFocus}
              onSubmitEditing={props.onSubmitEditing}
            />
            {props.onClickSearch && (
              <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={search}>
                <Text fixedSize style={styles.buttonText}>
                  搜索
                </Text>
              </ZVTouchableOpacity>
            )}
          </View>
        )}
        {props.rightView}
      </View>
      {historyKeys?.length ? (
        <View testID="search-history" style={styles.history}>
          <Text style={styles.label}>历史搜索</Text>
          <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
            {historyKeys.map((word) => (
              <ZVTouchableOpacity
                key={word}
                accessibilityRole="button"
                style={styles.wordButton}
                onPress={() => props.onClickSearch?.(word)}
              >
                <Text style={styles.word}>{word}</Text>
              </ZVTouchableOpacity>
            ))}
          </ScrollView>
          <ClearButton icon="trash" onPress={props.onClickDel} />
        </View>
      ) : null}
    </View>
  );
}

function ClearButton({ icon, onPress }: { icon: 'close' | 'trash'; onPress?(): void }) {
  return (
    <IconButton label="清空" name={icon} size={18} color={colors.faintText} style={styles.clear} onPress={onPress} />
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 15, backgroundColor: colors.page },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 3 },
  field: {
    flex: 1,
    height: 38,
    paddingLeft: 14,
    borderRadius: 19,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: 'white',
  },
  input: { flex: 1, minWidth: 0, paddingVertical: 0, fontSize: 14, color: colors.text },
  button: {
    height: 32,
    marginRight: 3,
    paddingHorizontal: 14,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: colors.accent,
  },
  buttonText: { fontSize: 14, color: 'white' },
  history: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 13, color: colors.faintText },
  wordButton: { minHeight: 36, paddingHorizontal: 8, justifyContent: 'center' },
  word: { fontSize: 13, color: colors.softText },
  clear: { padding: 8 },
});
