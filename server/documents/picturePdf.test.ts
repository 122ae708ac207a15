/*
 * Builds a document of two pages and follows its table of offsets to every object.
 */
import { picturePdf } from './picturePdf';

test('readers find every part of the document where its table says', () => {
  const page = { jpeg: Buffer.from([0xff, 0xd8, 0xff, 0, 10, 13]), width: 2, height: 3 };
  // Latin-1 makes one character of each byte, so positions in the text are byte offsets.
  const text = picturePdf([page, page]).toString('latin1');
  const table = Number(/startxref\n(\d+)\n%%EOF\n$/.exec(text)![1]);
  const places = [...text.slice(table).matchAll(/(\d{10}) 00000 n /g)].map(([, place]) => Number(place));
  expect(places).toHaveLength(8);
  places.forEach((place, index) => expect(text.slice(place)).toMatch(new RegExp(`^${index + 1} 0 obj\n`)));
  expect(text.slice(table)).toMatch(/^xref\n0 9\n/);
});
