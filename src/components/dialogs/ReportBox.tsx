import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { ChoiceTags } from '@/components/form/ChoiceTags';
import { IconButton } from '@/components/icons/IconButton';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = {
  isOpen: boolean;
  reasons: readonly string[];
  /** The reason chosen at first; nothing is chosen if not given. */
  usual?: number;
  placeholder?: string;
  /** A tap beside the box closes it, too. */
  closesOutside?: boolean;
  /** Takes the reason, empty if none was chosen, and the description. */
  onSend(reason: string, description: string): void;
  onClose(): void;
};

/** Asks what is wrong with something that users published. What was entered stays for another report. */
export function ReportBox({ isOpen, reasons, usual = -1, placeholder = '请输入描述', closesOutside, onSend, onClose }: Props) {
  const [reason, setReason] = useState(usual);
  const [description, setDescription] = useState('');
  return (
    <ModalBox
      open={isOpen}
      closedBy={closesOutside ? ['backKey', 'backdrop'] : ['backKey']}
      position="center"
      width={globals.__ScreenWidth__ - 40}
      duration={0}
      style={styles.box}
      onClose={onClose}
    >
      <View style={styles.head}>
        <Text style={styles.title}>举报反馈</Text>
        <IconButton label="关闭" name="close" size={20} hitSlop={10} onPress={onClose} />
      </View>
      <Text style={styles.label}>举报类型</Text>
      <ChoiceTags label="举报类型" choices={reasons} chosen={reason} onChoose={setReason} />
      <Text style={styles.subtitle}>详细描述</Text>
      <MultiLineTextInput
        value={description}
        placeholder={placeholder}
        placeholderTextColor="#A3A8B3"
        style={styles.input}
        onChangeText={setDescription}
      />
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={styles.send}
        onPress={() => onSend(reasons[reason] ?? '', description.trim())}
      >
        <Text style={styles.sendText}>提交举报</Text>
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, gap: 10, borderRadius: 20 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 18, fontWeight: 'bold', color: 'black' },
  label: { fontSize: 14, color: '#A7A4A4' },
  subtitle: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  input: {
    height: 100,
    padding: 10,
    borderRadius: 6,
    backgroundColor: '#F4F4F4',
    fontSize: 14,
    color: '#333333',
    textAlignVertical: 'top',
    outlineWidth: 0,
  },
  send: { minHeight: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: '#3675FC' },
  sendText: { fontSize: 14, color: 'white' },
});
