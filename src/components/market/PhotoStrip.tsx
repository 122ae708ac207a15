import { StyleSheet, View } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { CachedImage } from '@/components/images/CachedImage';
import { getImageUrls, photosOf } from '@/services/images/images';
import { globals } from '@/base/globals';

type Props = {
  /** Addresses, joined by ",". */
  photo?: string | null;
  height: number;
  /** Stands in the place of missing photos. */
  hasDefault?: boolean;
};

const PHOTOS = 3;
/** What a card and its surroundings take of the screen's width beside the photos. */
const SIDES = 60;

/** The first three photos of goods in a list. */
export function PhotoStrip({ photo, height, hasDefault }: Props) {
  const width = (globals.__ScreenWidth__ - SIDES) / PHOTOS;
  const cut = `?x-oss-process=image/resize,h_${2 * Math.trunc(height)},w_${2 * Math.trunc(width)},m_fill`;
  const photos = photosOf(photo).slice(0, PHOTOS);
  if (!photos.length && !hasDefault) return null;
  return (
    <View style={styles.photos}>
      {(photos.length ? photos : [null]).map((address, index) => (
        <CachedImage
          key={index}
          source={address ? { uri: `${getImageUrls(address)}${cut}` } : noPicture}
          fallbackSource={noPicture}
          style={[styles.photo, { width, height }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  photos: { marginVertical: 5, flexDirection: 'row', gap: 5 },
  photo: { borderRadius: 5 },
});
