/*
 * Shows one video with shades, a tap area and the caller's overlay above it, and deals with
 * loading and failure. A player is mounted only while `isReady` holds and nothing has failed, and
 * its callbacks move `state` along. After a failure a tap or a change of network leads to `retry`.
 * Playing, pausing and muting are decided by the parent.
 */
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import bottomVignette from '@imgs/player/bottom-vignette.png';
import topVignette from '@imgs/player/top-vignette.png';
import { Icon } from '@/components/icons/Icon';
import { PlaybackError } from '@/components/video/player/overlays';
import { Vignette } from '@/components/video/Vignette';
import { onNetworkChange } from '@/native/device/network';
import { VideoSurface } from '@/native/video/VideoSurface';

type Props = {
  address: string;
  /** Holds a player, so that it can start at once; all others are but black. */
  isReady: boolean;
  /**
   * Apart from `isPaused`, which the pager passes alike to all its pages: a neighbour has both
   * false, so it stands still without a play icon.
   */
  isPlaying: boolean;
  isPaused: boolean;
  isMuted: boolean;
  /** A bar lies over its top. */
  hasBar: boolean;
  onPlayRefused(): void;
  onPress(): void;
  /** Lies over the video. */
  children?: ReactNode;
};

/** One video of the pager. A tap pauses it, or tries one again that could not be played. */
export function VideoPage({ address, isReady, isPaused, ...props }: Props) {
  // The key of the player, so that each new try mounts a new one.
  const [attempt, setAttempt] = useState(0);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // An empty address fails without a player being tried. A page that isn't ready doesn't count as
  // failed, so it doesn't listen for the network either.
  const hasFailed = isReady && (state === 'failed' || !address);
  // Kept the same between renders, or the effect below would subscribe anew each time.
  const retry = useCallback(() => {
    setState('loading');
    setAttempt((last) => last + 1);
  }, []);
  // What `onNetworkChange` returns is the effect's cleanup, so the listening ends once a retry
  // clears the failure or the page goes.
  useEffect(() => (hasFailed ? onNetworkChange(retry) : undefined), [hasFailed, retry]);

  // The order is the stacking: the tap area covers the player and the shades, and `children` come
  // last so that their buttons get a tap first.
  return (
    <View style={styles.page}>
      {isReady && !hasFailed && (
        <VideoSurface
          key={attempt}
          source={{ uri: address }}
          repeat
          resizeMode="cover"
          paused={!props.isPlaying}
          muted={props.isMuted}
          style={StyleSheet.absoluteFill}
          onLoadStart={() => setState('loading')}
          onLoad={() => setState('loaded')}
          onError={() => setState('failed')}
          onPlayRefused={props.onPlayRefused}
        />
      )}
      {props.hasBar && <Vignette source={topVignette} style={[styles.shade, styles.above]} />}
      <Vignette source={bottomVignette} style={[styles.shade, styles.below]} />
      <Pressable
        testID="video-page"
        accessibilityRole="button"
        accessibilityLabel={isPaused ? '播放' : '暂停'}
        style={styles.cover}
        onPress={hasFailed ? retry : props.onPress}
      >
        {isPaused && !hasFailed && <Icon name="play" size={60} color="white" filled />}
        {isReady && state === 'loading' && !isPaused && <ActivityIndicator size="large" color="grey" />}
      </Pressable>
      {hasFailed && <PlaybackError hint="点击重试" />}
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'black' },
  shade: { position: 'absolute', left: 0, width: '100%' },
  above: { top: 0, height: 110 },
  below: { bottom: 0, height: '60%' },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
