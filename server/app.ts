import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { resolve } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

import { actions } from './actions';
import { drawDocument } from './documents';
import { cutToSize } from './http/cutToSize';
import { answer } from './http/envelope';
import { readFields } from './http/body';
import { sendBytes, sendFile } from './http/staticFiles';
import { type Page, pages } from './pages';
import { drawPicture } from './pictures';
import { drawInvitation, drawServiceCode } from './pictures/invitations';
import { services, testServices } from './services';
import { openSession, type Session } from './http/session';
import { answerOnce } from './http/submissions';
import { switchedReply, takeNext } from './http/testSwitches';
import { findUpload } from './media/uploads';

type ServerOptions = {
  /** The folder with the built web app. */
  webFolder: string;
  /** Lets tests decide answers and drive the page. */
  testHooks: boolean;
  /** Takes what is neither data nor a file, such as the live-reload server of `npm run dev`. */
  fallback?: (request: IncomingMessage, response: ServerResponse) => void;
};

const PUBLIC_FOLDER = resolve(__dirname, 'data/files');
/** Stands for the first frame of every video that has no picture beside it. */
const VIDEO_SNAPSHOT = '/pictures/film/1.jpg';

/** The data server also answers as the test servers that developers can choose in the app. */
const ACTION = /^\/(?:test\d\/)?data2\/(.*)$/;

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
  const path = pathOf(request);
  if (path === undefined) {
    response.writeHead(400).end();
    return;
  }
  // The database in the browser shares memory with its worker, which needs an isolated page.
  response.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
  response.setHeader('Cross-Origin-Embedder-Policy', 'credentialless');
  response.setHeader('Cross-Origin-Resource-Policy', 'cross-origin');

  const service = `${request.method} ${path}`;
  const available = options.testHooks ? { ...services, ...testServices } : services;
  const upload = findUpload(path);

  const [, action] = ACTION.exec(path) ?? [];

  if (request.method === 'POST' && action !== undefined) {
    await runAction(request, response, action);
  } else if (Object.hasOwn(available, service)) {
    const session = sessionOf(request, response);
    const { searchParams } = new URL(request.url ?? '/', 'http://localhost');
    const fields = await readFields(request);
    sendJson(request, response, available[service](session, fields, searchParams));
  } else if (request.url?.includes('?x-oss-process=video/snapshot')) {
    const cover = path.replace(/\.\w+$/, '.jpg');
    if (await sendFile(request, response, PUBLIC_FOLDER, cover)) return;
    await sendPicture(request, response, drawPicture(VIDEO_SNAPSHOT));
  } else if (upload) {
    response.setHeader('Content-Type', upload.type);
    response.setHeader('X-Content-Type-Options', 'nosniff');
    sendBytes(request, response, { plain: await cutToSize(upload.plain, request.url) });
  } else if (Object.hasOwn(pages, path)) {
    sendHtml(request, response, pages[path]);
  } else if (path.startsWith('/pictures/')) {
    await sendPicture(request, response, drawInvitation(path, originOf(request)) ?? drawServiceCode(path) ?? drawPicture(path));
  } else if (path.startsWith('/reports/')) {
    await sendReport(request, response, path);
  } else if (await sendFile(request, response, PUBLIC_FOLDER, path)) {
    return;
  } else if (options.fallback) {
    options.fallback(request, response);
  } else if (path === '/' || !(await sendFile(request, response, options.webFolder, path))) {
    await sendPage(request, response, options, path);
  }
}

/** The path that a request asks for; undefined when its address can't be read. */
function pathOf(request: IncomingMessage): string | undefined {
  try {
    return decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname);
  } catch {
    return undefined;
  }
}

async function runAction(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
): Promise<void> {
  const session = sessionOf(request, response);
  session.isIphone = request.headers.clienttype === 'ios';
  const fields = await readFields(request);
  const wanted = takeNext(path, session);
  if (wanted?.delay) await sleep(wanted.delay);
  if (wanted?.drop) {
    cutOff(response);
    return;
  }
  const submission = request.headers.submissionid;
  const act = () => answer(actions.get(path), fields, session);
  const reply =
    (wanted && switchedReply(wanted)) ??
    (await (submission ? answerOnce(`${path} ${String(submission)}`, session, act) : act()));
  if (wanted?.loses) cutOff(response);
  else sendJson(request, response, reply);
}

/** Something must go out first: a browser asks again when nothing came at all. */
function cutOff(response: ServerResponse): void {
  response.writeHead(200, { 'Content-Length': 100 }).write('{', () => response.destroy());
}

function sessionOf(request: IncomingMessage, response: ServerResponse): Session {
  const { session, setCookie } = openSession(request.headers.cookie);
  if (setCookie) response.setHeader('Set-Cookie', setCookie);
  return session;
}

const originOf = (request: IncomingMessage) => `http://${request.headers.host}`;

/** Sample data names this server "@origin", since only a request tells under which address it is seen. */
function withOrigin(request: IncomingMessage, text: string): string {
  return text.replaceAll('@origin', originOf(request));
}

/** Many servers leave out a field that is null. So does this one for a request with the header "nulls: left out". */
function toJson(request: IncomingMessage, value: unknown): string {
  const leavesOut = request.headers.nulls === 'left out';
  return JSON.stringify(value, leavesOut ? (_name, field) => field ?? undefined : undefined);
}

/** A text goes out as it is, so that a test can send what is no JSON. */
function sendJson(request: IncomingMessage, response: ServerResponse, value: unknown): void {
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  response.setHeader('Cache-Control', 'no-store');
  response.end(withOrigin(request, typeof value === 'string' ? value : toJson(request, value)));
}

function sendHtml(request: IncomingMessage, response: ServerResponse, page: Page): void {
  const query = new URL(request.url ?? '/', 'http://localhost').searchParams;
  const html = page(query, sessionOf(request, response));
  response.setHeader('Content-Type', 'text/html; charset=utf-8');
  response.setHeader('Cache-Control', 'no-store');
  response.end(withOrigin(request, html));
}

async function sendPicture(
  request: IncomingMessage,
  response: ServerResponse,
  picture: Promise<Buffer> | undefined,
): Promise<void> {
  const bytes = await picture;
  if (!bytes) {
    response.writeHead(404).end();
    return;
  }
  response.setHeader('Content-Type', request.url?.includes('.png') ? 'image/png' : 'image/jpeg');
  response.setHeader('Cache-Control', 'public, max-age=3600');
  response.end(await cutToSize(bytes, request.url));
}

async function sendReport(request: IncomingMessage, response: ServerResponse, path: string): Promise<void> {
  const plain = await drawDocument(path);
  if (!plain) {
    response.writeHead(404).end();
    return;
  }
  response.setHeader('Content-Type', 'application/pdf');
  sendBytes(request, response, { plain });
}

async function sendPage(
  request: IncomingMessage,
  response: ServerResponse,
  options: ServerOptions,
  path: string,
): Promise<void> {
  const page = options.testHooks ? 'test.html' : 'index.html';
  const known = path === '/' || path === '/index.html';
  if (known) sessionOf(request, response).hasPage = true;
  if (known && (await sendFile(request, response, options.webFolder, page))) return;
  response.writeHead(404, { 'Content-Type': 'text/plain; charset=utf-8' }).end('Not found');
}
