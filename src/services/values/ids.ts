/** The number that an id, a role or a kind is compared as: some replies carry them as texts. Other values stay. */
export const asNumber = <Value>(value: Value): Value | number =>
  typeof value === 'string' && String(Number(value)) === value ? Number(value) : value;
