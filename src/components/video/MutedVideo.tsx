import { StyleSheet, View } from 'react-native';

import type { VideoSurfaceProps } from '@/native/video/VideoSurface';
import { useLazyView } from '@/base/useLazyView';

export type MutedVideoProps = {
  url: string;
  /** Stands there until the video plays; its first frame unless given. */
  cover?: string;
  /** It plays only while this holds. */
  isShown?: boolean;
  /** Otherwise it waits for a tap, and stops when it is opened over the whole screen. */
  autoPlay?: boolean;
  resizeMode?: VideoSurfaceProps['resizeMode'];
  onExpand(): void;
};

const loadVideo = () => import('./player/MutedVideoView');

/** A video without sound among other content; a tap pauses it. Its code comes when the first one is shown. */
export function MutedVideo({ width, height, ...video }: MutedVideoProps & { width: number; height: number }) {
  const { View: Video } = useLazyView<MutedVideoProps>(loadVideo);
  return <View style={[styles.video, { width, height }]}>{Video && <Video {...video} />}</View>;
}

const styles = StyleSheet.create({ video: { backgroundColor: 'black' } });
