import sharp from 'sharp';

/** Sizes in points; the pictures have twice as many pixels. */
export const PUZZLE = { width: 300, height: 150, piece: 50 };
const SCALE = 2;

/** A piece with a knob above and one to the right, in a field of 50 × 50. */
const OUTLINE = 'M3 13H14.2A7 7 0 1 1 25.800 13H37V24.200A7 7 0 1 1 37 35.800V47H3z';

const svg = (width: number, height: number, shapes: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * SCALE}" height="${height * SCALE}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`,
  );

const stroke = 'stroke="white" stroke-width="1.5" stroke-linejoin="round"';

/** Cuts a piece out of a picture; its upper left corner is at that place. */
export async function drawPuzzle(
  picture: Buffer,
  left: number,
  top: number,
): Promise<{ puzzle: Buffer; piece: Buffer }> {
  const { width, height, piece } = PUZZLE;
  const scene = await sharp(picture)
    .resize(width * SCALE, height * SCALE, { fit: 'cover' })
    .png()
    .toBuffer();
  const gap = `<path transform="translate(${left} ${top})" d="${OUTLINE}" fill="black" fill-opacity="0.5" ${stroke}/>`;
  const area = { left: left * SCALE, top: top * SCALE, width: piece * SCALE, height: piece * SCALE };
  const cut = await sharp(scene).extract(area).ensureAlpha().png().toBuffer();
  const [withGap, cutOut] = await Promise.all([
    sharp(scene)
      .composite([{ input: svg(width, height, gap) }])
      .png({ palette: true })
      .toBuffer(),
    sharp(cut)
      .composite([
        { input: svg(piece, piece, `<path d="${OUTLINE}"/>`), blend: 'dest-in' },
        { input: svg(piece, piece, `<path d="${OUTLINE}" fill="none" ${stroke}/>`) },
      ])
      .png()
      .toBuffer(),
  ]);
  return { puzzle: withGap, piece: cutOut };
}
