/*
 * Joins a listing's video and photos into one swiper with a fixed warning band over its lower
 * edge. The video, when there is one, comes first, and a tap either hands it to onPlay or opens
 * the gallery at the tapped photo. The order of the joined list matters, because the gallery index
 * is worked out from it.
 */
import { StyleSheet, View } from 'react-native';

import { AdSwiperView } from '@/components/ads/AdSwiperView';
import { FittedText } from '@/components/text/FittedText';
import { photosOf } from '@/services/images/images';
import { navigate } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import type { ListingDetail } from '../listing';

type Props = { listing: ListingDetail; navigation: ScreenNavigation; onPlay(video: string): void };

/** The video and the pictures of a listing, over a warning to buyers. */
export function ListingMedia({ listing, navigation, onPlay }: Props) {
  const { videoUrl } = listing;
  const pictures = photosOf(listing.imgUrl);
  // Zero or one entry. The video's address travels in imgUrl, like a photo's, and isVideo tells
  // them apart.
  const videos = videoUrl ? [{ imgUrl: videoUrl, isVideo: true }] : [];
  const items = [...videos, ...pictures.map((imgUrl) => ({ imgUrl, isVideo: false }))];
  // Read at render and not at module load, so a new render picks up a changed screen width.
  const width = globals.__ScreenWidth__;
  return (
    <View style={styles.media}>
      <AdSwiperView
        fromAucttion
        data={items}
        width={width}
        imageWidth={width}
        autoPlay={!videoUrl}
        itemClick={({ imgUrl, isVideo }, index) => {
          // The gallery gets the photos alone, so the video's place is taken off the index. With a
          // video and three photos, a tap on item 2 opens photo 2 - 1 = 1; without a video the
          // index stays 2.
          if (isVideo) onPlay(imgUrl);
          else navigate(navigation, 'ImageGalleryPage', { index: index - videos.length, images: pictures, showdownloadBtn: false });
        }}
      />
      <View style={styles.band}>
        <FittedText fixedSize style={styles.warning}>
          温馨提示:低价处理需谨慎,未看货切勿支付定金,建议当面交易.谨防上当受骗！
        </FittedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  media: { height: 200, backgroundColor: '#E4E7EC' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  warning: { fontSize: 10, fontWeight: 'bold', color: 'white' },
});
