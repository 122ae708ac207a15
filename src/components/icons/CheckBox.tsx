/*
 * Draws a small square: a gray outline, or a box filled with the given colour around a white tick.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from './Icon';

type Props = { checked: boolean; color: string };

/** Shows a choice; the row around it takes the taps. */
export function CheckBox({ checked, color }: Props) {
  // The checked colours stand after styles.box, so they replace its gray border.
  return (
    <View style={[styles.box, checked && { borderColor: color, backgroundColor: color }]}>
      {checked && <Icon name="check" size={14} color="white" strokeWidth={3} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'gray',
    borderRadius: 4,
  },
});
