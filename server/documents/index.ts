import { createHmac, randomUUID } from 'node:crypto';

import sharp from 'sharp';

import { findReport } from '../data/reports';
import { pdfOf } from './pdf';
import { HEIGHT, reportPages, WIDTH } from './reportPages';

const SECRET = randomUUID();
const keyOf = (id: string) => createHmac('sha256', SECRET).update(id).digest('hex').slice(0, 24);

/** The address of a report. Whoever was given it may open it, as with a link shared to a chat. */
export const reportAddress = (id: number) => `@origin/reports/${id}-${keyOf(String(id))}.pdf`;

const drawn = new Map<string, Promise<Buffer>>();

async function draw(pages: readonly string[]): Promise<Buffer> {
  const pictures = await Promise.all(pages.map((svg) => sharp(Buffer.from(svg)).jpeg({ quality: 88 }).toBuffer()));
  return pdfOf(pictures, WIDTH, HEIGHT);
}

/** The PDF document at that path; undefined when the path names none. */
export function drawReport(path: string): Promise<Buffer> | undefined {
  const [, id, key] = /^\/reports\/(\d+)-(\w+)\.pdf$/.exec(path) ?? [];
  const report = id && key === keyOf(id) ? findReport(id) : undefined;
  if (!report) return undefined;
  const document = drawn.get(id) ?? draw(reportPages(report));
  drawn.set(id, document);
  return document;
}
