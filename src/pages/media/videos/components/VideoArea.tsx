/*
 * Shows the video of a form as a paused, muted preview, or a dashed box for adding one while
 * `video` is empty. `onAdd` serves both the box and the button that changes the video; playing is
 * left to the caller through `onPlay`, since the preview itself never starts.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { VideoSurface } from '@/native/video/VideoSurface';
import { globals } from '@/base/globals';

import { ChangeButton } from '../../components/ChangeButton';

type Props = { video: string; onAdd(): void; onPlay(): void };

/** The video of a form as it begins, or the way to add one. */
export function VideoArea({ video, onAdd, onPlay }: Props) {
  // Keeps 640 to 360 at full screen width, cut to a whole number: a width of 375 gives 210.9 and
  // so 210. The empty box is 15 lower, which its top margin makes up, so what follows in the form
  // stays in place once a video is chosen.
  const height = Math.trunc((360 * globals.__ScreenWidth__) / 640);
  if (!video) {
    return (
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={[styles.empty, { height: height - 15 }]} onPress={onAdd}>
        <Icon name="plus" size={30} color="#999999" />
        <Text style={styles.hint}>添加视频</Text>
      </ZVTouchableOpacity>
    );
  }
  return (
    <View testID="chosen-video" style={[styles.area, { height }]}>
      <VideoSurface source={{ uri: video }} paused muted style={StyleSheet.absoluteFill} />
      <IconButton
        label="播放视频"
        name="play"
        size={30}
        color="white"
        filled
        activeOpacity={0.8}
        style={styles.play}
        onPress={onPlay}
      />
      <ChangeButton text="更换视频" onPress={onAdd} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: {
    margin: 15,
    marginBottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#BBBBBB',
    borderRadius: 6,
  },
  hint: { fontSize: 14, color: '#999999' },
  area: { backgroundColor: 'black' },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
