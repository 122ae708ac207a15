import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = {
  /** Text and action of the button that a swipe to the left reveals. */
  text: string;
  onPress: () => void;
  width?: number;
  children: ReactNode;
};

const BUTTON_WIDTH = 80;

/** A list row with a red button behind its right edge; the row closes again once that is pressed. */
export function SwipeOutRow({ text, onPress, width = globals.__ScreenWidth__, children }: Props) {
  const row = useRef<ScrollView>(null);
  const press = () => {
    row.current?.scrollTo({ x: 0, animated: false });
    onPress();
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      nestedScrollEnabled
      pagingEnabled
      snapToOffsets={[0, BUTTON_WIDTH]}
      decelerationRate="fast"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      <View style={{ width }}>{children}</View>
      <ZVTouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        style={styles.button}
        onPress={press}
      >
        <Text style={styles.text}>{text}</Text>
      </ZVTouchableOpacity>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  button: {
    width: BUTTON_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'red',
  },
  text: { fontSize: 16, color: 'white' },
});
