import type { Actions } from '../action';

import { catalystActions } from './catalysts';
import { regionActions } from './regions';

/** Every action of the data server by its path, one file for each area. */
export const actions: Actions = { ...catalystActions, ...regionActions };
