/*
 * Shows a fixed box after a payment, with two pictures, a hint where to find the purchase, and a
 * button. Whether it is open is up to the caller, who has to clear the flag in onClose.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet } from 'react-native';

import openedLock from '@imgs/vip/opened_lock.png';
import paid from '@imgs/vip/paid.png';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Tells that a payment has opened the article. */
export function PaidBox({ open, onClose }: { open: boolean; onClose(): void }) {
  // The list of closers is empty and ModalBox gets no onClose, so the button is what reports the
  // closing to the caller.
  return (
    <ModalBox open={open} position="center" width={275} height={265} closedBy={[]} style={styles.box}>
      <Image accessibilityLabel="支付成功" source={paid} style={styles.paid} />
      <Image source={openedLock} style={styles.lock} />
      <Text style={styles.text}>可在我的-我的购买中查看</Text>
      <ZVTouchableOpacity accessibilityRole="button" onPress={onClose}>
        <LinearGradient colors={['#F8E3B0', '#D9A94E']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.button}>
          <Text style={styles.buttonText}>我知道了</Text>
        </LinearGradient>
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

/**
 * Of the 265 in height, the padding takes 40, the pictures 117 and the button at least 30, which
 * leaves 78 for the text and the gaps.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'space-between' },
  paid: { width: 139, height: 30 },
  lock: { width: 139, height: 87 },
  text: { fontSize: 14, color: '#666666' },
  button: { width: 210, minHeight: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 15, fontWeight: 'bold', color: '#5A3A05' },
});
