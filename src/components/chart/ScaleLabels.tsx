import { StyleSheet, View } from 'react-native';

import { FigureText, figureHeight, figureSizeIn } from '@/components/text/FigureText';

type Props = {
  /** From the top of the chart to its bottom, evenly apart. */
  texts: readonly (string | number)[];
  height: number;
  /** The room beside the chart; without it the labels lie over the chart. */
  width?: number;
  /** Where the labels between the first and the last stand against their rules. */
  place?: 'above' | 'on' | 'below';
  side?: 'left' | 'right';
  fontSize?: number;
  color?: string;
  /** Behind labels that lie over a line. */
  ground?: string;
};

const SHIFT = { above: 1, on: 0.5, below: 0 };

/** The values of a chart's rules; the first and the last one stay within its height. */
export function ScaleLabels({ texts, height, width, place = 'above', side = 'left', fontSize: usualSize = 12, color = '#333333', ground }: Props) {
  const last = texts.length - 1;
  // In a low chart large labels would lie over one another, first of all where one was moved into the chart.
  const labelsInBand = last === 1 ? 2 : 1 + Math.max(SHIFT[place], 1 - SHIFT[place]);
  const fontSize = Math.min(usualSize, figureSizeIn(height / last / labelsInBand));
  return texts.map((text, order) => {
    const shift = order === 0 ? 0 : order === last ? 1 : SHIFT[place];
    const top = (height / last) * order - figureHeight(fontSize) * shift;
    return (
      <View key={order} style={[styles.label, { top, [side]: 2, backgroundColor: ground }]}>
        <FigureText width={width} style={{ fontSize, color }}>
          {text}
        </FigureText>
      </View>
    );
  });
}

const styles = StyleSheet.create({ label: { position: 'absolute' } });
