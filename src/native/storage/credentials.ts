import * as SecureStore from 'expo-secure-store';

const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The store takes letters, digits, ".", "-" and "_" only; two user names never share an entry. */
function entryOf(username: string): string {
  const name = username.replace(/[^A-Za-z0-9-]/gu, (sign) => `_${sign.codePointAt(0)!.toString(16)}_`);
  return `password.${name}`;
}

/** Passwords in the phone's protected store, by user name. */
export const credentials = {
  save: (username: string, password: string): Promise<void> =>
    SecureStore.setItemAsync(entryOf(username), password, options),
  load: (username: string): Promise<string | null> =>
    SecureStore.getItemAsync(entryOf(username), options),
  remove: (username: string): Promise<void> =>
    SecureStore.deleteItemAsync(entryOf(username), options),
};
