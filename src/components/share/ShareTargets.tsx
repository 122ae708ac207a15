/*
 * Draws a row of round icons with a name below each, and reports the tapped place to `onPress`.
 * The row shares nothing itself: it passes on the `ShareTarget`, and the holder decides what is
 * sent there. The places come from a fixed table, of which the caller can change one name and the
 * look of the names.
 */
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { ShareTarget } from '@/native/otherApps/UMengShare';

/**
 * The order here is the order on the screen. `target` is also the React key and part of the
 * `testID`, as in `share-WEIXIN`, so it must not occur twice.
 */
const TARGETS: { target: ShareTarget; name: string; icon: GlyphName; color: string }[] = [
  { target: 'WEIXIN', name: '微信', icon: 'chat', color: '#2DC100' },
  { target: 'WEIXIN_CIRCLE', name: '朋友圈', icon: 'aperture', color: '#3675FC' },
  { target: 'WEIXIN_FAVORITE', name: '微信收藏', icon: 'star', color: '#F5A623' },
];

type Props = {
  /** The name of the timeline, which differs between the app's sheets. */
  timelineName?: string;
  nameSize?: number;
  nameColor?: string;
  onPress(target: ShareTarget): void;
};

/** The three places of WeChat to share to, in a row. */
export function ShareTargets({ timelineName, nameSize = 12, nameColor = '#333333', onPress }: Props) {
  // `timelineName` replaces the name of `WEIXIN_CIRCLE` alone; left out or empty, it lets 朋友圈
  // stand.
  return (
    <View style={styles.row}>
      {TARGETS.map(({ target, name, icon, color }) => (
        <ZVTouchableOpacity
          key={target}
          testID={`share-${target}`}
          accessibilityRole="button"
          style={styles.target}
          onPress={() => onPress(target)}
        >
          <View style={[styles.picture, { backgroundColor: color }]}>
            <Icon name={icon} size={28} color="white" />
          </View>
          <Text style={[styles.name, { fontSize: nameSize, color: nameColor }]}>
            {(target === 'WEIXIN_CIRCLE' && timelineName) || name}
          </Text>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The row stretches itself because a parent may centre its children, as the panel of
 * `ShareViewHint` does; the targets then share the full width equally.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch' },
  target: { flex: 1, alignItems: 'center' },
  picture: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { marginTop: 10 },
});
