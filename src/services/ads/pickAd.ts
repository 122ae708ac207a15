/** A number from 1 to 100, to pick an ad by. */
export const drawAdNumber = () => Math.floor(Math.random() * 100) + 1;

/** Picks an ad by weight; weights below 100 together leave a chance of none. */
export function pickAd<Ad extends { probability?: number | string }>(ads: readonly Ad[], drawn: number): Ad | null {
  let sum = 0;
  for (const ad of ads) {
    sum += Number(ad.probability) || 0;
    if (drawn <= sum) return ad;
  }
  return null;
}
