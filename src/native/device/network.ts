import { addNetworkStateListener, getNetworkStateAsync, NetworkStateType } from 'expo-network';

/** Told each time the phone changes to another kind of network; not when it has lost all. */
export function onNetworkChange(listener: () => void): () => void {
  let last: NetworkStateType | undefined;
  getNetworkStateAsync().then(
    ({ type }) => (last ??= type),
    () => undefined,
  );
  const subscription = addNetworkStateListener(({ type }) => {
    if (type === last) return;
    const isFirst = last === undefined;
    last = type;
    if (!isFirst && type !== NetworkStateType.NONE) listener();
  });
  return () => subscription.remove();
}
