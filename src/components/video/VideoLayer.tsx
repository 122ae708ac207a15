import { StyleSheet, View } from 'react-native';

import { useBackKey } from '@/components/screen/useBackKey';
import { globals } from '@/base/globals';

import { VideoPlayer } from './VideoPlayer';

type Props = { video: string; onClose(): void };

/** Plays a video over the whole screen until it ends or the back key closes it. */
export function VideoLayer({ video, onClose }: Props) {
  useBackKey(onClose);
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
