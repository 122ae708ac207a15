import { globals } from '@/base/globals';

import type { AdRecord } from './storedAds';

/** The ad of a slot with one place, which goes by the slot's own name. */
export const firstAdOf = (slot: string): AdRecord | undefined => globals.adConfig?.[slot]?.[slot]?.[0];
