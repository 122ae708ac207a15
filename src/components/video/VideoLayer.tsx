import { StyleSheet, View } from 'react-native';

import { VideoPlayer } from './VideoPlayer';
import { globals } from '@/base/globals';

type Props = { video: string; onClose(): void };

/** Plays a video over the whole screen until it ends. */
export function VideoLayer({ video, onClose }: Props) {
  return (
    <View testID="video-layer" style={styles.layer}>
      <VideoPlayer
        source={{ uri: video }}
        controlTimeout={3000}
        disableVolume
        disableFullscreen
        showTopControls={!globals.__IS_ANDROID__}
        onBack={onClose}
        onEnd={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, backgroundColor: 'black' } });
