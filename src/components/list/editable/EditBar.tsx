import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isIphoneX } from '@/services/device/device';

type Props = { selectAll: boolean; isEmpty: boolean; onSelectAll(): void; onDelete(): void };

/** Selects all rows of a list, and deletes those that are selected. */
export function EditBar({ selectAll, isEmpty, onSelectAll, onDelete }: Props) {
  return (
    <View style={[styles.bar, isIphoneX() && { marginBottom: 20 }]}>
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.button} onPress={onSelectAll}>
        <Text style={styles.text}>{selectAll ? '全不选' : '全选'}</Text>
      </ZVTouchableOpacity>
      <ZVTouchableOpacity
        accessibilityRole="button"
        activeOpacity={isEmpty ? 1 : 0.7}
        style={[styles.button, styles.delete]}
        onPress={isEmpty ? undefined : onDelete}
      >
        <Text style={[styles.text, { color: isEmpty ? '#DCDCDC' : 'white' }]}>删除</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d8d8',
    backgroundColor: 'white',
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  delete: { backgroundColor: '#F11200' },
  text: { fontSize: 16, color: '#333333' },
});
