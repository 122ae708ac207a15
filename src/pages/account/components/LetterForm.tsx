/*
 * Lays out the form for writing a letter: a scrolling desk, a paper with a coloured head, and on
 * it the text, the phone number and the send button. Both values are controlled by the owner; each
 * edit goes out through a callback and shows once it comes back as a prop.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { DigitsField } from '@/components/form/FormField';
import { Icon } from '@/components/icons/Icon';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  letter: string;
  phone: string;
  onLetter(text: string): void;
  onPhone(text: string): void;
  /**
   * Called on every press, even with both fields empty, and without arguments: the owner holds the
   * values and has to check them itself.
   */
  onSend(): void;
};

/** A sheet of letter paper with room for the letter and the writer's phone number. */
export function LetterForm({ letter, phone, onLetter, onPhone, onSend }: Props) {
  // With taps "handled", a press on the send button counts at once while the keyboard is open; by
  // default the first tap would just close the keyboard.
  return (
    <ScrollView
      style={styles.desk}
      contentContainerStyle={styles.margins}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      <View style={styles.paper}>
        <View style={styles.head}>
          <Icon name="mail" size={24} color="white" />
          <Text style={styles.addressee}>致总经理</Text>
        </View>
        <View style={styles.sheet}>
          <MultiLineTextInput
            value={letter}
            placeholder="欢迎吐槽，必有回响"
            placeholderTextColor="#A3A8B3"
            style={styles.letter}
            onChangeText={onLetter}
          />
          <DigitsField isPhone placeholder="请输入手机号" value={phone} onChangeText={onPhone} />
          <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.send} onPress={onSend}>
            <Text style={styles.sendText}>我要留言</Text>
          </ZVTouchableOpacity>
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * flexGrow runs from the scroll content through paper and sheet to the letter, so the text field
 * takes the height left on a tall screen. Break one link and it falls back towards its minHeight
 * of 180. On a short screen that minimum holds and the content scrolls instead.
 */
const styles = StyleSheet.create({
  desk: { flex: 1, backgroundColor: '#DCE8FF' },
  margins: { flexGrow: 1, padding: 18 },
  paper: { flexGrow: 1, borderRadius: 14, backgroundColor: 'white', overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 18, paddingVertical: 12, backgroundColor: '#3675FC' },
  addressee: { fontSize: 16, fontWeight: 'bold', color: 'white' },
  sheet: { flexGrow: 1, padding: 18 },
  letter: { flexGrow: 1, minHeight: 180, padding: 0, fontSize: 16, color: '#202020', textAlignVertical: 'top', outlineWidth: 0 },
  send: {
    minHeight: 46,
    marginTop: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: '#2963db',
  },
  sendText: { fontSize: 16, fontWeight: '600', color: 'white' },
});
