import type { Actions } from '../action';
import { addressActions } from './addresses';

/** Every action of the data server by its path, one file for each area. */
export const actions: Actions = {
  ...addressActions,
};
