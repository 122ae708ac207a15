import AsyncStorage from '@react-native-async-storage/async-storage';

type Id = string | number;
type Place = { key: string; id?: Id };
type MarkedRecord = { id: Id; data: unknown; order: number };

/** Names of records with an id on the disk; everything else is a record without id or a raw item. */
const WITH_ID = '@id/';
const CAPACITY = 5000;

const diskName = (key: string, id: Id) => `${WITH_ID}${encodeURIComponent(key)}/${id}`;

/** Records without id, as JSON text, so that no caller can change what another one loads. */
const plain = new Map<string, string>();
let marked: Promise<Map<string, MarkedRecord>> | undefined;
let newest = 0;

/** All records with an id live in memory: some twenty-five lists ask for them at each showing. */
function markedRecords(): Promise<Map<string, MarkedRecord>> {
  marked ??= (async () => {
    const names = (await AsyncStorage.getAllKeys()).filter((name) => name.startsWith(WITH_ID));
    const records = new Map<string, MarkedRecord>();
    for (const [name, text] of await AsyncStorage.multiGet(names)) {
      const record = text && parsed(text);
      if (record) records.set(name, record as MarkedRecord);
    }
    newest = Math.max(0, ...[...records.values()].map((record) => record.order));
    return records;
  })();
  marked.catch(() => (marked = undefined));
  return marked;
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

async function dropOldest(records: Map<string, MarkedRecord>): Promise<void> {
  const [name] = [...records].reduce((oldest, entry) =>
    entry[1].order < oldest[1].order ? entry : oldest,
  );
  records.delete(name);
  await AsyncStorage.removeItem(name);
}

async function ofKey(key: string): Promise<MarkedRecord[]> {
  const prefix = diskName(key, '');
  return [...(await markedRecords())]
    .filter(([name]) => name.startsWith(prefix))
    .map(([, record]) => record);
}

/**
 * What the app keeps between starts, apart from the database: one record for a key, any number of
 * records with an id under a key, and raw texts.
 */
export const storage = {
  async save({ key, id, data }: Place & { data: unknown }): Promise<void> {
    if (id === undefined) {
      const text = JSON.stringify(data ?? null);
      plain.set(key, text);
      return AsyncStorage.setItem(key, text);
    }
    const records = await markedRecords();
    const name = diskName(key, id);
    const known = records.get(name);
    if (!known && records.size >= CAPACITY) await dropOldest(records);
    const record = { id, data, order: known?.order ?? ++newest };
    records.set(name, record);
    return AsyncStorage.setItem(name, JSON.stringify(record));
  },

  /** Rejects when there is no such record. */
  async load<Data = any>({ key, id }: Place): Promise<Data> {
    if (id !== undefined) {
      const record = (await markedRecords()).get(diskName(key, id));
      if (!record) throw new Error(`No record "${key}" with the id "${id}".`);
      return record.data as Data;
    }
    const text = plain.get(key) ?? (await AsyncStorage.getItem(key));
    const data = text === null ? undefined : parsed(text);
    if (data === undefined) throw new Error(`No record "${key}".`);
    return data as Data;
  },

  async remove({ key, id }: Place): Promise<void> {
    if (id !== undefined) (await markedRecords()).delete(diskName(key, id));
    else plain.delete(key);
    await AsyncStorage.removeItem(id === undefined ? key : diskName(key, id));
  },

  /** Ids come back in the type they were saved in. */
  async getIdsForKey(key: string): Promise<Id[]> {
    return (await ofKey(key)).map((record) => record.id);
  },

  async getAllDataForKey<Data = any>(key: string): Promise<Data[]> {
    return (await ofKey(key)).map((record) => record.data as Data);
  },

  /** Forgets every record with an id, under every key. */
  async clearMap(): Promise<void> {
    const records = await markedRecords();
    const names = [...records.keys()];
    records.clear();
    await AsyncStorage.multiRemove(names);
  },

  getItem(name: string): Promise<string | null> {
    const text = plain.get(name);
    return text === undefined ? AsyncStorage.getItem(name) : Promise.resolve(text);
  },

  setItem(name: string, text: string): Promise<void> {
    plain.delete(name);
    return AsyncStorage.setItem(name, text);
  },
};
