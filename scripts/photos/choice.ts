/** Numbers between 0 and 1, the same for the same picture. */
export type Next = () => number;

export const between = (next: Next, least: number, most: number): number => least + next() * (most - least);

export const oneOf = <One>(next: Next, all: readonly One[]): One => all[Math.floor(next() * all.length)];

export const several = <One>(count: number, make: (index: number) => One): One[] => Array.from({ length: count }, (_, index) => make(index));
