/*
 * Draws a price history as a chart, with a head above it for the current price, the star and the
 * export button. The rows become dates and values that share one index, which the chart's readout
 * uses to look up both. The certificate details don't come as props: the parent pushes them in
 * through the ref, and they decide whether the button shows and what the export screen is given.
 * Without any dates the head stays empty but keeps its minimum height.
 */
import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TrendChart } from '@/components/chart/TrendChart';
import { Icon } from '@/components/icons/Icon';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { whenAllowed } from '@/services/account/whenAllowed';
import { changeInWords } from '@/services/values/changeTexts';
import type { PriceHistoryRow } from '@/services/quotes/priceHistory';
import type { QuoteFlags } from '@/services/quotes/quote';
import { getPriceColor } from '@/services/values/priceColors';
import { navigate } from '@/services/links/navigation';
import { events, SPOT_DETAIL_REFRESH_DATA } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { QuoteStar } from './QuoteStar';
import { useQuoteStars } from './useQuoteStars';

/** What the price certificate is made of. */
type Certificate = {
  startDate?: string | null;
  endDate?: string | null;
  /**
   * Undefined until the parent calls `updateDate`, so the export button is hidden at first.
   */
  exportPdf?: boolean;
  specifications?: string;
  priceType?: string;
  /**
   * Doesn't affect whether the button shows; it is handed over as the right to check once the
   * button is pressed.
   */
  exportRole?: boolean;
};

export type TrendChartHandle = {
  /** Takes over the dates and export rights; the export button shows while `exportPdf` is true. */
  updateDate(
    startDate?: string | null,
    endDate?: string | null,
    exportPdf?: boolean,
    specifications?: string,
    priceType?: string,
    exportRole?: boolean,
  ): void;
};

type Props = {
  /** Newest first; nothing while it loads. */
  historyData?: readonly PriceHistoryRow[] | null;
  /**
   * `price`, `uad` and `id` are taken from the first draw only, while `isConfig` is followed as it
   * changes.
   */
  data: QuoteFlags & { id?: number | string | null; price?: unknown; uad?: unknown };
  /** The market and its channel, if known. */
  id?: number | string;
  /**
   * Needed only for the screen that opens when the export is not allowed.
   */
  pid?: number | string;
  disableFollow?: boolean;
  navigation: ScreenNavigation;
  ref?: Ref<TrendChartHandle>;
};

/**
 * Used for the padding at both sides and for the chart's width, which have to agree: a screen 375
 * wide leaves 355 for the chart.
 */
const SIDE = 10;
const BLUE = '#4891FF';
/**
 * Keeps the chart usable on low screens: a height of 667 would give (667 - 480) / 2 = 93.5, so 120
 * is used, while 896 gives 208.
 */
const LOWEST_PLOT = 120;

/** The history of one price as a chart, under its current value, its star and the way to a certificate. */
export function TrendChartView({ historyData, data, id, pid, disableFollow, navigation, ref }: Props) {
  // State without a setter holds the first `data` for as long as the component is mounted. A
  // parent that wants another quote shown has to mount it anew, for example with a different key.
  const [quote] = useState(data);
  const [certificate, setCertificate] = useState<Certificate>({});
  useImperativeHandle(ref, () => ({
    // Replaces the whole certificate, so an argument left out clears what an earlier call had set.
    updateDate: (startDate, endDate, exportPdf, specifications, priceType, exportRole) =>
      setCertificate({ startDate, endDate, exportPdf, specifications, priceType, exportRole }),
  }));

  // The chart runs from old to new, so rows with the prices 12, 11, 10 become 10, 11, 12. The copy
  // is needed because `reverse` works in place and would turn the parent's array. While nothing is
  // loaded, `dates` is undefined and `values` is empty.
  const { dates, series } = useMemo(() => {
    const rows = historyData ? [...historyData].reverse() : null;
    const values = rows?.map(({ avgPrice }) => avgPrice) ?? [];
    return { dates: rows?.map(({ datetime }) => datetime), series: [{ values, color: BLUE, isFilled: true }] };
  }, [historyData]);

  // A row made of the flag alone, which is all the star needs; it stays the same object until the
  // flag changes.
  const star = useMemo<QuoteFlags>(() => ({ isConfig: data.isConfig }), [data.isConfig]);
  // The row passed in is ignored, as it carries no id; the product is the quote held in state.
  const { starred, tapStar } = useQuoteStars<QuoteFlags>(() => quote.id!, {
    mvid: id,
    tells: false,
    done: () => events.emit(SPOT_DETAIL_REFRESH_DATA),
  });
  // Reads the certificate at the press, so the export screen gets the dates last handed over.
  // `whenAllowed` is given both ways on: `offer` opens the screen for users without the right, the
  // callback the export itself.
  const exportPrices = () => {
    const { startDate, endDate, specifications, priceType, exportRole } = certificate;
    const offer = () => navigate(navigation, 'OutPriceNoAuthPage', { id: quote.id, pid });
    whenAllowed({ right: exportRole, offer }, () =>
      navigate(navigation, 'OutPricePage', { startDate, endDate, id: quote.id, specifications, priceType }),
    );
  };

  // The readout shows '--' for a price that is null or missing, but a price of 0 stays 0.
  return (
    <View style={styles.chart}>
      {dates && dates.length > 0 ? (
        <View style={styles.head}>
          <View style={styles.card}>
            <View style={styles.quote}>
              <PriceText oneLine style={styles.price}>{quote.price as string}</PriceText>
              <PriceText oneLine style={[styles.change, { color: getPriceColor(quote.uad) }]}>{changeInWords(quote.uad)}</PriceText>
            </View>
            {!disableFollow && <QuoteStar isConfig={starred(star).isConfig} onPress={() => tapStar(star)} />}
          </View>
          {certificate.exportPdf && (
            <ZVTouchableOpacity accessibilityRole="button" style={styles.export} onPress={exportPrices}>
              <Icon name="download" size={16} color="white" />
              <Text fixedSize style={styles.exportText}>
                导出价格
              </Text>
            </ZVTouchableOpacity>
          )}
        </View>
      ) : (
        <View style={styles.head} />
      )}
      <TrendChart
        width={globals.__ScreenWidth__ - 2 * SIDE}
        height={Math.max((globals.__ScreenHeight__ - 480) / 2, LOWEST_PLOT)}
        dates={dates}
        series={series}
        readout={(index) => (
          <View style={styles.readout}>
            <Text style={styles.chosen}>{series[0].values[index] ?? '--'}</Text>
            <Text style={styles.chosen}>{dates?.[index]}</Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { paddingHorizontal: SIDE, paddingBottom: 8, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64, marginTop: 8, marginBottom: 24 },
  card: {
    flex: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 14,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(0,0,0,0.15)',
  },
  /** The change goes below a range that leaves it no room. */
  quote: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  price: { fontSize: 22, color: '#333333' },
  change: { fontSize: 16 },
  export: {
    width: 69,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: BLUE,
  },
  exportText: { fontSize: 12, color: 'white' },
  readout: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: 4 },
  chosen: { fontSize: 16, lineHeight: 18, fontWeight: 'bold', color: '#333333' },
});
