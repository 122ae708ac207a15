/*
 * Shows a live camera picture in a browser and records clips from it. Mounting asks once for
 * camera and microphone, and the preview, the recording and the cleanup all wait on that one
 * promise. A clip is gathered in parts and handed out as an object URL.
 */
import { forwardRef, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { VideoCameraHandle, VideoCameraProps } from './VideoCamera';

const PART_MS = 500;
const wanted: MediaStreamConstraints = {
  audio: true,
  video: { height: 480, facingMode: 'environment' },
};

export const VideoCamera = forwardRef<VideoCameraHandle, VideoCameraProps>(
  function VideoCamera({ style }, ref) {
    const preview = useRef<HTMLVideoElement>(null);
    const stream = useRef<Promise<MediaStream> | null>(null);
    const recorder = useRef<MediaRecorder | null>(null);

    useEffect(() => {
      const opening = navigator.mediaDevices.getUserMedia(wanted);
      stream.current = opening;
      // A refusal is swallowed for the preview only: record awaits the same promise and rejects
      // with the reason.
      opening.then(
        (live) => {
          if (preview.current) preview.current.srcObject = live;
        },
        () => undefined,
      );
      // Going through the promise also releases a camera that is granted after unmounting.
      return () => {
        opening.then((live) => live.getTracks().forEach((track) => track.stop())).catch(() => {});
      };
    }, []);

    useImperativeHandle(ref, () => ({
      record: async (maxFileSize) => {
        const live = await stream.current!;
        recorder.current = new MediaRecorder(live, { mimeType: clipType() });
        return URL.createObjectURL(await clipOf(recorder.current, maxFileSize));
      },
      stop: () => {
        if (recorder.current?.state === 'recording') recorder.current.stop();
      },
    }));

    return (
      <View style={style}>
        <video
          ref={preview}
          autoPlay
          muted
          playsInline
          style={{ width: '100%', height: '100%', objectFit: 'cover' }}
        />
      </View>
    );
  },
);

const clipType = () => (MediaRecorder.isTypeSupported('video/mp4') ? 'video/mp4' : 'video/webm');

/**
 * The limit is checked as each part arrives, so a clip may exceed it: with a limit of 1000 and
 * parts of 300 bytes, the fourth brings 1200 and stops. The part that stopping releases still
 * comes before onstop, so the Blob is complete.
 */
function clipOf(recorder: MediaRecorder, maxFileSize: number): Promise<Blob> {
  const parts: Blob[] = [];
  let size = 0;
  return new Promise((resolve, reject) => {
    recorder.ondataavailable = ({ data }) => {
      parts.push(data);
      size += data.size;
      if (size >= maxFileSize && recorder.state === 'recording') recorder.stop();
    };
    recorder.onstop = () => resolve(new Blob(parts, { type: recorder.mimeType }));
    recorder.onerror = () => reject(new Error('The recording failed.'));
    recorder.start(PART_MS);
  });
}
