import { StyleSheet, View } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { BookingCompany } from '../booking';

/** A company's picture beside its name and one line about it. */
export function CompanyHead({ iconUrl, company, introduction }: BookingCompany) {
  return (
    <View style={styles.head}>
      <CachedImage source={{ uri: iconUrl }} fallbackSource={noPicture} style={styles.picture} />
      <View style={styles.texts}>
        <Text lines={1} style={styles.name}>
          {company}
        </Text>
        <Text lines={1} style={styles.introduction}>
          {introduction}
        </Text>
      </View>
    </View>
  );
}

type Props = {
  data: BookingCompany;
  isSelected: boolean;
  onSelect(company: BookingCompany): void;
  /** The button's action. */
  onClick(company: BookingCompany): void;
};

/** A company that can be marked and booked. */
export function CompanyCardView({ data, isSelected, onSelect, onClick }: Props) {
  return (
    <ZVTouchableOpacity
      testID="company-card"
      aria-selected={isSelected}
      activeOpacity={0.9}
      style={[styles.card, isSelected && styles.selected]}
      onPress={() => onSelect(data)}
    >
      <CompanyHead {...data} />
      <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={() => onClick(data)}>
        <Text fixedSize style={styles.buttonText}>
          预约合作
        </Text>
      </ZVTouchableOpacity>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  introduction: { fontSize: 14, color: '#333333' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 10,
    marginTop: 10,
    padding: 10,
    borderWidth: 2,
    borderColor: 'white',
    borderRadius: 8,
    backgroundColor: 'white',
  },
  selected: { borderColor: '#3675fc' },
  button: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#3675fc',
    borderRadius: 17,
    backgroundColor: '#dae5ff',
  },
  buttonText: { fontSize: 14, color: '#3675fc' },
});
