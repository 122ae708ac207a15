/** How a tree names its entries and what lies below them. */
export type ChoiceTree = {
  depth: number;
  nameOf(entry: any): string;
  entriesOf(entry: any): readonly unknown[] | null | undefined;
};

/** The names on each wheel when the wheels above it stand at the path. */
export function levelsAt({ depth, nameOf, entriesOf }: ChoiceTree, data: readonly unknown[], path: readonly number[]): string[][] {
  let entries: readonly unknown[] = data;
  return Array.from({ length: depth }, (_, level) => {
    const names = entries.map(nameOf);
    const chosen = entries[path[level]] as object | undefined;
    entries = (chosen && entriesOf(chosen)) || [];
    return names;
  });
}

/** The path after a wheel was turned: those below it begin anew. */
export const turned = (path: readonly number[], level: number, index: number): number[] =>
  path.map((place, at) => (at < level ? place : at === level ? index : 0));
