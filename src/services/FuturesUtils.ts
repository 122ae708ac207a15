import * as bars from './futures/bars';
import * as changes from './futures/changes';
import * as dates from './futures/dates';
import { isLme } from './futures/lme';
import * as minutes from './futures/minutes';
import * as numbers from './futures/numbers';

export { Format } from './futures/dates';

/** From raw quotes to what the futures screens draw, grouped by subject under `futures/`. */
export const FuturesUtils = { ...bars, ...changes, ...dates, ...minutes, ...numbers, isLme };
