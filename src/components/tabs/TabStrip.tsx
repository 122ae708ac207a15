import { type ReactElement, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  /** The tabs, from left to right. */
  children: ReactElement[];
  selected: number;
  /** Keeps the selected tab in view. */
  follows?: boolean;
  /** Brings the selected tab to the left edge instead of the middle; the one before it stays in view on the way back. */
  alignsLeft?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A row of tabs that scrolls when it is too long for its place. */
export function TabStrip({ children, selected, follows = true, alignsLeft, style, contentStyle }: Props) {
  const strip = useRef<ScrollView>(null);
  const places = useRef<{ x: number; width: number }[]>([]);
  const stripWidth = useRef(0);
  const drawn = useRef(false);
  const before = useRef(selected);

  const showSelected = () => {
    const first = alignsLeft && selected < before.current ? Math.max(selected - 1, 0) : selected;
    const place = places.current[first];
    if (!follows || !place || !stripWidth.current) return;
    const x = alignsLeft ? place.x : Math.max(0, place.x + (place.width - stripWidth.current) / 2);
    strip.current?.scrollTo({ x, animated: drawn.current });
    drawn.current = true;
  };

  useEffect(() => {
    showSelected();
    before.current = selected;
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [selected, follows]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={style}
      contentContainerStyle={contentStyle}
      onLayout={(event) => {
        stripWidth.current = event.nativeEvent.layout.width;
        showSelected();
      }}
    >
      {children.map((tab, index) => (
        <View
          key={tab.key ?? index}
          onLayout={(event) => {
            places.current[index] = event.nativeEvent.layout;
            if (index === selected) showSelected();
          }}
        >
          {tab}
        </View>
      ))}
    </ScrollView>
  );
}
