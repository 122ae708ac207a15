/*
 * Draws a card whose picture and button label follow isVip, while the name and the service line
 * follow user. The two props are read independently, so a null user still gets the card, the
 * portrait and the button. The button calls onPress and leaves the rest to the owner.
 */
import { Image, StyleSheet, View } from 'react-native';

import memberHead from '@imgs/purchase/member_head.png';
import visitorHead from '@imgs/purchase/visitor_head.png';
import { UserPortrait } from '@/components/images/UserPortrait';
import { PriceName } from '@/components/text/PriceName';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals, type UserRecord } from '@/base/globals';

type Props = { user: UserRecord | null; isVip: boolean; onPress(): void };

/** Who the user is, and what a membership brings. */
export function MemberHeadCard({ user, isVip, onPress }: Props) {
  // With a null user the name is empty and the service line is left out; a user without a name
  // keeps that line, ending after its colon.
  return (
    <View style={[styles.card, { width: globals.__ScreenWidth__ - 30 }]}>
      <Image source={isVip ? memberHead : visitorHead} resizeMode="stretch" style={styles.picture} />
      <View style={styles.user}>
        <UserPortrait size={30} style={styles.avatar} />
        <View style={styles.names}>
          <PriceName style={styles.name}>{user?.username}</PriceName>
          {user && <Text style={styles.service}>{`专属客服:${user.name ?? ''}`}</Text>}
        </View>
        <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.button} onPress={onPress}>
          <Text style={styles.buttonText}>{isVip ? '点击续费' : '点击开通'}</Text>
        </ZVTouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The picture is absolute and drawn first, so it fills the 400-point card behind the user row,
 * which takes the top 96 points.
 */
const styles = StyleSheet.create({
  card: { height: 400, marginTop: 10, alignSelf: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  user: { height: 96, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  avatar: { borderRadius: 15 },
  names: { flex: 1, marginHorizontal: 10 },
  name: { fontSize: 18, color: '#3E2813' },
  service: { marginTop: 3, fontSize: 10, color: '#3E2813' },
  button: { paddingHorizontal: 12, paddingVertical: 7, borderRadius: 15, backgroundColor: '#37352E' },
  buttonText: { fontSize: 12, color: '#FDE1AF' },
});
