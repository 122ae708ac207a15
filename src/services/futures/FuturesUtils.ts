import * as bars from './bars';
import * as changes from './changes';
import * as dates from './dates';
import { isLme } from './lme';
import * as minutes from './minutes';
import * as numbers from './numbers';

export { Format } from './dates';

/** From raw quotes to what the futures screens draw, grouped by subject under `futures/`. */
export const FuturesUtils = { ...bars, ...changes, ...dates, ...minutes, ...numbers, isLme };
