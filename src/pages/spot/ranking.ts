/** The mills that pay most for a material, the best first. */
export type RankedMaterial = {
  name: string;
  /** Whether the user may see all mills. */
  role?: boolean | null;
  solrFactoryLastData?: { factoryName?: string | null; avgPrice?: string | number | null }[] | null;
};

/** What one mill pays for a material. */
export type MillOffer = {
  id: number | string;
  name: string;
  factoryID: number | string;
  factoryName: string;
  province?: string | null;
  city?: string | null;
  thickness?: string | null;
  size?: string | null;
  priceStr?: string | null;
  /** In kilometres. */
  dist?: string | number | null;
};

/** Replies hold some sizes as plain figures. */
const inMillimetres = (size: unknown) => (String(size).includes('t/m³') ? String(size) : `${String(size)}mm`);

/** The thickness and size of a material; a density needs no unit. */
export const dimensionsOf = ({ thickness, size }: Pick<MillOffer, 'thickness' | 'size'>): string =>
  [thickness, size]
    .flatMap((text) => (text ? [inMillimetres(text)] : []))
    .join('，');
