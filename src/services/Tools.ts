import { navigateLink } from './links/navigateLink';
import * as account from './tools/account';
import * as articleLinks from './tools/articleLinks';
import * as checks from './tools/checks';
import * as colors from './tools/colors';
import * as dates from './tools/dates';
import * as device from './tools/device';
import * as handOffs from './tools/handOffs';
import * as images from './tools/images';
import * as lists from './tools/lists';
import * as location from './tools/location';
import * as maps from './tools/maps';
import * as navigation from './tools/navigation';
import * as phone from './tools/phone';
import * as random from './tools/random';
import * as speech from './tools/speech';
import * as storedLists from './tools/storedLists';
import * as systemParams from './tools/systemParams';
import * as texts from './tools/texts';
import * as update from './tools/update';
import * as uploadForm from './tools/uploadForm';

/** The static operations that screens call, grouped by what they are for under `tools/`. */
export const Tools = {
  ...account,
  ...articleLinks,
  ...checks,
  ...colors,
  ...dates,
  ...device,
  ...handOffs,
  ...images,
  ...lists,
  ...location,
  ...maps,
  ...navigation,
  ...phone,
  ...random,
  ...speech,
  ...storedLists,
  ...systemParams,
  ...texts,
  ...update,
  ...uploadForm,
  navigateLink,
};
