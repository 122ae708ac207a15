import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { VideoSurface } from '@/native/VideoSurface';
import { firstFrameOf } from '@/services/images/images';

export type MutedVideoProps = {
  url: string;
  /** It plays only while this holds. */
  isShown: boolean;
  onExpand(): void;
};

/** A video that starts without sound by itself; a tap pauses it. */
export default function MutedVideo({ url, isShown, onExpand }: MutedVideoProps) {
  const [isPaused, setPaused] = useState(false);
  const [isPlaying, setPlaying] = useState(false);
  return (
    <>
      <VideoSurface
        source={{ uri: url }}
        muted
        repeat
        paused={isPaused || !isShown}
        resizeMode="fill"
        style={StyleSheet.absoluteFill}
        onProgress={() => setPlaying(true)}
        onPlayRefused={() => setPaused(true)}
      />
      {!isPlaying && (
        <CachedImage
          source={{ uri: firstFrameOf(url) }}
          resizeMode="stretch"
          loadingIndicatorStyle="none"
          style={StyleSheet.absoluteFill}
        />
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isPaused ? '播放' : '暂停'}
        style={[StyleSheet.absoluteFill, styles.cover]}
        onPress={() => setPaused(!isPaused)}
      >
        {isPaused && <Icon name="play" size={44} color="white" filled />}
      </Pressable>
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="全屏"
        style={styles.expand}
        onPress={onExpand}
      >
        <Icon name="expand" size={20} color="white" />
      </ZVTouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center' },
  expand: { position: 'absolute', right: 0, top: 0, padding: 12 },
});
