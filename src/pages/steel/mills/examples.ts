import type { FactoryPriceRow } from './mill';

/** A typical piece of a material, with the sizes that it may have. */
export type Example = { text: string; thickness: string; size: string };

/** A list of one can come as a plain figure. */
const parts = (list: unknown) => String(list).split(',');

/** The examples of a material; their sizes stand at the same positions of lists of their own. */
export function examplesOf({ describe, thickness, size }: FactoryPriceRow): Example[] {
  const hasSizes = Boolean(thickness && size);
  return (describe ? parts(describe) : []).map((text, index) => ({
    text,
    thickness: (hasSizes && parts(thickness)[index]) || '',
    size: (hasSizes && parts(size)[index]) || '',
  }));
}

/** "≥6,≤800×600" for each size that a material may have; none where one of the two is not told. */
export function sizeLines({ thickness, size }: FactoryPriceRow): string[] {
  if (!thickness || !size) return [];
  const sizes = parts(size);
  return parts(thickness).map((text, index) => `${text && `${text},`}${sizes[index] ?? ''}`);
}
