import type { ComponentType } from 'react';

import { barSections } from './bars';
import { filterSections } from './filters';
import { pickerSections } from './pickers';

/** One page of the gallery: a piece of the kit in its states. */
export type GallerySection = { title: string; View: ComponentType };

export const sections: readonly GallerySection[] = [...barSections, ...filterSections, ...pickerSections];
