/*
 * Covers its parent with a centred box that holds a spinner and a text. The text has two sources,
 * the `text` parameter and the handle's `setText`, and the one that changed last wins.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import {
  ActivityIndicator,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Text } from '@/components/text/Text';

export type LoadingViewHandle = { setText(text: string): void };

type Props = {
  ref?: Ref<LoadingViewHandle>;
  isVisible?: boolean;
  text?: string;
  overlayColor?: ColorValue;
  overlayWidth?: number;
  overlayHeight?: number;
  /** Lifts the box above the centre. */
  offsetY?: number;
  size?: 'small' | 'large';
  color?: ColorValue;
  textColor?: ColorValue;
  textFontSize?: number;
  customStyle?: StyleProp<ViewStyle>;
};

/** Lies over its parent while something runs, so that nothing below can be tapped. */
export function LoadingView({
  ref,
  isVisible = false,
  text = '加载中',
  overlayColor = 'black',
  overlayWidth = 80,
  overlayHeight = 80,
  offsetY = 40,
  size = 'large',
  color = 'white',
  textColor = '#eeeeee',
  textFontSize = 14,
  customStyle,
}: Props) {
  // `given` remembers the parameter that was last taken over. After `setText('处理中')` it is still
  // 加载中, so drawing again with the same parameter keeps 处理中, while a new 定位中 replaces it.
  const [shown, setShown] = useState({ text, given: text });
  // Setting state while drawing makes React draw again at once; storing `given` along with the
  // text ends the repetition.
  if (shown.given !== text) setShown({ text, given: text });
  useImperativeHandle(ref, () => ({
    setText: (next) => setShown((last) => ({ ...last, text: next })),
  }));

  // Comes after the hooks, which have to run on each drawing, hidden or not.
  if (!isVisible) return null;
  // The margin is centred together with the box, so the default of 40 lifts the box by 20.
  const box = {
    width: overlayWidth,
    height: overlayHeight,
    backgroundColor: overlayColor,
    marginBottom: offsetY,
  };
  return (
    <View style={styles.cover} testID="loading-view">
      <View style={[styles.box, box, customStyle]}>
        <ActivityIndicator size={size} color={color} />
        <Text fixedSize style={{ marginTop: 8, fontSize: textFontSize, color: textColor }}>
          {shown.text}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
});
