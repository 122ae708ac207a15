import { ScrollView, StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { photosOf } from '@/services/images/images';
import { globals } from '@/base/globals';

import type { FactoryPriceRow } from './mill';

type Props = { rows: readonly FactoryPriceRow[]; onPress(address: string): void };

/** What the materials that a mill buys look like. */
export function MillPictures({ rows, onPress }: Props) {
  const width = globals.__ScreenWidth__ / 3 - 30;
  return rows.map(({ name, images }, index) => {
    if (!images) return null;
    return (
      <View key={index} style={styles.material}>
        <Text style={styles.name}>{` ${name}`}</Text>
        <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {photosOf(images).map((address) => (
            <ZVTouchableOpacity
              key={address}
              accessibilityRole="imagebutton"
              accessibilityLabel={name}
              onPress={() => onPress(address)}
            >
              <CachedImage source={{ uri: address }} style={[styles.picture, { width }]} />
            </ZVTouchableOpacity>
          ))}
        </ScrollView>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  material: { paddingVertical: 10, paddingHorizontal: 6 },
  name: { marginBottom: 6, fontSize: 15, color: '#333333' },
  strip: { gap: 10, paddingHorizontal: 4 },
  picture: { height: 70, borderRadius: 5 },
});
