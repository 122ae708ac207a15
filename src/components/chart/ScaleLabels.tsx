import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

type Props = {
  /** From the top of the chart to its bottom, evenly apart. */
  texts: readonly (string | number)[];
  height: number;
  /** Where the labels between the first and the last stand against their rules. */
  place?: 'above' | 'on' | 'below';
  side?: 'left' | 'right';
  fontSize?: number;
  color?: string;
};

const SHIFT = { above: 1, on: 0.5, below: 0 };

/** The values of a chart's rules; the first and the last one stay within its height. */
export function ScaleLabels({ texts, height, place = 'above', side = 'left', fontSize = 12, color = '#333333' }: Props) {
  const lineHeight = fontSize + 2;
  const drawnHeight = lineHeight + globals.font / 2;
  const last = texts.length - 1;
  return texts.map((text, order) => {
    const shift = order === 0 ? 0 : order === last ? 1 : SHIFT[place];
    const top = (height / last) * order - drawnHeight * shift;
    return (
      <Text key={order} numberOfLines={1} style={[styles.label, { top, fontSize, lineHeight, color, [side]: 2 }]}>
        {text}
      </Text>
    );
  });
}

const styles = StyleSheet.create({ label: { position: 'absolute', fontVariant: ['tabular-nums'] } });
