import { StyleSheet, View } from 'react-native';

import { FormField, PhoneField } from '@/components/form/FormField';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

export const PHONE_LENGTH = 11;
export const CODE_LENGTH = 6;

type Props = {
  sms: string;
  code: string;
  /** Until another code can be sent. */
  secondsLeft: number;
  onChangeSms(sms: string): void;
  onChangeCode(code: string): void;
  onSend(): void;
  onBind(): void;
};

const PALE = '#A9C4FB';

/** Ties the account to the number that its owner has left with the yards. */
export function BindingForm({ sms, code, secondsLeft, ...actions }: Props) {
  const ready = globals.__NAV_BAR_BG_COLOR__;
  const hasNumber = sms.length === PHONE_LENGTH;
  return (
    <View style={styles.form}>
      <Text fixedSize style={styles.notice}>
        请先绑定进行废钢交易预留的手机号码
      </Text>
      <PhoneField autoFocus placeholder="请输入交易时的手机号" value={sms} onChangeText={actions.onChangeSms}>
        <ZVTouchableOpacity accessibilityRole="button" onPress={actions.onSend}>
          <Text fixedSize style={[styles.send, { color: hasNumber && !secondsLeft ? ready : PALE }]}>
            {secondsLeft ? `请稍后( ${secondsLeft} )` : '获取验证码'}
          </Text>
        </ZVTouchableOpacity>
      </PhoneField>
      <FormField
        placeholder="请输入6位验证码"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        maxLength={CODE_LENGTH}
        value={code}
        onChangeText={actions.onChangeCode}
      />
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.bind, { backgroundColor: hasNumber && code.length === CODE_LENGTH ? ready : PALE }]}
        onPress={actions.onBind}
      >
        <Text style={styles.bindText}>绑 定</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 480, alignSelf: 'center', padding: 30 },
  notice: { fontSize: 14, textAlign: 'center', color: 'red' },
  send: { fontSize: 16 },
  bind: { minHeight: 48, marginTop: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  bindText: { fontSize: 17, fontWeight: 'bold', color: 'white' },
});
