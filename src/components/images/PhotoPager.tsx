import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { navigate } from '@/services/tools/navigation';
import { getImageUrl } from '@/services/tools/images';
import { globals } from '@/shell/globals';
import noPicture from '@imgs/no_pic.png';

import { CachedImage } from './CachedImage';

/** Of its width. */
const HEIGHT = 0.46875;

function openGallery(images: string[], index: number): void {
  const data = { index, images, callback: () => {} };
  if (HttpUtils.navigation) navigate(HttpUtils.navigation, 'ImageGalleryPage', data, 'null');
}

/** The photos of goods, given as addresses joined by ","; a tap shows them large. */
export function PhotoPager({ pics }: { pics?: string | null }) {
  const photos = (pics ?? '').split(',').filter(Boolean);
  if (!photos.length) return null;
  const width = globals.__ScreenWidth__;
  const height = width * HEIGHT;
  return (
    <Carousel
      data={photos}
      loop={photos.length > 1}
      marks="none"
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
          <View style={styles.badge}>
            <Text fixedSize style={styles.count}>
              <Text fixedSize style={styles.page}>
                {index + 1}
              </Text>
              {`/${photos.length}`}
            </Text>
          </View>
        </ZVTouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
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
