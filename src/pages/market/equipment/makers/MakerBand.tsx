/*
 * Draws the coloured band with a maker's picture, name and address. When the coordinate yields a
 * latitude and a longitude, a button next to them hands both to the map navigation, along with the
 * address. The fields may still be missing while the maker loads; the band is drawn all the same.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { mapNaviGo } from '@/services/regions/maps';
import { parseCoordinate } from '@/services/values/texts';
import { globals } from '@/base/globals';

import type { EquipmentMakerDetail } from '../equipment';

/** Who makes the machines below, and the way there. */
export function MakerBand({ firstPic, corpName, address, coordinate }: EquipmentMakerDetail) {
  // Both parts are needed for the button. A missing address doesn't hide it, since an empty text
  // is passed instead.
  const { latitude, longitude } = parseCoordinate(coordinate);
  return (
    <View style={[styles.band, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}>
      <CachedImage source={{ uri: firstPic }} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name}>{corpName}</Text>
        <Text style={styles.address}>{address}</Text>
      </View>
      {latitude && longitude && (
        <ZVTouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          style={styles.way}
          onPress={() => void mapNaviGo({ latitude, longitude, address: address ?? '' })}
        >
          <Icon name="location-arrow" size={14} color="white" />
          <Text style={styles.wayText}>导航</Text>
        </ZVTouchableOpacity>
      )}
    </View>
  );
}

/**
 * The texts take the width that the picture and the button leave, so a long address wraps;
 * flexShrink 0 keeps the button's label from being squeezed.
 */
const styles = StyleSheet.create({
  band: { minHeight: 74, paddingHorizontal: 15, paddingBottom: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 17, color: 'white' },
  address: { fontSize: 13, color: '#CFE0FF' },
  way: {
    minHeight: 30,
    paddingHorizontal: 10,
    borderRadius: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  wayText: { flexShrink: 0, fontSize: 13, color: 'white' },
});
