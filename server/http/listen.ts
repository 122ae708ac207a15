import type { Server } from 'node:http';

const port = Number(process.env.PORT ?? 4680);
/** Only this machine reaches the server, unless a setting names another address to listen on. */
const host = process.env.HOST || '127.0.0.1';

/** Opens the server to requests and prints where the app is. */
export function listen(server: Server): void {
  server.on('error', (error: NodeJS.ErrnoException) => {
    const text = error.code === 'EADDRINUSE' ? `Port ${port} is taken. Set PORT to another one.` : error.message;
    console.error(text);
    process.exit(1);
  });
  server.listen(port, host, () => console.log(`The app is at http://localhost:${port}`));
}
