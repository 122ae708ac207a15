import { forwardRef, useContext, useImperativeHandle, useRef } from 'react';
import { TextInput as PlainTextInput, type TextInputProps } from 'react-native';

import { FontOffset } from './FontOffset';
import { textSize } from './textSize';

export type TextInputHandle = {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  clear(): void;
};

type Props = TextInputProps & { fixedSize?: boolean };

/** The app's text field: like `Text`, it follows the reader's font offset only. */
export const TextInput = forwardRef<TextInputHandle, Props>(function TextInput(
  { fixedSize, style, ...rest },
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
  return (
    <PlainTextInput
      ref={input}
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      {...rest}
      style={[style, textSize(style, fixedSize)]}
    />
  );
});
