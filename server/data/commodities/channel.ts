export type Variety = {
  id: number;
  name: string;
  unit: string;
  /** The smallest change of its prices. */
  step: number;
  /** The grades with the price that they usually have. */
  grades: Record<string, number>;
  /** Where it is quoted: names that `placeNamed` knows. */
  cities: readonly string[];
  /** Quoted as a range that is so wide. */
  width?: number;
  /** The variety whose price decides this one's, as that of a metal does for its scrap. */
  follows?: number;
};

/** A section of the trade, with the id that the app's menus and screens use as `pid`. */
export type Channel = { id: number; name: string; varieties: Variety[] };

type Details = { unit?: string; step?: number; width?: number; follows?: number };

/** A variety with the cities as one text; in yuan per ton, by steps of ten, if not told otherwise. */
export function variety(
  id: number,
  name: string,
  cities: string,
  grades: Record<string, number>,
  { unit = '元/吨', step = 10, width, follows }: Details = {},
): Variety {
  return { id, name, unit, step, grades, cities: cities.split(' '), width, follows };
}
