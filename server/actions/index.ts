import type { Actions } from '../action';
import { addressActions } from './addresses';
import { loginActions } from './login';
import { uploadActions } from './uploads';
import { verificationActions } from './verification';

/** Every action of the data server by its path, one file for each area. */
export const actions: Actions = {
  ...addressActions,
  ...loginActions,
  ...uploadActions,
  ...verificationActions,
};
