import { useEffect, useRef, useState } from 'react';

import { onNetworkChange } from '../device/network';
import type { OwnPictureProps } from './OwnPicture';

/**
 * The browser draws it by itself; the toolkit's picture would load it and be drawn anew first. Without a
 * connection the picture before stays, and the new one comes when there is a connection again.
 */
export function OwnPicture({ source, size }: OwnPictureProps) {
  const { uri } = source as unknown as { uri: string };
  const loaded = useRef<string>(undefined);
  const [missing, setMissing] = useState<{ uri: string; before?: string }>();
  useEffect(() => (missing ? onNetworkChange(() => setMissing(undefined)) : undefined), [missing]);
  const address = missing?.uri === uri ? missing.before : uri;
  return (
    <img
      src={address}
      alt=""
      draggable={false}
      width={size}
      height={size}
      // The browser would draw the mark of a broken picture.
      style={address ? undefined : { visibility: 'hidden' }}
      onLoad={() => {
        loaded.current = address;
      }}
      onError={() => setMissing({ uri, before: loaded.current })}
    />
  );
}
