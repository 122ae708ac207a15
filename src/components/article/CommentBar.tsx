import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { TextInput, type TextInputHandle } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { keepFocus } from '@/native/input/keepFocus';
import { watchKeyboard } from '@/native/input/keyboard';
import { isIphoneX } from '@/services/device/device';
import { globals } from '@/base/globals';

export type CommentBarHandle<Target> = {
  /** Asks for a reply; it is one until the user leaves the field. */
  reply(placeholder: string, target: Target): void;
  /** Empties the field after its text was sent. */
  clear(): void;
};

type Props<Target> = {
  ref?: Ref<CommentBarHandle<Target>>;
  /** Gets the trimmed text, and what it replies to if anything. */
  onSend(text: string, target: Target | null): void;
  /** Stands beside the field until the user types; without it the send button always shows. */
  tools?: ReactNode;
  toolsWidth?: number;
  /** Shows the send button beside the tools, too. */
  sendStays?: boolean;
};

const SEND_WIDTH = 60;
/** Just one line shows at a time, whatever the font size. */
const LINE_HEIGHT = 28;

const idle = { placeholder: '想说两句', sendText: '发送', target: null };

/** The field for comments at the foot of a screen. What is typed stays in here, so the screen isn't drawn anew. */
export function CommentBar<Target>({ ref, onSend, tools, toolsWidth = 160, sendStays = !tools }: Props<Target>) {
  const input = useRef<TextInputHandle>(null);
  const [text, setText] = useState('');
  const [mode, setMode] = useState<{ placeholder: string; sendText: string; target: Target | null }>(idle);
  const { typing, rise } = useKeyboard(input);

  useImperativeHandle(ref, () => ({
    reply(placeholder, target) {
      setMode({ placeholder, sendText: '回复', target });
      input.current?.focus();
    },
    clear() {
      setText('');
      setMode(idle);
    },
  }));

  const trimmed = text.trim();
  const part = (from: number, to: number) => typing.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const toolsLook = { width: part(toolsWidth, 0), opacity: part(1, 0) };
  const sendLook = sendStays ? { width: SEND_WIDTH } : { width: part(0, SEND_WIDTH), opacity: typing };
  const height = (globals.__IS_ANDROID__ ? 52 : 46) + (isIphoneX() ? 20 : 0);

  return (
    <Animated.View
      style={[
        styles.bar,
        { height, paddingBottom: isIphoneX() ? 20 : 0, transform: [{ translateY: Animated.multiply(rise, -1) }] },
      ]}
    >
      <View style={styles.field}>
        <TextInput
          ref={input}
          multiline
          numberOfLines={1}
          style={[styles.input, { lineHeight: LINE_HEIGHT - globals.font / 2 }]}
          value={text}
          placeholder={mode.placeholder}
          placeholderTextColor="#9DA1A2"
          onChangeText={setText}
          onBlur={() => setMode(idle)}
        />
      </View>
      {tools && <Animated.View style={[styles.side, toolsLook]}>{tools}</Animated.View>}
      <Animated.View style={[styles.side, sendLook]}>
        <ZVTouchableOpacity
          {...keepFocus}
          accessibilityRole="button"
          style={styles.send}
          onPress={() => trimmed && onSend(trimmed, mode.target)}
        >
          <Text
            numberOfLines={1}
            style={[styles.sendText, { color: trimmed ? globals.__NAV_BAR_BG_COLOR__ : '#C4C4C4' }]}
          >
            {mode.sendText}
          </Text>
        </ZVTouchableOpacity>
      </Animated.View>
    </Animated.View>
  );
}

/** How far the bar has changed for typing, from 0 to 1, and how high it must rise. */
function useKeyboard(input: React.RefObject<TextInputHandle | null>) {
  const [typing] = useState(() => new Animated.Value(0));
  const [rise] = useState(() => new Animated.Value(0));
  useEffect(
    () =>
      watchKeyboard(({ shown, height, duration }) => {
        // Another screen's field is none of this bar's business.
        if (shown && !input.current?.isFocused()) return;
        const moveTo = (value: Animated.Value, toValue: number) =>
          Animated.timing(value, { toValue, duration, useNativeDriver: false });
        Animated.parallel([moveTo(typing, shown ? 1 : 0), moveTo(rise, height)]).start();
      }),
    [input, typing, rise],
  );
  return { typing, rise };
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d8d8',
    backgroundColor: 'white',
  },
  field: { flex: 1, height: 36, borderRadius: 18, justifyContent: 'center', backgroundColor: '#F2F4F7' },
  input: {
    maxHeight: LINE_HEIGHT,
    paddingVertical: 0,
    paddingHorizontal: 14,
    fontSize: 14,
    color: '#222222',
    textAlignVertical: 'center',
  },
  side: { height: '100%', overflow: 'hidden' },
  send: { flex: 1, width: SEND_WIDTH, alignItems: 'center', justifyContent: 'center' },
  sendText: { fontSize: 16, fontWeight: 'bold' },
});
