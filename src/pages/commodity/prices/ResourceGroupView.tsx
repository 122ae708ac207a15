import { StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { newTimeColor } from '@/services/CommonUtils';
import { HIDDEN_PRICE } from '@/services/quotes/quote';
import { getPriceColor } from '@/services/values/priceColors';

import type { ResourcePrice, TimedGroup } from './resourcePrices';

type Props = { group: TimedGroup; onPress(price: ResourcePrice, group: TimedGroup): void };

const timeColorOf = (time: string) => ({ color: newTimeColor(time) ? 'red' : '#999999' });

/** Prices of the resource market under their heading. */
export function ResourceGroupView({ group, onPress }: Props) {
  const { text, time, prices, roleID } = group;
  return (
    <View testID="resource-group" style={styles.group}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.heading}>
          {text}
        </Text>
        {time ? <Text style={[styles.time, timeColorOf(time)]}>{time}</Text> : null}
      </View>
      {prices.map((price, index) => (
        <ZVTouchableOpacity
          key={index}
          testID="resource-price"
          activeOpacity={0.7}
          style={styles.line}
          onPress={() => onPress(price, group)}
        >
          <View style={styles.name}>
            <Text style={styles.text}>{price.diffName}</Text>
            {price.lastTime ? (
              <Text style={[styles.note, timeColorOf(price.lastTime)]}>{`(最近更新于：${price.lastTime})`}</Text>
            ) : null}
          </View>
          <PriceText style={styles.text}>{roleID ? price.priceStr : HIDDEN_PRICE}</PriceText>
          <PriceText style={[styles.change, { color: getPriceColor(price.uad) }]}>{price.uad}</PriceText>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: 'white' },
  line: { paddingVertical: 5, flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  heading: { flex: 1, fontSize: 16, color: '#4971B2' },
  time: { fontSize: 16 },
  name: { flex: 1 },
  text: { fontSize: 16, color: '#333333', fontVariant: ['tabular-nums'] },
  note: { fontSize: 12 },
  // Changes stand in a column, whatever their lengths.
  change: { minWidth: 62, fontSize: 16, textAlign: 'right' },
});
