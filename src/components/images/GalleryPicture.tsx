/*
 * Shows one picture fitted into the whole page. The url is used as it is, or the picture is
 * measured first and the address of a copy is built from its size; until that is known nothing is
 * drawn. If measuring or loading fails, a message takes the picture's place.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { measurePicture } from '@/services/images/measurePicture';
import { getImageUrl } from '@/services/images/images';
import { globals } from '@/base/globals';

import { CachedImage } from './CachedImage';

/** One page of the gallery. Android loads a copy as wide as the screen, where the server makes one. */
export function GalleryPicture({ url }: { url: string }) {
  const asItIs = !globals.__IS_ANDROID__ || url.includes('x-oss-process');
  const [address, setAddress] = useState(asItIs ? url : null);
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (asItIs) return;
    // A running measurement is not cancelled, so this flag makes a result that arrives after the
    // cleanup count for nothing.
    let open = true;
    measurePicture(url).then(
      ({ width, height }) => {
        // The height keeps the proportions: a picture of 4000 × 3000 on a screen 400 wide asks for
        // 400 × 300.
        const screen = globals.__ScreenWidth__;
        if (open) setAddress(getImageUrl(screen, (screen * height) / width, url));
      },
      () => open && setFailed(true),
    );
    return () => {
      open = false;
    };
  }, [asItIs, url]);

  if (failed) {
    return (
      <View style={[styles.page, styles.broken]}>
        <Text style={styles.message}>这张图片无法显示...</Text>
        <Text style={styles.message}>... 但这没关系 :)</Text>
      </View>
    );
  }
  if (!address) return null;
  return (
    <CachedImage
      source={{ uri: address }}
      style={styles.page}
      resizeMode="contain"
      loadingIndicatorStyle="none"
      useQueryParamsInCacheKey
      onError={() => setFailed(true)}
    />
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%' },
  broken: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
  message: { fontSize: 15, fontStyle: 'italic', textAlign: 'center', color: 'white' },
});
