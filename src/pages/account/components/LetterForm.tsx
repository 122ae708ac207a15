import { ImageBackground, ScrollView, StyleSheet } from 'react-native';

import paper from '@imgs/sendMail.png';
import { DigitsField } from '@/components/form/FormField';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  letter: string;
  phone: string;
  onLetter(text: string): void;
  onPhone(text: string): void;
  onSend(): void;
};

/** A sheet of letter paper with room for the letter and the writer's phone number. */
export function LetterForm({ letter, phone, onLetter, onPhone, onSend }: Props) {
  return (
    <ImageBackground source={paper} resizeMode="stretch" imageStyle={styles.paper} style={styles.fill}>
      <ScrollView
        contentContainerStyle={styles.sheet}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <MultiLineTextInput
          multiline
          value={letter}
          placeholder="欢迎吐槽，必有回响"
          placeholderTextColor="#A3A8B3"
          style={styles.letter}
          onChangeText={onLetter}
        />
        <DigitsField placeholder="请输入手机号" value={phone} onChangeText={onPhone} />
        <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.send} onPress={onSend}>
          <Text style={styles.sendText}>我要留言</Text>
        </ZVTouchableOpacity>
      </ScrollView>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  paper: { width: '100%', height: '100%' },
  sheet: { flexGrow: 1, paddingTop: '25%', paddingBottom: '12%', paddingHorizontal: '11%' },
  letter: { flex: 1, minHeight: 180, padding: 0, fontSize: 16, color: '#202020', textAlignVertical: 'top', outlineWidth: 0 },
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
