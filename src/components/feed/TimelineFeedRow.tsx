/*
 * Puts feed texts beside a vertical rail so that rows stacked in a list look like one timeline.
 * Both exported rows take `index` out of their props for the shared frame and spread the rest into
 * FeedText, so a field added to their types reaches FeedText too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeedText } from './FeedText';
import { ShareRowButton } from './ShareRowButton';
import { TimelineRail } from './TimelineRail';

type FrameProps = { index?: number; isFirst?: boolean; children: ReactNode };

/**
 * Row 0 gets a margin above it. `isFirst` is separate and only reaches the rail, where it hides
 * the line above the dot.
 */
function TimelineFrame({ index, isFirst, children }: FrameProps) {
  return (
    <View style={[styles.row, index === 0 && styles.firstRow]}>
      <TimelineRail width={20} color="#D8D8D8" above={5} isFirst={isFirst} ringColor="#3675FC" />
      <View style={styles.content}>{children}</View>
    </View>
  );
}

type ItemProps = {
  title?: string | null;
  time?: string | null;
  isRead?: boolean;
  index?: number;
  selectable?: boolean;
};

/** A feed row on a timeline that only tells something. */
export function TimelineItemView({ index, ...row }: ItemProps) {
  return (
    <TimelineFrame index={index}>
      <FeedText {...row} timeFirst />
    </TimelineFrame>
  );
}

type ShareItemProps = ItemProps & {
  tag?: string | null;
  isAd?: boolean;
  hits?: number | null;
  color?: string | null;
  top?: boolean;
  goShare?(): void;
};

/** A feed row on a timeline, with a button to share it. */
export function TimelineShareItemView({ index, goShare, ...row }: ShareItemProps) {
  // An ad gets 0 lines, which means no limit, while other titles are cut after three.
  return (
    <TimelineFrame index={index} isFirst={index === 0}>
      <FeedText
        {...row}
        timeFirst
        timeBase="black"
        numberOfLines={row.isAd ? 0 : 3}
        showsPinned
        end={<ShareRowButton onPress={goShare} />}
      />
    </TimelineFrame>
  );
}

/**
 * The gap below a row is padding of the content, not a margin of the row, so the rail stretches
 * through it and meets the next row's line.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 10, flexDirection: 'row' },
  firstRow: { marginTop: 10 },
  content: { flex: 1, flexDirection: 'row', paddingLeft: 5, paddingBottom: 16 },
});
