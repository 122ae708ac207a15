import { navigateLink } from './links/navigateLink';
import * as account from './account/account';
import * as articleLinks from './html/articleLinks';
import * as checks from './values/checks';
import * as dates from './values/dates';
import * as device from './device/device';
import * as handOffs from './sharing/handOffs';
import * as images from './images/images';
import { colorIsLight } from './values/colorIsLight';
import { getPriceColor } from './values/priceColors';
import * as lists from './values/lists';
import * as location from './regions/location';
import * as maps from './regions/maps';
import * as navigation from './links/navigation';
import * as phone from './device/phone';
import * as random from './values/random';
import * as share from './sharing/share';
import * as speech from './device/speech';
import * as storedLists from './storage/storedLists';
import * as systemParams from './device/systemParams';
import * as texts from './values/texts';
import * as update from './update/update';
import * as uploadForm from './http/uploadForm';

/** The static operations of all subjects under one name. New code imports each from its own file. */
export const Tools = {
  ...account,
  ...articleLinks,
  ...checks,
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
  ...share,
  ...speech,
  ...storedLists,
  ...systemParams,
  ...texts,
  ...update,
  ...uploadForm,
  colorIsLight,
  getPriceColor,
  navigateLink,
};
