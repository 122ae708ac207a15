/** What can be drawn on one line; a record that a server sends in the place of a text says nothing. */
export const plainText = (value: unknown): string => (typeof value === 'object' ? '' : String(value ?? ''));
