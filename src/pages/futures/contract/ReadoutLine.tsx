import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { fittedSize } from '@/components/text/textWidth';
import { globals } from '@/base/globals';

export type ReadoutPart = { text: string; color: string };

type Props = { title: string; legend?: readonly ReadoutPart[]; /** What the chart has under the finger; the last part stands at the right. */ readout?: readonly ReadoutPart[] | null };

const SIDE = 10;
const GAP = 10;

/** The line over a chart: its name and legend, or the figures under the finger, all of them on one line. */
export function ReadoutLine({ title, legend = [], readout }: Props) {
  const parts = readout ?? [{ text: title, color: 'gray' }, ...legend];
  const room = (globals.__ScreenWidth__ - 2 * SIDE - GAP * parts.length) * 0.9;
  const fontSize = fittedSize(parts.map(({ text }) => text).join(''), 12 + globals.font, room);
  const widePart = readout ? parts.length - 1 : 0;
  return (
    <View testID="readout" style={styles.line}>
      {parts.map(({ text, color }, index) => (
        <Text
          key={index}
          fixedSize
          numberOfLines={1}
          style={[{ fontSize, color }, index === widePart && styles.wide, readout && index === widePart && styles.right]}
        >
          {text}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 30, flexDirection: 'row', alignItems: 'center', gap: GAP },
  wide: { flex: 1 },
  right: { textAlign: 'right' },
});
