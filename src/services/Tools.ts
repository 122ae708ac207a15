import * as account from './tools/account';
import * as colors from './tools/colors';
import * as device from './tools/device';
import * as handOffs from './tools/handOffs';
import * as navigation from './tools/navigation';
import * as random from './tools/random';
import * as systemParams from './tools/systemParams';
import * as update from './tools/update';
import * as uploadForm from './tools/uploadForm';

/** The static operations that screens call, grouped by what they are for under `tools/`. */
export const Tools = {
  ...account,
  ...colors,
  ...device,
  ...handOffs,
  ...navigation,
  ...random,
  ...systemParams,
  ...update,
  ...uploadForm,
};
