/*
 * Lays out boxes with name, price and change in a row, sized so that three fill the screen's width
 * between the margins. The colour that priceColor finds for the change is used for both border and
 * figures. A tap hands back the box and its position.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { priceColor } from '@/services/CommonUtils';
import { globals } from '@/base/globals';

import type { FuturesBox } from './channelParts';

type Props = {
  data: readonly FuturesBox[];
  /**
   * Used for the row's margin and for the size of the boxes, which must agree for three to fit.
   */
  edgeMargin?: number;
  itemViewStyle?: StyleProp<ViewStyle>;
  onClick(box: FuturesBox, index: number): void;
};

/**
 * On a screen 375 wide with margins of 15, a box is (375 - 30 - 12) / 3 = 111 wide and 66.6 high,
 * or about 62.2 on Android. The 12 held back becomes two gaps of 6 through space-between.
 */
export function futuresBoxSize(screenWidth: number, edgeMargin = 15) {
  const width = (screenWidth - 2 * edgeMargin - 12) / 3;
  return { width, height: width * (globals.__IS_ANDROID__ ? 0.56 : 0.6) };
}

/** Three futures contracts side by side. */
export function FuturesStripView({ data, edgeMargin = 15, itemViewStyle, onClick }: Props) {
  const size = futuresBoxSize(globals.__ScreenWidth__, edgeMargin);
  return (
    <View style={[styles.row, { marginHorizontal: edgeMargin }, itemViewStyle]}>
      {data.map((box, index) => {
        // Black stands in when priceColor gives no colour.
        const { color = 'black' } = priceColor(box.uad);
        return (
          <TouchableOpacity
            key={index}
            testID="futures-box"
            activeOpacity={0.7}
            style={[styles.box, size, { borderColor: color }]}
            onPress={() => onClick(box, index)}
          >
            <Text numberOfLines={1} style={styles.name}>
              {box.name}
            </Text>
            <PriceText oneLine style={[styles.price, { color }]}>
              {`${box.new_ ?? ''} ${box.uad ?? ''}`}
            </PriceText>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 10, flexDirection: 'row', justifyContent: 'space-between' },
  box: { borderWidth: 1, borderRadius: 8, alignItems: 'center', justifyContent: 'space-evenly' },
  name: { fontSize: 14, color: 'black' },
  price: { fontSize: 14, fontWeight: 'bold' },
});
