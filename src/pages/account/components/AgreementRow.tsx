/*
 * Draws the agreement tick as a controlled checkbox: the row keeps no state, shows isAgree and
 * reports a press through onAgree, so the owner has to flip the value. The links stand beside the
 * tick, not inside it, and open their pages without going through onAgree.
 */
import { StyleSheet, View } from 'react-native';

import { RadioMark } from '@/components/icons/RadioMark';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';

type Props = { isAgree: boolean; onAgree(): void };

/**
 * Returns a handler instead of navigating at once. The markup calls openPage() during render, and
 * the page opens when the returned function runs on a press.
 */
const openPage = (url: string) => () =>
  HttpUtils.navigate('QuanPage', { url, hideWebViewNavBar: true });

/** The tick for the user agreement and the privacy policy, with links to both. */
export function AgreementRow({ isAgree, onAgree }: Props) {
  return (
    <View style={styles.row}>
      <ZVTouchableOpacity
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isAgree }}
        aria-checked={isAgree}
        activeOpacity={0.7}
        hitSlop={10}
        style={styles.tick}
        onPress={onAgree}
      >
        <RadioMark on={isAgree} color="#3675FC" />
        <Text style={styles.text}>我已阅读并同意</Text>
      </ZVTouchableOpacity>
      <Text accessibilityRole="link" style={styles.link} onPress={openPage('/agreement.jsp')}>
        《用户协议》和
      </Text>
      <Text accessibilityRole="link" style={styles.link} onPress={openPage('/privacy.html')}>
        《隐私条款》
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 6, marginTop: 18 },
  tick: { flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: 7, fontSize: 13, color: '#666666' },
  link: { fontSize: 13, color: '#3675FC' },
});
