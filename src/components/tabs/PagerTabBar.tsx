/*
 * Draws the row of tabs for a pager, with optional buttons at both ends. It keeps no selection of
 * its own: a tap reports the tab's index, and the highlight moves only when the owner passes the
 * new page back. The bar's height and background are handed on to the labels and side buttons, so
 * that all parts match.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { IconButton } from '@/components/icons/IconButton';
import { useDrawnCount } from '@/components/screen/useDrawnCount';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { TabLabelView } from './TabLabelView';
import { TabStrip } from './TabStrip';

export type TabBarLook = {
  activeColor?: string;
  normalColor?: string;
  /**
   * Drawn unless this is exactly false, so leaving it out gives an underline.
   */
  underline?: boolean;
  /**
   * Wins over both the default blue and the red of the futures look.
   */
  underlineColor?: string;
  /** One size for all tabs; otherwise the shown one is larger. */
  fontSize?: number;
  /** Without it the underline is as wide as its tab. */
  tabLineWidth?: number;
  tabsBarBgColor?: string;
  barHeight?: number;
  barBottomLine?: boolean;
  /** The look of the futures screens: a red underline and a white menu glyph. */
  isFuture?: boolean;
  /** Gives the bar a menu button at its right end. */
  rightItemFuc?(): void;
  /** Gives the bar a back button at its left end. */
  leftItemFuc?(): void;
};

/**
 * Names may repeat, since the key and testID of a tab also contain its index, as in "name_0".
 * Moving a label to another place therefore mounts its tab anew.
 */
export type TabLabel = { name: string; badge?: number | string | null };

type Props = TabBarLook & { labels: readonly TabLabel[]; page: number; onPress(page: number): void };

/** About as many as a phone has room for; the rest is drawn right after. */
const FIRST_TABS = 6;

export function PagerTabBar({ labels, page, onPress, ...look }: Props) {
  // The first batch reaches at least to the selected tab: page 2 gives 6 tabs, page 9 gives 10.
  // Otherwise a pager that opens far to the right would start without its highlighted tab. The
  // slice below starts at 0, so each index still matches the owner's page number.
  const drawn = useDrawnCount(labels.length, Math.max(FIRST_TABS, page + 1));
  const { barHeight = globals.__SYS_NAV_TITLE_BAR_HEIGHT__, tabsBarBgColor, isFuture } = look;
  // The background travels as color here, while the glyph's own colour is given separately as
  // tint.
  const side = { height: barHeight, color: tabsBarBgColor };
  return (
    <View
      style={[
        styles.bar,
        { height: barHeight, backgroundColor: tabsBarBgColor },
        look.barBottomLine && styles.bottomLine,
      ]}
    >
      {look.leftItemFuc && (
        <SideButton {...side} icon="chevron-left" size={16} tint="white" label="返回" onPress={look.leftItemFuc} />
      )}
      <TabStrip selected={page} style={styles.tabs} contentStyle={styles.tabsContent}>
        {labels.slice(0, drawn).map(({ name, badge }, index) => (
          <ZVTouchableOpacity
            key={`${name}_${index}`}
            testID={`${name}_${index}`}
            role="tab"
            aria-selected={index === page}
            activeOpacity={1}
            onPress={() => onPress(index)}
          >
            <TabLabelView
              name={name}
              badge={badge}
              barHeight={barHeight}
              tabsBarBgColor={tabsBarBgColor}
              {...(index === page
                ? { textColor: look.activeColor ?? 'black', fontWeight: 'bold', fontSize: look.fontSize ?? 18 }
                : { textColor: look.normalColor ?? '#67686A', fontWeight: 'normal', fontSize: look.fontSize ?? 16 })}
            />
            {index === page && look.underline !== false && (
              <View
                style={[
                  styles.underline,
                  { width: look.tabLineWidth ?? '100%' },
                  isFuture && styles.futureUnderline,
                  look.underlineColor !== undefined && { backgroundColor: look.underlineColor },
                ]}
              />
            )}
          </ZVTouchableOpacity>
        ))}
      </TabStrip>
      {look.rightItemFuc && (
        <View>
          {!isFuture && (
            <LinearGradient
              pointerEvents="none"
              colors={['rgba(255,255,255,0.1)', 'white']}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.fade}
            />
          )}
          <SideButton {...side} icon="menu" size={20} tint={isFuture ? 'white' : '#232323'} label="频道管理" onPress={look.rightItemFuc} />
        </View>
      )}
    </View>
  );
}

/**
 * height is the bar's resolved height, including the fallback from globals, so the touch area
 * fills the bar from top to bottom.
 */
type SideButtonProps = {
  icon: GlyphName;
  size: number;
  tint: string;
  label: string;
  height: number;
  color?: string;
  onPress(): void;
};

function SideButton({ icon, size, tint, label, height, color, onPress }: SideButtonProps) {
  return (
    <IconButton
      label={label}
      name={icon}
      size={size}
      color={tint}
      style={[styles.side, { height, backgroundColor: color }]}
      onPress={onPress}
    />
  );
}

/**
 * The minimum width lets a few tabs spread over the whole bar, while many grow past it and scroll.
 * The fade begins 20 points left of the menu button and is 30 wide, so it covers the end of the
 * tabs and runs 10 points under the button. It takes no touches, so a tab beneath it can still be
 * tapped.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  bottomLine: { borderBottomWidth: 0.5, borderBottomColor: '#d8d8d8' },
  tabs: { flex: 1 },
  tabsContent: { minWidth: '100%', justifyContent: 'space-around' },
  underline: {
    position: 'absolute',
    bottom: 0,
    height: 3,
    borderRadius: 1.5,
    alignSelf: 'center',
    backgroundColor: '#3094F4',
  },
  futureUnderline: { backgroundColor: '#FC3737' },
  side: { width: 40, alignItems: 'center', justifyContent: 'center' },
  fade: { position: 'absolute', top: 0, bottom: 0, left: -20, width: 30 },
});
