import { afterPicture } from '../drawing/afterPicture';
import type { NetworkPictureProps } from './NetworkPicture';

const place = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/** The first screen's text is drawn before its pictures are asked for, those out of sight last. */
let loading: 'lazy' | 'eager' = 'lazy';

afterPicture(() => {
  loading = 'eager';
  // Those in a carousel would else wait until their page is turned to.
  for (const picture of document.querySelectorAll<HTMLImageElement>('img[loading="lazy"]')) {
    picture.loading = loading;
  }
});

/** A browser caches pictures itself and lets no page choose the `Referer`. */
export function NetworkPicture({ address, fit, isHidden, onLoad, onError }: NetworkPictureProps) {
  return (
    <img
      src={address}
      alt=""
      draggable={false}
      decoding="async"
      loading={loading}
      style={{ ...place, objectFit: fit, visibility: isHidden ? 'hidden' : undefined }}
      onLoad={onLoad}
      onError={onError}
    />
  );
}
