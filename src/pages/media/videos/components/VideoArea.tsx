import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { VideoSurface } from '@/native/VideoSurface';
import { globals } from '@/base/globals';

type Props = { video: string; onAdd(): void; onPlay(): void };

/** The video of a form as it begins, or the way to add one. */
export function VideoArea({ video, onAdd, onPlay }: Props) {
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
      <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="播放视频" activeOpacity={0.8} style={styles.play} onPress={onPlay}>
        <Icon name="play" size={30} color="white" filled />
      </ZVTouchableOpacity>
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.change} onPress={onAdd}>
        <Icon name="refresh" size={14} color="white" />
        <Text style={styles.changeText}>更换视频</Text>
      </ZVTouchableOpacity>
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
  change: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  changeText: { fontSize: 13, color: 'white' },
});
