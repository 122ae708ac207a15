import { navigateLink } from './links/navigateLink';
import * as colors from './tools/colors';
import * as device from './tools/device';
import * as navigation from './tools/navigation';

/** The static operations that screens call, grouped by what they are for under `tools/`. */
export const Tools = { ...colors, ...device, ...navigation, navigateLink };
