/*
 * Joins the section arrays of the gallery's modules into one read-only list of titled views. Each
 * module exports its own array, and the spreads flatten them, so a reader of the list sees single
 * pages and not groups. A `View` is rendered without required props, so a page has to bring its
 * own data and state.
 */
import type { ComponentType } from 'react';

import { adSections } from './ads';
import { barSections } from './bars';
import { cardSections } from './cards';
import { carouselSections } from './carousels';
import { chartSections } from './charts';
import { dialogSections } from './dialogs';
import { feedSections } from './feeds';
import { filterSections } from './filters';
import { legacySections } from './legacy';
import { linkSections } from './links';
import { listSections } from './lists';
import { lotSections } from './lots';
import { mediaSections } from './media';
import { newsListSections } from './newsLists';
import { paymentSections } from './payment';
import { pickerSections } from './pickers';
import { quoteSections } from './quotes';
import { screenSections } from './screens';
import { sharingSections } from './sharing';
import { smallViewSections } from './smallViews';
import { tableSections } from './tables';
import { tabSections } from './tabs';
import { trendSections } from './trends';
import { webSections } from './web';

/** One page of the gallery: a piece of the kit in its states. */
export type GallerySection = { title: string; View: ComponentType };

/**
 * The spreads keep their order: a page's place follows from its module's place here, then from its
 * place in that module's array. Titles are not compared, so two equal ones would both stay.
 */
export const sections: readonly GallerySection[] = [
  ...adSections,
  ...barSections,
  ...cardSections,
  ...carouselSections,
  ...chartSections,
  ...dialogSections,
  ...feedSections,
  ...filterSections,
  ...legacySections,
  ...linkSections,
  ...listSections,
  ...lotSections,
  ...mediaSections,
  ...newsListSections,
  ...paymentSections,
  ...pickerSections,
  ...quoteSections,
  ...screenSections,
  ...sharingSections,
  ...smallViewSections,
  ...tableSections,
  ...tabSections,
  ...trendSections,
  ...webSections,
];
