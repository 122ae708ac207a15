/**
 * Writes a PDF by hand, with one JPEG filling each page. The objects are first built as buffers in
 * the order of their numbers, then joined while their byte offsets are noted, and the table of
 * offsets closes the document. Page objects name their content and picture by number, so the order
 * of the array and the numbering must change together.
 */
type PdfPage = { jpeg: Buffer; width: number; height: number };

/** A4, in points. */
const PAPER = [595, 842];
/** The objects that each page takes: itself, what it draws, and its picture. */
const PER_PAGE = 3;
/**
 * Numbers 1 and 2 are the catalogue and the list of pages. The second page is thus object 6, with
 * its content in 7 and its picture in 8.
 */
const FIRST_PAGE = 3;

/** A document of which every page is one picture, so that no reader needs its fonts. */
export function picturePdf(pages: readonly PdfPage[]): Buffer {
  const pageIds = pages.map((_, index) => FIRST_PAGE + index * PER_PAGE);
  // Length counts bytes, and the picture is joined as a buffer, since turning it into text would
  // spoil it.
  const stream = (fields: string, bytes: Buffer) =>
    Buffer.concat([
      Buffer.from(`<< ${fields} /Length ${bytes.length} >>\nstream\n`),
      bytes,
      Buffer.from('\nendstream'),
    ]);
  // A PDF picture fills a square of one by one, which the cm matrix stretches over the whole
  // sheet, whatever its proportions in pixels.
  const [wide, high] = PAPER;
  const objects = [
    Buffer.from('<< /Type /Catalog /Pages 2 0 R >>'),
    Buffer.from(`<< /Type /Pages /Count ${pages.length} /Kids [${pageIds.map((id) => `${id} 0 R`).join(' ')}] >>`),
    ...pages.flatMap(({ jpeg, width, height }, index) => {
      const id = pageIds[index];
      return [
        Buffer.from(
          `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${wide} ${high}] /Contents ${id + 1} 0 R ` +
            `/Resources << /XObject << /Picture ${id + 2} 0 R >> >> >>`,
        ),
        stream('', Buffer.from(`${wide} 0 0 ${high} 0 0 cm /Picture Do`)),
        stream(
          `/Type /XObject /Subtype /Image /Width ${width} /Height ${height} ` +
            '/ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode',
          jpeg,
        ),
      ];
    }),
  ];

  const parts = [Buffer.from('%PDF-1.4\n')];
  const offsets: number[] = [];
  let length = parts[0].length;
  objects.forEach((object, index) => {
    const part = Buffer.concat([Buffer.from(`${index + 1} 0 obj\n`), object, Buffer.from('\nendobj\n')]);
    // Noted before the length grows, so it points at the object's first byte; the first object
    // starts at 9, right after the header.
    offsets.push(length);
    length += part.length;
    parts.push(part);
  });
  // Each entry must be exactly 20 bytes long, hence the padding and the space before the line end.
  const places = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  // One more than the objects, because the table opens with the free entry 0.
  const size = objects.length + 1;
  parts.push(
    Buffer.from(
      `xref\n0 ${size}\n0000000000 65535 f \n${places}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${length}\n%%EOF\n`,
    ),
  );
  return Buffer.concat(parts);
}
