const nothing = () => {};

/** Keeps whatever the code or a library logs out of a released app's logs. */
export function silenceConsole(target: Pick<Console, 'info' | 'log' | 'warn' | 'error'>): void {
  Object.assign(target, { info: nothing, log: nothing, warn: nothing, error: nothing });
}
