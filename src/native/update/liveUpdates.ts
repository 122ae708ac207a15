import * as Updates from 'expo-updates';

/** Code from outside runs only when it is signed: `app.config.js` enables no updates without a certificate. */
const enabled = !__DEV__ && Updates.isEnabled;

let isWaiting = false;

/** Runs a fetched update now, which starts the app anew; does nothing when none is waiting. */
export async function installWaitingUpdate(): Promise<void> {
  if (isWaiting) await Updates.reloadAsync();
}

/** Looks for a new release of the app's code and fetches it. */
export async function fetchUpdate(): Promise<void> {
  if (!enabled) return;
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (isAvailable) isWaiting = (await Updates.fetchUpdateAsync()).isNew;
}
