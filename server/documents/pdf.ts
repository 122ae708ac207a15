/** The size of a page of A4 in points. */
const PAGE = { width: 595, height: 842 };

/** A PDF document whose pages are pictures, given as JPEG with their size in pixels. */
export function pdfOf(pictures: readonly Buffer[], width: number, height: number): Buffer {
  const chunks: Buffer[] = [];
  const places: number[] = [];
  let length = 0;
  const write = (content: string | Buffer) => {
    const bytes = typeof content === 'string' ? Buffer.from(content, 'latin1') : content;
    chunks.push(bytes);
    length += bytes.length;
  };
  const object = (head: string, stream?: Buffer) => {
    places.push(length);
    write(`${places.length} 0 obj\n${head}\n`);
    if (stream) {
      write('stream\n');
      write(stream);
      write('\nendstream\n');
    }
    write('endobj\n');
  };

  // The catalogue and the list of pages come first, then three objects for each page.
  const pageNumber = (index: number) => 3 + index * 3;
  write('%PDF-1.4\n');
  object('<< /Type /Catalog /Pages 2 0 R >>');
  const kids = pictures.map((_, index) => `${pageNumber(index)} 0 R`).join(' ');
  object(`<< /Type /Pages /Count ${pictures.length} /Kids [${kids}] >>`);
  pictures.forEach((picture, index) => {
    const own = pageNumber(index);
    const draw = Buffer.from(`${PAGE.width} 0 0 ${PAGE.height} 0 0 cm /Picture Do`);
    object(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${own + 1} 0 R ` +
        `/Resources << /XObject << /Picture ${own + 2} 0 R >> >> >>`,
    );
    object(`<< /Length ${draw.length} >>`, draw);
    object(
      `<< /Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceRGB ` +
        `/BitsPerComponent 8 /Filter /DCTDecode /Length ${picture.length} >>`,
      picture,
    );
  });

  const start = length;
  const entries = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  const size = places.length + 1;
  write(`xref\n0 ${size}\n0000000000 65535 f \n${entries}`);
  write(`trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`);
  return Buffer.concat(chunks);
}
