import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import picture from '@imgs/wxpay.png';
import { RadioMark } from '@/components/icons/RadioMark';
import { Text } from '@/components/text/Text';
import { OnlinePay } from '@/native/otherApps/OnlinePay';

/** Whether WeChat can take a payment; false until the phone has answered. */
export function useWeChat(): boolean {
  const [showWxPayView, setShowWxPayView] = useState(false);
  useEffect(() => void OnlinePay.isWXAppSupportApi().then(setShowWxPayView), []);
  return showWxPayView;
}

/** The one way to pay that users see; a phone without WeChat shows none. */
export function WeChatRow() {
  if (!useWeChat()) return null;
  return (
    <View accessibilityRole="radio" aria-checked style={styles.row}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name}>微信支付</Text>
        <Text style={styles.hint}>推荐微信用户使用</Text>
      </View>
      <RadioMark on color="#F5403E" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15, paddingVertical: 10 },
  picture: { width: 40, height: 40, borderRadius: 8 },
  texts: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 16, color: '#333333' },
  hint: { marginTop: 2, fontSize: 12, color: '#999999' },
});
