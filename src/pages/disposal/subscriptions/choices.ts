/** Something to subscribe to. What an older subscription holds is known by its text alone. */
export type ChoiceEntry = { text: string; value?: string | number; values?: ChoiceEntry[] };
export type ChoiceColumn = { name?: string; values: ChoiceEntry[] };

const isSame = (one: ChoiceEntry, other: ChoiceEntry): boolean =>
  one.value === undefined || other.value === undefined ? one.text === other.text : one.value === other.value;

export const isChosen = (chosen: readonly ChoiceEntry[], entry: ChoiceEntry): boolean =>
  chosen.some((one) => isSame(one, entry));

const without = (chosen: readonly ChoiceEntry[], gone: readonly ChoiceEntry[]) =>
  chosen.filter((one) => !isChosen(gone, one));

/** Adds the entry, or takes it away. */
export const withTurned = (chosen: readonly ChoiceEntry[], entry: ChoiceEntry): ChoiceEntry[] =>
  isChosen(chosen, entry) ? without(chosen, [entry]) : [...chosen, entry];

/** As `withTurned`, for a province or one of its cities: the province stands for all of them. */
export function withAreaTurned(chosen: readonly ChoiceEntry[], province: ChoiceEntry, area: ChoiceEntry): ChoiceEntry[] {
  if (isChosen(chosen, area)) return without(chosen, [area]);
  return [...without(chosen, area === province ? (province.values ?? []) : [province]), area];
}
