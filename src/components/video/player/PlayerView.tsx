/*
 * Draws the video surface, a tap area over it and two fading bars of controls on top. The host's
 * props give the first values of pause, volume, mute and size; from then on this component's state
 * drives the surface, and the surface's callbacks feed time, duration, loading and failure back
 * into that state. Touches on the controls restart the timer of useControlsFade, while a drag
 * halts it until the handle is dropped.
 */
import { useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import bottomVignette from '@imgs/player/bottom-vignette.png';
import topVignette from '@imgs/player/top-vignette.png';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import type { VideoPlayerProps } from '@/components/video/VideoPlayer';
import { Vignette } from '@/components/video/Vignette';
import { VideoSurface, type VideoSurfaceHandle } from '@/native/video/VideoSurface';

import { Control } from './Control';
import { Loader, PlaybackError } from './overlays';
import { clamp, formatTime } from '../formatTime';
import { SeekBar } from './SeekBar';
import { useControlsFade } from './useControlsFade';
import { VolumeSlider } from './VolumeSlider';

/**
 * Two taps less than this far apart count as a double tap.
 */
const DOUBLE_TAP_MS = 300;

export default function PlayerView(props: VideoPlayerProps) {
  const { style, videoStyle, controlTimeout = 15_000, onEnd, onError, ...rest } = props;
  const hostPaused = props.paused ?? false;

  const surface = useRef<VideoSurfaceHandle>(null);
  // A ref, since a tap's time has to outlive renders but need not cause one.
  const lastTap = useRef(0);
  const controls = useControlsFade(controlTimeout);
  // The surface gets only 'cover' or 'contain', picked by this flag; any other resizeMode from the
  // host starts as 'contain'.
  const [isFullscreen, setFullscreen] = useState(props.resizeMode === 'cover');
  const [paused, setPaused] = useState(hostPaused);
  // The host's last value, kept apart from the viewer's own choice in paused. Comparing with
  // paused itself would undo a tap on the pause button at the next render.
  const [lastHostPaused, setLastHostPaused] = useState(hostPaused);
  const [volume, setVolume] = useState(props.volume ?? 1);
  const [muted, setMuted] = useState(props.muted ?? false);
  const [showRemaining, setShowRemaining] = useState(true);
  const [loading, setLoading] = useState(false);
  const [failed, setFailed] = useState(false);
  const [currentTime, setCurrentTime] = useState(0);
  const [duration, setDuration] = useState(0);

  // Follows the host only when its value changes. Setting state while rendering makes React render
  // again at once, and storing the new value first makes the comparison fail then, which ends the
  // loop.
  if (hostPaused !== lastHostPaused) {
    setLastHostPaused(hostPaused);
    setPaused(hostPaused);
  }

  const toggleFullscreen = () => {
    setFullscreen(!isFullscreen);
    props.toggleFullscreen?.(!isFullscreen);
  };
  // Each tap flips the controls and a quick second one also flips the size, so a double tap leaves
  // the controls as they were. With taps at 1000, 1200 and 1400 ms, the second and the third both
  // toggle fullscreen, as lastTap moves on with each tap.
  const tapScreen = () => {
    const now = Date.now();
    if (now - lastTap.current < DOUBLE_TAP_MS) toggleFullscreen();
    lastTap.current = now;
    controls.show(!controls.shown);
  };
  // Wraps a control's action so that using it restarts the countdown; otherwise the bars could
  // fade while someone is still pressing buttons.
  const press = (action: () => void) => () => {
    controls.hideLater();
    action();
  };
  // Answers SeekBar whether its handle may follow currentTime again.
  const dropSeekHandle = (seconds: number): boolean => {
    // A drop at the very end counts as having watched the video: it pauses and reports the end
    // without seeking. The false answer leaves the handle where it was dropped. While loading, the
    // drop is an ordinary seek.
    if (seconds >= duration && !loading) {
      setPaused(true);
      onEnd?.();
      return false;
    }
    surface.current?.seek(seconds);
    // Set at once, without waiting for the next progress report, or the released handle would jump
    // back to the old time first.
    setCurrentTime(seconds);
    controls.hideLater();
    return true;
  };

  // Faded bars stay mounted, so they must also stop taking touches; taps then reach the screen
  // area below, which brings them back. Both bars spread this after their own style, so its
  // pointerEvents replaces their 'box-none'.
  const fade = [{ opacity: controls.opacity }, !controls.shown && styles.untouchable];
  const remaining = duration - currentTime;
  // A progress report may run slightly past the duration: 10.2 of 10 seconds would leave -0.2,
  // which is held at 0. At 30 of 100 seconds the label reads "-01:10", or "00:30" after a tap on
  // it.
  const time = clamp(showRemaining ? remaining : currentTime, 0, duration);

  // The host's props are spread first, so the state and handlers given after them win. The order
  // of the children matters too: the tap area covers the surface, and the bars lie above it so
  // that their controls get touches first.
  return (
    <View style={[styles.area, style]}>
      <VideoSurface
        {...rest}
        ref={surface}
        style={[StyleSheet.absoluteFill, videoStyle]}
        paused={paused}
        muted={muted}
        volume={volume}
        resizeMode={isFullscreen ? 'cover' : 'contain'}
        onLoadStart={() => {
          setLoading(true);
          // A new load clears the error left by the previous one.
          setFailed(false);
          props.onLoadStart?.();
        }}
        onLoad={(data) => {
          setDuration(data.duration);
          setLoading(false);
          // No countdown runs from mounting, so untouched controls stay up until the video has
          // loaded, and the first countdown starts here. Hidden controls need none.
          if (controls.shown) controls.hideLater();
          props.onLoad?.(data);
        }}
        onProgress={(data) => {
          setCurrentTime(data.currentTime);
          props.onProgress?.(data);
        }}
        onEnd={onEnd}
        onError={(error) => {
          // A host's handler replaces the built-in handling, so PlaybackError doesn't appear then.
          if (onError) {
            onError(error);
            return;
          }
          setFailed(true);
          setLoading(false);
        }}
        onPlayRefused={() => setPaused(true)}
      />
      {failed && <PlaybackError />}
      <Pressable testID="video-screen" style={StyleSheet.absoluteFill} onPress={tapScreen} />

      {props.showTopControls !== false && (
        <Animated.View testID="video-top-bar" style={[styles.top, ...fade]}>
          <Vignette source={topVignette} style={StyleSheet.absoluteFill} />
          <View style={[styles.topRow, props.topControlStyle]}>
            <Control
              label="关闭"
              disabled={props.disableBack}
              onPress={press(props.onBack ?? (() => props.navigator?.pop()))}
            >
              <Icon name="close" size={20} color="white" />
            </Control>
            <View style={styles.row}>
              {props.disableVolume ? (
                <View style={styles.empty} />
              ) : (
                <VolumeSlider
                  volume={volume}
                  onChange={(next) => {
                    setVolume(next);
                    // Dragging to zero mutes and any louder value unmutes, which also lifts a mute
                    // that the host set at the start.
                    setMuted(next === 0);
                  }}
                  onDragStart={controls.keep}
                  onDrop={controls.hideLater}
                />
              )}
              <Control
                label={isFullscreen ? '退出全屏' : '全屏'}
                disabled={props.disableFullscreen}
                onPress={press(toggleFullscreen)}
              >
                <Icon name={isFullscreen ? 'shrink' : 'expand'} size={20} color="white" />
              </Control>
            </View>
          </View>
        </Animated.View>
      )}

      {loading && <Loader />}

      <Animated.View testID="video-bottom-bar" style={[styles.bottom, ...fade]}>
        <Vignette source={bottomVignette} style={StyleSheet.absoluteFill} />
        <View style={styles.bottomRow}>
          <Control
            label={paused ? '播放' : '暂停'}
            disabled={props.disablePlayPause}
            style={styles.play}
            onPress={press(() => setPaused(!paused))}
          >
            <Icon name={paused ? 'play' : 'pause'} size={20} color="white" filled={paused} />
          </Control>
          {props.disableSeekbar ? (
            <View style={[styles.empty, styles.grow]} />
          ) : (
            <SeekBar
              currentTime={currentTime}
              duration={duration}
              color={props.seekColor ?? '#FFF'}
              onDragStart={controls.keep}
              onDrop={dropSeekHandle}
            />
          )}
          <Control
            label="时间"
            disabled={props.disableTimer}
            style={styles.timer}
            onPress={press(() => setShowRemaining(!showRemaining))}
          >
            <Text fixedSize style={styles.time} testID="video-time">
              {showRemaining ? '-' : ''}
              {formatTime(time)}
            </Text>
          </Control>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The bars' heights add up to the whole video, so 'box-none' is needed for taps beside their
 * contents to reach the screen area.
 */
const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', userSelect: 'none', backgroundColor: 'black' },
  untouchable: { pointerEvents: 'none' },
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '33.3%',
    paddingTop: 20,
    pointerEvents: 'box-none',
  },
  topRow: {
    margin: 20,
    marginBottom: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  empty: { padding: 16 },
  grow: { flex: 1 },
  bottom: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: '66.7%',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  bottomRow: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 12,
    paddingBottom: 20,
  },
  play: { width: 80 },
  timer: { width: 80 },
  time: { color: 'white', fontSize: 11, textAlign: 'right' },
});
