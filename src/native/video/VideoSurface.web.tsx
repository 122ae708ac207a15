import { forwardRef, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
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
    // A browser allows only so many players, and keeps that of a lost element for a while. Nor may one be
    // taken by an element that React makes and then does not use, as one with its address in the markup would.
    useLayoutEffect(() => {
      const element = video.current;
      if (!element || !uri) return;
      element.src = uri;
      return () => {
        element.removeAttribute('src');
        element.load();
      };
    }, [uri]);
    useEffect(() => {
      if (video.current) Object.assign(video.current, { muted, volume, playbackRate: rate });
    }, [muted, volume, rate, uri]);
    useEffect(() => {
      if (paused || !uri) {
        video.current?.pause();
        return;
      }
      video.current?.play().catch((error: DOMException) => {
        if (error.name === 'NotAllowedError') onPlayRefused?.();
      });
      // A new handler is no reason to start again; without sound a browser may play what it refused before.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [paused, uri, muted]);

    return (
      <View style={[styles.area, style]}>
        <video
          ref={video}
          playsInline
          loop={repeat}
          preload="auto"
          style={{ width: '100%', height: '100%', objectFit: resizeMode }}
          onLoadStart={props.onLoadStart}
          onLoadedMetadata={({ currentTarget }) => {
            if (Number.isFinite(currentTarget.duration)) props.onLoad?.(currentTarget);
            else findLength(currentTarget);
          }}
          onDurationChange={({ currentTarget }) => {
            if (!currentTarget.dataset.findingLength) return;
            if (!Number.isFinite(currentTarget.duration)) return;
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
  video.currentTime = Number.MAX_SAFE_INTEGER;
}

const styles = StyleSheet.create({ area: { overflow: 'hidden' } });
