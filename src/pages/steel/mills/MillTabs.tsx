import { StyleSheet, View } from 'react-native';

import { Badge } from '@/components/badge/Badge';
import { Icon } from '@/components/icons/Icon';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

export type MillTab = '价格表' | '图例' | '历史调价' | '备注说明';

type Props = {
  tabs: readonly MillTab[];
  selected: MillTab;
  /** Adjustments of today that the reader has not opened. */
  unread: number;
  onSelect(tab: MillTab): void;
};

/** The parts of a mill's page. */
export function MillTabs({ tabs, selected, unread, onSelect }: Props) {
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tab) => (
        <ZVTouchableOpacity
          key={tab}
          role="tab"
          aria-selected={tab === selected}
          style={styles.tab}
          onPress={() => onSelect(tab)}
        >
          <View style={styles.label}>
            <FittedText style={[styles.text, tab === selected && styles.selected]}>{tab}</FittedText>
            {tab === '历史调价' && <Badge count={unread} style={styles.unread} />}
          </View>
          {tab === '图例' && <Icon name="image" size={14} color="#3675FC" />}
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 46, flexDirection: 'row', backgroundColor: 'white' },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, paddingHorizontal: 3 },
  label: { flexShrink: 1 },
  text: { fontSize: 16, fontWeight: 'bold', color: 'black' },
  selected: { fontSize: 17, textDecorationLine: 'underline', color: '#0064d9' },
  // Beside the label it would leave too little room for larger texts.
  unread: { position: 'absolute', top: -10, right: -10 },
});
