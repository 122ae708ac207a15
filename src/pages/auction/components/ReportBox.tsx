/*
 * Collects a reason and a free description for a report and hands them to the parent as one
 * string. Both live in this component and not in the parent, and neither sending nor closing
 * clears them. They last as long as the component stays mounted, so the parent should steer it
 * with isOpen and not mount it anew. Sending doesn't close the box either; that is left to whoever
 * handles onSend.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { Icon } from '@/components/icons/Icon';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = {
  /**
   * The joint is a plain colon without spaces: "虚假货源" with the description "abc" arrives as
   * "虚假货源:abc". The description isn't escaped and may hold colons itself, so a reader that splits
   * the text should do so at the first one.
   */
  isOpen: boolean;
  /** Takes the reason and the description, joined by a colon. */
  onSend(report: string): void;
  onClose(): void;
};

/**
 * These texts are label, React key and sent value at once. Rewording one changes what the receiver
 * gets, and a double would give two equal keys and two checked buttons.
 */
const REASONS = ['涉嫌诈骗', '虚假货源', '货源已售', '地区错误'];

/** Asks what is wrong with a listing. What was entered stays for another report. */
export function ReportBox({ isOpen, onSend, onClose }: Props) {
  // The empty string stands for no choice. It equals none of the REASONS, so at first no radio
  // button is checked. Choosing another reason replaces the last one, and a second tap on the same
  // one doesn't clear it.
  const [reason, setReason] = useState('');
  // Makes the input a controlled one: the field shows this value and each change of text writes it
  // back.
  const [description, setDescription] = useState('');
  // The backdrop is left out of closedBy, so a touch beside the box isn't among the ways to close
  // it while a report is being typed. The back key and the cross remain.
  return (
    <ModalBox
      open={isOpen}
      closedBy={['backKey']}
      position="center"
      width={globals.__ScreenWidth__ - 40}
      duration={0}
      style={styles.box}
      onClose={onClose}
    >
      <View style={styles.head}>
        <Text style={styles.title}>举报反馈</Text>
        <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="关闭" hitSlop={10} onPress={onClose}>
          <Icon name="close" size={20} />
        </ZVTouchableOpacity>
      </View>
      <Text style={styles.label}>举报类型</Text>
      <View style={styles.reasons}>
        {REASONS.map((text) => (
          <ZVTouchableOpacity
            key={text}
            accessibilityRole="radio"
            accessibilityState={{ checked: text === reason }}
            style={[styles.reason, text === reason && styles.chosen]}
            onPress={() => setReason(text)}
          >
            <Text style={[styles.reasonText, text === reason && styles.chosenText]}>{text}</Text>
          </ZVTouchableOpacity>
        ))}
      </View>
      <Text style={styles.subtitle}>详细描述</Text>
      <MultiLineTextInput
        multiline
        value={description}
        placeholder="请输入描述"
        placeholderTextColor="#A3A8B3"
        style={styles.input}
        onChangeText={setDescription}
      />
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={styles.send}
        onPress={() => onSend(`${reason}:${description}`)}
      >
        <Text style={styles.sendText}>提交举报</Text>
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

/**
 * The chosen styles come after the base ones in the style arrays above and override just the
 * background and the text colour, so a button keeps its size when it is chosen.
 */
const styles = StyleSheet.create({
  box: { padding: 16, gap: 10, borderRadius: 20 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 18, fontWeight: 'bold', color: 'black' },
  label: { fontSize: 14, color: '#A7A4A4' },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  reason: { minWidth: 85, paddingVertical: 7, paddingHorizontal: 6, borderRadius: 4, alignItems: 'center', backgroundColor: '#F4F4F4' },
  chosen: { backgroundColor: 'rgba(59, 117, 241, 0.3)' },
  reasonText: { fontSize: 14, color: '#666666' },
  chosenText: { color: '#387BFC' },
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
