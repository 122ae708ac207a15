import { CameraView } from 'expo-camera';
import { forwardRef, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoCameraHandle = {
  /** Records until `stop` or until the file has that many bytes; gives its address. */
  record(maxFileSize: number): Promise<string>;
  stop(): void;
};

export type VideoCameraProps = { style?: StyleProp<ViewStyle> };

/** The live picture of the back camera, which records with sound. */
export const VideoCamera = forwardRef<VideoCameraHandle, VideoCameraProps>(
  function VideoCamera({ style }, ref) {
    const camera = useRef<CameraView>(null);
    useImperativeHandle(ref, () => ({
      record: async (maxFileSize) => {
        // Left to itself an iPhone records in a way that few other phones and browsers can play.
        const clip = await camera.current?.recordAsync({ maxFileSize, codec: 'avc1' });
        if (!clip) throw new Error('Nothing was recorded.');
        return clip.uri;
      },
      stop: () => camera.current?.stopRecording(),
    }));
    return (
      <CameraView
        ref={camera}
        style={style}
        mode="video"
        facing="back"
        flash="auto"
        videoQuality="480p"
      />
    );
  },
);
