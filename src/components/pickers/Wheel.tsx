import { useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { wheelSnapping } from '@/native/scrolling/wheelSnapping';

type Props = {
  names: readonly string[];
  /** What the wheel stands at when it is made; another list needs a wheel of its own. */
  index: number;
  height: number;
  label: string;
  onChange(index: number): void;
};

const ITEM = 40;

/** A column of names that turns under a hole; the one in the hole is chosen. */
export function Wheel({ names, index, height, label, onChange }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [start] = useState({ x: 0, y: index * ITEM });
  const room = (height - ITEM) / 2;
  const turnTo = (place: number, animated: boolean) => scroller.current?.scrollTo({ y: place * ITEM, animated });
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ ...start, animated: false });
  }, [start]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const nearest = Math.round(nativeEvent.contentOffset.y / ITEM);
    const reached = Math.min(Math.max(nearest, 0), names.length - 1);
    if (reached !== index) onChange(reached);
  };

  return (
    <View style={[styles.column, { height }]}>
      <ScrollView
        ref={scroller}
        aria-label={label}
        role="radiogroup"
        contentOffset={start}
        snapToInterval={ITEM}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={wheelSnapping.wheel}
        contentContainerStyle={{ paddingVertical: room }}
        onScroll={follow}
      >
        {names.map((name, place) => (
          <ZVTouchableOpacity
            key={place}
            role="radio"
            aria-checked={place === index}
            activeOpacity={0.7}
            style={[styles.item, wheelSnapping.item]}
            onPress={() => turnTo(place, true)}
          >
            <Text fixedSize numberOfLines={1} style={[styles.name, place !== index && styles.other]}>
              {name}
            </Text>
          </ZVTouchableOpacity>
        ))}
      </ScrollView>
      <View style={[styles.hole, { top: room }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  item: { height: ITEM, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 16, color: '#404040' },
  other: { opacity: 0.5 },
  hole: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ITEM,
    borderTopWidth: 0.8,
    borderBottomWidth: 0.8,
    borderColor: 'orange',
    pointerEvents: 'none',
  },
});
