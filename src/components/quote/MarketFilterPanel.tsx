import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { ChoiceList } from '@/components/filters/ChoiceList';
import { PanelBackdrop } from '@/components/filters/PanelCover';
import { nativeDriver } from '@/native/drawing/nativeDriver';
import { optimizeTxt } from '@/services/CommonUtils';

type Props = {
  /** What can be chosen; nothing while the filter is closed. */
  values?: readonly string[];
  chosen?: string;
  onChoose(value: string): void;
  onClose(): void;
};

const ENTRY_HEIGHT = 45;
const SLIDE_MS = 500;
const FADE_MS = 300;
const DIM = 0.3;

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: nativeDriver });

/** Slides from under the column titles over the rows, which grow dark; a tap beside it closes it. */
export function MarketFilterPanel({ values, chosen, onChoose, onClose }: Props) {
  // A closing panel keeps what it shows until it is out of sight.
  const [shown, setShown] = useState({ values, chosen });
  if (values && (values !== shown.values || chosen !== shown.chosen)) setShown({ values, chosen });
  const [slide] = useState(() => new Animated.Value(0));
  const [dim] = useState(() => new Animated.Value(0));
  const [areaHeight, setAreaHeight] = useState(0);
  const isOpen = values !== undefined;

  useEffect(() => {
    const motion = Animated.parallel([
      move(slide, isOpen ? 1 : 0, SLIDE_MS),
      move(dim, isOpen ? DIM : 0, isOpen ? SLIDE_MS : FADE_MS),
    ]);
    motion.start(({ finished }) => finished && !isOpen && setShown({ values: undefined, chosen: undefined }));
    return () => motion.stop();
  }, [isOpen, slide, dim]);

  const entries = shown.values ?? [];
  const height = Math.min(entries.length * ENTRY_HEIGHT, areaHeight);
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  return (
    <View
      style={[StyleSheet.absoluteFill, { pointerEvents: isOpen ? 'auto' : 'none' }]}
      onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height)}
    >
      {shown.values && (
        <>
          <PanelBackdrop opacity={dim} onClose={onClose} />
          <Animated.View style={{ height, transform: [{ translateY }] }}>
            <ChoiceList
              entries={entries.map((text) => ({ text: optimizeTxt(text) }))}
              rowHeight={ENTRY_HEIGHT}
              background="white"
              fontSize={14}
              selectItemColor="red"
              isCurrent={(index) => entries[index] === shown.chosen}
              isChecked={() => true}
              onPress={(index) => onChoose(entries[index])}
            />
          </Animated.View>
        </>
      )}
    </View>
  );
}
