/*
 * Draws a bar with a name and a button that dials, both fed from the record that `useUser`
 * returns. It takes no room at all when there is no such record or the section is iron ore.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { IRON_ORE } from '@/services/quotes/sections';
import { callPhone } from '@/services/device/phone';
import { globals } from '@/base/globals';
import { useUser } from '@/base/useUser';

/** Under a section's figures: calls the specialist who looks after the user. */
export function CallBar({ pid }: { pid?: number | string | null }) {
  // Stands before the early return, since hooks have to run in the same order on every render.
  const user = useUser();
  if (!user || pid === IRON_ORE) return null;
  // Kept out of the stylesheet, which is built once when the module loads; read here, the colour
  // is the one in force at each render.
  const color = globals.__NAV_BAR_BG_COLOR__;
  return (
    <View testID="call-bar" style={styles.bar}>
      <Icon name="volume" size={20} color={color} />
      <Text style={[styles.text, { color }]}>{`需要更多数据和报告，请联系${user.name ?? ''}`}</Text>
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.button, { backgroundColor: color }]}
        onPress={() => callPhone(user.tel)}
      >
        <Text style={styles.buttonText}>拨打电话</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 50,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d8d8',
    backgroundColor: 'white',
  },
  text: { flex: 1, fontSize: 14 },
  button: { minHeight: 34, paddingHorizontal: 12, borderRadius: 4, justifyContent: 'center' },
  buttonText: { fontSize: 14, color: 'white' },
});
