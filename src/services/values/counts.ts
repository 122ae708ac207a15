/** How many there are once some have come or gone; some servers send the count as a text. */
export const countAfter = (count: number | null | undefined, change: number): number =>
  Math.max(0, Number(count ?? 0) + change);
