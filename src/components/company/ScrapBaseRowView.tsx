import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import type { ScrapBase } from '@/services/market/scrapBase';

import { CompanyRow, READ_COLOR } from './CompanyRow';

type Props = ScrapBase & {
  /** Shows what the base handles and how far away it is. */
  showPrice?: boolean;
};

/** A scrap base, yard or factory in a list; the list takes the taps. */
export function ScrapBaseRowView({ showPrice = true, ...base }: Props) {
  return (
    <CompanyRow {...base} pictureStyle={styles.picture}>
      {showPrice && <CapacityLine {...base} />}
    </CompanyRow>
  );
}

export function CapacityLine({
  productivity,
  distance,
  isRead,
  distanceLabel = '距您：',
}: Pick<ScrapBase, 'productivity' | 'distance' | 'isRead'> & { distanceLabel?: string }) {
  const read = isRead && styles.read;
  const isKnown = distance !== null && distance !== undefined && distance !== '';
  return (
    <View style={styles.line}>
      <Text style={[styles.unit, read]}>
        <Text style={[styles.capacity, read]}>{productivity || '--'}</Text> 吨/月
      </Text>
      {isKnown && <Text style={[styles.distance, read]}>{`${distanceLabel}${distance}km`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 128, height: 99, borderWidth: 0.5, borderColor: '#cd0c1f' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between', columnGap: 8 },
  unit: { fontSize: 12, color: '#848484' },
  capacity: { fontSize: 20, fontWeight: 'bold', color: '#E50405' },
  distance: { fontSize: 12, color: '#5A99FC' },
  read: { color: READ_COLOR },
});
