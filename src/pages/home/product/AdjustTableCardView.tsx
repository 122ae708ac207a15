/*
 * Shows price adjustments as a small table: fixed column titles over a carousel of rows. Text size
 * and row height both grow with the font setting in globals, and the carousel's height follows
 * from the row height and the number of rows in sight. The whole panel is one touch target, so a
 * tap calls clickAction without saying which row was meant.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { RowCarousel } from '@/components/carousel/RowCarousel';
import { FittedText } from '@/components/text/FittedText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { cokeColor } from '@/services/CommonUtils';
import { globals } from '@/base/globals';

import type { Adjustment } from './channelParts';

type Props = {
  data?: readonly Adjustment[] | null;
  /** Rows in sight at a time. */
  rowNum?: number;
  /**
   * This and horizontal are not used here; they reach the carousel through the rest props, and so
   * does anything else added to Props but not picked out by name.
   */
  auto?: boolean;
  horizontal?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  clickAction(): void;
};

/**
 * The order matches col, col2 and col3 in the rows. The first column takes a share of 1.5 against
 * 1 in head and rows alike, which keeps titles above values.
 */
const TITLES = ['调价', '开始时间', '落地时间'];

/** What was adjusted, from when on, and when it came into effect. */
export function AdjustTableCardView({ data, rowNum = 1, customStyle, clickAction, ...turning }: Props) {
  if (!data?.length) return null;
  // With a font setting of 6 a line is 16 + 3 = 19 high, so three rows in sight make the carousel
  // 57 high.
  const lineHeight = 16 + globals.font / 2;
  return (
    <ZVTouchableOpacity testID="adjustments" activeOpacity={0.9} style={styles.panel} onPress={clickAction}>
      <View style={styles.head}>
        {TITLES.map((title, column) => (
          <Text key={title} style={[styles.title, { flex: column ? 1 : 1.5 }]}>
            {title}
          </Text>
        ))}
      </View>
      <View style={[styles.card, customStyle]}>
        <RowCarousel
          {...turning}
          data={data}
          rowNum={rowNum}
          height={rowNum * lineHeight}
          renderRow={(row) => <Row row={row} lineHeight={lineHeight} />}
        />
      </View>
    </ZVTouchableOpacity>
  );
}

function Row({ row, lineHeight }: { row: Adjustment; lineHeight: number }) {
  // With the same setting of 6 the text is 14 + 4 = 18 in size. The colour is worked out from the
  // first value alone and applies to all three cells.
  const text = { fontSize: 14 + (globals.font * 2) / 3, lineHeight, color: cokeColor(row.col) };
  return (
    <View style={styles.row}>
      {[row.col, row.col2, row.col3].map((value, column) => (
        <FittedText key={column} fixedSize style={[text, column ? styles.time : styles.change]}>
          {value}
        </FittedText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { margin: 10, borderRadius: 8, overflow: 'hidden', backgroundColor: '#F4F4F4' },
  head: { minHeight: 30, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  title: { fontSize: 14, textAlign: 'center', color: '#454545' },
  card: { padding: 10, flexDirection: 'row' },
  row: { flexDirection: 'row', gap: 6 },
  change: { flex: 1.5 },
  time: { flex: 1, textAlign: 'right' },
});
