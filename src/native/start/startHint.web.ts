/** Tells at once whether an ad may be shown first, so that the tab bar does not flash up before it. */
export function startAdIsStored(): boolean {
  try {
    return Object.keys(window.localStorage).some((name) => name.startsWith('@id/adKey/'));
  } catch {
    return false;
  }
}
