import { StyleSheet } from 'react-native';

import { TabStrip } from '@/components/tabs/TabStrip';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { names: readonly string[]; selected: number; onSelect(index: number): void };

export function ChannelTabs({ names, selected, onSelect }: Props) {
  return (
    <TabStrip selected={selected} style={styles.strip}>
      {names.map((name, index) => {
        const isSelected = index === selected;
        return (
          <ZVTouchableOpacity
            key={index}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, isSelected && styles.selected]}
            onPress={() => onSelect(index)}
          >
            <Text style={[styles.text, isSelected && styles.selectedText]}>{name}</Text>
          </ZVTouchableOpacity>
        );
      })}
    </TabStrip>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 40, backgroundColor: 'white' },
  tab: {
    height: 40,
    marginHorizontal: 12,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: '#F43530' },
  text: { fontSize: 15, color: 'black' },
  selectedText: { color: '#F43530' },
});
