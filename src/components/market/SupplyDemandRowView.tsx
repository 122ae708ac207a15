/*
 * Draws a post as a row with a photo or a default picture on the left, and the note, region and
 * time on the right. It does not react to taps, so the list has to wrap it. The compact form
 * changes the photo's size and the colour of the time.
 */
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { optimizeTxt } from '@/services/CommonUtils';
import { formatProvinceCity } from '@/services/regions/provinceAndCity';
import { getImageUrl } from '@/services/images/images';
import { getTimeColor2 } from '@/services/links/auctionTexts';
import noPicture from '@imgs/no_pic.png';

/** What someone offers or looks for. */
export type SupplyDemandPost = {
  id: number | string;
  note?: string | null;
  /** Starts with ".." when the post has no picture. */
  firstPhoto?: string | null;
  datetime?: string | null;
  province?: string | null;
  city?: string | null;
  isRead?: boolean | null;
};

type Props = SupplyDemandPost & {
  /** With a lower photo, and in red what was published today. */
  isCompact?: boolean;
};

export function SupplyDemandRowView({ note, firstPhoto, datetime, province, city, isRead, isCompact }: Props) {
  // Null, an empty text and anything beginning with '..' all lead to the default picture.
  // TypeScript also narrows firstPhoto through this constant, so it counts as a string in the
  // branch with the photo.
  const hasPhoto = firstPhoto && !firstPhoto.startsWith('..');
  // Stands last in each style list, so a read post is grey even where the compact form has
  // coloured its time. A falsy value is ignored there.
  const read = isRead && styles.read;
  const photo = [styles.photo, isCompact && styles.lowPhoto];
  // The size asked for in the image's address: 100 by 60 in the compact form, otherwise 110 by 80.
  // The size on screen comes from the styles instead, so a change of layout has to touch both.
  const [width, height] = isCompact ? [100, 60] : [110, 80];
  return (
    <View style={styles.row}>
      {hasPhoto ? (
        <CachedImage source={{ uri: getImageUrl(width, height, firstPhoto) }} fallbackSource={noPicture} style={photo} />
      ) : (
        <CachedImage source={noPicture} resizeMode="contain" style={[photo, styles.noPhoto]} />
      )}
      <View style={styles.texts}>
        <Text lines={2} style={[styles.note, read]}>
          {optimizeTxt(note)}
        </Text>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.small, styles.place, read]}>
            {formatProvinceCity(province ?? '', city ?? '')}
          </Text>
          <Text style={[styles.small, isCompact && { color: getTimeColor2(datetime) }, read]}>{datetime}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 10, backgroundColor: 'white' },
  photo: { width: 120, height: 90, borderRadius: 10 },
  lowPhoto: { width: 100, height: 60, borderRadius: 4 },
  noPhoto: { borderWidth: StyleSheet.hairlineWidth, borderColor: '#d8d8d8' },
  texts: { flex: 1, marginLeft: 10, justifyContent: 'space-between' },
  note: { fontSize: 16, color: 'black' },
  line: { flexDirection: 'row', gap: 8 },
  place: { flex: 1 },
  small: { fontSize: 14, color: '#848484' },
  read: { color: '#9DA1A2' },
});
