/*
 * Draws one titled group of apps as a wrapping grid of icons with names, and a badge on each icon
 * while the user edits. The section keeps no state: apps, edit mode and the press handler come
 * from its parent, and a press hands the app object back unchanged. What a press means is
 * therefore up to the parent, and the badge is only its picture.
 */
import { StyleSheet, View } from 'react-native';

import { cellShare } from '@/components/grid/cells';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { RecordView } from '@/components/status/ErrorBoundary';
import { FittedText } from '@/components/text/FittedText';
import { gridNameSize } from '@/components/text/gridNameSize';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';
import noPicture from '@imgs/no_pic.png';

import type { HomeApp } from './homeApps';

/**
 * Used for both the cell's share of the row and the width that the name is sized for; the two must
 * agree.
 */
const IN_ROW = 4;
/**
 * Applies to each side of a cell, hence taken off twice where the width for the name is worked
 * out.
 */
const PADDING = 4;

/**
 * The value does three jobs: it is the name of the icon, picks the badge's colour and ends the
 * section's `testID`.
 */
type Badge = 'plus' | 'minus';

type Props = {
  title: string;
  apps: readonly HomeApp[];
  /** What a tap does to an app of this section while the user edits. */
  badge: Badge;
  hasLine?: boolean;
  /**
   * Decides only whether badges are drawn; `onPress` is called in both modes.
   */
  isEditing: boolean;
  onPress(app: HomeApp): void;
};

/** A group of apps, four in a row; nothing when it has none. */
export function AppSection({ title, apps, badge, hasLine, isEditing, onPress }: Props) {
  if (!apps.length) return null;
  return (
    <View testID={`apps-${badge}`}>
      <View style={[styles.head, hasLine && styles.line]}>
        <View style={[styles.bar, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={styles.apps}>
        {apps.map((app) => (
          <RecordView
            key={app.quanID}
            record={app}
            render={() => <AppIcon app={app} badge={isEditing ? badge : undefined} onPress={onPress} />}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * `badge` is undefined outside edit mode, which leaves the icon bare.
 */
type AppIconProps = { app: HomeApp; badge?: Badge; onPress(app: HomeApp): void };

function AppIcon({ app, badge, onPress }: AppIconProps) {
  // The badge grows with the reader's font setting: with `globals.font` at 2 it is 18 wide, with a
  // radius of 9 and a sign of 14.
  const size = 16 + globals.font;
  // On a screen 360 wide this gives 360 / 4 - 8 = 82 points for the name.
  const width = globals.__ScreenWidth__ / IN_ROW - 2 * PADDING;
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={styles.app} onPress={() => onPress(app)}>
      <View>
        <CachedImage source={{ uri: app.oldPLogo }} fallbackSource={noPicture} style={styles.icon} />
        {badge && (
          <View
            testID="app-badge"
            style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }, badgeColor(badge)]}
          >
            <Icon name={badge} size={size - 4} color="white" strokeWidth={3} />
          </View>
        )}
      </View>
      <FittedText style={[styles.name, { fontSize: gridNameSize(globals.__IS_ANDROID__ ? 14 : 12, width) }]}>
        {app.name}
      </FittedText>
    </ZVTouchableOpacity>
  );
}

/**
 * A function rather than an entry in `styles`, because the bar colour is read from `globals` at
 * each drawing, while a style sheet would keep the value from when the module was loaded.
 */
const badgeColor = (badge: Badge) => ({
  backgroundColor: badge === 'minus' ? 'red' : globals.__NAV_BAR_BG_COLOR__,
});

/**
 * The badge's negative offsets count from the inner view around the 45-point icon, so it sticks
 * out at the top right corner without moving the name.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingTop: 15, paddingLeft: 10 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: '#DCDCDC' },
  bar: { width: 3.5, height: 20 },
  title: { marginLeft: 8, fontSize: 16, color: 'gray' },
  apps: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 10 },
  app: { width: cellShare(IN_ROW), paddingHorizontal: PADDING, paddingVertical: 10, alignItems: 'center' },
  icon: { width: 45, height: 45 },
  badge: { position: 'absolute', top: -6, right: -8, alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: 8, color: '#404040' },
});
