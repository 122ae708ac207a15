import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { LoadFailedView } from '@/components/status/LoadFailedView';
import type { VideoSurfaceProps } from '@/native/video/VideoSurface';
import type { ScreenNavigation } from '@/base/navigationTypes';
import { useLazyView } from '@/base/useLazyView';

/** What the player does not know itself, such as `repeat`, goes to the surface. */
export type VideoPlayerProps = Omit<VideoSurfaceProps, 'onPlayRefused'> & {
  videoStyle?: StyleProp<ViewStyle>;
  /** How long the controls stay without a touch, in milliseconds. */
  controlTimeout?: number;
  showTopControls?: boolean;
  topControlStyle?: StyleProp<ViewStyle>;
  disableBack?: boolean;
  disableVolume?: boolean;
  disableFullscreen?: boolean;
  disablePlayPause?: boolean;
  disableTimer?: boolean;
  disableSeekbar?: boolean;
  seekColor?: string;
  onBack?(): void;
  navigator?: Pick<ScreenNavigation, 'pop'>;
  toggleFullscreen?(isFullscreen: boolean): void;
};

const loadPlayer = () => import('./player/PlayerView');

/** A video with the app's own controls. Its code comes when the first video is shown. */
export function VideoPlayer(props: VideoPlayerProps) {
  const { View: PlayerView, failed, retry } = useLazyView<VideoPlayerProps>(loadPlayer);
  if (PlayerView) return <PlayerView {...props} />;
  return (
    <View style={[styles.area, props.style]}>{failed && <LoadFailedView onRetry={retry} />}</View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, backgroundColor: 'black' } });
