/*
 * Plays a video on a phone through an expo-video player that is steered by props. Effects carry
 * the settings and the paused state over to the player, and its events go back to the host's
 * handlers. Seeking bypasses the props and goes through the ref.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { forwardRef, useEffect, useImperativeHandle } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoSource = string | { uri: string; headers?: Record<string, string> };

export type VideoSurfaceProps = {
  source?: VideoSource | null;
  style?: StyleProp<ViewStyle>;
  paused?: boolean;
  muted?: boolean;
  /** From 0 to 1. */
  volume?: number;
  rate?: number;
  resizeMode?: 'contain' | 'cover' | 'fill';
  repeat?: boolean;
  playInBackground?: boolean;
  onLoadStart?(): void;
  onLoad?(data: { duration: number }): void;
  onProgress?(data: { currentTime: number }): void;
  onEnd?(): void;
  onError?(error: unknown): void;
  /** The system plays a video only once the user has touched the page. */
  onPlayRefused?(): void;
};

export type VideoSurfaceHandle = { seek(seconds: number): void };

const PROGRESS_SECONDS = 0.25;

/** A moving picture without any controls. */
export const VideoSurface = forwardRef<VideoSurfaceHandle, VideoSurfaceProps>(
  function VideoSurface({ source = null, style, resizeMode = 'contain', ...props }, ref) {
    const { paused = false, muted = false, volume = 1, rate = 1 } = props;
    const { repeat = false, playInBackground = false } = props;
    // The callback sets up each newly made player; without an interval above zero, expo-video
    // sends no timeUpdate events.
    const player = useVideoPlayer(source, (fresh) => {
      fresh.timeUpdateEventInterval = PROGRESS_SECONDS;
    });
    // Compared as text, so a new source object with the same address does not count as another
    // load.
    const uri = typeof source === 'string' ? source : source?.uri;

    useImperativeHandle(ref, () => ({ seek: (seconds) => (player.currentTime = seconds) }));
    useEffect(() => {
      // With the player among the dependencies, a replaced player gets the current settings again.
      Object.assign(player, { muted, volume, playbackRate: rate, loop: repeat });
      player.staysActiveInBackground = playInBackground;
    }, [player, muted, volume, rate, repeat, playInBackground]);
    useEffect(() => {
      if (paused) {
        player.pause();
        return;
      }
      // A player that stands at its end would not start over by itself. A 12-second clip resumed
      // at 12 goes back to 0, one resumed at 5 goes on from there. While the duration is still 0,
      // nothing is known to have ended and the position stays.
      if (player.duration > 0 && player.currentTime >= player.duration) player.currentTime = 0;
      player.play();
    }, [player, paused]);

    const { onLoadStart } = props;
    useEffect(() => {
      if (uri) onLoadStart?.();
      // The host's newest handler is told, but only a new source starts loading.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [uri]);
    useEventListener(player, 'sourceLoad', ({ duration }) => props.onLoad?.({ duration }));
    useEventListener(player, 'timeUpdate', ({ currentTime }) => props.onProgress?.({ currentTime }));
    useEventListener(player, 'playToEnd', () => props.onEnd?.());
    // Only the error status is passed on; other changes of status do not reach the host.
    useEventListener(player, 'statusChange', ({ status, error }) => {
      if (status === 'error') props.onError?.(error);
    });

    return (
      <VideoView
        player={player}
        style={style}
        contentFit={resizeMode}
        nativeControls={false}
        // Android's other surface keeps to no corners or edges, and shows through a video that lies over it.
        surfaceType="textureView"
      />
    );
  },
);
