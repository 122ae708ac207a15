/** A mill in the directory. */
export type FactoryRecord = {
  id: number | string;
  name: string;
  province?: string | null;
  city?: string | null;
  logo?: string | null;
  isFollow?: boolean | null;
  /** Whether the user may open its page. */
  role?: boolean | null;
};
