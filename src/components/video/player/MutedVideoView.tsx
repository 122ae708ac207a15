/*
 * Plays a silent, looping video under a tap area of the same size, with a picture over it until
 * the first progress report. What the viewer chose is kept in isPaused, apart from the holder's
 * isShown, and either one stops the surface. A video that goes out of view and returns therefore
 * resumes only if it was not paused.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { CachedImage } from '@/components/images/CachedImage';
import { VideoSurface } from '@/native/video/VideoSurface';
import { firstFrameOf } from '@/services/images/images';

import type { MutedVideoProps } from '../MutedVideo';

export default function MutedVideoView({
  url,
  cover = firstFrameOf(url),
  isShown = true,
  autoPlay = true,
  resizeMode = 'fill',
  onExpand,
}: MutedVideoProps) {
  // Reads autoPlay at the first render only. A refused start also sets it, so the play sign
  // appears and a tap can try again.
  const [isPaused, setPaused] = useState(!autoPlay);
  // Never goes back to false, so a later pause shows the halted frame and not the cover.
  const [isPlaying, setPlaying] = useState(false);
  const expand = () => {
    if (!autoPlay) setPaused(true);
    onExpand();
  };
  return (
    <>
      <VideoSurface
        source={{ uri: url }}
        muted
        repeat
        paused={isPaused || !isShown}
        resizeMode={resizeMode}
        style={StyleSheet.absoluteFill}
        onProgress={() => setPlaying(true)}
        onPlayRefused={() => setPaused(true)}
      />
      {!isPlaying && (
        <CachedImage
          source={{ uri: cover }}
          resizeMode={resizeMode === 'fill' ? 'stretch' : resizeMode}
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
      <IconButton label="全屏" name="expand" size={20} color="white" style={styles.expand} onPress={expand} />
    </>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center' },
  expand: { position: 'absolute', right: 0, top: 0, padding: 12 },
});
