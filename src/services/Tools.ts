import * as colors from './tools/colors';
import * as device from './tools/device';
import * as location from './tools/location';
import * as maps from './tools/maps';
import * as navigation from './tools/navigation';
import * as speech from './tools/speech';

/** The static operations that screens call, grouped by what they are for under `tools/`. */
export const Tools = { ...colors, ...device, ...location, ...maps, ...navigation, ...speech };
