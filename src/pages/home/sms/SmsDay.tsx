/*
 * Draws the head of one day and, in a Collapsible, its messages. Nothing here holds state: presses
 * go up with the day or message they belong to, and the owner answers with changed props that turn
 * the labels, the chevron and the pulsing sign. The skeleton borrows the style of the head, so the
 * placeholders take the same places as the days that follow.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { LineView } from '@/components/lines/LineView';
import { Icon } from '@/components/icons/Icon';
import { RecordView } from '@/components/status/ErrorBoundary';
import { FittedText } from '@/components/text/FittedText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { Collapsible } from './Collapsible';
import { PlaySign } from './PlaySign';
import type { SmsDayGroup, SmsMessage } from './smsDays';

/**
 * The ref goes to the view around head and messages, which lets the owner measure where the day
 * begins. onOpened is passed on to the Collapsible, which calls it when unfolding has ended, and
 * also on mounting if the day is open from the start.
 */
type Props = {
  ref?: Ref<View>;
  day: SmsDayGroup;
  isFirst: boolean;
  onPress(day: SmsDayGroup): void;
  onPlay(message: SmsMessage): void;
  onOpened?(): void;
};

/** A day that a tap opens, with its messages under it. */
export function SmsDay({ ref, day, isFirst, onPress, onPlay, onOpened }: Props) {
  const { date, week, count, collapsed, listData } = day;
  // A missing date or week leaves no stray space, as empty parts are filtered out before joining.
  // A count of 0 still shows 0条; only null or undefined gives an empty text, which stays in the
  // row because its flexGrow pushes the action and the chevron to the right edge.
  return (
    <View ref={ref}>
      <ZVTouchableOpacity
        testID="sms-day"
        accessibilityRole="button"
        aria-expanded={!collapsed}
        activeOpacity={0.9}
        style={[styles.head, { marginTop: isFirst ? 5 : 20 }]}
        onPress={() => onPress(day)}
      >
        <FittedText style={styles.date}>{[date, week].filter(Boolean).join(' ')}</FittedText>
        <FittedText style={styles.count}>{count != null ? `${count}条` : ''}</FittedText>
        <Text style={styles.action}>{collapsed ? '展开' : '收起'}</Text>
        <Icon name={collapsed ? 'chevron-right' : 'chevron-down'} size={13} color="gray" />
      </ZVTouchableOpacity>
      <Collapsible collapsed={collapsed !== false} onOpened={onOpened}>
        {listData?.map((message, index) => (
          <RecordView
            key={index}
            record={message}
            render={() => <Message message={message} onPlay={onPlay} />}
          />
        ))}
      </Collapsible>
    </View>
  );
}

/**
 * Gives the whole message back to onPlay, since the owner needs its text and its isPlay to start
 * or stop the voice.
 */
function Message({ message, onPlay }: { message: SmsMessage; onPlay(message: SmsMessage): void }) {
  const { text, time, isPlay = false } = message;
  // Read on each render and not put into the style sheet, which would keep the colour it had when
  // the module was loaded.
  const color = globals.__NAV_BAR_BG_COLOR__;
  // The play button is 50 high in a row of 20 that centres its children, so it reaches 15 beyond
  // the row above and below without pushing the lines apart.
  return (
    <View testID="sms-message" style={styles.message}>
      <Text selectable style={styles.text}>
        {text}
      </Text>
      <View style={styles.facts}>
        <Text fixedSize style={styles.time}>
          {time}
        </Text>
        <ZVTouchableOpacity accessibilityRole="button" style={styles.play} onPress={() => onPlay(message)}>
          <Text fixedSize style={[styles.playText, { color }]}>
            {isPlay ? '结束' : '播报'}
          </Text>
          <PlaySign isPlaying={isPlay} color={color} />
        </ZVTouchableOpacity>
      </View>
      <LineView height={0.5} color="#AAAAAA" style={styles.line} />
    </View>
  );
}

/** Holds the places of the days until they arrive. */
export function SmsSkeleton() {
  // Uses the margins of SmsDay, 5 above the first head and 20 above the others. Ten heads of 40
  // thus take 10 × 40 + 5 + 9 × 20 = 585.
  return (
    <View testID="sms-skeleton">
      {Array.from({ length: 10 }, (_, index) => (
        <View key={index} style={[styles.head, { marginTop: index ? 20 : 5 }]}>
          <View style={styles.bone} />
        </View>
      ))}
    </View>
  );
}

/**
 * head serves both the days and the skeleton, so a change of its height or margins moves the two
 * together.
 */
const styles = StyleSheet.create({
  head: {
    height: 40,
    marginHorizontal: 10,
    paddingHorizontal: 10,
    borderRadius: 5,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'white',
  },
  date: { fontSize: 15, fontWeight: 'bold' },
  count: { flexGrow: 1, marginLeft: 10, fontSize: 14, color: '#AAAAAA' },
  action: { flexShrink: 0, marginHorizontal: 4, fontSize: 14, color: 'gray' },
  message: { paddingTop: 10 },
  text: { marginHorizontal: 10, fontSize: 15, lineHeight: 25, color: '#666666' },
  facts: {
    height: 20,
    marginHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  time: { fontSize: 14, color: 'red' },
  play: {
    width: 100,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  playText: { marginRight: 4, fontSize: 14 },
  line: { width: 'auto', marginTop: 10, marginHorizontal: 10 },
  bone: { width: '50%', height: 14, borderRadius: 4, backgroundColor: '#F1F2F4' },
});
