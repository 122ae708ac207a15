import { useEffect, useRef } from 'react';

import { afterPicture } from './afterPicture';
import type { NetworkPictureProps } from './NetworkPicture';

const place = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/**
 * A browser caches pictures itself and lets no page choose the `Referer`. The text around a picture
 * is drawn first: to ask for all pictures of a page takes the browser longer than a frame.
 */
export function NetworkPicture({ address, fit, onLoad, onError }: NetworkPictureProps) {
  const picture = useRef<HTMLImageElement>(null);

  useEffect(
    () =>
      afterPicture(() => {
        picture.current!.src = address;
      }),
    [address],
  );

  return (
    <img
      ref={picture}
      alt=""
      draggable={false}
      decoding="async"
      style={{ ...place, objectFit: fit }}
      onLoad={onLoad}
      onError={onError}
    />
  );
}
