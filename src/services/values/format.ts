/**
 * Fills the first `{0}`, `{1}` and so on of a text with the values, one after the other. A single
 * object or list fills the places that are named by its keys.
 */
export function format(text: string, ...values: unknown[]): string {
  const byKey = values.length === 1 && typeof values[0] === 'object' ? (values[0] ?? {}) : values;
  return Object.entries(byKey).reduce(
    (filled, [key, value]) => (value === undefined ? filled : filled.replace(`{${key}}`, () => String(value))),
    text,
  );
}
