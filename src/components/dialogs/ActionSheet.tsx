/*
 * Builds a bottom sheet from a white group of action rows, with an optional title row, and a
 * separate cancel row. The same row builder serves both groups. The sheet keeps no open state:
 * cancel calls onClose, while an action row runs just its own onPress, so the owner has to close
 * the sheet there.
 */
import { StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isIphoneX } from '@/services/device/device';
import { globals } from '@/base/globals';

type Action = { text: string; onPress(): void };

type Props = {
  open: boolean;
  onClose(): void;
  actions: Action[];
  /** Stands over the rows. */
  title?: string;
  /** The room at both sides of the rows. */
  sideMargin?: number;
  background?: string;
};

/** Rows to choose from at the bottom of the screen, with "取消" apart beneath them. */
export function ActionSheet({
  open,
  onClose,
  actions,
  title,
  sideMargin = 10,
  background = 'transparent',
}: Props) {
  // Rows are 44 high on a screen 320 wide and grow in proportion, so a width of 400 gives 55.
  const rowHeight = (44 * globals.__ScreenWidth__) / 320;
  const bottom = isIphoneX() ? 30 : 10;
  const createRow = ({ text, onPress }: Action, index: number, isLast: boolean, bold = false) => (
    <ZVTouchableOpacity
      key={index}
      accessibilityRole="button"
      activeOpacity={0.7}
      style={[styles.row, { height: rowHeight }, !isLast && styles.parted]}
      onPress={onPress}
    >
      <Text style={[styles.text, { color: globals.__NAV_BAR_BG_COLOR__ }, bold && styles.bold]}>
        {text}
      </Text>
    </ZVTouchableOpacity>
  );
  // The height has to match what is drawn: the actions, the cancel row, the title row if there is
  // one, the gap of 10 above cancel and the room at the bottom. With rows of 44, three actions, a
  // title and a bottom of 10, that is 5 * 44 + 10 + 10 = 240.
  return (
    <ModalBox
      open={open}
      onClose={onClose}
      height={(actions.length + (title ? 2 : 1)) * rowHeight + 10 + bottom}
      backdropOpacity={0.3}
      duration={300}
      style={{ backgroundColor: background, paddingHorizontal: sideMargin }}
    >
      <View style={styles.group}>
        {title && (
          <View style={[styles.row, styles.parted, { height: rowHeight }]}>
            <Text style={styles.title}>{title}</Text>
          </View>
        )}
        {actions.map((action, index) => createRow(action, index, index === actions.length - 1))}
      </View>
      <View style={[styles.group, styles.cancel]}>
        {createRow({ text: '取消', onPress: onClose }, 0, true, true)}
      </View>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  group: { borderRadius: 4, overflow: 'hidden', backgroundColor: 'white' },
  cancel: { marginTop: 10 },
  row: { alignItems: 'center', justifyContent: 'center' },
  parted: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#d8d8d8' },
  title: { fontSize: 14, color: '#808080' },
  text: { fontSize: 16 },
  bold: { fontWeight: 'bold' },
});
