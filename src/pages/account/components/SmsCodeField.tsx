import { StyleSheet, View } from 'react-native';

import { DigitsField } from '@/components/form/FormField';
import { FittedText } from '@/components/text/FittedText';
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
      <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.button} onPress={sender.ask}>
        <FittedText style={[styles.buttonText, { color }]}>{sender.verificationCodeText}</FittedText>
      </ZVTouchableOpacity>
    </DigitsField>
  );
}

const BLUE = '#3675FC';

const styles = StyleSheet.create({
  divider: { width: 1, height: 20, marginHorizontal: 10, backgroundColor: '#D5D9E2' },
  // Large letters leave room for the code, or for the hint in its place.
  button: { maxWidth: '36%' },
  buttonText: { fontSize: 14, lineHeight: 20 },
});
