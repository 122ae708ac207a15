import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  style?: StyleProp<ViewStyle>;
  onFocusCapture?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
};

/**
 * Holds a row of the toolkit's list. On a covered screen the browser gives rows no size; the list would take
 * that for their height, and the reader would come back to another place.
 */
export function ListCell({ style, onFocusCapture, onLayout, children }: Props) {
  const measure = (event: LayoutChangeEvent) => {
    if (event.nativeEvent.layout.width > 0) onLayout?.(event);
  };
  return (
    <View {...{ style, onFocusCapture }} onLayout={measure}>
      {children}
    </View>
  );
}
