type Module = { onEnter?(): void; onLeave?(): void };

/** Tells the modules of a pager which one is shown now and which was left. */
export function changeModule(
  modules: readonly (object | null | undefined)[],
  { i, from }: { i: number; from: number },
): void {
  (modules[i] as Module | null | undefined)?.onEnter?.();
  (modules[from] as Module | null | undefined)?.onLeave?.();
}
