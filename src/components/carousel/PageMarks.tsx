/*
 * Draws two kinds of mark for the current page: a row of dots and a counter such as "2/5". Both
 * hold no state and lie absolutely over their parent, where they let touches through to what is
 * below.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

export type DotLook = {
  dot?: ViewStyle;
  /** What the current page's dot has besides. */
  activeDot?: ViewStyle;
  /** The row of dots: its place over the pages. */
  dotsStyle?: StyleProp<ViewStyle>;
};

/**
 * The page counts from 0: with a count of 5, page 1 lights the second dot and reads "2/5".
 */
type Place = { page: number; count: number };

export function PageDots({ page, count, dot, activeDot, dotsStyle }: Place & DotLook) {
  // The caller's activeDot is spread last, so its backgroundColor can replace the app's colour.
  const active = { backgroundColor: globals.__AUCTION_NAV_NAR_BG_COLOR__, ...activeDot };
  return (
    <View testID="carousel-dots" style={[styles.dots, dotsStyle]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, dot, index === page && active]} />
      ))}
    </View>
  );
}

export function PageCounter({ page, count }: Place) {
  return (
    <View style={styles.counter}>
      <View style={styles.shade} />
      <Text fixedSize style={styles.count}>{`${page + 1}/${count}`}</Text>
    </View>
  );
}

/**
 * The shade is a view of its own behind the text, since an opacity on the counter itself would
 * fade the digits too.
 */
const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: 4, margin: 3, backgroundColor: 'white' },
  counter: {
    position: 'absolute',
    right: 10,
    bottom: 40,
    minWidth: 40,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  shade: { ...StyleSheet.absoluteFill, borderRadius: 10, backgroundColor: 'black', opacity: 0.5 },
  count: { paddingHorizontal: 6, fontSize: 15, lineHeight: 20, color: 'white' },
});
