/*
 * Shows a welcome box until it has been closed once on this device. What storage holds decides
 * whether it opens: a failed load opens it, and closing saves false, which keeps it shut from then
 * on.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { storage } from '@/services/storage/storage';

import { TipBox } from './TipBox';

/**
 * Changing this key would greet everyone again, as the old entry would no longer be found.
 */
const SEEN = 'firstEnterPPR';

/** Greets those who see forecasts for the first time, on trial. */
export function IntroductionBox() {
  // Starts closed, so that those who have seen the box get no flash of it while storage is being
  // read.
  const [open, setOpen] = useState(false);
  useEffect(() => {
    storage.load<boolean>({ key: SEEN }).then(setOpen, () => setOpen(true));
  }, []);
  // Hides the box at once, without waiting for the save.
  const close = () => {
    setOpen(false);
    void storage.save({ key: SEEN, data: false });
  };
  return (
    <TipBox open={open} width={300} closedBy={[]} onClose={close}>
      <Text style={styles.title}>价格预测上线，限时免费体验！</Text>
      <Text style={styles.text}>我们为您准备了7天VIP试用福利，立即体验预判价格走势的新功能。</Text>
      <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={close}>
        <Text style={styles.buttonText}>立即体验</Text>
      </ZVTouchableOpacity>
    </TipBox>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: '#222222' },
  text: { marginVertical: 12, fontSize: 13, lineHeight: 20, color: '#666666' },
  button: {
    width: 120,
    minHeight: 30,
    borderRadius: 15,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f65e19',
  },
  buttonText: { fontSize: 14, color: 'white' },
});
