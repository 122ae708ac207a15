import type { StyleProp, TextStyle } from 'react-native';

import { holdsFigures } from './priceParts';
import { PriceText } from './PriceText';
import { Text } from './Text';

type Props = { children?: string | null; style?: StyleProp<TextStyle> };

/** The name over or beside a price, on one line: its end may be cut off, but no size or grade in it. */
export const PriceName = ({ children, style }: Props) =>
  holdsFigures(children) ? (
    <PriceText oneLine style={style}>
      {children}
    </PriceText>
  ) : (
    <Text numberOfLines={1} style={style}>
      {children}
    </Text>
  );
