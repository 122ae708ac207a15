const setting = process.env.START_TIME;

/** The moment at which the server starts: the present, unless a setting names another. */
export const START = setting ? Date.parse(setting) : Date.now();

const ahead = setting ? START - Date.now() : 0;

/** The server's present in milliseconds; time passes as fast as everywhere. */
export const present = (): number => Date.now() + ahead;
