/*
 * Draws a heading and, when there are videos, a row of tiles that scrolls sideways, each with a
 * cover, a play sign and a comment. The heading stays even without videos, because it leads to the
 * page with all of them. The component only reports taps, passing the whole video so that the
 * caller can take its id.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { contentAddress } from '@/services/images/images';
import icon from '@imgs/source0.png';

import { SectionHead } from './SectionHead';

/**
 * `id` is what the caller opens the video by. The cover and the comment may be missing; the tile
 * is drawn all the same.
 */
export type SourceVideo = { id: number | string; coverPic?: string | null; comment?: string | null };

type Props = {
  /**
   * Null, undefined and an empty list are treated alike: the heading appears without tiles.
   */
  data?: readonly SourceVideo[] | null;
  onMore(): void;
  onPress(video: SourceVideo): void;
};

/** Videos of goods that are for sale. */
export function SourceVideos({ data, onMore, onPress }: Props) {
  // The choice on `data?.length` ends in null on purpose: with `&&` an empty list would yield the
  // number 0, which React Native can't draw outside a `Text`.
  return (
    <View testID="source-videos">
      <SectionHead title="真货源" icon={icon} height={40} onMore={onMore} />
      {data?.length ? (
        <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {data.map((video, index) => (
            <ZVTouchableOpacity key={index} activeOpacity={0.9} style={styles.tile} onPress={() => onPress(video)}>
              <CachedImage source={{ uri: contentAddress(video.coverPic) }} style={styles.cover}>
                <View style={styles.badge}>
                  <Icon name="play" size={16} color="white" filled />
                </View>
              </CachedImage>
              <Text numberOfLines={2} style={styles.comment}>
                {video.comment}
              </Text>
            </ZVTouchableOpacity>
          ))}
        </ScrollView>
      ) : null}
      <View style={styles.space} />
      <View style={styles.band} />
    </View>
  );
}

/**
 * Tiles have a fixed width, so comments wrap at 150 and are cut after two lines. The cover centres
 * its child, which puts the badge in the middle of the picture. A radius of 18 on a side of 36
 * makes the badge a circle, and the left padding of 2 shifts the play sign slightly to the right
 * within it.
 */
const styles = StyleSheet.create({
  tiles: { paddingHorizontal: 10, paddingTop: 4, gap: 10 },
  tile: { width: 150 },
  cover: { width: 150, height: 150, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
  badge: {
    width: 36,
    height: 36,
    paddingLeft: 2,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  comment: { marginTop: 6, fontSize: 14, lineHeight: 20, color: '#333333' },
  space: { height: 8 },
  band: { height: 8, backgroundColor: '#F4F4F4' },
});
