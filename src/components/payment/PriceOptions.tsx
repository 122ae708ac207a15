import { StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { isDiscounted, type PayPriceOption } from '@/services/payment/prices';
import { globals } from '@/base/globals';

import { PriceChoice } from './PriceChoice';

const MARGIN = 15;
const GAP = 10;

type Props = {
  options: readonly PayPriceOption[];
  /** What `longTime` counts. */
  unit: '年' | '月';
  index: number;
  onChoose(index: number): void;
};

/** The times that a membership is sold for, two in a row. */
export function PriceOptions({ options, unit, index, onChoose }: Props) {
  const color = globals.__NAV_BAR_BG_COLOR__;
  const width = cellWidth(globals.__ScreenWidth__ - 2 * MARGIN - GAP, 2);
  return (
    <PriceChoice
      options={options}
      index={index}
      onChoose={onChoose}
      style={styles.options}
      cardStyle={(on) => [styles.option, { width, borderColor: color, backgroundColor: on ? color : 'white' }]}
    >
      {(option, on) => {
        const tint = (usual: string) => ({ color: on ? 'white' : usual });
        return (
          <>
            <View style={styles.line}>
              <Text style={[styles.time, tint(color)]}>{`${option.longTime}${unit}`}</Text>
              <PriceText style={[styles.price, tint('#F5403E')]}>{`¥${option.specialPrice}`}</PriceText>
            </View>
            {isDiscounted(option) ? (
              <View style={styles.line}>
                <Text style={[styles.note, tint('#999999')]}>原价</Text>
                <PriceText style={[styles.note, styles.struck, tint('#999999')]}>{`¥${option.costPrice}`}</PriceText>
              </View>
            ) : (
              <Text style={[styles.note, tint('#999999')]}>暂无折扣</Text>
            )}
          </>
        );
      }}
    </PriceChoice>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: MARGIN },
  option: { paddingVertical: 10, alignItems: 'center', borderWidth: 1, borderRadius: 6 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  time: { fontSize: 15 },
  price: { fontSize: 17, fontWeight: '600' },
  note: { marginTop: 3, fontSize: 12 },
  struck: { textDecorationLine: 'line-through' },
});
