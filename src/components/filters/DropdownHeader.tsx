import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { TurningArrow } from './TurningArrow';

export const HEADER_HEIGHT = 40;
/** Up to so many labels have room to grow with the reader's font size; more would lose their ends. */
const ROOMY = 3;

export type HeaderLook = {
  bgColor?: string;
  /** Colour of the labels, and of the arrows unless `iconColor` is given. */
  tintColor?: string;
  /** Colour of the label and the arrow while their panel is open. */
  openColor?: string;
  arrowImg?: ImageSourcePropType;
  iconSize?: number;
  iconColor?: string;
};

type Props = HeaderLook & {
  labels: readonly string[];
  openColumn: number;
  onPress: (column: number) => void;
};

/** The row of a drop-down menu with one label for each column. */
export function DropdownHeader({ labels, openColumn, onPress, ...look }: Props) {
  const colorOf = (column: number, usual?: string) => (column === openColumn && look.openColor) || usual;
  return (
    <View style={[styles.header, { backgroundColor: look.bgColor ?? 'gray' }]}>
      {labels.map((label, column) => (
        <ZVTouchableOpacity
          key={column}
          accessibilityRole="button"
          aria-expanded={openColumn === column}
          activeOpacity={1}
          style={styles.cell}
          onPress={() => onPress(column)}
        >
          {column > 0 && <View style={styles.divider} />}
          <FittedText fixedSize={labels.length > ROOMY} style={[styles.label, { color: colorOf(column, look.tintColor ?? 'white') }]}>
            {label}
          </FittedText>
          <TurningArrow
            open={openColumn === column}
            source={look.arrowImg}
            size={look.iconSize ?? 12}
            color={colorOf(column, look.iconColor ?? look.tintColor)}
          />
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const LINE = { width: StyleSheet.hairlineWidth, color: '#c9c9c9' };

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    height: HEADER_HEIGHT,
    borderBottomWidth: LINE.width,
    borderBottomColor: LINE.color,
  },
  cell: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
  },
  divider: {
    position: 'absolute',
    left: 0,
    top: 5,
    bottom: 5,
    width: LINE.width,
    backgroundColor: LINE.color,
  },
  label: { flexShrink: 1, marginRight: 4, fontSize: 14 },
});
