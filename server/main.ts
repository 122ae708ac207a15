/*
 * Starts the app server with its web folder as an absolute path; test hooks need TEST_HOOKS to be
 * exactly 1.
 */
import { resolve } from 'node:path';

import { createAppServer } from './app';
import { listen } from './http/listen';

listen(
  createAppServer({
    webFolder: resolve(process.env.WEB_FOLDER ?? 'dist/web'),
    testHooks: process.env.TEST_HOOKS === '1',
  }),
);
