import { StyleSheet } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import type { Example } from './examples';

type Props = {
  isOpen: boolean;
  title: string;
  example: Example | null;
  onClose(): void;
};

/** The sizes in which a mill takes a typical piece. */
export function SizeDetail({ isOpen, title, example, onClose }: Props) {
  return (
    <ModalBox
      open={isOpen}
      position="center"
      width={globals.__ScreenWidth__ - 60}
      backdropOpacity={0.3}
      closedBy={[]}
      style={styles.box}
      testID="size-detail"
    >
      <Text style={styles.title}>{title}</Text>
      {example?.thickness ? <Text style={styles.text}>{`厚度（mm）:${example.thickness}`}</Text> : null}
      {example?.size ? <Text style={styles.text}>{`尺寸（mm）:${example.size}`}</Text> : null}
      <Text style={styles.text}>{example?.text}</Text>
      <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={onClose}>
        <Text style={styles.buttonText}>确定</Text>
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  box: { padding: 18, borderRadius: 10, gap: 8 },
  title: { fontSize: 17, fontWeight: 'bold', color: '#333333' },
  text: { fontSize: 15, lineHeight: 22, color: '#454545' },
  button: {
    minHeight: 44,
    marginTop: 8,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#3675FC',
  },
  buttonText: { fontSize: 16, color: 'white' },
});
