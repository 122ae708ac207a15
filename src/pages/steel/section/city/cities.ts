import { ModulesUtils } from '@/services/channels/ModulesUtils';

/** A city as the server lists it. */
export type CityEntry = {
  province?: string | null;
  provinceSpell?: string | null;
  city: string;
  /** The letter that it is filed under. */
  citySpell: string;
};

export type CitySection = { key: string; data: CityEntry[] };

/** The cities under their letters, in the server's order. */
export function citySections(cities: readonly CityEntry[]): CitySection[] {
  const sections: CitySection[] = [];
  for (const entry of cities) {
    const last = sections.at(-1);
    if (last?.key === entry.citySpell) last.data.push(entry);
    else sections.push({ key: entry.citySpell, data: [entry] });
  }
  return sections;
}

/** The cities whose name holds the keyword, and those filed under it when it is a letter. */
export const foundCities = (cities: readonly CityEntry[], keyword: string) =>
  cities.filter(({ city, citySpell }) => city.includes(keyword) || citySpell === keyword.toUpperCase());

const MOST_REMEMBERED = 9;

/** Puts a city before those that were picked recently, for this start and the next. */
export function rememberCity(name: string | null | undefined, recent: readonly string[]): void {
  if (!name) return;
  ModulesUtils.saveSteelCitySearch([name, ...recent.filter((city) => city !== name)].slice(0, MOST_REMEMBERED));
}
