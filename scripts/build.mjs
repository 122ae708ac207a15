/** Builds the web app, unless it is there and nothing has changed. */
import { buildWeb } from './lib/web.mjs';

await buildWeb();
