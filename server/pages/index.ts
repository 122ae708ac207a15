import type { Session } from '../session';

/** A web page of the server: from the query and the session to its HTML. */
export type Page = (query: URLSearchParams, session: Session) => string;

/** Every page by its path. */
export const pages: Record<string, Page> = {};
