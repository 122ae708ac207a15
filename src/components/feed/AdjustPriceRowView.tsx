import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { timeColor } from '@/services/CommonUtils';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { globals } from '@/base/globals';

import { TimelineRail } from './TimelineRail';

type Id = string | number;

/** A notice of a changed price, or a flash note. */
export type PriceNotice = {
  id: Id;
  title?: string | null;
  priceStr?: string | null;
  dateTime?: string | null;
  /** The change in words. */
  uad?: string | null;
  /** What readers can be notified of. */
  pid?: Id | null;
  /** Whether the reader is notified now. */
  push?: boolean | null;
};

type Props = {
  data: PriceNotice;
  index: number;
  onClick?(data: PriceNotice): void;
  showPush?: boolean;
  pushAndConfig?(pid: PriceNotice['pid']): void;
  showShare?: boolean;
  onShare?(id: Id): void;
  /** The section of the list; scrap steel has plain cards with short texts. */
  ppid?: unknown;
};

const FALLS = ['跌', '下调', '下浮'];
const RISES = ['涨', '上调', '上浮'];

/** The arrow and colour of a change told in words; a fall counts before a rise, and what holds has no arrow. */
export function changeLook(change: string): { arrow: string; color: string } {
  const tells = (words: string[]) => words.some((word) => change.includes(word));
  if (tells(FALLS)) return { arrow: '↓', color: 'green' };
  return tells(RISES) ? { arrow: '↑', color: 'red' } : { arrow: '', color: '#999999' };
}

/** A card on a timeline with its time beside it. */
export function AdjustPriceRowView({ data, index, onClick, ppid, ...buttons }: Props) {
  const isPlain = ppid === SCRAP_STEEL;
  const isFirst = index === 0;
  // Two lines end before the new price where the letters are large or the phone is narrow.
  const isShort = isPlain && globals.font === 0 && globals.__ScreenWidth__ >= 360;
  const change = data.uad ? changeLook(String(data.uad)) : null;
  return (
    <ZVTouchableOpacity
      testID="price-notice"
      activeOpacity={1}
      style={[styles.row, isFirst && styles.firstRow, isPlain && styles.plainRow]}
      onPress={() => onClick?.(data)}
    >
      <PriceText style={[styles.time, timeColor(data.dateTime)]}>{data.dateTime}</PriceText>
      <TimelineRail
        width={20}
        color="#D8D8D8"
        above={isFirst ? 2 : 3.5}
        isFirst={isFirst}
        ringColor="#3675FC"
        dotSize={isFirst ? 12 : 8}
      />
      <View style={[styles.card, isPlain && styles.plainCard]}>
        <View style={styles.titleLine}>
          <Text style={styles.title}>{data.title ?? ''}</Text>
          <Buttons data={data} {...buttons} />
        </View>
        {change && <Text style={[styles.change, { color: change.color }]}>{`${change.arrow}${data.uad}`}</Text>}
        <Text
          numberOfLines={isShort ? 2 : undefined}
          style={[styles.text, globals.__IS_ANDROID__ && styles.androidText]}
        >
          {data.priceStr}
        </Text>
      </View>
    </ZVTouchableOpacity>
  );
}

type ButtonProps = Pick<Props, 'data' | 'showPush' | 'pushAndConfig' | 'showShare' | 'onShare'>;

function Buttons({ data, showPush = false, pushAndConfig, showShare = true, onShare }: ButtonProps) {
  const pushText = [styles.pushText, data.push && styles.pushingText];
  return (
    <>
      {showPush && (
        <ZVTouchableOpacity
          accessibilityRole="button"
          style={[styles.push, data.push && styles.pushing]}
          onPress={() => pushAndConfig?.(data.pid)}
        >
          <Text style={pushText}>{data.push ? '取消' : '+添加'}</Text>
          <Text style={pushText}>通知</Text>
        </ZVTouchableOpacity>
      )}
      {showShare && (
        <IconButton
          label="分享"
          name="share"
          size={16}
          color="#3675FC"
          hitSlop={10}
          style={styles.share}
          onPress={() => onShare?.(data.id)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 10, backgroundColor: '#F7F7F7' },
  firstRow: { marginTop: 10 },
  plainRow: { backgroundColor: 'white' },
  time: { flex: 1, fontSize: 12, textAlign: 'right' },
  card: { flex: 4.4, marginTop: 4, marginBottom: 10, padding: 10, borderRadius: 6, backgroundColor: 'white' },
  plainCard: { marginTop: 0, paddingTop: 0, backgroundColor: 'transparent' },
  titleLine: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  push: { flexDirection: 'row', marginLeft: 8, padding: 4, borderRadius: 4, backgroundColor: '#4199FC' },
  pushing: { backgroundColor: '#F4F4F4' },
  pushText: { fontSize: 10, color: 'white' },
  pushingText: { color: '#AAAAAA' },
  share: { marginLeft: 8, marginTop: 3 },
  change: { marginTop: 4, fontSize: 14 },
  text: { marginTop: 4, fontSize: 14, color: '#666666' },
  androidText: { lineHeight: 20 },
});
