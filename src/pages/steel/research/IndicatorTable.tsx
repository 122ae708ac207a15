/*
 * Lays a section's figures out in four columns, where a tap on a row opens its history. Headers,
 * item keys and flex values are parallel lists matched by position, so a column has to be added or
 * moved in all three. `colorRule` and `itemNotCenter` go by column index from 0, which makes 2 the
 * change, `uad`.
 */
import { StyleSheet, View } from 'react-native';

import { PriceTableView } from '@/components/table/PriceTableView';
import { priceColor } from '@/services/CommonUtils';
import { listOf } from '@/services/http/paging';
import type { PriceRow } from '@/services/quotes/quote';
import { IRON_ORE } from '@/services/quotes/sections';

import { openMemberHistory } from './openMemberHistory';

/** A figure of a section, such as a stock or a profit. */
export type IndicatorRow = PriceRow & { unit?: string | null };

type Props = { data?: readonly IndicatorRow[] | null; pid?: number | string | null };

/** A section's latest figures above its news. */
export function IndicatorTable({ data, pid }: Props) {
  // Only missing data leaves the table out; an empty array still renders it.
  if (!data) return null;
  return (
    <View style={styles.gap}>
      <PriceTableView<IndicatorRow>
        headerBgColor="#F7F7F7"
        headers={['指标名称', pid === IRON_ORE ? '值' : '当期', '增减量', '单位']}
        itemKeys={['shortName', 'priceStr', 'uad', 'unit']}
        itemNotCenter={[0]}
        flexArr={[5, 3, 3, 2]}
        colorRule={[2, priceColor]}
        data={listOf<IndicatorRow>(data)}
        tableItemClick={(row) => openMemberHistory(row, pid)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ gap: { borderBottomWidth: 8, borderBottomColor: '#F5F5F5' } });
