export type NativeCall = { module: string; operation: string; args: unknown[] };

/** What the browser's stand-ins for native modules were asked to do, newest last. */
export const nativeCalls: NativeCall[] = [];

const KEPT = 500;

export function recordCall(module: string, operation: string, ...args: unknown[]): void {
  nativeCalls.push({ module, operation, args });
  if (nativeCalls.length > KEPT) nativeCalls.splice(0, nativeCalls.length - KEPT);
}
