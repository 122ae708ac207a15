import { ScrollView, StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props<Entry> = {
  open: boolean;
  title: string;
  data: readonly Entry[];
  /** The field of an entry that its row shows. */
  value: keyof Entry;
  onClose(): void;
  confirmAction(entry: Entry, index: number): void;
};

const ROW = 48;

/** One of a list, chosen in a sheet from below. */
export function OptionListPanel<Entry>({ open, title, data, value, onClose, confirmAction }: Props<Entry>) {
  const rowHeight = ROW + globals.font;
  const height = Math.min((data.length + 1) * rowHeight, globals.__ScreenHeight__ * 0.6);
  return (
    <ModalBox testID="options" open={open} onClose={onClose} closedBy={['backKey', 'backdrop']} height={height}>
      <Text style={styles.title}>{title}</Text>
      <ScrollView>
        {data.map((entry, index) => (
          <ZVTouchableOpacity
            key={index}
            accessibilityRole="button"
            style={[styles.row, { height: rowHeight }, index > 0 && styles.parted]}
            onPress={() => confirmAction(entry, index)}
          >
            <Icon name="circle" size={16} color={colors.accent} />
            <Text numberOfLines={1} style={styles.text}>
              {String(entry[value] || '未知')}
            </Text>
          </ZVTouchableOpacity>
        ))}
      </ScrollView>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 15, paddingVertical: 12, fontSize: 14, color: colors.faintText },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 15 },
  parted: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  text: { flex: 1, fontSize: 16, color: colors.text },
});
