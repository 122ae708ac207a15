/*
 * Shows one of two tiles of equal size, depending on whether the form has a video: an empty one
 * that is a single button for adding, or a frame of the video with buttons to play and remove it.
 * It keeps nothing itself; each tap calls back to the owner, whose new `video` prop switches the
 * tile.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { firstFrameOf } from '@/services/images/images';

import { RemoveButton } from './RemoveButton';

type Props = { video: string | null; onAdd(): void; onPlay(): void; onDelete(): void };

/** The one video of a form: how it begins, or the way to add it. */
export function VideoTile({ video, onAdd, onPlay, onDelete }: Props) {
  // An empty string counts as no video, like null.
  if (!video) {
    return (
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={[styles.tile, styles.empty]} onPress={onAdd}>
        <Icon name="camera" size={26} color="#A3A8B3" />
        <Text style={styles.text}>视频(可选)</Text>
      </ZVTouchableOpacity>
    );
  }
  return (
    <View testID="video" style={[styles.tile, styles.full]}>
      <CachedImage source={{ uri: firstFrameOf(video) }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      <IconButton label="播放视频" name="play" size={20} color="white" style={styles.play} onPress={onPlay} />
      <RemoveButton label="删除视频" style={styles.remove} onPress={onDelete} />
    </View>
  );
}

/**
 * `remove` overrides the corner position of `RemoveButton` and moves it 4 inwards, as `full` clips
 * whatever leaves its rounded outline. With `contain` in 160 by 90, an upright 9:16 frame is about
 * 51 wide between black bars.
 */
const styles = StyleSheet.create({
  tile: { width: 160, height: 90, marginTop: 14, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  empty: { gap: 6, backgroundColor: '#F4F6FA' },
  text: { fontSize: 13, color: '#808080' },
  full: { overflow: 'hidden', backgroundColor: 'black' },
  play: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  remove: { top: 4, right: 4 },
});
