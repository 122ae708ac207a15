/*
 * Shows the filter's summary in a strip of at most two lines, with a save button at its right.
 * Saving is left to the caller, which opens the name box on onSave and leaves the strip out when
 * the summary is empty.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = { text: string; onSave(): void };

/** What the notices in the list were filtered by, and the way to save it. */
export function FilterSummary({ text, onSave }: Props) {
  // Read at each render and added inline, since the style sheet below is built just once, when the
  // module loads.
  const color = globals.__NAV_BAR_BG_COLOR__;
  return (
    <View style={styles.bar}>
      <Icon name="search" size={15} color="#808080" />
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
      <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} style={[styles.save, { borderColor: color }]} onPress={onSave}>
        <Text fixedSize style={[styles.saveText, { color }]}>
          保存
        </Text>
      </ZVTouchableOpacity>
    </View>
  );
}

/**
 * The text takes the width that the icon and the button leave.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 40,
    paddingHorizontal: 15,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    backgroundColor: '#FFFBE8',
  },
  text: { flex: 1, fontSize: 13, color: '#454545' },
  save: { paddingHorizontal: 12, paddingVertical: 4, borderWidth: 1, borderRadius: 4 },
  saveText: { fontSize: 14 },
});
