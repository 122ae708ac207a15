/*
 * Thanks the user for a report in a small dialog that the parent opens and closes; its whole
 * content is one touchable, with activeOpacity 1 so that a tap does not dim it.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { isOpen: boolean; onClose(): void };

/** Says that a report has arrived; any tap closes it. */
export const ReportThanks = ({ isOpen, onClose }: Props) => (
  <ModalBox open={isOpen} position="center" width={260} style={styles.box} onClose={onClose}>
    <ZVTouchableOpacity accessibilityRole="button" activeOpacity={1} style={styles.content} onPress={onClose}>
      <Text style={styles.title}>反馈成功</Text>
      <Icon name="check" size={48} color={colors.done} strokeWidth={3} />
      <Text style={styles.text}>{'已接收到您的反馈，\n我们会尽快核实处理…'}</Text>
    </ZVTouchableOpacity>
  </ModalBox>
);

/**
 * The padding belongs to the content and not to the box, so taps near the edge still land on the
 * touchable.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 20 },
  content: { alignItems: 'center', gap: 14, padding: 20 },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.text },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, color: colors.softText },
});
