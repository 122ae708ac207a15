import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { nativeDriver } from '@/native/nativeDriver';
import { globals } from '@/base/globals';

type Props = { labels: readonly string[]; selected: number; onSelect(index: number): void };

const SLIDE_MS = 250;
const LINE_WIDTH = 34;

/** Words over a red line, which slides to the chosen one. */
export function AccountTabs({ labels, selected, onSelect }: Props) {
  const [place] = useState(() => new Animated.Value(selected));
  useEffect(() => {
    Animated.timing(place, { toValue: selected, duration: SLIDE_MS, useNativeDriver: nativeDriver }).start();
  }, [place, selected]);
  const width = 59 + 2 * globals.font;
  const left = (width - LINE_WIDTH) / 2;
  return (
    <View role="tablist" style={styles.tabs}>
      {labels.map((label, index) => (
        <ZVTouchableOpacity
          key={label}
          role="tab"
          aria-selected={index === selected}
          style={[styles.tab, { width }]}
          onPress={() => index !== selected && onSelect(index)}
        >
          <Text style={[styles.label, index === selected && styles.selected]}>{label}</Text>
        </ZVTouchableOpacity>
      ))}
      <Animated.View style={[styles.line, { left, transform: [{ translateX: Animated.multiply(place, width) }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: 'white' },
  tab: { paddingVertical: 10, alignItems: 'center' },
  label: { fontSize: 16, color: '#404040' },
  selected: { color: 'red' },
  line: { position: 'absolute', bottom: 4, width: LINE_WIDTH, height: 1.5, backgroundColor: 'red' },
});
