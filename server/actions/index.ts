import type { Actions } from '../action';
import { addressActions } from './addresses';
import { galleryActions } from './gallery';
import { loginActions } from './login';
import { socialActions } from './social';
import { uploadActions } from './uploads';
import { verificationActions } from './verification';

/** Every action of the data server by its path, one file for each area. */
export const actions: Actions = {
  ...addressActions,
  ...socialActions,
  ...galleryActions,
  ...loginActions,
  ...uploadActions,
  ...verificationActions,
};
