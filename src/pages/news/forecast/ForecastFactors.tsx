/*
 * Lists what influences a forecast in two blocks. The first shows weighted indicators and appears
 * only when divisor is present; the second flattens nested groups of factors into headed sections
 * drawn by Group. Lists go through listOf before they are mapped, so a missing one leaves its
 * block without rows instead of failing.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { listOf } from '@/services/http/paging';

import { type Factor, type FactorGroup, type ForecastInfo, formatChangePercent } from './forecast';

/** What moves a price: the factors of this forecast with their weights, then all others by their groups. */
export function ForecastFactors({ divisor, factor }: Pick<ForecastInfo, 'divisor' | 'factor'>) {
  // The items of factor are lists of groups, hence the two passes of listOf: one for the outer
  // list and one for each list in it. The heading of the second block is shown even when no group
  // follows.
  return (
    <View style={styles.factors}>
      {divisor && (
        <>
          <View style={[styles.band, styles.row]}>
            <Text style={styles.head}>指标</Text>
            <Text style={styles.head}>权重</Text>
          </View>
          {listOf<NonNullable<typeof divisor>['items'][number]>(divisor.items).map(({ divisorName, value }, index) => {
            // Tested against undefined and null so that a weight of 0 is still formatted. The
            // colour is chosen from the formatted text: a minus sign in it gives green, anything
            // else red.
            const weight = value === undefined || value === null ? '' : formatChangePercent(value);
            return (
              <View key={index} style={[styles.line, styles.row, index > 0 && styles.ruled]}>
                <Text style={styles.name}>{divisorName}</Text>
                <Text style={[styles.value, { color: weight.includes('-') ? '#1c923b' : '#fc2419' }]}>{weight}</Text>
              </View>
            );
          })}
        </>
      )}
      <View style={styles.gap} />
      <Text style={styles.heading}>其他影响因素</Text>
      {listOf<FactorGroup[]>(factor?.items)
        .flatMap((groups) => listOf<FactorGroup>(groups))
        .map((group, index) => (
          <Group key={index} {...group} />
        ))}
    </View>
  );
}

/**
 * The title comes from the first level and the rows from two levels below: inner lists with 2 and
 * 3 factors make 5 rows under one title. A value1 of 0 is shown, while an empty string, null or
 * undefined leaves only the time.
 */
function Group({ firstNodeName, items }: FactorGroup) {
  const factors = listOf<FactorGroup['items'][number]>(items).flatMap((inner) => listOf<Factor>(inner.items));
  return (
    <View>
      <View style={styles.band}>
        <Text style={styles.groupName}>{firstNodeName}</Text>
      </View>
      {factors.map(({ factorName, time, value1, unit }, index) => (
        <View key={index} style={[styles.line, index > 0 && styles.ruled]}>
          <Text style={styles.name}>{factorName}</Text>
          <View style={styles.row}>
            <Text style={styles.time}>{time}</Text>
            {value1 !== undefined && value1 !== null && value1 !== '' && (
              <Text style={styles.value}>{`${value1}${unit ?? ''}`}</Text>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The ruled style draws its line on top, and rows get it from the second on, so no line sits
 * directly under a band.
 */
const styles = StyleSheet.create({
  factors: { paddingBottom: 40 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  band: { paddingVertical: 10, paddingHorizontal: 12, backgroundColor: '#f3f6f9' },
  head: { fontSize: 14, color: '#666666' },
  line: { marginHorizontal: 12, paddingVertical: 10, gap: 4 },
  ruled: { borderTopWidth: 1, borderTopColor: '#f4f4f4' },
  name: { flexShrink: 1, fontSize: 14, color: '#222222' },
  value: { fontSize: 14, color: '#222222' },
  time: { fontSize: 14, color: 'gray' },
  gap: { height: 10, backgroundColor: '#f4f4f4' },
  heading: { padding: 12, fontSize: 15, fontWeight: '600', color: '#222222' },
  groupName: { fontSize: 15, color: '#222222' },
});
