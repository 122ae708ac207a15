import type { IncomingMessage } from 'node:http';

const LIMIT = 64 * 1024 * 1024;

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request) {
    size += part.length;
    if (size > LIMIT) throw new Error('The request is too large.');
    parts.push(part);
  }
  return Buffer.concat(parts);
}

/** An empty body, or one that is no JSON, counts as no fields. */
export function parseFields(body: Buffer): Record<string, unknown> {
  try {
    const fields: unknown = JSON.parse(body.toString('utf8'));
    return fields && typeof fields === 'object' ? (fields as Record<string, unknown>) : {};
  } catch {
    return {};
  }
}
