/** Phones keep the sizes on a covered screen, so the toolkit's own cells do. */
export const ListCell = undefined;
