import { inbox } from './database/inbox';
import { user } from './database/user';

/** The local database: the logged-in user and the inbox. */
export const DBManager = { ...user, ...inbox };
