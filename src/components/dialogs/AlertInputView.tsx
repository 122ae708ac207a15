/*
 * Shows a dialog over the screen that collects one or more texts and hands them to its owner. The
 * typed texts live in the inner dialog, which is mounted only while it is shown, so hiding it is
 * what clears them. Neither button hides the dialog; the owner does that by changing show. A hook
 * listens to the keyboard and slides the box up when the keyboard would cover it.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  Keyboard,
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { globals } from '@/base/globals';

type Props = {
  show?: boolean;
  title?: ReactNode;
  text?: ReactNode;
  /** How many texts the dialog asks for. */
  num?: number;
  /** Ready-made inputs, used when there are `num` of them. */
  content?: ReactNode[];
  placeholder?: string;
  autoFocus?: boolean;
  cancelText?: string;
  submitText?: string;
  onCancel?: () => void;
  /** Gets the typed text, or the list of texts when there are several inputs. */
  onSubmit?: (value: any) => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  cancelStyle?: StyleProp<TextStyle>;
  submitStyle?: StyleProp<TextStyle>;
};

/** A dialog that asks for texts. Its owner hides it again; each showing starts without texts. */
export function AlertInputView({ show = false, ...dialog }: Props) {
  // The condition has to stay outside InputDialog: unmounting drops its state, while hiding it by
  // style would keep a password typed earlier.
  return show ? <InputDialog {...dialog} /> : null;
}

function InputDialog({
  title = '',
  text = '',
  num = 1,
  content = [],
  placeholder = '',
  autoFocus = false,
  cancelText = '取消',
  submitText = '确定',
  onCancel,
  onSubmit,
  ...styling
}: Omit<Props, 'show'>) {
  // Holds the texts by input index and starts empty, so an untouched input has no entry.
  // Ready-made inputs from content don't write here; their owner has to keep their texts.
  const [typed, setTyped] = useState<string[]>([]);
  const { offset, onLayout } = useRoomForKeyboard();
  // One input gives its text, or undefined when nothing was typed. Several give the list, which
  // can be shorter than num: with three inputs and text in the first alone it is ['a'].
  const submit = () => onSubmit?.(num === 1 ? typed[0] : typed);

  const type = (index: number, value: string) =>
    setTyped((last) => {
      // A copy, because React skips the update when it gets the same array back.
      const next = [...last];
      next[index] = value;
      return next;
    });

  // The inputs get no value prop, so they keep their own text and merely report changes.
  const createInput = (index: number) => (
    <TextInput
      key={index}
      style={[styles.input, styling.inputStyle]}
      placeholder={placeholder}
      autoFocus={autoFocus}
      clearButtonMode="while-editing"
      returnKeyType="done"
      // Codes and addresses are asked for here, which a phone must not improve.
      autoCapitalize="none"
      autoCorrect={false}
      onChangeText={(value) => type(index, value)}
      onSubmitEditing={submit}
    />
  );

  // Taps are persisted as "handled" so that a press on a button works at once while the keyboard
  // is open, instead of just closing it.
  return (
    <ScrollView
      style={styles.cover}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      role="dialog"
    >
      <Animated.View
        style={[styles.box, styling.style, { transform: [{ translateY: offset }] }]}
        onLayout={onLayout}
      >
        {typeof title === 'string' && title ? (
          <Text style={[styles.title, styling.titleStyle]}>{title}</Text>
        ) : (
          title
        )}
        {typeof text === 'string' && text ? <Text style={styling.textStyle}>{text}</Text> : text}
        {content.length === num ? content : Array.from({ length: num }, (_, index) => createInput(index))}
        <View style={styles.buttons}>
          <Text role="button" style={[styles.button, styling.cancelStyle]} onPress={() => onCancel?.()}>
            {cancelText}
          </Text>
          <Text role="button" style={[styles.button, styling.submitStyle]} onPress={submit}>
            {submitText}
          </Text>
        </View>
      </Animated.View>
    </ScrollView>
  );
}

/** Moves a box up by as much as the keyboard would cover of it. */
function useRoomForKeyboard() {
  // The initializer runs once, so the box and the animations share one value through all renders.
  const [offset] = useState(() => new Animated.Value(0));
  const box = useRef<{ y: number; height: number } | null>(null);

  useEffect(() => {
    const moveTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration: 200,
        easing: Easing.linear,
        useNativeDriver: false,
      }).start();
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      // Until the box has been laid out there is nothing to measure against, so it stays where it
      // is.
      if (!box.current) return;
      // The free room under the box. On a screen 640 high, a box at 180 with height 250 leaves
      // 210; a keyboard of 300 then moves it to -90, while one of 200 fits and moves nothing.
      const below = globals.__ScreenHeight__ - box.current.y - box.current.height;
      if (endCoordinates.height > below) moveTo(below - endCoordinates.height);
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => moveTo(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [offset]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // Keeps the first layout, so the position measured is the one before later changes of the box.
    box.current ??= nativeEvent.layout;
  };
  return { offset, onLayout };
}

/**
 * A margin in percent counts from the width of the parent, not its height: on a screen 360 wide
 * the box begins 180 down.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 100, backgroundColor: 'rgba(0,0,0,.6)' },
  box: {
    alignSelf: 'center',
    width: '75%',
    marginTop: '50%',
    borderRadius: 10,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  title: {
    marginBottom: 10,
    paddingTop: 13,
    paddingHorizontal: 6,
    textAlign: 'center',
    fontSize: 15,
    fontWeight: 'bold',
    lineHeight: 20,
    color: '#666',
  },
  input: {
    height: 34,
    marginVertical: 10,
    padding: 0,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: '#ccc',
    fontSize: 15,
    backgroundColor: '#eee',
  },
  buttons: { flexDirection: 'row', marginTop: 10, borderTopWidth: 0.5, borderTopColor: '#ddd' },
  button: {
    width: '50%',
    paddingVertical: 12,
    borderWidth: 0.5,
    borderColor: '#ddd',
    textAlign: 'center',
    fontWeight: 'bold',
  },
});
