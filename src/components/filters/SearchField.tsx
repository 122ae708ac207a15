/*
 * Draws a one-line search input whose text belongs to the parent: `value` comes in and edits go
 * out through `onChangeText`. The one piece of local state is whether the input has the focus,
 * which decides between the magnifier and a gap in its place. Focus and blur also reach the parent
 * through `onFocusChange`, and the keyboard's search key calls `onSubmit` without passing the
 * text.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { TextInput, type TextInputHandle } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { keepFocus } from '@/native/input/keepFocus';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  onSubmit?: () => void;
  onClear?: () => void;
  onFocusChange?: (focused: boolean) => void;
  iconSize?: number;
  iconColor?: string;
  /** Room that takes the icon's place while the field has the focus. */
  focusGap?: number;
  /** Keeps the icon while the field has the focus. */
  iconStays?: boolean;
  color?: string;
  /**
   * Falls back to `color`, so a host that sets only `color` recolours the text and the placeholder
   * together.
   */
  placeholderColor?: string;
  clearColor?: string;
  /** Leaves the reader's font size out of account. */
  fixedSize?: boolean;
  autoFocus?: boolean;
  maxLength?: number;
  ref?: Ref<TextInputHandle>;
};

/** A keyword field with a magnifier before it and, once it holds text, a cross that empties it. */
export function SearchField({
  value,
  onChangeText,
  placeholder,
  iconSize = 16,
  iconColor = '#A8A8A8',
  focusGap = 0,
  color = '#999999',
  placeholderColor = color,
  clearColor = '#CCC',
  fixedSize = true,
  ref,
  ...props
}: Props) {
  const [focused, setFocused] = useState(false);
  // Sets the local flag and tells the parent the same value, so the icon and whatever the parent
  // ties to the focus switch together.
  const turn = (now: boolean) => {
    setFocused(now);
    props.onFocusChange?.(now);
  };
  // The text is emptied before `onClear` runs. A parent that keeps the text in React state has not
  // rendered again by then, so its `onClear` still closes over the old text and should work with
  // an empty one outright.
  const clear = () => {
    onChangeText('');
    props.onClear?.();
  };
  // The row and the icon's wrapper take no touches themselves, so a touch there passes to what
  // lies beneath. Any text other than '' brings up the cross, even a single space.
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <View pointerEvents="none">
        {focused && !props.iconStays ? (
          <View style={{ width: focusGap }} />
        ) : (
          <Icon name="search" size={iconSize} color={iconColor} />
        )}
      </View>
      <TextInput
        ref={ref}
        fixedSize={fixedSize}
        autoFocus={props.autoFocus}
        maxLength={props.maxLength}
        style={[styles.input, { color }]}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        returnKeyType="search"
        onChangeText={onChangeText}
        onFocus={() => turn(true)}
        onBlur={() => turn(false)}
        onSubmitEditing={props.onSubmit}
      />
      {value !== '' && (
        <ZVTouchableOpacity
          {...keepFocus}
          accessibilityRole="button"
          accessibilityLabel="清除"
          activeOpacity={1}
          style={styles.clear}
          onPress={clear}
        >
          <Icon name="close" size={15} color={clearColor} />
        </ZVTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  input: { flex: 1, height: '100%', minWidth: 0, paddingVertical: 0, paddingHorizontal: 6, fontSize: 14 },
  clear: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 10 },
});
