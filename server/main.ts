import { resolve } from 'node:path';

import { createAppServer } from './app';

const port = Number(process.env.PORT ?? 4680);
const server = createAppServer({
  webFolder: resolve(process.env.WEB_FOLDER ?? 'dist/web'),
  testHooks: process.env.TEST_HOOKS === '1',
});

server.on('error', (error: NodeJS.ErrnoException) => {
  const text =
    error.code === 'EADDRINUSE'
      ? `Port ${port} is taken. Set PORT to another one.`
      : error.message;
  console.error(text);
  process.exit(1);
});

server.listen(port, () => console.log(`The app is at http://localhost:${port}`));
