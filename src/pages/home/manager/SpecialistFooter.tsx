/*
 * Draws a footer that is one large button and dials a number when tapped: the tel of the user's
 * info, or the hotline from the settings if that is null or undefined. The coloured pill with the
 * phone icon is only a cue and has no handler of its own. The line with the name is left out when
 * there is none.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { callPhone } from '@/services/device/phone';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** Calls the user's own specialist when a purchase goes wrong, and for visitors the hotline. */
export function SpecialistFooter() {
  // Read while rendering and not subscribed to: if globals gets another userInfo object, the name
  // and the dialled number follow only at the next render.
  const { userInfo } = globals;
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      style={styles.footer}
      onPress={() => callPhone(userInfo?.tel ?? settings.hotline)}
    >
      <Text style={styles.text}>如果购买过程遇到问题请联系您的客服专员</Text>
      {userInfo?.name ? <Text style={styles.name}>{userInfo.name}</Text> : null}
      <View style={[styles.call, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}>
        <Icon name="phone" size={16} color="white" />
        <Text style={styles.callText}>点击拨打电话</Text>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  footer: { marginTop: 20, paddingHorizontal: 20, paddingVertical: 25, alignItems: 'center', gap: 10 },
  text: { fontSize: 13, textAlign: 'center', color: '#999999' },
  name: { fontSize: 16, color: '#333333' },
  call: { paddingHorizontal: 20, paddingVertical: 9, borderRadius: 20, flexDirection: 'row', alignItems: 'center', gap: 6 },
  callText: { fontSize: 15, color: 'white' },
});
