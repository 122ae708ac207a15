import { createHmac, randomUUID } from 'node:crypto';

import sharp from 'sharp';

import { findLot } from '../data/lots';
import { findOlderListing } from '../data/olderListings';
import { findReport } from '../data/reports';
import { listingPages, lotPages } from './lotPages';
import { pdfOf } from './pdf';
import { reportPages } from './reportPages';
import { HEIGHT, WIDTH } from './sheet';

const SECRET = randomUUID();
const keyOf = (id: string) => createHmac('sha256', SECRET).update(id).digest('hex').slice(0, 24);

/** The address of a report, or of the notice of a lot or an older listing. Whoever was given it may open it, as with a link shared to a chat. */
export const documentAddress = (id: number) => `@origin/reports/${id}-${keyOf(String(id))}.pdf`;

/** Links to the documents of a notice, for the end of its text. */
export const attachmentLinks = ({ id, attachments = [] }: { id: number; attachments?: string[] }): string =>
  attachments.map((name, index) => `<p>附件：<a href="${documentAddress(id)}#page=${index + 1}">${name}</a></p>`).join('');

const drawn = new Map<string, Promise<Buffer>>();

async function draw(pages: readonly string[]): Promise<Buffer> {
  const pictures = await Promise.all(pages.map((svg) => sharp(Buffer.from(svg)).jpeg({ quality: 88 }).toBuffer()));
  return pdfOf(pictures, WIDTH, HEIGHT);
}

function pagesOf(id: string): string[] | undefined {
  const report = findReport(id);
  if (report) return reportPages(report);
  const lot = findLot(id);
  if (lot) return lotPages(lot);
  const listing = findOlderListing(id);
  return listing && listingPages(listing);
}

/** The PDF document at that path; undefined when the path names none. */
export function drawDocument(path: string): Promise<Buffer> | undefined {
  const [, id, key] = /^\/reports\/(\d+)-(\w+)\.pdf$/.exec(path) ?? [];
  const pages = id && key === keyOf(id) ? pagesOf(id) : undefined;
  if (!pages) return undefined;
  const document = drawn.get(id) ?? draw(pages);
  drawn.set(id, document);
  return document;
}
