import * as account from './tools/account';
import * as colors from './tools/colors';
import * as device from './tools/device';
import * as navigation from './tools/navigation';
import * as systemParams from './tools/systemParams';
import * as update from './tools/update';
import * as uploadForm from './tools/uploadForm';
import * as video from './tools/video';

/** The static operations that screens call, grouped by what they are for under `tools/`. */
export const Tools = {
  ...account,
  ...colors,
  ...device,
  ...navigation,
  ...systemParams,
  ...update,
  ...uploadForm,
  ...video,
};
