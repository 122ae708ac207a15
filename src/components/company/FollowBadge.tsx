import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

const FOLLOWED = ['#D8D8D8', '#D8D8D8'] as const;
const OPEN = ['#47B0FF', '#2278FF'] as const;

const BADGE_FONT = 12;

/** Larger texts make the badge wider than the logo. */
export const followBadgeWidth = (logoSize: number): number =>
  Math.max(logoSize, 3 * (BADGE_FONT + globals.font) + 4);

/** Lies over the lower part of a logo. */
export function FollowBadge({ isFollow, logoSize }: { isFollow?: boolean; logoSize: number }) {
  return (
    <LinearGradient
      colors={isFollow ? FOLLOWED : OPEN}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.badge, { top: logoSize / 2 + 10, width: followBadgeWidth(logoSize) }]}
    >
      <Text numberOfLines={1} style={styles.text}>
        {isFollow ? '已关注' : ' 关注'}
      </Text>
    </LinearGradient>
  );
}

/** Stands after a name. */
export function FollowTag({ isFollow, onPress }: { isFollow?: boolean; onPress?(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.9} style={styles.tag} onPress={onPress}>
      {isFollow ? (
        <TagTxtView txt="已关注" color="gray" borderRadius={12} borderColor="#C0C0C0" style={styles.white} />
      ) : (
        <BlueTag txt="关注" icon="plus" iconSize={13} />
      )}
    </ZVTouchableOpacity>
  );
}

type BlueTagProps = { txt: string; icon: 'plus' | 'location-arrow'; iconSize: number };

export function BlueTag({ txt, icon, iconSize }: BlueTagProps) {
  return (
    <TagTxtView
      txt={txt}
      color="white"
      borderRadius={12}
      borderColor="#3F7BE4"
      style={styles.blue}
      fontIcon={<Icon name={icon} size={iconSize} color="white" filled={icon === 'location-arrow'} />}
    />
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', left: 0, padding: 2, borderRadius: 20, alignItems: 'center' },
  text: { fontSize: BADGE_FONT, color: 'white' },
  tag: { marginLeft: 6 },
  white: { backgroundColor: 'white' },
  blue: { backgroundColor: '#3F7BE4' },
});
