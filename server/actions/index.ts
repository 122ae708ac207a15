import type { Actions } from '../action';

import { galleryActions } from './gallery';

/** Every action of the data server by its path, one file for each area. */
export const actions: Actions = { ...galleryActions };
