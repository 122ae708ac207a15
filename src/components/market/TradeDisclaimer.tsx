/*
 * Shows a fixed legal notice under a heading; it takes no props and holds no state.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

/**
 * Two em spaces indent the first line by two characters, 28 points at the font size of 14.
 */
const DISCLAIMER =
  '\u2003\u20031、任何单位或个人通过泽沃资讯所获取资源类（供求信息）栏目的信息，由于信息均来自第三方单位或个人，泽沃资讯仅为信息发布平台，不参与用户交易，无法对所有用户使用泽沃资讯平台服务的过程及行为进行事前及实时审查。交易前，客户应慎重辨别该信息的真实性。任何单位或个人据此信息进行交易行为而导致财产损失等，泽沃资讯不因此承担任何法律责任。';

/** What the service does not answer for, under goods that others offer. */
export function TradeDisclaimer() {
  return (
    <View>
      <Text style={styles.heading}>免责声明</Text>
      <Text style={styles.text}>{DISCLAIMER}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 15, marginBottom: 5, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  text: { fontSize: 14, lineHeight: 18, color: '#666666' },
});
