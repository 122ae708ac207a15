import { forwardRef, useContext, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput as PlainTextInput, type TextInputProps } from 'react-native';

import { ownPresses } from '@/native/input/ownPresses';
import { useTypingLimit } from '@/native/input/useTypingLimit';

import { FontOffset } from './FontOffset';
import { textSize } from './textSize';
import { fittedSize } from './textWidth';

export type TextInputHandle = {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  clear(): void;
};

type Props = TextInputProps & { fixedSize?: boolean };

/** The app's text field: like `Text`, it follows the reader's font offset only. A hint too long for its line shrinks. */
export const TextInput = forwardRef<TextInputHandle, Props>(function TextInput(
  { fixedSize, style, onLayout, ...rest },
  ref,
) {
  useContext(FontOffset);
  const input = useRef<PlainTextInput>(null);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    isFocused: () => input.current?.isFocused() ?? false,
    clear: () => input.current?.clear(),
  }));
  const [width, setWidth] = useState(Infinity);
  const limit = useTypingLimit(rest);
  const size = textSize(style, fixedSize);
  const { placeholder, value, multiline } = rest;
  const showsHint = value === '' && !!placeholder && !multiline;
  return (
    <PlainTextInput
      ref={input}
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      {...ownPresses}
      {...rest}
      {...limit}
      onLayout={(event) => {
        const room = event.nativeEvent.layout.width - paddings(style);
        // A field on a screen that another one covers has no width. Most hints fit, and need no second drawing.
        const isTooLong = showsHint && fittedSize(placeholder, size.fontSize!, room) < size.fontSize!;
        if (room > 0 && (isTooLong || width < Infinity)) setWidth(room);
        onLayout?.(event);
      }}
      style={[styles.input, style, size, showsHint && { fontSize: fittedSize(placeholder, size.fontSize!, width) }]}
    />
  );
});

function paddings(style: TextInputProps['style']): number {
  const { padding = 0, paddingHorizontal = padding, paddingLeft = paddingHorizontal, paddingRight = paddingHorizontal } = StyleSheet.flatten(style) ?? {};
  return (Number(paddingLeft) || 0) + (Number(paddingRight) || 0);
}

// Android gives its fields room around the text, for which ours are too low.
const styles = StyleSheet.create({ input: { padding: 0 } });
