/*
 * Plays a video through a `<video>` element behind the props and the `seek` handle of the app's
 * video component. Effects carry the props over to the element, and its events come back through
 * the callbacks. A video without a finite length takes a detour before `onLoad`: `findLength`
 * jumps far ahead, and a flag in the element's dataset holds back progress reports until the
 * length is known.
 */
import { forwardRef, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoSurfaceHandle, VideoSurfaceProps } from './VideoSurface';

/** The browser's own video element serves as it is. */
export const VideoSurface = forwardRef<VideoSurfaceHandle, VideoSurfaceProps>(
  function VideoSurface({ source, style, resizeMode = 'contain', repeat, ...props }, ref) {
    const { paused = false, muted = false, volume = 1, rate = 1, onPlayRefused } = props;
    const video = useRef<HTMLVideoElement>(null);
    const uri = typeof source === 'string' ? source : source?.uri;

    useImperativeHandle(ref, () => ({
      seek: (seconds) => {
        if (video.current) video.current.currentTime = seconds;
      },
    }));
    useEffect(() => {
      // `uri` is among the dependencies because loading another source sets `playbackRate` back to
      // the element's default.
      if (video.current) Object.assign(video.current, { muted, volume, playbackRate: rate });
    }, [muted, volume, rate, uri]);
    useEffect(() => {
      if (paused || !uri) {
        video.current?.pause();
        return;
      }
      // Browsers reject with `NotAllowedError` when they want a tap before playing. Other
      // rejections, such as that of a pause before playback has begun, are dropped.
      video.current?.play().catch((error: DOMException) => {
        if (error.name === 'NotAllowedError') onPlayRefused?.();
      });
      // A new handler is no reason to start again.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [paused, uri]);

    return (
      <View style={[styles.area, style]}>
        <video
          ref={video}
          src={uri}
          playsInline
          loop={repeat}
          style={{ width: '100%', height: '100%', objectFit: resizeMode }}
          onLoadStart={props.onLoadStart}
          onLoadedMetadata={({ currentTarget }) => {
            if (Number.isFinite(currentTarget.duration)) props.onLoad?.(currentTarget);
            else findLength(currentTarget);
          }}
          onDurationChange={({ currentTarget }) => {
            if (!currentTarget.dataset.findingLength) return;
            if (!Number.isFinite(currentTarget.duration)) return;
            // The flag goes before `onLoad` is called, so a later change of the duration doesn't
            // report the video as loaded again. The jump back to 0 undoes the one to the end.
            delete currentTarget.dataset.findingLength;
            currentTarget.currentTime = 0;
            props.onLoad?.(currentTarget);
          }}
          onTimeUpdate={({ currentTarget }) => {
            if (!currentTarget.dataset.findingLength) props.onProgress?.(currentTarget);
          }}
          onEnded={props.onEnd}
          onError={({ currentTarget }) => props.onError?.(currentTarget.error)}
        />
      </View>
    );
  },
);

/** What a browser has recorded itself says how long it is only after a jump to its end. */
function findLength(video: HTMLVideoElement): void {
  video.dataset.findingLength = 'yes';
  // A time past the end is cut down to the end; `onDurationChange` takes over from there.
  video.currentTime = Number.MAX_SAFE_INTEGER;
}

const styles = StyleSheet.create({ area: { overflow: 'hidden' } });
