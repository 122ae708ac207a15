import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { withNote } from '@/services/values/texts';
import type { CountedPlace } from '@/base/globals';

type Props = {
  provinces: readonly CountedPlace[];
  province: number;
  /** -1 while none is chosen. */
  city: number;
  isOpen: boolean;
  onChooseProvince(index: number): void;
  onChooseCity(index: number): void;
};

const BLUE = '#52A7ED';

const labelOf = ({ text, id }: CountedPlace) => withNote(text, id);

/** Provinces with their cities over a whole list. Closed, it keeps how far it was scrolled. */
export function PlacePanel({ provinces, province, city, isOpen, onChooseProvince, onChooseCity }: Props) {
  return (
    <View testID="place-panel" style={[styles.panel, !isOpen && styles.closed]}>
      <ScrollView style={styles.provinces}>
        {provinces.map((item, index) => (
          <ZVTouchableOpacity
            key={item.text}
            accessibilityRole="button"
            aria-selected={index === province}
            activeOpacity={0.7}
            style={[styles.province, index === province && styles.current]}
            onPress={() => onChooseProvince(index)}
          >
            <Text style={[styles.text, index === province && styles.chosen]}>{labelOf(item)}</Text>
          </ZVTouchableOpacity>
        ))}
      </ScrollView>
      <ScrollView key={province} style={styles.fill} contentContainerStyle={styles.cities}>
        {(provinces[province]?.values ?? []).map((item, index) => (
          <ZVTouchableOpacity
            key={item.text}
            accessibilityRole="button"
            aria-selected={index === city}
            activeOpacity={0.7}
            style={[styles.city, index === city && styles.chosenCity]}
            onPress={() => onChooseCity(index)}
          >
            <Text style={[styles.text, index === city && styles.chosen]}>{labelOf(item)}</Text>
          </ZVTouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, flexDirection: 'row', backgroundColor: 'white' },
  closed: { display: 'none' },
  fill: { flex: 1 },
  provinces: { flexGrow: 0, width: 100, backgroundColor: '#F2F2F2' },
  province: { minHeight: 44, paddingHorizontal: 8, paddingVertical: 6, justifyContent: 'center' },
  current: { backgroundColor: 'white' },
  text: { fontSize: 14, color: '#666666' },
  chosen: { color: BLUE },
  cities: { padding: 10, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  city: { minHeight: 36, paddingHorizontal: 12, justifyContent: 'center', borderWidth: 1, borderRadius: 4, borderColor: '#D8D8D8' },
  chosenCity: { borderColor: BLUE },
});
