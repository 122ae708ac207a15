import type { NetworkPictureProps } from './NetworkPicture';

const place = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/** A browser caches pictures itself and lets no page choose the `Referer`. It draws the text around them first. */
export function NetworkPicture({ address, fit, onLoad, onError }: NetworkPictureProps) {
  return (
    <img
      src={address}
      alt=""
      draggable={false}
      decoding="async"
      loading="lazy"
      style={{ ...place, objectFit: fit }}
      onLoad={onLoad}
      onError={onError}
    />
  );
}
