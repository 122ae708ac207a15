import { memo, type Ref, useCallback, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { PaginationViews } from '@/components/list/PaginationViews';
import { RecordView } from '@/components/status/ErrorBoundary';
import { LoadingView } from '@/components/status/LoadingView';
import { NoDataOrErrorView } from '@/components/status/NoDataOrErrorView';
import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { optimizeTxt } from '@/services/CommonUtils';
import { ensureUserKnown } from '@/services/http/session';
import { openHistory } from '@/services/quotes/openHistory';
import type { ProductTable, QuoteRow } from '@/services/quotes/quote';
import { turnEachFlag } from '@/services/quotes/toggleQuote';
import { globals } from '@/base/globals';

import { type ColumnFilter, columnValues, passes } from './marketFilter';
import { MarketFilterPanel } from './MarketFilterPanel';
import { MarketTableHead } from './MarketTableHead';
import { QuoteStarRow, type QuoteStarRowProps } from './QuoteStarRow';
import { useQuoteStars } from './useQuoteStars';

type Look = {
  row: QuoteStarRowProps['look'];
  headColor: string;
  /** Positions of the cells that make the row's first and last text. */
  title: readonly number[];
  subTitle: readonly number[];
  hasRemarks?: boolean;
  hasTips?: boolean;
  /** Whether an empty text can be chosen in a filter. */
  offersEmpty?: boolean;
  /** Goes back to the first row after a choice. */
  returnsToTop?: boolean;
  /** Leaves out rows without the column that is filtered by. */
  dropsShortRows?: boolean;
  hasNoStars?: boolean;
};

/** How the screens that show a market's prices differ. */
const LOOKS = {
  detail: {
    row: 'market',
    headColor: '#5C80B9',
    title: [0, 1],
    subTitle: [2, 3],
    hasRemarks: true,
    hasTips: true,
    returnsToTop: true,
  },
  older: {
    row: 'plain',
    headColor: '#5C80B9',
    title: [0, 1],
    subTitle: [2, 3],
    hasTips: true,
    offersEmpty: true,
  },
  subscribed: { row: 'subscription', headColor: '#666666', title: [0, 1], subTitle: [3], offersEmpty: true },
  area: {
    row: 'area',
    headColor: '#666666',
    title: [0, 1],
    subTitle: [2, 3],
    offersEmpty: true,
    dropsShortRows: true,
    hasNoStars: true,
  },
} satisfies Record<string, Look>;

export type MarketTableHandle = {
  /** Closes an open filter, as when another tab is chosen. */
  closeMenu(): void;
};

type Props = {
  look: keyof typeof LOOKS;
  /** The server's answer; nothing until it has arrived. */
  table?: ProductTable | null;
  /** The market, and its channel where the history is to know it. */
  mvid: number | string;
  pid?: number | string;
  ref?: Ref<MarketTableHandle>;
};

/** As many rows as a phone shows at a time, about. */
const SCREENFUL = 10;

const productOf = ({ id }: QuoteRow) => id;

/**
 * The prices of one market under a filter for each column. It fills its parent and deals with everything
 * that happens in it: filters, stars, and the way from a row to its history.
 */
export function MarketTable({ table, ...props }: Props) {
  if (!table) return PaginationViews._renderPaginationFetchingView();
  if (!table.hasRight) return <ClosedPrices />;
  return <Prices {...props} table={table} />;
}

/** A server that has forgotten the user closes what he owns; then he is logged in again, and all loads anew. */
function ClosedPrices() {
  useEffect(() => ensureUserKnown(), []);
  return <NoDataOrErrorView isVisible text="您暂无权限查看此内容" />;
}

function Prices({ look, table, mvid, pid, ref }: Props & { table: ProductTable }) {
  const style: Look = LOOKS[look];
  const body = table.data?.body;
  const [filter, setFilter] = useState<ColumnFilter | null>(null);
  const [choices, setChoices] = useState(0);
  const [openColumn, setOpenColumn] = useState(-1);
  const { starred, tapStar, isBusy } = useQuoteStars(productOf, { mvid, change: turnEachFlag });

  // The choices come from the first prices shown and stay, whatever later ones hold.
  const [values, setValues] = useState<readonly string[][] | null>(null);
  if (!values && body?.length) setValues(columnValues(body, style.offersEmpty));

  const rows = useMemo(() => (body ?? []).filter((row) => passes(row, filter, style.dropsShortRows)), [body, filter, style]);
  const closeMenu = useCallback(() => setOpenColumn(-1), []);
  useImperativeHandle(ref, () => ({ closeMenu }), [closeMenu]);
  const open = useCallback(
    (row: QuoteRow) => openHistory(row, { id: mvid, ...(pid === undefined ? null : { pid }) }),
    [mvid, pid],
  );
  const choose = (value: string) => {
    setFilter({ column: openColumn, value });
    setChoices(choices + 1);
    closeMenu();
  };

  return (
    <View style={styles.table}>
      <MarketTableHead
        titles={table.data?.head ?? []}
        color={style.headColor}
        openColumn={openColumn}
        onPress={(column) => setOpenColumn(column === openColumn ? -1 : column)}
      />
      <View style={styles.area}>
        <FlatList
          // Another list begins at its top, and draws no more than what shows.
          key={style.returnsToTop ? choices : 0}
          data={rows}
          initialNumToRender={SCREENFUL}
          windowSize={3}
          keyExtractor={(row, index) => `${row.id} ${index}`}
          ListHeaderComponent={
            style.hasTips && table.tips ? <Text style={styles.tips}>{table.tips}</Text> : null
          }
          ListEmptyComponent={PaginationViews._renderEmptyView()}
          renderItem={({ item }) => (
            <RecordView
              record={item}
              render={() => (
                <MarketRow
                  source={item}
                  row={starred(item)}
                  look={look}
                  font={globals.font}
                  onPress={open}
                  onStar={tapStar}
                />
              )}
            />
          )}
        />
        <MarketFilterPanel
          values={values?.[openColumn]}
          chosen={filter?.column === openColumn ? filter.value : undefined}
          onChoose={choose}
          onClose={closeMenu}
        />
      </View>
      <LoadingView isVisible={isBusy} text="处理中" />
    </View>
  );
}

type RowProps = {
  /** The row as the server gave it, and as it is now. */
  source: QuoteRow;
  row: QuoteRow;
  look: keyof typeof LOOKS;
  /** The reader's font offset, which the texts read for themselves. */
  font: number;
  onPress(row: QuoteRow): void;
  onStar(source: QuoteRow): void;
};

const MarketRow = memo(function MarketRow({ source, row, look, onPress, onStar }: RowProps) {
  const style: Look = LOOKS[look];
  const join = (columns: readonly number[], ...more: (string | null | undefined)[]) =>
    [...columns.map((column) => optimizeTxt(row.item?.[column])), ...more].filter(Boolean).join(' ');
  return (
    <ZVTouchableHighlight
      testID="market-row"
      underlayColor="#d4d4d4"
      style={styles.row}
      onPress={() => onPress(row)}
    >
      <QuoteStarRow
        look={style.row}
        title={join(style.title)}
        subTitle={join(style.subTitle, style.hasRemarks ? row.remarks : null)}
        price={row.price}
        uad={row.uad}
        time={row.time}
        isConfig={row.isConfig}
        onStar={style.hasNoStars ? undefined : () => onStar(source)}
      />
    </ZVTouchableHighlight>
  );
});

const styles = StyleSheet.create({
  table: { flex: 1, backgroundColor: 'white' },
  area: { flex: 1, overflow: 'hidden' },
  tips: { padding: 10, fontSize: 14, color: '#FF5606', backgroundColor: '#FFF6EE' },
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#d8d8d8' },
});
