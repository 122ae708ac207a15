import type { Actions } from '../action';
import { addressActions } from './addresses';
import { adActions } from './ads';
import { catalystActions } from './catalysts';
import { galleryActions } from './gallery';
import { loginActions } from './login';
import { regionActions } from './regions';
import { uploadActions } from './uploads';
import { verificationActions } from './verification';

/** Every action of the data server by its path, one file for each area. */
export const actions: Actions = {
  ...adActions,
  ...addressActions,
  ...catalystActions,
  ...galleryActions,
  ...loginActions,
  ...regionActions,
  ...uploadActions,
  ...verificationActions,
};
