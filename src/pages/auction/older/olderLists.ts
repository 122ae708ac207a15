import type { FilterEntry, Pair } from '@/components/filters/entries';

/** A menu of the older lists. What is chosen in it is sent under its name. */
export type OlderFilterColumn = { name: string; values: FilterEntry[] };

export type OlderChoices = Record<string, unknown>;

/** The one menu whose choices are sent by their ids. */
const BY_ID = 'vid';

/** The choices after another one in that menu; the first value of a group stands for the group. */
export function withOlderChoice(
  choices: OlderChoices,
  { name, values }: OlderFilterColumn,
  [first, second]: Pair,
): OlderChoices {
  const entry = values[first];
  const chosen = (second > 0 && entry.values?.[second]) || entry;
  return { ...choices, [name]: name === BY_ID ? entry.values?.[Math.max(second, 0)]?.id : chosen.text };
}
