/*
 * Draws a form's photos as square tiles that wrap four to a row, followed by a tile for adding
 * more while the limit isn't reached. It holds no state: taps go through `photoSteps`, which hands
 * the form a change to apply, and the new list comes back in as props.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getImageUrl, getImageUrls } from '@/services/images/images';
import { globals } from '@/base/globals';

import { type FormPhotos, photoSteps } from './formPhotos';
import { RemoveButton } from './RemoveButton';

type Props = FormPhotos & { addText?: string };

const GAP = 10;
/** Of its tile. */
const PHOTO = 0.8;

/** The photos of a form, four to a row, which can be taken out and added to. */
export function PhotoGrid({ addText = '＋添加图片', ...form }: Props) {
  const { photos, limit } = form;
  const { add, remove } = photoSteps(form);
  // Five gaps are set aside: three between the tiles and two for the edges, which the grid itself
  // doesn't draw. Rounding down keeps the fourth tile from wrapping: a width of 375 gives 325 / 4
  // = 81, and 4 * 81 + 30 = 354 fits into the 355 between the edges.
  const side = Math.trunc((globals.__ScreenWidth__ - 5 * GAP) / 4);
  const tile = { width: side, height: side };
  const photoSide = side * PHOTO;
  // The index in the key keeps two equal addresses apart.
  return (
    <View style={styles.grid}>
      {photos.map((photo, index) => (
        <View key={`${index} ${photo}`} testID="photo" style={[styles.tile, tile]}>
          <CachedImage
            source={{ uri: getImageUrl(photoSide, photoSide, getImageUrls(photo)) }}
            style={{ width: photoSide, height: photoSide }}
          />
          <RemoveButton label={`删除照片${index + 1}`} onPress={() => remove(photo)} />
        </View>
      ))}
      {photos.length < limit && (
        <ZVTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={addText}
          activeOpacity={0.7}
          style={[styles.tile, styles.add, tile]}
          onPress={add}
        >
          <Icon name="image" size={side / 3} color="#A3A8B3" />
          <Text fixedSize numberOfLines={1} style={styles.addText}>
            {addText}
          </Text>
        </ZVTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: 14 },
  tile: { alignItems: 'center', justifyContent: 'center' },
  add: { gap: 6, borderRadius: 6, backgroundColor: '#F4F6FA' },
  addText: { fontSize: 12, color: '#808080' },
});
