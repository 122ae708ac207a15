/*
 * Shows a centred dialog for typing an answer. The owner holds both the open flag and the text,
 * and hears of edits, of sending and of two separate ways out: onLeave from the dialog itself and
 * onClose from the cross. The box clears and closes nothing on its own.
 */
import { Image, StyleSheet } from 'react-native';

import closePicture from '@imgs/closeModal.png';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = {
  isOpen: boolean;
  text: string;
  /**
   * Has to update text, because the input is controlled by it.
   */
  onChangeText(text: string): void;
  /**
   * Leaves the box open; the owner sets isOpen to false when the answer is dealt with.
   */
  onSend(): void;
  /** The back key leaves the box with its text. */
  onLeave(): void;
  /**
   * Kept apart from onLeave so that the owner can treat the draft differently in each case.
   */
  onClose(): void;
};

/** Asks for the answer to a letter. */
export function ReplyBox({ isOpen, text, onChangeText, onSend, onLeave, onClose }: Props) {
  // The width follows the screen: 360 gives a box of 260, centred with 50 free at either side. The
  // height is fixed.
  return (
    <ModalBox
      open={isOpen}
      closedBy={['backKey']}
      position="center"
      height={300}
      width={globals.__ScreenWidth__ - 100}
      backdropOpacity={0.3}
      style={styles.box}
      onClose={onLeave}
    >
      <Text style={styles.title}>回复</Text>
      <MultiLineTextInput
        value={text}
        placeholder="请输入您的回复内容……"
        placeholderTextColor="#A3A8B3"
        style={styles.input}
        onChangeText={onChangeText}
      />
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.send} onPress={onSend}>
        <Text style={styles.sendText}>提交</Text>
      </ZVTouchableOpacity>
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭"
        style={styles.close}
        onPress={onClose}
      >
        <Image source={closePicture} style={styles.closePicture} />
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

/**
 * The input's flex: 1 takes the height that title and button leave in the box. The cross is
 * positioned absolutely, so it takes none of it and doesn't push the title aside.
 */
const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 10 },
  title: { textAlign: 'center', fontSize: 18, fontWeight: 'bold', color: '#202020' },
  input: {
    flex: 1,
    marginVertical: 14,
    padding: 10,
    borderRadius: 8,
    backgroundColor: '#F4F6FA',
    fontSize: 15,
    color: '#202020',
    textAlignVertical: 'top',
    outlineWidth: 0,
  },
  send: { minHeight: 42, alignItems: 'center', justifyContent: 'center', borderRadius: 21, backgroundColor: '#2963db' },
  sendText: { fontSize: 16, color: 'white' },
  close: { position: 'absolute', top: 0, right: 0, width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  closePicture: { width: 20, height: 20 },
});
