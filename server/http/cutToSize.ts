import sharp from 'sharp';

const LONGEST_SIDE = 4000;

/** A picture in the size that its address asks for, cut where the proportions differ; what can't be read stays as it is. */
export async function cutToSize(picture: Buffer, address = ''): Promise<Buffer> {
  const [, width, height] = /\?x-oss-process=image\/resize,m_fill,w_(\d+),h_(\d+)/.exec(address)?.map(Number) ?? [];
  const isAsked = [width, height].every((side) => side > 0 && side <= LONGEST_SIDE);
  if (!isAsked) return picture;
  return sharp(picture).rotate().resize(width, height).toBuffer().catch(() => picture);
}
