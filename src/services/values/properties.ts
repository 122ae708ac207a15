import { textOf } from './texts';

type Property = { name: string; value: string };

function recordIn(properties: unknown): unknown {
  if (typeof properties !== 'string') return properties;
  try {
    return JSON.parse(properties);
  } catch {
    return null;
  }
}

/** The parameters of goods, which the server sends as a record or as its JSON text; none of what can't be read. */
export function propertiesOf(properties: unknown): Property[] {
  const record = recordIn(properties);
  if (!record || typeof record !== 'object' || Array.isArray(record)) return [];
  return Object.entries(record).map(([name, value]) => ({ name, value: textOf(value) }));
}
