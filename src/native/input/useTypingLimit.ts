import { useState } from 'react';
import { Platform, type TextInputProps } from 'react-native';

type Limited = Pick<TextInputProps, 'value' | 'maxLength' | 'onChangeText' | 'onBlur'>;

/**
 * Pinyin as an iPhone shows it until its last character is chosen: characters for the first syllables, then
 * letters with thin spaces between them, or the ringed digits of the keyboard with nine keys.
 */
const MAY_BE_COMPOSED = /[a-z'\s➋-➒]$/i;
const HALF_CHARACTER = /[\uD800-\uDBFF]$/;

/**
 * An iPhone counts pinyin while it is typed, so that a field for 8 characters takes no "wang jian guo".
 * There, letters may go beyond the limit until others take their place or the field is left. Its owner
 * learns only of what lies within the limit. Gives the props that differ for that.
 */
export function useTypingLimit({ value, maxLength, onChangeText, onBlur, ...props }: TextInputProps): Limited {
  const [beyond, setBeyond] = useState({ text: '', told: '' });
  const takesText = (props.keyboardType ?? 'default') === 'default' && !props.secureTextEntry;
  if (Platform.OS !== 'ios' || value === undefined || maxLength === undefined || !takesText) return {};
  return {
    maxLength: undefined,
    value: beyond.text && beyond.told === value ? beyond.text : value,
    onChangeText: (text) => {
      const { told, typed } = fitted(value, text, maxLength);
      setBeyond({ text: told !== text && MAY_BE_COMPOSED.test(typed) ? text : '', told });
      onChangeText?.(told);
    },
    onBlur: (event) => {
      setBeyond({ text: '', told: '' });
      onBlur?.(event);
    },
  };
}

/** A changed text without what was typed or pasted beyond the limit; `typed` is all that is new in it. */
function fitted(before: string, text: string, limit: number): { told: string; typed: string } {
  const shorter = Math.min(before.length, text.length);
  let start = 0;
  while (start < shorter && before[start] === text[start]) start++;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === text.at(-1 - end)) end++;

  const typed = text.slice(start, text.length - end);
  const room = Math.max(limit - start - end, 0);
  const kept = typed.length > room ? typed.slice(0, room).replace(HALF_CHARACTER, '') : typed;
  return { told: text.slice(0, start) + kept + text.slice(text.length - end), typed };
}
