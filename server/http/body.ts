import type { IncomingMessage } from 'node:http';

const LIMIT = 64 * 1024 * 1024;

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request) {
    size += part.length;
    if (size > LIMIT) throw new Error('The request is too large.');
    parts.push(part);
  }
  return Buffer.concat(parts);
}

/**
 * An empty body, or one that is no JSON, counts as no fields. One action gets a mere text, which is
 * handed on as it is.
 */
function parseFields(body: Buffer): Record<string, unknown> {
  try {
    const fields: unknown = JSON.parse(body.toString('utf8'));
    const isRead = typeof fields === 'string' || (fields && typeof fields === 'object');
    return isRead ? (fields as Record<string, unknown>) : {};
  } catch {
    return {};
  }
}

/** The fields of a form. A field with files holds the list of their bytes, in their order. */
async function parseForm(body: Buffer, type: string): Promise<Record<string, unknown>> {
  const fields: Record<string, unknown> = {};
  try {
    const reader = new Response(new Uint8Array(body), { headers: { 'Content-Type': type } });
    const form = (await reader.formData()) as unknown as Iterable<[string, string | Blob]>;
    for (const [name, value] of form) {
      if (typeof value === 'string') {
        fields[name] = value;
      } else {
        const files = Array.isArray(fields[name]) ? fields[name] : [];
        fields[name] = [...files, Buffer.from(await value.arrayBuffer())];
      }
    }
  } catch {
    // A form that can't be read has no fields.
  }
  return fields;
}

/** What a request asks for, whether it came as JSON or as a form. */
export async function readFields(request: IncomingMessage): Promise<Record<string, unknown>> {
  const body = await readBody(request);
  const type = request.headers['content-type'] ?? '';
  return type.startsWith('multipart/form-data') ? parseForm(body, type) : parseFields(body);
}
