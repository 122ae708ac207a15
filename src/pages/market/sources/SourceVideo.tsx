/*
 * Plays one video with its own controls: a cover picture, a large play button, and a bar with
 * clock, seek bar and size button. React state is the master and the native surface follows it
 * through the paused prop; only a jump to another time goes through the ref. Taps and drops on the
 * seek bar end in play(), while end() leaves a flag that makes the next toggle start from the
 * beginning. Progress and load events flow back into time and duration, which the bar shows.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { formatTime } from '@/components/video/formatTime';
import { SeekBar } from '@/components/video/player/SeekBar';
import { useControlsFade } from '@/components/video/player/useControlsFade';
import { VideoSurface, type VideoSurfaceHandle } from '@/native/video/VideoSurface';
import { firstFrameOf } from '@/services/images/images';
import { __VIDEO_BLUR_STATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Props = { video: string; navigation: ScreenNavigation };

const CONTROLS_MS = 5000;
/** What an enlarged video leaves of the screen's height. */
const BARS = 120;

/** With hours, which are always none. */
const longTime = (seconds: number): string => `00:${formatTime(seconds)}`;

/** The video over an offer. It stops when the screen is covered or the app is left. */
export function SourceVideo({ video, navigation }: Props) {
  // Changes when the phone is turned, and the new render then works out isWide and the height
  // again.
  const window = useWindowDimensions();
  const surface = useRef<VideoSurfaceHandle>(null);
  const controls = useControlsFade(CONTROLS_MS);
  const [isPlaying, setPlaying] = useState(false);
  // Stays true after the first play, so the cover picture does not return over a paused or
  // finished video.
  const [hasBegun, setBegun] = useState(false);
  const [hasEnded, setEnded] = useState(false);
  const [isLarge, setLarge] = useState(false);
  // Seconds. Progress is taken over only while isPlaying, so a late report after a pause or the
  // end does not move the clock once that state is drawn.
  const [time, setTime] = useState(0);
  const [duration, setDuration] = useState(0);

  useEffect(() => {
    const pause = () => setPlaying(false);
    // Both subscriptions hand back a function that removes them; the cleanup calls the two, on
    // unmount or when navigation changes.
    const removers = [navigation.addListener('willBlur', pause), events.on(__VIDEO_BLUR_STATE__, pause)];
    return () => removers.forEach((remove) => remove());
  }, [navigation]);

  // Shared by toggle and seek, so that either way the cover goes and the controls begin their
  // delay before hiding.
  const play = () => {
    setBegun(true);
    setPlaying(true);
    controls.hideLater();
  };
  const toggle = () => {
    if (isPlaying) {
      setPlaying(false);
      return;
    }
    // end() has set the clock to 0 but has not moved the surface, so a replay must send it back
    // first. After a mere pause hasEnded is false and the video goes on where it stood.
    if (hasEnded) surface.current?.seek(0);
    setEnded(false);
    play();
  };
  // A drop on the bar also starts a paused video. The time is set at once, without waiting for the
  // next progress report, and hasEnded is cleared because otherwise a later pause and play would
  // jump back to 0.
  const seek = (seconds: number): boolean => {
    surface.current?.seek(seconds);
    setTime(seconds);
    setEnded(false);
    play();
    return true;
  };
  const end = () => {
    setTime(0);
    setPlaying(false);
    setEnded(true);
  };

  const isWide = window.width > window.height;
  // A window of 390 by 844 gives a height of 390 * 9 / 16, about 219, or 844 - 120 = 724 when
  // enlarged. Turned to 844 by 390 it takes 390 less the navigation bar, whatever isLarge says,
  // which is why the size button is only drawn upright.
  const room = isWide ? window.height - globals.__SYS_NAV_BAR_HEIGHT__ : window.height - BARS;
  const height = isWide || isLarge ? room : (window.width * 9) / 16;
  return (
    <View testID="source-video" style={[styles.box, { height }]}>
      <VideoSurface
        ref={surface}
        source={{ uri: video }}
        paused={!isPlaying}
        style={StyleSheet.absoluteFill}
        onLoad={(data) => setDuration(data.duration)}
        onProgress={({ currentTime }) => isPlaying && setTime(currentTime)}
        onEnd={end}
        onPlayRefused={() => setPlaying(false)}
      />
      {!hasBegun && <CachedImage source={{ uri: firstFrameOf(video) }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      <Pressable
        accessibilityLabel="视频控制栏"
        style={[StyleSheet.absoluteFill, styles.touch, !isPlaying && styles.paused]}
        onPress={() => controls.show(!controls.shown)}
      >
        {!isPlaying && (
          <IconButton label="播放视频" name="play" size={44} color="white" filled hitSlop={20} onPress={toggle} />
        )}
      </Pressable>
      <Animated.View style={[styles.controls, { opacity: controls.opacity }, !controls.shown && styles.hidden]}>
        <IconButton
          label={isPlaying ? '暂停' : '播放'}
          name={isPlaying ? 'pause' : 'play'}
          size={18}
          color="white"
          filled={!isPlaying}
          hitSlop={10}
          onPress={toggle}
        />
        <Text fixedSize style={styles.time}>
          {longTime(time)}
        </Text>
        <SeekBar currentTime={time} duration={duration} color="white" onDragStart={controls.keep} onDrop={seek} />
        <Text fixedSize style={styles.time}>
          {longTime(duration)}
        </Text>
        {!isWide && (
          <IconButton
            label={isLarge ? '退出全屏' : '全屏'}
            name={isLarge ? 'shrink' : 'expand'}
            size={18}
            color="white"
            hitSlop={10}
            onPress={() => setLarge(!isLarge)}
          />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: 'black' },
  touch: { alignItems: 'center', justifyContent: 'center' },
  paused: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  hidden: { pointerEvents: 'none' },
  time: { fontSize: 12, color: 'white', fontVariant: ['tabular-nums'] },
});
