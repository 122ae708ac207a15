import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInputProps } from 'react-native';

import { globals } from '@/base/globals';

import { TextInput, type TextInputHandle } from './TextInput';

const BURST_MS = 300;

type Props = TextInputProps & { ref?: Ref<Pick<TextInputHandle, 'focus'>> };

/** A text field whose return key breaks the line on Android too. */
export function MultiLineTextInput({ ref, ...props }: Props) {
  const input = useRef<TextInputHandle>(null);
  const lastSubmit = useRef<number | null>(null);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }));

  if (!globals.__IS_ANDROID__ || !props.multiline) return <TextInput ref={input} {...props} />;

  const breakLine = ({ timeStamp }: { timeStamp: number }) => {
    const last = lastSubmit.current;
    lastSubmit.current = timeStamp;
    if (last !== null && timeStamp - last < BURST_MS) return;
    props.onChangeText?.(`${props.value ?? ''}\n`);
  };
  return <TextInput ref={input} {...props} submitBehavior="submit" onSubmitEditing={breakLine} />;
}
