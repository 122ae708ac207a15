import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { TabStrip } from '@/components/tabs/TabStrip';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { names: readonly (string | null | undefined)[]; selected: number; onSelect(index: number): void };

/** A row of words over a list of quotes, the chosen one in blue. */
export function ChipRow({ names, selected, onSelect }: Props) {
  return (
    <TabStrip selected={selected} style={styles.row} contentStyle={styles.chips}>
      {names.map((name, index) => (
        <ZVTouchableOpacity
          key={index}
          role="tab"
          aria-selected={index === selected}
          style={styles.chip}
          onPress={() => onSelect(index)}
        >
          <Text style={[styles.name, index === selected && styles.selected]}>{name}</Text>
        </ZVTouchableOpacity>
      ))}
    </TabStrip>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginVertical: 10 },
  chips: { paddingHorizontal: 5 },
  chip: { height: 30, paddingHorizontal: 10, justifyContent: 'center' },
  name: { fontSize: 14, color: colors.placeholder },
  selected: { color: colors.accent },
});
