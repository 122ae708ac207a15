/*
 * Draws equal tabs and one line that is shared by them all. The owner holds the selection: a press
 * calls `onSelect`, and the new `selected` then starts the slide. The line's position follows from
 * the measured width of the bar, so it appears only after the first layout.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  /**
   * Each label is also the React key of its tab, so no two may be alike.
   */
  labels: readonly string[];
  selected: number;
  onSelect(index: number): void;
  /** The line's width is needed to keep it in the middle of its tab. */
  look: { tab: ViewStyle; text: TextStyle; selected: TextStyle; line: ViewStyle & { width: number } };
  style?: StyleProp<ViewStyle>;
};

const SLIDE_MS = 200;

/** A few tabs of equal width over a line, which slides to the chosen one. */
export function SlidingTabs({ labels, selected, onSelect, look, style }: Props) {
  const [width, setWidth] = useState(0);
  // Counted in tabs, not pixels, so a new bar width needs no new animation. It starts at the
  // selected tab, so the line does not slide in at first.
  const [place] = useState(() => new Animated.Value(selected));
  useEffect(() => {
    Animated.timing(place, { toValue: selected, duration: SLIDE_MS, easing: Easing.linear, useNativeDriver: false }).start();
  }, [place, selected]);

  // A bar 300 wide with 3 labels and a line of 20 gives `tab` 100 and `left` 40. For index 2 the
  // line moves by 200 to 240, and its middle, 250, is that of the third tab.
  const tab = width / labels.length;
  const left = (tab - look.line.width) / 2;
  return (
    <View role="tablist" style={[styles.bar, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {labels.map((label, index) => (
        <ZVTouchableOpacity
          key={label}
          role="tab"
          aria-selected={index === selected}
          activeOpacity={1}
          style={[styles.tab, look.tab]}
          onPress={() => index !== selected && onSelect(index)}
        >
          <PriceText oneLine style={[look.text, index === selected && look.selected]}>
            {label}
          </PriceText>
        </ZVTouchableOpacity>
      ))}
      {width > 0 && (
        <Animated.View style={[styles.line, look.line, { left, transform: [{ translateX: Animated.multiply(place, tab) }] }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute' },
});
