/*
 * Serves files from a folder and keeps them in memory. sendFile checks the path, load reads and
 * zips the file or takes it from the map, and sendBytes answers with the whole or a range.
 * sendBytes also takes bytes from elsewhere, but then the caller sets the content type first.
 */
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const zip = promisify(gzip);

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.webp': 'image/webp',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.mp3': 'audio/mpeg',
  '.pdf': 'application/pdf',
  '.wasm': 'application/wasm',
  '.ttf': 'font/ttf',
};

/**
 * These formats are compressed already, so zipping gains little; SVG is text and is therefore left
 * out of the match.
 */
const SMALL_ENOUGH_AS_IT_IS = /^(image|video|audio|font)\/(?!svg)/;

type File = { plain: Buffer; zipped?: Buffer; type: string; changed: number };
const files = new Map<string, File>();

async function load(path: string): Promise<File | undefined> {
  const facts = await stat(path).catch(() => undefined);
  if (!facts?.isFile()) return undefined;
  const known = files.get(path);
  // The modification time decides whether the copy in memory still holds, so a changed file is
  // read again without a restart.
  if (known?.changed === facts.mtimeMs) return known;
  const plain = await readFile(path);
  const type = TYPES[extname(path).toLowerCase()] ?? 'application/octet-stream';
  const zipped = SMALL_ENOUGH_AS_IT_IS.test(type) ? undefined : await zip(plain);
  const file = { plain, zipped, type, changed: facts.mtimeMs };
  files.set(path, file);
  return file;
}

/** Sends the file at that path below the folder; answers false when there is none. */
export async function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  folder: string,
  path: string,
): Promise<boolean> {
  const full = normalize(join(folder, path));
  // normalize has resolved any "..", so the prefix tells whether the path stays inside. The
  // separator matters: without it a folder "web" would also admit "web-old". The folder itself
  // must come normalized and without a trailing separator.
  if (full !== folder && !full.startsWith(folder + sep)) return false;
  const file = await load(full);
  if (!file) return false;
  // Built files carry a digest of their content in their names.
  const cache = /[.-][0-9a-f]{32}\./.test(full) ? 'public, max-age=31536000, immutable' : 'no-cache';
  response.setHeader('Content-Type', file.type);
  response.setHeader('Cache-Control', cache);
  sendBytes(request, response, file);
  return true;
}

/** Sends a file or the part of it that the request asks for. */
export function sendBytes(
  request: IncomingMessage,
  response: ServerResponse,
  file: Pick<File, 'plain' | 'zipped'>,
): void {
  // Several ranges in one header don't match, and such a request gets the whole file.
  const range = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '');
  if (range && (range[1] || range[2])) {
    const size = file.plain.length;
    // Without a start the number counts from the end: "bytes=-500" of 2000 bytes gives 1500 to
    // 1999.
    const from = range[1] ? Number(range[1]) : Math.max(0, size - Number(range[2]));
    const to = range[1] && range[2] ? Math.min(Number(range[2]), size - 1) : size - 1;
    // Happens when the start lies past the end, and for an empty file.
    if (from > to) {
      response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
      return;
    }
    // Ranges are cut from the plain bytes, so their offsets fit the size that is named here.
    response
      .writeHead(206, {
        'Accept-Ranges': 'bytes',
        'Content-Range': `bytes ${from}-${to}/${size}`,
        'Content-Length': to - from + 1,
      })
      .end(file.plain.subarray(from, to + 1));
    return;
  }
  const zipped = file.zipped && /\bgzip\b/.test(String(request.headers['accept-encoding']));
  const bytes = zipped ? file.zipped! : file.plain;
  if (zipped) response.setHeader('Content-Encoding', 'gzip');
  response.writeHead(200, { 'Accept-Ranges': 'bytes', 'Content-Length': bytes.length }).end(bytes);
}
