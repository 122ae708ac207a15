import type { StyleProp, TextStyle } from 'react-native';

import { holdsFigures } from '@/components/text/priceParts';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';

/** What a machine's parameter says: no figure is cut, and whole sentences break as they need to. */
export function ParameterValue({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  return holdsFigures(children) ? (
    <PriceText style={style}>{children}</PriceText>
  ) : (
    <Text style={style}>{children}</Text>
  );
}
