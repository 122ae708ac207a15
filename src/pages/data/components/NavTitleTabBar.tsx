import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { array: readonly string[]; index?: number; callback(index: number): void };

const LINE_WIDTH = 30;
const SLIDE_MS = 150;

/** Tabs in the place of a screen's title. */
export function NavTitleTabBar({ array, index = 0, callback }: Props) {
  const [width, setWidth] = useState(0);
  const [place] = useState(() => new Animated.Value(index));
  useEffect(() => {
    Animated.timing(place, { toValue: index, duration: SLIDE_MS, easing: Easing.linear, useNativeDriver: false }).start();
  }, [place, index]);

  const tab = width / array.length;
  return (
    <View role="tablist" style={styles.bar} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {array.map((title, order) => (
        <ZVTouchableOpacity
          key={title}
          role="tab"
          aria-selected={order === index}
          activeOpacity={1}
          style={styles.tab}
          onPress={() => callback(order)}
        >
          <PriceText oneLine style={[styles.title, order === index && styles.chosen]}>
            {title}
          </PriceText>
        </ZVTouchableOpacity>
      ))}
      {width > 0 && (
        <Animated.View
          style={[styles.line, { left: (tab - LINE_WIDTH) / 2, transform: [{ translateX: Animated.multiply(place, tab) }] }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', flexDirection: 'row' },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  title: { marginBottom: 4, fontSize: 16, color: '#B7B7B7' },
  chosen: { color: 'white' },
  line: { position: 'absolute', bottom: 3, width: LINE_WIDTH, height: 3, backgroundColor: 'white' },
});
