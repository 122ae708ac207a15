/** On a phone the launch screen covers the app until the start page has decided what to show. */
export function startAdIsStored(): boolean {
  return false;
}
