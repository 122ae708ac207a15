import { MutedVideo, type MutedVideoProps } from '@/components/video/MutedVideo';
import { globals } from '@/base/globals';

type Props = Pick<MutedVideoProps, 'cover' | 'autoPlay' | 'resizeMode'> & {
  video: string;
  width?: number;
  height?: number;
  /** Plays the video over the whole screen. */
  playCallback(url: string): void;
};

/** A video among pictures, which waits for a tap. */
export function VideoCoverView({ video, playCallback, ...look }: Props) {
  const usualWidth = globals.__ScreenWidth__ - 30;
  return (
    <MutedVideo
      width={usualWidth}
      height={(usualWidth * 9) / 16}
      autoPlay={false}
      resizeMode="contain"
      {...look}
      url={video}
      onExpand={() => playCallback(video)}
    />
  );
}
