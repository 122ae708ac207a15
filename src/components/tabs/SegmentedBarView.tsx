/*
 * Draws a row of tabs whose selection belongs to the owner. A press only reports an index through
 * `onChange`; the mark moves once the owner passes that index back as `tabIndex`. The same tab
 * elements go either into a scrolling `TabStrip` or into a plain row that splits the width, and
 * the buttons at the end exist only beside the scrolling one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { IconButton } from '@/components/icons/IconButton';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { TabStrip } from './TabStrip';

type Props = {
  tabs?: readonly object[];
  /** The field of a tab that holds its text. */
  value?: string;
  /**
   * Counted from 0. An index outside `tabs` marks no tab.
   */
  tabIndex?: number;
  onChange?(index: number): void;
  onMore?(): void;
  selectedColor?: string;
  /** "boxWidth" draws the line as wide as its tab, "none" draws none, any other value `indicatorWidth` wide. */
  indicatorType?: string;
  indicatorWidth?: number;
  /** "scrollable" lets tabs keep their widths; otherwise they share the row equally. */
  justifyItem?: string;
  /**
   * Matters only at index 0, since the strip follows any other index anyway.
   */
  autoScroll?: boolean;
  /** Shows an arrow to the next tab. */
  isShowRight?: boolean;
  /**
   * Has an effect only while the tabs scroll, as has `isShowRight`.
   */
  isShowMore?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A row of tabs over a line; it shows the tab that it is given. */
export function SegmentedBarView({
  tabs = [],
  value = 'name',
  tabIndex = 0,
  onChange,
  onMore,
  selectedColor = globals.__NAV_BAR_BG_COLOR__,
  indicatorType = 'boxWidth',
  indicatorWidth = 36,
  justifyItem = 'scrollable',
  autoScroll = false,
  isShowRight = false,
  isShowMore = false,
  style,
}: Props) {
  const scrolls = justifyItem === 'scrollable';
  // Keys are indexes because tabs need not carry an id or even a text; a missing or empty text is
  // drawn as "--".
  const items = tabs.map((tab, index) => {
    const selected = index === tabIndex;
    return (
      <ZVTouchableOpacity
        key={index}
        role="tab"
        aria-selected={selected}
        style={[styles.item, !scrolls && styles.share]}
        onPress={() => onChange?.(index)}
      >
        <FittedText style={[styles.text, selected && { fontWeight: 'bold', color: selectedColor }]}>
          {(tab as Record<string, string | undefined>)[value] || '--'}
        </FittedText>
        {selected && indicatorType !== 'none' && (
          <View
            style={[
              styles.line,
              indicatorType === 'boxWidth' ? styles.whole : { width: indicatorWidth },
              { backgroundColor: selectedColor },
            ]}
          />
        )}
      </ZVTouchableOpacity>
    );
  });

  // With `autoScroll` off, a return to index 0 leaves the strip where it was scrolled. The arrow
  // needs a tab after the shown one: with 3 tabs it is there at 0 and 1 and gone at 2.
  return (
    <View style={[styles.bar, style]}>
      {scrolls ? (
        <TabStrip selected={tabIndex} follows={autoScroll || tabIndex !== 0} style={styles.tabs}>
          {items}
        </TabStrip>
      ) : (
        <View role="tablist" style={[styles.tabs, styles.row]}>
          {items}
        </View>
      )}
      {scrolls && isShowRight && tabIndex < tabs.length - 1 && (
        <EndButton icon="chevron-right" size={18} label="下一个" onPress={() => onChange?.(tabIndex + 1)} />
      )}
      {scrolls && isShowMore && (
        <EndButton icon="menu" size={20} label="更多" onPress={() => onMore?.()} />
      )}
    </View>
  );
}

type EndButtonProps = { icon: GlyphName; size: number; label: string; onPress(): void };

function EndButton({ icon, size, label, onPress }: EndButtonProps) {
  return (
    <IconButton label={label} name={icon} size={size} color="#000000" style={styles.end} onPress={onPress} />
  );
}

/**
 * The line is placed absolutely, so marking a tab does not change its height. `whole` pins it to
 * both sides; a line with its own width is centred by the `alignItems` of the tab.
 */
const styles = StyleSheet.create({
  bar: { maxHeight: 60, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  tabs: { flex: 1 },
  row: { flexDirection: 'row' },
  item: { minWidth: 30, paddingHorizontal: 10, paddingVertical: 8, alignItems: 'center' },
  share: { flex: 1 },
  text: { marginVertical: 2, fontSize: 16, color: '#262633' },
  line: { position: 'absolute', bottom: 0, height: 2 },
  whole: { left: 0, right: 0 },
  end: { paddingHorizontal: 10 },
});
