import AsyncStorage from '@react-native-async-storage/async-storage';

type Id = string | number;
type Place = { key: string; id?: Id };
type MarkedRecord = { id: Id; data: string; order: number };

/** Names of records with an id on the disk; everything else is a record without id or a raw item. */
const WITH_ID = '@id/';
const CAPACITY = 5000;

const diskName = (key: string, id: Id) => `${WITH_ID}${encodeURIComponent(key)}/${id}`;

/**
 * Records without id and raw items as this run last wrote them, null where it removed them. Data is
 * kept as JSON text, so that no caller can change what another one loads.
 */
const written = new Map<string, string | null>();

/** All records with an id live in memory: some twenty-five lists ask for them at each showing. */
let marked: Promise<Map<string, MarkedRecord>> | undefined;
let newest = 0;

function markedRecords(): Promise<Map<string, MarkedRecord>> {
  marked ??= readMarkedRecords();
  marked.catch(() => (marked = undefined));
  return marked;
}

async function readMarkedRecords(): Promise<Map<string, MarkedRecord>> {
  const names = (await AsyncStorage.getAllKeys()).filter((name) => name.startsWith(WITH_ID));
  const records = new Map<string, MarkedRecord>();
  for (const [name, text] of await AsyncStorage.multiGet(names)) {
    const record = parsed(text) as MarkedRecord | undefined;
    if (record) records.set(name, record);
  }
  newest = Math.max(0, ...[...records.values()].map((record) => record.order));
  return records;
}

function parsed(text: string | null): any {
  try {
    return text === null ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}

function textOf(data: unknown): string {
  return JSON.stringify(data ?? null);
}

/** When the disk fails, the app goes on with what it holds in memory. */
async function onDisk(work: Promise<unknown>): Promise<void> {
  await work.catch(() => undefined);
}

async function rawText(name: string): Promise<string | null> {
  const text = written.get(name);
  return text === undefined ? AsyncStorage.getItem(name) : text;
}

async function saveMarked(key: string, id: Id, data: unknown): Promise<void> {
  const records = await markedRecords();
  const name = diskName(key, id);
  const known = records.get(name);
  if (!known && records.size >= CAPACITY) await dropOldest(records);
  const record = { id, data: textOf(data), order: known?.order ?? ++newest };
  records.set(name, record);
  await AsyncStorage.setItem(name, JSON.stringify(record));
}

async function dropOldest(records: Map<string, MarkedRecord>): Promise<void> {
  const [name] = [...records].reduce((oldest, entry) =>
    entry[1].order < oldest[1].order ? entry : oldest,
  );
  records.delete(name);
  await onDisk(AsyncStorage.removeItem(name));
}

async function ofKey(key: string): Promise<MarkedRecord[]> {
  const prefix = diskName(key, '');
  const records = await markedRecords().catch(() => new Map<string, MarkedRecord>());
  return [...records].filter(([name]) => name.startsWith(prefix)).map(([, record]) => record);
}

/**
 * What the app keeps between starts, apart from the database: one record for a key, any number of
 * records with an id under a key, and raw texts. Only `load` rejects, and only for a missing record.
 */
export const storage = {
  async save({ key, id, data }: Place & { data: unknown }): Promise<void> {
    if (id === undefined) return storage.setItem(key, textOf(data));
    return onDisk(saveMarked(key, id, data));
  },

  async load<Data = any>({ key, id }: Place): Promise<Data> {
    const text =
      id === undefined ? await rawText(key) : (await markedRecords()).get(diskName(key, id))?.data;
    const data = parsed(text ?? null);
    if (data === undefined) throw new Error(`No record "${key}"${id === undefined ? '' : ` "${id}"`}.`);
    return data as Data;
  },

  async remove({ key, id }: Place): Promise<void> {
    if (id === undefined) {
      written.set(key, null);
      return onDisk(AsyncStorage.removeItem(key));
    }
    const name = diskName(key, id);
    const forget = async () => {
      (await markedRecords()).delete(name);
      await AsyncStorage.removeItem(name);
    };
    return onDisk(forget());
  },

  /** Ids come back in the type they were saved in. */
  async getIdsForKey(key: string): Promise<Id[]> {
    return (await ofKey(key)).map((record) => record.id);
  },

  async getAllDataForKey<Data = any>(key: string): Promise<Data[]> {
    return (await ofKey(key)).map((record) => parsed(record.data) as Data);
  },

  /** Forgets every record with an id, under every key. */
  async clearMap(): Promise<void> {
    const forget = async () => {
      const records = await markedRecords();
      const names = [...records.keys()];
      records.clear();
      await AsyncStorage.multiRemove(names);
    };
    return onDisk(forget());
  },

  getItem(name: string): Promise<string | null> {
    return rawText(name).catch(() => null);
  },

  async setItem(name: string, text: string): Promise<void> {
    written.set(name, text);
    return onDisk(AsyncStorage.setItem(name, text));
  },
};
