/** Builds the web app, unless it is there and nothing has changed. */
import { installPackages } from './lib/setup.mjs';
import { buildWeb } from './lib/web.mjs';

await installPackages();
await buildWeb();
