import type { ComponentType } from 'react';

import { barSections } from './bars';
import { dialogSections } from './dialogs';
import { feedSections } from './feeds';
import { linkSections } from './links';
import { listSections } from './lists';
import { sharingSections } from './sharing';
import { smallViewSections } from './smallViews';
import { tabSections } from './tabs';
import { webSections } from './web';

/** One page of the gallery: a piece of the kit in its states. */
export type GallerySection = { title: string; View: ComponentType };

export const sections: readonly GallerySection[] = [
  ...barSections,
  ...tabSections,
  ...feedSections,
  ...sharingSections,
  ...dialogSections,
  ...linkSections,
  ...listSections,
  ...smallViewSections,
  ...webSections,
];
