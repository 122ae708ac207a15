import type { ComponentType } from 'react';

import type { ScreenProps } from './navigationTypes';

export type ScreenLoader = () => Promise<{ default: ComponentType<ScreenProps> }>;

/** The screens of one area by their route names; a screen's code loads when it is first opened. */
export const defineRoutes = <Name extends string>(
  screens: Record<Name, ScreenLoader>,
): Record<Name, ScreenLoader> => screens;

type Merged<Areas extends readonly object[]> = Areas extends readonly [infer First, ...infer Rest]
  ? First & (Rest extends readonly object[] ? Merged<Rest> : never)
  : unknown;

/** Puts the areas' routes into one table. A name that stands twice is a mistake. */
export function mergeRoutes<const Areas extends readonly object[]>(...areas: Areas): Merged<Areas> {
  const table: Record<string, unknown> = {};
  for (const [name, load] of areas.flatMap((area) => Object.entries(area))) {
    if (Object.hasOwn(table, name)) throw new Error(`Two screens are called ${name}.`);
    table[name] = load;
  }
  return table as Merged<Areas>;
}
