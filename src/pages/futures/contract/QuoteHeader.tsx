import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { cellWidth } from '@/components/grid/cells';
import { FigureText } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { getArrowTxt } from '@/services/futures/changes';
import { handleRealTime } from '@/services/futures/dates';
import { candyNumTxtByKey, candyPriceTxtByKey } from '@/services/futures/numbers';
import { type FuturesQuote, futuresFigure } from '@/services/futures/quote';
import { globals } from '@/base/globals';

const NONE = '--';

/** What the latest price of a contract is, and how it has changed since the last settlement. */
export function headline(quote: FuturesQuote | null) {
  // The change counts from the settlement, whether or not the contract has opened today.
  const { price, changes, color } = futuresFigure({ ...quote, open: 1 });
  const [change, percent] = changes;
  return {
    price: Number(price) ? price : NONE,
    change,
    percent: Number(change) ? percent : NONE,
    arrow: getArrowTxt(change),
    color,
  };
}

/** The figures of a contract now, each with its name. */
function quoteFigures(quote: FuturesQuote | null): [name: string, figure: string | number][] {
  const digits = quote?.XiaoShuWei;
  return [
    ['开盘价', candyPriceTxtByKey(quote, 'open', digits)],
    ['昨结算', candyPriceTxtByKey(quote?.prevsettlement || quote?.prev, null, digits)],
    ['成交量', candyNumTxtByKey(quote, 'volume')],
    ['持仓量', candyNumTxtByKey(quote, 'position')],
    ['最高价', candyPriceTxtByKey(quote, 'high', digits)],
    ['最低价', candyPriceTxtByKey(quote, 'low', digits)],
  ];
}

/** A contract's latest price, and the other figures of the day beside it. */
export function QuoteHeader({ quote }: { quote: FuturesQuote | null }) {
  const { price, change, percent, arrow, color } = headline(quote);
  const half = globals.__ScreenWidth__ * 0.38;
  const minWidth = cellWidth(globals.__ScreenWidth__ - half, 2);
  return (
    <View testID="quote-header" style={styles.header}>
      <View style={[styles.latest, { width: half }]}>
        {quote && (
          <FigureText width={half - 8} style={styles.time}>
            {handleRealTime(quote)!}
          </FigureText>
        )}
        <FigureText width={half - 8} style={[styles.price, { color }]}>
          {price}
        </FigureText>
        <FigureText width={half - 8} style={[styles.change, { color }]}>
          {`${arrow}${change}\u00a0\u00a0${percent}`}
        </FigureText>
      </View>
      <View style={styles.figures}>
        {quoteFigures(quote).map(([name, figure]) => (
          <Text key={name} style={[styles.figure, { minWidth }]}>{`${name}：${figure}`}</Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 100, flexDirection: 'row', alignItems: 'center', backgroundColor: colors.surface },
  latest: { alignItems: 'center', gap: 4 },
  time: { fontSize: 12, color: 'gray' },
  price: { fontSize: 24 },
  change: { fontSize: 13 },
  // Two by two; with large text one below the other.
  figures: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, paddingVertical: 8 },
  figure: { fontSize: 12, color: 'gray' },
});
