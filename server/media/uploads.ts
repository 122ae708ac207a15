import { randomUUID } from 'node:crypto';

type StoredFile = { plain: Buffer; type: string };

const KEPT_BYTES = 256 * 1024 * 1024;

/** What users uploaded and what was made for them, in memory; the oldest go first. */
const files = new Map<string, StoredFile>();

const starts = (bytes: Buffer, text: string, at = 0) =>
  bytes.toString('latin1', at, at + text.length) === text;

/** The kinds that are taken, told by their first bytes: a name or a type can claim anything. */
const KINDS: [ending: string, type: string, test: (bytes: Buffer) => boolean][] = [
  ['jpg', 'image/jpeg', (bytes) => starts(bytes, '\xff\xd8\xff')],
  ['png', 'image/png', (bytes) => starts(bytes, '\x89PNG')],
  ['gif', 'image/gif', (bytes) => starts(bytes, 'GIF8')],
  ['webp', 'image/webp', (bytes) => starts(bytes, 'RIFF') && starts(bytes, 'WEBP', 8)],
  ['heic', 'image/heic', (bytes) => starts(bytes, 'ftyphei', 4) || starts(bytes, 'ftypmif', 4)],
  ['mov', 'video/quicktime', (bytes) => starts(bytes, 'ftypqt', 4)],
  ['mp4', 'video/mp4', (bytes) => starts(bytes, 'ftyp', 4)],
  ['webm', 'video/webm', (bytes) => starts(bytes, '\x1aE\xdf\xa3')],
];

/** Keeps a photo or a video and gives its address; null for anything else. */
export function storeFile(bytes: Buffer): string | null {
  const [ending, type] = KINDS.find(([, , test]) => test(bytes)) ?? [];
  return ending && type ? keepFile(bytes, ending, type) : null;
}

/** Keeps a file that the server has made itself, at an address that nobody can guess. */
export function keepFile(bytes: Buffer, ending: string, type: string): string {
  const path = `/uploads/${randomUUID()}.${ending}`;
  files.set(path, { plain: bytes, type });
  let size = [...files.values()].reduce((sum, file) => sum + file.plain.length, 0);
  for (const [oldest, file] of files) {
    if (size <= KEPT_BYTES || oldest === path) break;
    files.delete(oldest);
    size -= file.plain.length;
  }
  return `@origin${path}`;
}

/** Those uploads that a list of addresses, joined by commas, names; whatever else stands there is left out. */
export function uploadsIn(addresses: unknown): string[] {
  const paths = String(addresses ?? '').split(',').map((address) => address.replace(/^https?:\/\/[^/]+/, ''));
  return paths.filter((path) => files.has(path)).map((path) => `@origin${path}`);
}

export function findUpload(path: string): StoredFile | undefined {
  return files.get(path);
}
