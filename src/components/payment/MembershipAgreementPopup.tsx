import { StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { useObserved } from '@/services/state/Observed';
import type { MembershipAgreement } from '@/services/payment/MembershipAgreement';
import { globals } from '@/base/globals';

import { AgreementLink } from './AgreementRow';

/** Asks for the agreement that a user has not ticked; with it, what they wanted goes on. */
export function MembershipAgreementPopup({ agreement }: { agreement: MembershipAgreement }) {
  const { next } = useObserved(agreement);
  return (
    <ModalBox
      open={next !== null}
      onClose={agreement.close}
      position="center"
      width={globals.__ScreenWidth__ - 60}
      backdropOpacity={0.3}
      style={styles.box}
      testID="agreement-popup"
    >
      <Text style={styles.title}>会员服务协议</Text>
      <Text style={styles.text}>尊敬的用户您好！请阅读并同意</Text>
      <AgreementLink onOpen={agreement.close} />
      <View style={styles.buttons}>
        <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={agreement.close}>
          <Text style={styles.cancel}>取消</Text>
        </ZVTouchableOpacity>
        <ZVTouchableOpacity accessibilityRole="button" style={[styles.button, styles.main]} onPress={agreement.accept}>
          <Text style={styles.accept}>同意并继续</Text>
        </ZVTouchableOpacity>
      </View>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 180, alignItems: 'center', borderRadius: 10, overflow: 'hidden' },
  title: { marginTop: 20, fontSize: 17, fontWeight: '600', color: '#202020' },
  text: { marginTop: 12, marginBottom: 6, fontSize: 14, color: '#666666' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', marginTop: 'auto', paddingTop: 16 },
  button: { flex: 1, minHeight: 46, alignItems: 'center', justifyContent: 'center', backgroundColor: '#EFEFEF' },
  main: { backgroundColor: '#3675FC' },
  cancel: { fontSize: 15, color: '#666666' },
  accept: { fontSize: 15, color: 'white' },
});
