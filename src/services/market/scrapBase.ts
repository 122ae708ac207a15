/** A base, yard or factory in the lists that show how much it handles and how far away it is. */
export type ScrapBase = {
  corpID: number | string;
  corpName?: string | null;
  address?: string | null;
  firstAvatar?: string | null;
  /** Its credit, one diamond for each point. */
  period?: number | null;
  /** Tons in a month. */
  productivity?: number | string | null;
  /** In kilometres. */
  distance?: number | string | null;
  isRead?: boolean | null;
};
