import type { RefObject } from 'react';

import { withoutFirst } from '@/services/values/lists';

import type { MediaUploader } from './MediaUploader';

export type FormPhotos = {
  photos: readonly string[];
  /** With so many photos nothing more can be added. */
  limit: number;
  /** Sends what the user adds. */
  uploader: RefObject<MediaUploader | null>;
  /** Gets what makes the new photos of those that the form holds by then. */
  onChange(change: (held: readonly string[]) => string[]): void;
};

/** How the photos of a form are added to and taken out. */
export const photoSteps = ({ photos, limit, uploader, onChange }: FormPhotos) => ({
  add: () => uploader.current?.addPhotos(photos.length, limit, (urls) => onChange((held) => [...held, ...urls])),
  remove: (photo: string) => onChange((held) => withoutFirst(held, photo)),
});
