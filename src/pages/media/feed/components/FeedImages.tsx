/*
 * Draws a card's pictures at one common size, which depends on how many there are and on the
 * screen's width.
 */
import { StyleSheet, View } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { CachedImage } from '@/components/images/CachedImage';
import { getImageUrl } from '@/services/images/images';
import { globals } from '@/base/globals';

import { imageSize } from '../feedItem';

/** The pictures of a card, three to a line. */
export function FeedImages({ addresses }: { addresses: readonly string[] }) {
  // Returns before the wrapper is drawn, so a card without pictures has no empty margin.
  if (!addresses.length) return null;
  // The same size goes into the image address and the style, so the picture asked for matches the
  // space it fills.
  const size = imageSize(addresses.length, globals.__ScreenWidth__);
  return (
    <View style={[styles.images, addresses.length > 1 && styles.centred]}>
      {addresses.map((address, index) => (
        <CachedImage
          key={index}
          source={{ uri: getImageUrl(size.width, size.height, address) }}
          fallbackSource={noPicture}
          style={[styles.image, size]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  images: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 },
  centred: { justifyContent: 'center' },
  image: { marginRight: 5, marginBottom: 5 },
});
