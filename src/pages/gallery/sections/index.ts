import type { ComponentType } from 'react';

import { barSections } from './bars';
import { dialogSections } from './dialogs';
import { filterSections } from './filters';
import { linkSections } from './links';
import { listSections } from './lists';
import { mediaSections } from './media';
import { pickerSections } from './pickers';
import { smallViewSections } from './smallViews';
import { webSections } from './web';

/** One page of the gallery: a piece of the kit in its states. */
export type GallerySection = { title: string; View: ComponentType };

export const sections: readonly GallerySection[] = [
  ...barSections,
  ...dialogSections,
  ...filterSections,
  ...linkSections,
  ...listSections,
  ...mediaSections,
  ...pickerSections,
  ...smallViewSections,
  ...webSections,
];
