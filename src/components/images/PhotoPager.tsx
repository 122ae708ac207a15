import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { navigate } from '@/services/links/navigation';
import { getImageUrl, photosOf } from '@/services/images/images';
import { globals } from '@/base/globals';
import noPicture from '@imgs/no_pic.png';

import { CachedImage } from './CachedImage';

const HEIGHT = 0.46875;

type Props = {
  pics?: string | null;
  /** Of the width. */
  heightToWidth?: number;
  /** Where a row of dots tells the current photo, in place of its number. */
  dotsStyle?: StyleProp<ViewStyle>;
};

function openGallery(images: string[], index: number): void {
  const data = { index, images, callback: () => {} };
  if (HttpUtils.navigation) navigate(HttpUtils.navigation, 'ImageGalleryPage', data, 'null');
}

/** The photos of goods, given as addresses joined by ","; a tap shows them large. */
export function PhotoPager({ pics, heightToWidth = HEIGHT, dotsStyle }: Props) {
  const photos = photosOf(pics);
  if (!photos.length) return null;
  const width = globals.__ScreenWidth__;
  const height = width * heightToWidth;
  return (
    <Carousel
      data={photos}
      loop={photos.length > 1}
      marks={dotsStyle ? 'dots' : 'none'}
      dotsStyle={dotsStyle}
      dot={styles.dot}
      activeDot={styles.activeDot}
      style={{ width, height }}
      renderPage={(photo, index) => (
        <ZVTouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel={`照片${index + 1}`}
          activeOpacity={1}
          onPress={() => openGallery(photos, index)}
        >
          <CachedImage
            source={{ uri: getImageUrl(width, height, photo) }}
            defaultSource={noPicture}
            fallbackSource={noPicture}
            style={{ width, height }}
          />
          {!dotsStyle && (
            <View style={styles.badge}>
              <Text fixedSize style={styles.count}>
                <Text fixedSize style={styles.page}>
                  {index + 1}
                </Text>
                {`/${photos.length}`}
              </Text>
            </View>
          )}
        </ZVTouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  dot: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  activeDot: { backgroundColor: 'white' },
  badge: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  page: { fontSize: 20, color: 'white' },
  count: { fontSize: 12, color: 'white' },
});
