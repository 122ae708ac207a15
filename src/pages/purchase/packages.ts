/** What the service offers to a user, as the server tells it. */
export type PayMealInfo = {
  id: number | string;
  /** Who pays; not always the company that is logged in. */
  corpID: number | string;
  /** The packages, such as "12:980,24:1764": their months and their prices in yuan. */
  iterm?: string | null;
  comment?: string | null;
};

/** The same packages for the same buyer, as they come again after a silent login. */
export const isSameOffer = (one?: PayMealInfo | null, other?: PayMealInfo | null): boolean =>
  one?.corpID === other?.corpID && one?.iterm === other?.iterm;

type Package = { months: string; money: string };

/** The prices stay the texts that they are, for the order to carry them unchanged. */
export function packagesIn(info: PayMealInfo | null): Package[] {
  if (typeof info?.iterm !== 'string') return [];
  return info.iterm
    .split(',')
    .map((entry) => entry.split(':').map((part) => part.trim()))
    .filter(([months, money]) => months && money)
    .map(([months, money]) => ({ months, money }));
}
