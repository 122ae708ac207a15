/*
 * Sets two values against each other on a green and red bar with a slanted joint, the names on it
 * and the values below. `weightsOf` turns the values into two weights, which decide how far each
 * side grows and which colours the joint takes. The values themselves are printed as they were
 * given.
 */
import { StyleSheet, View } from 'react-native';

import { Path, Shape, Surface } from '@/components/chart/drawing';
import { Icon } from '@/components/icons/Icon';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';

import { weightsOf } from '../industryReport';

type Value = number | string | null | undefined;
type Props = { title?: string | null; leftText: string; leftValue: Value; rightText: string; rightValue: Value };

const GREEN = '#2AAB5A';
const RED = '#FC3936';
const HEIGHT = 30;

/**
 * Half of the joint's square: the diagonal from bottom left to top right, closed over the given
 * corner. (0, 0) gives the upper left half and (30, 30) the lower right one.
 */
const corner = (x: number, y: number) => new Path().moveTo(0, HEIGHT).lineTo(HEIGHT, 0).lineTo(x, y).close();

/** Two values against each other on one bar. */
export function CompareBarView({ title, leftText, leftValue, rightText, rightValue }: Props) {
  // Weights of 3 and 1 split the space beside the joint three to one. A side with weight 0 has no
  // width to show, so its half of the joint takes the other colour: with 0 and 5 the whole bar is
  // red.
  const [left, right] = weightsOf(leftValue, rightValue);
  return (
    <View testID="compare-bar" style={styles.box}>
      <View style={styles.head}>
        <Icon name="quotes" size={18} color={GREEN} />
        <Text fixedSize style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.bar}>
        <View style={[styles.left, { flexGrow: left }]} />
        <Surface width={HEIGHT} height={HEIGHT}>
          <Shape d={corner(0, 0)} fill={left ? GREEN : RED} />
          <Shape d={corner(HEIGHT, HEIGHT)} fill={right ? RED : GREEN} />
        </Surface>
        <View style={[styles.right, { flexGrow: right }]} />
        <View style={styles.names}>
          <Text fixedSize style={styles.name}>
            {leftText}
          </Text>
          <Text fixedSize style={styles.name}>
            {rightText}
          </Text>
        </View>
      </View>
      <View style={styles.values}>
        <PriceText fixedSize style={styles.leftValue}>
          {leftValue}
        </PriceText>
        <PriceText fixedSize style={styles.rightValue}>
          {rightValue}
        </PriceText>
      </View>
    </View>
  );
}

/**
 * With a `flexBasis` of 0 the weights alone set the widths. The margins of -1 let each side
 * overlap the joint a little, so that no gap shows between them. `names` lies over the bar and
 * takes no room from either side.
 */
const styles = StyleSheet.create({
  box: { padding: 10, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 5, marginBottom: 6 },
  title: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  bar: { height: HEIGHT, flexDirection: 'row', borderRadius: HEIGHT / 2, overflow: 'hidden' },
  left: { flexBasis: 0, marginRight: -1, backgroundColor: GREEN },
  right: { flexBasis: 0, marginLeft: -1, backgroundColor: RED },
  names: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  name: { fontSize: 14, color: 'white' },
  values: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 5 },
  leftValue: { fontSize: 14, color: GREEN },
  rightValue: { fontSize: 14, color: RED },
});
