import type { Actions } from '../action';
import { addressActions } from './addresses';
import { socialActions } from './social';

/** Every action of the data server by its path, one file for each area. */
export const actions: Actions = {
  ...addressActions,
  ...socialActions,
};
