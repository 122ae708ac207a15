/*
 * Draws a circle that shows whether one choice is on; the caller holds that state.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from './Icon';

type Props = { on: boolean; color: string; offColor?: string; size?: number };

/** A round mark: filled with a tick, or empty. */
export function RadioMark({ on, color, offColor = '#B8BDC7', size = 18 }: Props) {
  // A radius of half the size makes the square a circle. The tick takes two thirds of it, 12 of
  // the default 18.
  const look = { width: size, height: size, borderRadius: size / 2, borderColor: on ? color : offColor };
  return (
    <View style={[styles.mark, look, on && { backgroundColor: color }]}>
      {on && <Icon name="check" size={(size * 2) / 3} color="white" strokeWidth={3.5} />}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
