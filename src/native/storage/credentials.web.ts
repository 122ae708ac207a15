const DATABASE = 'credentials';
const STORE = 'passwords';
/** No user name is empty. */
const KEY_ENTRY = '';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

/** Serves pages without encryption, which browsers keep from those that come over plain HTTP. */
const inMemory = new Map<string, string>();
const mayEncrypt = () => typeof indexedDB !== 'undefined' && Boolean(globalThis.crypto?.subtle);

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  database ??= new Promise((resolve, reject) => {
    const request = indexedDB.open(DATABASE);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  database.catch(() => (database = undefined));
  return database;
}

async function run<Result>(
  mode: IDBTransactionMode,
  act: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const transaction = (await openDatabase()).transaction(STORE, mode);
  const request = act(transaction.objectStore(STORE));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = transaction.onerror = () => reject(transaction.error);
  });
}

/** The browser keeps the key and uses it, but shows it to no script. */
async function ownKey(): Promise<CryptoKey> {
  const read = () => run<CryptoKey | undefined>('readonly', (store) => store.get(KEY_ENTRY));
  const known = await read();
  if (known) return known;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  // Another tab may have been faster.
  await run('readwrite', (store) => store.add(fresh, KEY_ENTRY)).catch(() => undefined);
  return (await read()) ?? fresh;
}

/** A browser has no protected store: passwords are encrypted for this one, and lie in its own database. */
export const credentials = {
  async save(username: string, password: string): Promise<void> {
    if (!mayEncrypt()) {
      inMemory.set(username, password);
      return;
    }
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(password);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await ownKey(), text);
    await run('readwrite', (store) => store.put({ iv, data } satisfies Sealed, username));
  },

  async load(username: string): Promise<string | null> {
    if (!mayEncrypt()) return inMemory.get(username) ?? null;
    const sealed = await run<Sealed | undefined>('readonly', (store) => store.get(username));
    if (!sealed) return null;
    const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await ownKey(), sealed.data);
    return new TextDecoder().decode(text);
  },

  async remove(username: string): Promise<void> {
    inMemory.delete(username);
    if (mayEncrypt()) await run('readwrite', (store) => store.delete(username));
  },
};
