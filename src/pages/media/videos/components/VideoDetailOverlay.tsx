/*
 * Lays the text of a video, a column of buttons and a bar for writing over the picture. It keeps
 * no state: the counts and the like are read from `video` on each render, and taps go to the four
 * handlers. The text lets touches through and the column takes them on its buttons alone, so a tap
 * elsewhere above the bar reaches what lies below.
 */
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { VideoDetail } from '../video';
import { OVER_VIDEO, OverlayButton } from './OverlayButton';

type Props = {
  video: VideoDetail;
  /**
   * The text gets half of it and 50 more: at 375 it ends at 252.5, clear of the buttons, which
   * begin at 290.
   */
  width: number;
  onCategory(): void;
  onLike(): void;
  /**
   * False from the comment button, true from the bar that invites to write.
   */
  onComments(isWriting: boolean): void;
  onShare(): void;
};

/** What a video of the editors is about, with all that one can do with it. */
export function VideoDetailOverlay({ video, width, onCategory, onLike, onComments, onShare }: Props) {
  // The accessible name of the heart says what a tap will do, not how things stand, so it changes
  // together with the fill. Without a fill the heart is a white outline. Missing counts are shown
  // as 0.
  return (
    <>
      <View style={[styles.words, { width: width / 2 + 50 }]}>
        <Text style={styles.intro}>{video.intro}</Text>
        <Text style={styles.time}>{video.updateTime}</Text>
      </View>
      <View style={styles.buttons}>
        <OverlayButton label={video.name ?? ''} onPress={onCategory}>
          <CachedImage source={{ uri: video.icon }} style={styles.category} />
        </OverlayButton>
        <OverlayButton
          icon="heart"
          fill={video.isPraise ? '#FF3B4E' : undefined}
          name={video.isPraise ? '取消点赞' : '点赞'}
          label={String(video.praiseCount ?? 0)}
          onPress={onLike}
        />
        <OverlayButton icon="comment" name="评论" label={String(video.commentCount ?? 0)} onPress={() => onComments(false)} />
        <OverlayButton icon="share" label="分享" onPress={onShare} />
      </View>
      <View style={styles.bar}>
        <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.pill} onPress={() => onComments(true)}>
          <Icon name="comment" size={16} color="lightgrey" />
          <Text fixedSize style={styles.pillText}>
            写评论…
          </Text>
        </ZVTouchableOpacity>
      </View>
    </>
  );
}

/**
 * The bar is 50 high, and `words` and `buttons` keep clear of it by their own `bottom`; a higher
 * bar needs both moved up.
 */
const styles = StyleSheet.create({
  words: { position: 'absolute', left: 15, bottom: 60, gap: 4, pointerEvents: 'none' },
  intro: { fontSize: 14, color: 'white', ...OVER_VIDEO },
  time: { fontSize: 12, color: 'lightgrey', ...OVER_VIDEO },
  buttons: { position: 'absolute', right: 5, bottom: 130, width: 80, gap: 30, pointerEvents: 'box-none' },
  category: { width: 50, height: 50, borderRadius: 25 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: 15,
    backgroundColor: '#161616',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: '#3A3A3A',
  },
  pillText: { fontSize: 14, color: 'lightgrey' },
});
