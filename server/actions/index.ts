import type { Actions } from '../action';
import { addressActions } from './addresses';
import { adActions } from './ads';
import { articleActions } from './articles';
import { catalystActions } from './catalysts';
import { commentActions } from './comments';
import { galleryActions } from './gallery';
import { homeActions } from './home';
import { loginActions } from './login';
import { regionActions } from './regions';
import { socialActions } from './social';
import { uploadActions } from './uploads';
import { verificationActions } from './verification';

/** Every action of the data server by its path, one file for each area. */
export const actions: Actions = {
  ...adActions,
  ...addressActions,
  ...articleActions,
  ...catalystActions,
  ...commentActions,
  ...galleryActions,
  ...homeActions,
  ...loginActions,
  ...regionActions,
  ...socialActions,
  ...uploadActions,
  ...verificationActions,
};
