import * as colors from './tools/colors';
import * as device from './tools/device';
import * as handOffs from './tools/handOffs';
import * as navigation from './tools/navigation';
import * as share from './tools/share';

/** The static operations that screens call, grouped by what they are for under `tools/`. */
export const Tools = { ...colors, ...device, ...handOffs, ...navigation, ...share };
