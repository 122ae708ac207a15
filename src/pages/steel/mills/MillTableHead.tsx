import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';

type Props = { titles: readonly string[]; columns: readonly ViewStyle[]; backgroundColor: string };

export const GREY = '#A8A8A8';
export const BORDERED: ViewStyle = { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: GREY };

/** The titles over a table on a mill's page. */
export function MillTableHead({ titles, columns, backgroundColor }: Props) {
  return (
    <View style={[styles.head, { backgroundColor }]}>
      {titles.map((title, column) => (
        <View key={title} style={[styles.cell, columns[column]]}>
          <Text style={styles.title}>{title}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: 40,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: GREY,
  },
  // Room at the sides would widen the column beyond that of rows without it.
  cell: { paddingVertical: 4, alignItems: 'center', justifyContent: 'center' },
  title: { paddingHorizontal: 4, fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: 'black' },
});
