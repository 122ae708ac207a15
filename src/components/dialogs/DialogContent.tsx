/*
 * Lays out the inside of a dialog: a title, a message that can scroll, and a row of buttons. It
 * keeps no state and closes nothing; a press goes straight to the button's onPress, so the caller
 * decides what follows.
 */
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';

type Props = {
  title: string;
  message: string;
  buttons: readonly { text: string; onPress(): void }[];
};

/** The box around it, in the middle of the screen. */
export const dialogBox: ViewStyle = {
  width: 280,
  maxHeight: '80%',
  borderRadius: 12,
  backgroundColor: 'white',
  overflow: 'hidden',
};

/** What all dialogs of the app look like. */
export function DialogContent({ title, message, buttons }: Props) {
  // A fragment, so the parts become direct children of the caller's box. They need dialogBox
  // around them, whose maxHeight makes a long message scroll instead of pushing the buttons off
  // the screen.
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      <ScrollView style={styles.messageArea}>
        <Text style={styles.message}>{message}</Text>
      </ScrollView>
      <View style={styles.buttons}>
        {buttons.map(({ text, onPress }, index) => (
          <Pressable
            key={index}
            accessibilityRole="button"
            style={({ pressed }) => [styles.button, index > 0 && styles.next, pressed && styles.pressed]}
            onPress={onPress}
          >
            <Text style={styles.buttonText}>{text}</Text>
          </Pressable>
        ))}
      </View>
    </>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps a short message as tall as its text. The buttons
 * share the width evenly, so two in a box of 280 get 140 each.
 */
const styles = StyleSheet.create({
  title: { marginTop: 18, marginHorizontal: 18, textAlign: 'center', fontSize: 17, fontWeight: '600', color: '#202020' },
  messageArea: { flexGrow: 0, marginTop: 8, marginBottom: 18, paddingHorizontal: 18 },
  message: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: '#454545' },
  buttons: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d8d8',
  },
  button: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' },
  next: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#d8d8d8' },
  pressed: { backgroundColor: '#f2f2f2' },
  buttonText: { fontSize: 16, color: '#3675FC' },
});
