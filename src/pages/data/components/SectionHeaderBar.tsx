/*
 * Draws a section title with a coloured mark before it and, if the caller passes onMore, a button
 * after it. A grey strip comes first as part of the same fragment, so callers add no space of
 * their own between sections.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

/**
 * Without onMore the button is left out altogether, not just disabled.
 */
type Props = { title: string; /** Shows "更多", which calls it. */ onMore?(): void; showBottomLine?: boolean };

/** The head of a section, under a gap that parts it from the one before. */
export function SectionHeaderBar({ title, onMore, showBottomLine = true }: Props) {
  return (
    <>
      <View style={styles.gap} />
      <View style={[styles.row, showBottomLine && styles.line]}>
        <View style={[styles.mark, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {onMore && (
          <ZVTouchableOpacity accessibilityRole="button" activeOpacity={1} hitSlop={8} onPress={onMore}>
            <Text style={styles.more}>更多</Text>
          </ZVTouchableOpacity>
        )}
      </View>
    </>
  );
}

/**
 * The mark has no colour here because it is read from globals at each render, while this sheet is
 * built once, when the module loads. The title's flex pushes the button to the right edge and
 * makes a long title give way to it.
 */
const styles = StyleSheet.create({
  gap: { height: 10, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#E1E1E1', backgroundColor: '#ececec' },
  row: { minHeight: 34, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 5, backgroundColor: 'white' },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#dfdfdf' },
  mark: { width: 4, height: 16, marginRight: 5 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.text },
  more: { paddingHorizontal: 5, fontSize: 14, color: '#3C3F41' },
});
