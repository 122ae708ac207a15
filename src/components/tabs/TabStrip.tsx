import { type ReactElement, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  /** The tabs, from left to right. */
  children: ReactElement[];
  selected: number;
  /** Keeps the selected tab in view. */
  follows?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A row of tabs that scrolls when it is too long for its place. */
export function TabStrip({ children, selected, follows = true, style, contentStyle }: Props) {
  const strip = useRef<ScrollView>(null);
  const places = useRef<{ x: number; width: number }[]>([]);
  const stripWidth = useRef(0);
  const drawn = useRef(false);

  const showSelected = () => {
    const place = places.current[selected];
    if (!follows || !place || !stripWidth.current) return;
    const x = Math.max(0, place.x + (place.width - stripWidth.current) / 2);
    strip.current?.scrollTo({ x, animated: drawn.current });
    drawn.current = true;
  };
   
  useEffect(showSelected, [selected, follows]);

  return (
    <ScrollView
      ref={strip}
      horizontal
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
