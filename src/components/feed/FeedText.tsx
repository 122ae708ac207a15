import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';

import { readColor, type RowState, timeTextColor, titleColor } from './feedColors';

const CHIP_GREY = '#9DA1A2';

type Props = RowState & {
  title?: ReactNode;
  time?: string | null;
  /** Puts the time over the title instead of behind the chips. */
  timeFirst?: boolean;
  timeBase?: string;
  titleBase?: string;
  /** The item's own title colour. */
  color?: string | null;
  /** 0 shows the whole title. */
  numberOfLines?: number;
  selectable?: boolean;
  tag?: string | null;
  hits?: number | null;
  /** Adds a chip that says so to a pinned row. */
  showsPinned?: boolean;
  /** Stands at the far end of the chips. */
  end?: ReactNode;
};

/** The title of a news row with its chips, in the colours that pinned and read rows take. */
export function FeedText({
  title,
  time,
  timeFirst = false,
  timeBase = CHIP_GREY,
  titleBase = '#222222',
  color,
  numberOfLines = 0,
  selectable = false,
  tag,
  hits,
  showsPinned,
  end,
  ...state
}: Props) {
  const timeChip = time ? (
    <TagTxtView txt={time} color={timeTextColor(state, timeBase, time)} style={styles.chip} />
  ) : null;
  const chips = [
    showsPinned && state.top && (
      <TagTxtView key="top" txt="置顶" color={readColor(state) ?? 'red'} style={styles.chip} />
    ),
    !!tag && <TagTxtView key="tag" txt={tag} style={styles.chip} />,
    hits ? <TagTxtView key="hits" txt={`${hits}浏览`} style={styles.chip} /> : null,
  ].filter(Boolean);
  const chipLine = chips.length > 0 || end || (!timeFirst && timeChip);
  return (
    <View style={styles.column}>
      {timeFirst && timeChip}
      <Text
        selectable={selectable}
        numberOfLines={numberOfLines || undefined}
        style={[
          styles.title,
          timeFirst && styles.underTime,
          { color: titleColor(state, titleBase, color) },
        ]}
      >
        {title}
      </Text>
      {chipLine ? (
        <View style={styles.chips}>
          {chips}
          {!timeFirst && timeChip}
          {end && <View style={styles.end}>{end}</View>}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  title: { fontSize: 16, lineHeight: 22 },
  underTime: { marginTop: 4 },
  chips: { marginTop: 8, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, alignItems: 'center' },
  chip: { marginRight: 10 },
  end: { marginLeft: 'auto' },
});
