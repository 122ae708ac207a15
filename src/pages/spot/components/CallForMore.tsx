import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { callPhone } from '@/services/device/phone';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** Keeps what lies beneath from touches, and from a height on from sight, too: the customer service tells the rest. */
export function CallForMore({ top }: { top: number }) {
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[styles.panel, { top }]}>
        <ZVTouchableOpacity
          accessibilityRole="button"
          style={styles.button}
          onPress={() => callPhone(globals.userInfo?.tel || settings.hotline)}
        >
          <Icon name="chat" size={22} color="white" />
          <Text fixedSize style={styles.text}>
            联系客服查看更多
          </Text>
        </ZVTouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', backgroundColor: 'white' },
  button: {
    marginHorizontal: 50,
    alignSelf: 'stretch',
    aspectRatio: 1066 / 182,
    flexDirection: 'row',
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#3675FC',
  },
  text: { fontSize: 16, color: 'white' },
});
