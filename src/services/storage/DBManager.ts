import { inbox } from './inbox';
import { user } from './user';

/** The local database: the logged-in user and the inbox. */
export const DBManager = { ...user, ...inbox };
