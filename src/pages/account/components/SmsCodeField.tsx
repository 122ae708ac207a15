import { StyleSheet, View } from 'react-native';

import { DigitsField } from '@/components/form/FormField';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { SmsCodeSender } from '../SmsCodeSender';

type Props = {
  value: string;
  placeholder: string;
  sender: SmsCodeSender;
  /** The button's colour while the user has to wait. */
  waitingColor?: string;
  onChangeText(text: string): void;
  onSubmit(): void;
};

/** The field for an SMS code, with the button that has one sent. */
export function SmsCodeField({ sender, waitingColor = BLUE, onSubmit, ...field }: Props) {
  const color = sender.isTimerStarted ? waitingColor : BLUE;
  return (
    <DigitsField {...field} autoComplete="one-time-code" onSubmitEditing={onSubmit}>
      <View style={styles.divider} />
      <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} onPress={sender.ask}>
        <Text style={[styles.button, { color }]}>{sender.verificationCodeText}</Text>
      </ZVTouchableOpacity>
    </DigitsField>
  );
}

const BLUE = '#3675FC';

const styles = StyleSheet.create({
  divider: { width: 1, height: 20, marginHorizontal: 14, backgroundColor: '#D5D9E2' },
  button: { fontSize: 14 },
});
