/** What posts are filed under. */
export type QuanCategory = {
  id: number | string;
  name: string;
  childList?: { id: number | string; name: string; parentID?: number | string | null }[] | null;
};

/** A part of the marketplace with its own categories. */
export type QuanCircle = { quanID: number | string; name: string; list?: QuanCategory[] | null };

/** The circles that the user follows, in the user's order, and the others. */
export type QuanCircleLists = { myQuan: QuanCircle[]; otherQuan: QuanCircle[] };
