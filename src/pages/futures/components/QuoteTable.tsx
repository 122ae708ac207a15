import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Icon } from '@/components/icons/Icon';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

export type QuoteCell = { text: string | number; color?: string; /** The figure is another one than before. */ isNew?: boolean };

type QuoteColumn = { title: string; /** Makes the title turn the column over to another figure. */ onPress?(): void };

type QuoteRow = { key: string; name?: string | null; cells: readonly QuoteCell[]; onPress(): void };

type Props = {
  columns: readonly QuoteColumn[];
  rows: readonly QuoteRow[];
  /** Takes the place of the rows when there are none. */
  empty?: ReactNode;
};

const NAME = 4;
const FIGURE = 3;
const SIDE = 10;

/** Names with their figures; what has just changed stands on a ground of its own. */
export function QuoteTable({ columns, rows, empty }: Props) {
  return (
    <>
      <View style={styles.head}>
        <Text style={[styles.name, styles.title]}>名称</Text>
        {columns.map(({ title, onPress }) => (
          <ZVTouchableOpacity key={title} disabled={!onPress} style={styles.column} onPress={onPress}>
            <Text style={styles.title}>{title}</Text>
            {onPress && <Icon name="chevron-down" size={9} color={colors.text} />}
          </ZVTouchableOpacity>
        ))}
      </View>
      {rows.length ? (
        <FlatList
          data={rows}
          // One name can stand for several rows.
          keyExtractor={({ key }, index) => `${key} ${index}`}
          initialNumToRender={13}
          showsVerticalScrollIndicator={false}
          renderItem={({ item: { key, ...row } }) => <Row {...row} />}
        />
      ) : (
        <View style={styles.empty}>{empty}</View>
      )}
    </>
  );
}

function Row({ name, cells, onPress }: Omit<QuoteRow, 'key'>) {
  return (
    <ZVTouchableHighlight testID="quote-row" underlayColor="transparent" onPress={onPress}>
      <View style={styles.row}>
        <Text style={[styles.name, styles.bold]}>{name}</Text>
        {cells.map(({ text, color, isNew }, index) => (
          <View key={index} testID={isNew ? 'new-figure' : undefined} style={[styles.column, isNew && styles.isNew]}>
            <PriceText oneLine style={{ color: color ?? colors.text }}>
              {text}
            </PriceText>
          </View>
        ))}
      </View>
    </ZVTouchableHighlight>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 40, flexDirection: 'row', paddingHorizontal: SIDE, backgroundColor: colors.page },
  title: { fontSize: 13, color: colors.text },
  column: { flex: FIGURE, flexDirection: 'row', gap: 2, alignItems: 'center', justifyContent: 'center' },
  name: { flex: NAME, alignSelf: 'center', paddingRight: 4 },
  bold: { fontSize: 14, fontWeight: 'bold', color: colors.text },
  row: {
    minHeight: 46,
    flexDirection: 'row',
    paddingHorizontal: SIDE,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.page,
    backgroundColor: colors.surface,
  },
  isNew: { backgroundColor: '#E6D3E8' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
