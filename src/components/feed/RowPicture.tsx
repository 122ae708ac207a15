import { StyleSheet } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import noPicture from '@imgs/no_pic.png';

/** The picture at the right end of a news row; nothing without an address. */
export function RowPicture({ img }: { img?: string | null }) {
  if (!img) return null;
  return <CachedImage source={{ uri: img }} fallbackSource={noPicture} style={styles.picture} />;
}

const styles = StyleSheet.create({
  picture: { width: 100, height: 70, borderRadius: 6, marginLeft: 10 },
});
