import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/shell/globals';

import { TabLabelView } from './TabLabelView';
import { TabStrip } from './TabStrip';

export type TabBarLook = {
  activeColor?: string;
  normalColor?: string;
  underline?: boolean;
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

type Props = TabBarLook & { labels: string[]; page: number; onPress(page: number): void };

export function PagerTabBar({ labels, page, onPress, ...look }: Props) {
  const { barHeight = globals.__SYS_NAV_TITLE_BAR_HEIGHT__, tabsBarBgColor, isFuture } = look;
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
        {labels.map((label, index) => (
          <ZVTouchableOpacity
            key={`${label}_${index}`}
            testID={`${label}_${index}`}
            role="tab"
            aria-selected={index === page}
            activeOpacity={1}
            onPress={() => onPress(index)}
          >
            <TabLabelView
              name={label}
              barHeight={barHeight}
              tabsBarBgColor={tabsBarBgColor}
              {...(index === page
                ? { textColor: look.activeColor ?? 'black', fontWeight: 'bold', fontSize: 18 }
                : { textColor: look.normalColor ?? '#67686A', fontWeight: 'normal', fontSize: 16 })}
            />
            {index === page && look.underline !== false && (
              <View
                style={[
                  styles.underline,
                  { width: look.tabLineWidth ?? '100%' },
                  isFuture && styles.futureUnderline,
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
    <ZVTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      style={[styles.side, { height, backgroundColor: color }]}
      onPress={onPress}
    >
      <Icon name={icon} size={size} color={tint} />
    </ZVTouchableOpacity>
  );
}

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
