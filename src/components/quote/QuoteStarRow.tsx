import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { newTimeColor, uadColor } from '@/services/CommonUtils';

import { QuoteStar } from './QuoteStar';

type Look = {
  hasCaption?: boolean;
  /** Puts the price on a line of its own under the title. */
  priceBelow?: boolean;
  /** Puts the time beside the title, and the price beside the last text. */
  timeOnTop?: boolean;
  titleLines?: number;
  subTitleLines?: number;
  priceSize: number;
  /** Gives the price the colour of its change. */
  colorsPrice?: boolean;
  timeSize: number;
};

const SUBSCRIPTION: Look = { hasCaption: true, priceSize: 18, colorsPrice: true, timeSize: 12, subTitleLines: 1 };

/** How the lists that show prices with a star differ. */
const LOOKS = {
  /** A market's table. */
  market: { hasCaption: true, priceBelow: true, priceSize: 16, timeSize: 14 },
  /** The section tabs, the bulletins and the older market table. */
  plain: { priceSize: 18, timeSize: 14 },
  /** The tables of an area. */
  area: { timeOnTop: true, priceSize: 18, colorsPrice: true, timeSize: 14 },
  /** What can be subscribed to. */
  subscription: { ...SUBSCRIPTION, titleLines: 2 },
  /** What the user has subscribed to. */
  subscribed: { ...SUBSCRIPTION, titleLines: 1 },
} satisfies Record<string, Look>;

type Content = string | number | null;

export type QuoteStarRowProps = {
  look?: keyof typeof LOOKS;
  title?: Content;
  subTitle?: Content;
  price?: Content;
  uad?: Content;
  time?: string | null;
  isConfig?: boolean | number | null;
  /** Without it the row has no star. */
  onStar?(): void;
};

/** One price with its star, its change and its time. It takes no touches but the star's: lay it into a touchable. */
export function QuoteStarRow({ look = 'plain', isConfig, onStar, ...row }: QuoteStarRowProps) {
  const style: Look = LOOKS[look];
  const color = uadColor(row.uad);
  const title = (
    <Text numberOfLines={style.titleLines} style={styles.title}>
      {row.title}
    </Text>
  );
  const price = (
    <View style={[styles.price, !style.priceBelow && styles.priceAtEnd]}>
      <PriceText style={[styles.amount, { fontSize: style.priceSize }, style.colorsPrice && { color }]}>
        {row.price}
      </PriceText>
      <PriceText style={{ fontSize: 16, color }}>{row.uad}</PriceText>
    </View>
  );
  const timeStyle = { fontSize: style.timeSize, color: newTimeColor(row.time) ? 'red' : '#999999' };
  if (style.timeOnTop) {
    return (
      <View style={styles.row}>
        <View style={styles.edge} />
        <View style={styles.lines}>
          <Line left={title} right={<Text style={timeStyle}>{row.time}</Text>} />
          <Line left={<Text style={styles.subTitle}>{row.subTitle}</Text>} right={price} />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {onStar ? <QuoteStar isConfig={isConfig} hasCaption={style.hasCaption} onPress={onStar} /> : <View style={styles.edge} />}
      <View style={styles.lines}>
        {style.priceBelow ? (
          <>
            {title}
            {price}
          </>
        ) : (
          <Line left={title} right={price} />
        )}
        <LastLine
          subTitle={row.subTitle}
          subTitleLines={style.subTitleLines}
          time={row.time}
          timeStyle={timeStyle}
        />
      </View>
    </View>
  );
}

function Line({ left, right }: { left: ReactNode; right: ReactNode }) {
  return (
    <View style={styles.line}>
      {left}
      {right}
    </View>
  );
}

type LastLineProps = Pick<QuoteStarRowProps, 'subTitle' | 'time'> &
  Pick<Look, 'subTitleLines'> & { timeStyle: StyleProp<TextStyle> };

function LastLine({ subTitle, subTitleLines, time, timeStyle }: LastLineProps) {
  if (!subTitle && !time) return null;
  return (
    <Line
      left={
        <Text numberOfLines={subTitleLines} style={styles.subTitle}>
          {subTitle}
        </Text>
      }
      right={<Text style={timeStyle}>{time}</Text>}
    />
  );
}

type SubscribeRowProps = Omit<QuoteStarRowProps, 'look' | 'onStar'> & {
  title1?: string | null;
  /** The star's action. */
  callback(): void;
};

/** A product among the subscriptions. */
export function QuoteSubscribeRowView({ title, title1, callback, ...row }: SubscribeRowProps) {
  const name = title ? [title, title1].filter(Boolean).join(' ') : '';
  return <QuoteStarRow {...row} look="subscription" title={name} onStar={callback} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  edge: { width: 15 },
  lines: { flex: 1, paddingVertical: 10, paddingRight: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10, marginVertical: 2 },
  // The change goes below a price that leaves it no room; the name keeps its part.
  priceAtEnd: { maxWidth: '70%', justifyContent: 'flex-end' },
  amount: { color: '#333333' },
  subTitle: { flexShrink: 1, fontSize: 14, color: '#666666' },
});
