import { StyleSheet, View } from 'react-native';

import { RadioMark } from '@/components/icons/RadioMark';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { useObserved } from '@/services/state/Observed';
import type { MembershipAgreement } from '@/services/payment/MembershipAgreement';

const BLUE = '#3675FC';

type LinkProps = {
  /** Keeps the text at its size where the rest of the screen does. */
  fixedSize?: boolean;
  onOpen?(): void;
};

/** Leads to the terms of the membership. */
export function AgreementLink({ fixedSize, onOpen }: LinkProps) {
  const open = () => {
    onOpen?.();
    HttpUtils.navigate('QuanPage', { url: '/member.html' });
  };
  return (
    <Text fixedSize={fixedSize} accessibilityRole="link" style={styles.link} onPress={open}>
      《泽沃会员服务协议》
    </Text>
  );
}

type Props = LinkProps & { agreement: MembershipAgreement; color?: string };

/** The tick for the membership's terms, where it is asked for. */
export function AgreementRow({ agreement, color = '#666666', fixedSize, onOpen }: Props) {
  const { isAgree } = useObserved(agreement);
  if (!agreement.isAsked) return null;
  return (
    <View style={styles.row}>
      <ZVTouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={isAgree}
        activeOpacity={0.7}
        hitSlop={10}
        style={styles.tick}
        onPress={agreement.toggle}
      >
        <RadioMark on={isAgree} color={BLUE} offColor="#606060" />
        <Text fixedSize={fixedSize} style={[styles.text, { color }]}>
          我已阅读并同意
        </Text>
      </ZVTouchableOpacity>
      <AgreementLink fixedSize={fixedSize} onOpen={onOpen} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 15, paddingVertical: 10 },
  tick: { flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: 7, fontSize: 13 },
  link: { fontSize: 13, color: BLUE },
});
