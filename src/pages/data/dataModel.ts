type Id = number | string;

/** A series that the user wants to compare with others. */
export type PkItem = { productID: Id; productName: string };

/** A filter; a choice in it sets the field that it is named after. */
export type FilterMenu = { name?: string; values: { text: string; id: Id }[] };

export type DataModelRow = {
  productID: Id;
  mainName: string;
  lastPrice?: Id | null;
  lastUAD?: Id | null;
  updateTime?: string | null;
};

export type ModelNavigation = { variety?: FilterMenu[] | null; pk?: PkItem[] | null };

/** Ids come as numbers and as texts. */
const isSame = (one: Id, other: Id): boolean => String(one) === String(other);

export const holds = (list: readonly PkItem[], id: Id): boolean => list.some(({ productID }) => isSame(productID, id));

/** The ids with that one added, or without it. */
export const toggled = (ids: readonly Id[], id: Id): Id[] =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
