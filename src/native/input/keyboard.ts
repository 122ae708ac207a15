import { Keyboard, type KeyboardEvent, Platform } from 'react-native';

export type KeyboardChange = {
  shown: boolean;
  /** How far screens must move up; 0 where the system makes room itself. */
  height: number;
  /** The milliseconds in which the keyboard moves. */
  duration: number;
};

const QUICK_MS = 10;

/** Tells when the keyboard comes and goes: on iOS as it starts to move, on Android once it has. */
export function watchKeyboard(onChange: (change: KeyboardChange) => void): () => void {
  const ios = Platform.OS === 'ios';
  const tell = (shown: boolean) => (event: KeyboardEvent) =>
    onChange({
      shown,
      height: ios && shown ? event.endCoordinates.height : 0,
      duration: ios ? event.duration : QUICK_MS,
    });
  const subscriptions = [
    Keyboard.addListener(ios ? 'keyboardWillShow' : 'keyboardDidShow', tell(true)),
    Keyboard.addListener(ios ? 'keyboardWillHide' : 'keyboardDidHide', tell(false)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
