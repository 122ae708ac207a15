/*
 * Shows the disclaimer as a card that starts out cut to three lines and opens in full on a tap.
 * The local opened flag drives all of it: the line limit, the arrow and whether the card still
 * takes taps. It goes from false to true and has no way back while the component stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

import { Card } from './Card';

/**
 * A function and not a constant, so the mail address is read from settings at each render and not
 * once when the module loads.
 */
const text = () => `1.泽沃资讯所提供的信息及资料除原创外，部分资讯从网络等媒体收集而来，版权归原作者及媒体网站所有，平台力求保存原有的版权信息并尽可能注明来源；部分因为操作上的原因可能已将原有信息丢失，敬请原作者谅解；若您对本站所载文章及作品版权的归属存有异议，或触及您的利益，请立即通知本站（电子邮箱：${settings.complaintsMail}），本站将立即予以删除，同时向您表示歉意！

2.任何单位或个人通过平台所得的第三方信息（包括招投标公司、帐号、保证金缴纳等），并据此进行交易或其他行为前，应慎重辨别该信息的合法性，如不确定交易公司是否合法，请先咨询专业人士。任何单位或个人据此信息进行交易行为而导致财产毁损等，平台不因此承担任何法律责任。`;

/** What the service does not answer for; a tap opens all of it. */
export function Disclaimer() {
  // A newly mounted card starts closed, since the flag lives in this component alone.
  const [opened, setOpened] = useState(false);
  // Once opened, the touchable is disabled, so it no longer reacts to a finger on the text. An
  // undefined numberOfLines lifts the limit.
  return (
    <ZVTouchableOpacity activeOpacity={0.8} disabled={opened} onPress={() => setOpened(true)}>
      <Card>
        <Text style={styles.head}>免责声明</Text>
        <Text numberOfLines={opened ? undefined : 3} style={styles.text}>
          {text()}
        </Text>
        {!opened && (
          <View style={styles.arrow}>
            <Icon name="chevron-down" size={13} color={globals.__NAV_BAR_BG_COLOR__} />
          </View>
        )}
      </Card>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  head: { marginBottom: 6, fontSize: 17, fontWeight: 'bold', color: 'red' },
  text: { fontSize: 12, lineHeight: 18, color: 'black' },
  arrow: { alignItems: 'flex-end', marginTop: 2 },
});
