/*
 * Draws the band at the top of the user page. A user record leads to avatar, name and membership
 * mark, none to an entry that calls onLogin; the settings button is there in both cases. The
 * component holds no state and leaves both actions to its owner.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';

import defaultAvatar from '@imgs/default_avatar.png';
import unVip from '@imgs/user/unVip.png';
import settingsIcon from '@imgs/user/set.png';
import background from '@imgs/user/userBg.png';
import vip from '@imgs/user/vip.png';
import visitor from '@imgs/user_default.png';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { getImageUrl } from '@/services/images/images';
import type { UserRecord } from '@/base/globals';

/** Members and those on trial carry the membership mark. */
const MEMBERSHIPS: unknown[] = [0, 1];

/**
 * Serves the style and the size asked of getImageUrl, so the drawn and the requested picture
 * change together. Half of it as radius makes the circle.
 */
const AVATAR = 60;

type Props = {
  /**
   * Null is what selects the login entry; a record without a username still counts as a user here.
   */
  user: UserRecord | null;
  /**
   * Null gives CachedImage no source, with the default avatar named for that case and as its
   * fallback.
   */
  avatar: string | null;
  onLogin(): void;
  onSettings(): void;
};

/** The band with the user, or the way to log in, and the way to the settings. */
export function UserHeader({ user, avatar, onLogin, onSettings }: Props) {
  return (
    <ImageBackground source={background} resizeMode="stretch" imageStyle={styles.picture} style={styles.band}>
      {user ? <UserName user={user} avatar={avatar} /> : <LoginEntry onPress={onLogin} />}
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="设置"
        activeOpacity={0.7}
        style={styles.settings}
        onPress={onSettings}
      >
        <Image source={settingsIcon} style={styles.settingsIcon} />
      </ZVTouchableOpacity>
    </ImageBackground>
  );
}

/**
 * The mark waits for a username. includes() compares without conversion, so a roleID of 0 or 1
 * gets the member picture, while the text "1" or a missing roleID gets the other one. Label and
 * picture use the same test and must stay in step.
 */
function UserName({ user, avatar }: { user: UserRecord; avatar: string | null }) {
  return (
    <View style={styles.user}>
      <CachedImage
        source={avatar ? { uri: getImageUrl(AVATAR, AVATAR, avatar) } : null}
        defaultSource={defaultAvatar}
        fallbackSource={defaultAvatar}
        style={styles.avatar}
      />
      <Text style={styles.name}>{user.username ? `${user.username} ` : '登录/注册'}</Text>
      {user.username ? (
        <Image
          accessibilityLabel={MEMBERSHIPS.includes(user.roleID) ? '会员' : '非会员'}
          source={MEMBERSHIPS.includes(user.roleID) ? vip : unVip}
          style={styles.mark}
        />
      ) : null}
    </View>
  );
}

function LoginEntry({ onPress }: { onPress(): void }) {
  // Read anew at each render, so the ring has the colour that fitted the connection when the
  // header was last drawn.
  const borderColor = HttpUtils.isConnected ? '#3675FC' : 'green';
  return (
    <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.user} onPress={onPress}>
      <Image source={visitor} style={[styles.visitor, { borderColor }]} />
      <Text style={styles.name}>登录/注册</Text>
    </ZVTouchableOpacity>
  );
}

/**
 * User and login entry share the row style. Its fixed height of 80 holds the avatar of 60 as well
 * as the visitor picture of 70, so logging in doesn't shift the row. The settings button is
 * positioned absolutely and stays out of that layout.
 */
const styles = StyleSheet.create({
  band: { height: 190 },
  picture: { width: '100%' },
  user: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', height: 80, marginTop: 30, marginLeft: 20 },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  visitor: { width: 70, height: 70, borderWidth: 1, borderRadius: 35 },
  name: { marginLeft: 14, fontSize: 18, fontWeight: '600', color: 'white' },
  mark: { width: 46, height: 20 },
  settings: { position: 'absolute', top: 4, right: 6, padding: 10 },
  settingsIcon: { width: 24, height: 24 },
});
