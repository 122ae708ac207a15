import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { resolve } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

import { actions } from './actions';
import { answer } from './envelope';
import { parseFields, readBody } from './http/body';
import { sendFile } from './http/staticFiles';
import { openSession } from './session';
import { setNext, type Switch, switchedReply, takeNext } from './testSwitches';

export type ServerOptions = {
  /** The folder with the built web app. */
  webFolder: string;
  /** Lets tests decide answers and drive the page. */
  testHooks: boolean;
  /** Takes what is neither data nor a file, such as the live-reload server of `npm run dev`. */
  fallback?: (request: IncomingMessage, response: ServerResponse) => void;
};

const PUBLIC_FOLDER = resolve(__dirname, 'data/files');

/** One origin for everything that the app talks to. */
export function createAppServer(options: ServerOptions): Server {
  return createServer((request, response) => {
    handle(request, response, options).catch((error: unknown) => {
      console.error(error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
}

async function handle(
  request: IncomingMessage,
  response: ServerResponse,
  options: ServerOptions,
): Promise<void> {
  const path = decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname);
  // The database in the browser shares memory with its worker, which needs an isolated page.
  response.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
  response.setHeader('Cross-Origin-Embedder-Policy', 'credentialless');
  response.setHeader('Cross-Origin-Resource-Policy', 'cross-origin');

  if (request.method === 'POST' && path === '/__test/next' && options.testHooks) {
    setNext(parseFields(await readBody(request)) as Switch);
    sendJson(response, { ok: true });
  } else if (request.method === 'POST' && path.startsWith('/data2/')) {
    await runAction(request, response, path.slice('/data2/'.length));
  } else if (request.method === 'POST' && path === '/api/store') {
    await readBody(request);
    sendJson(response, { ok: true });
  } else if (await sendFile(request, response, PUBLIC_FOLDER, path)) {
    return;
  } else if (options.fallback) {
    options.fallback(request, response);
  } else if (path === '/' || !(await sendFile(request, response, options.webFolder, path))) {
    await sendPage(request, response, options, path);
  }
}

async function runAction(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
): Promise<void> {
  const { session, setCookie } = openSession(request.headers.cookie);
  if (setCookie) response.setHeader('Set-Cookie', setCookie);
  const body = await readBody(request);
  const wanted = takeNext(path);
  if (wanted?.delay) await sleep(wanted.delay);
  const reply = wanted && switchedReply(wanted);
  sendJson(response, reply ?? (await answer(actions[path], parseFields(body), session)));
}

/** A text goes out as it is, so that a test can send what is no JSON. */
function sendJson(response: ServerResponse, value: unknown): void {
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  response.setHeader('Cache-Control', 'no-store');
  response.end(typeof value === 'string' ? value : JSON.stringify(value));
}

async function sendPage(
  request: IncomingMessage,
  response: ServerResponse,
  options: ServerOptions,
  path: string,
): Promise<void> {
  const page = options.testHooks ? 'test.html' : 'index.html';
  const known = path === '/' || path === '/index.html';
  if (known && (await sendFile(request, response, options.webFolder, page))) return;
  response.writeHead(404, { 'Content-Type': 'text/plain; charset=utf-8' }).end('Not found');
}
