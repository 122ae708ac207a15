import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { PayPriceOption } from '@/services/payment/prices';

type Props = {
  options: readonly PayPriceOption[];
  index: number;
  onChoose(index: number): void;
  style: StyleProp<ViewStyle>;
  cardStyle(isChosen: boolean): StyleProp<ViewStyle>;
  /** Draws what stands on a card. */
  children(option: PayPriceOption, isChosen: boolean): ReactNode;
};

/** Prices on cards, of which one is chosen. */
export function PriceChoice({ options, index, onChoose, style, cardStyle, children }: Props) {
  return (
    <View accessibilityRole="radiogroup" style={style}>
      {options.map((option, at) => (
        <ZVTouchableOpacity
          key={at}
          accessibilityRole="radio"
          aria-checked={at === index}
          activeOpacity={0.8}
          style={cardStyle(at === index)}
          onPress={() => onChoose(at)}
        >
          {children(option, at === index)}
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}
