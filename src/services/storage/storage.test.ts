/*
 * Checks the record store across restarts of the app. `start` loads a new copy of the storage
 * module, whose memory is empty, over one shared mock of AsyncStorage. What a later start reads
 * must therefore have reached the disk, while a single start may answer from memory.
 */
import type { storage as Storage } from './storage';

type Store = typeof Storage;

/** Each call is a new start of the app on the same disk. */
function start(): { storage: Store; disk: any } {
  // Taken outside the isolated registry, so that each start gets the same object.
  const disk: any = jest.requireMock('@react-native-async-storage/async-storage');
  let storage!: Store;
  jest.isolateModules(() => {
    // Unlike `mock`, `doMock` is not moved to the top, so its factory can use `disk`.
    jest.doMock('@react-native-async-storage/async-storage', () => disk);
    storage = jest.requireActual('./storage').storage;
  });
  return { storage, disk };
}

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

beforeEach(() => start().disk.clear());

test('records, marks and raw texts survive a restart, ids in the type they were saved in', async () => {
  const before = start().storage;
  await before.save({ key: 'fontSize', data: { size: 4 } });
  // False is a value like any other; `load` must not take it for a missing record.
  await before.save({ key: 'firstEnterPPR', data: false });
  await before.save({ key: 'news', id: 7, data: {} });
  await before.save({ key: 'news', id: 'https://a/b_1.png', data: { id: 1 } });
  // This key begins with "news" as well; the slash that follows the key in the disk name keeps it
  // out of that list.
  await before.save({ key: 'newsletter', id: 8, data: {} });
  await before.setItem('onSaleDay', '2024-05-01');

  const { storage } = start();
  expect(await storage.load({ key: 'fontSize' })).toEqual({ size: 4 });
  expect(await storage.load({ key: 'firstEnterPPR' })).toBe(false);
  expect(await storage.getIdsForKey('news')).toEqual([7, 'https://a/b_1.png']);
  expect(await storage.load({ key: 'news', id: '7' })).toEqual({});
  expect(await storage.getAllDataForKey('news')).toEqual([{}, { id: 1 }]);
  expect(await storage.getItem('onSaleDay')).toBe('2024-05-01');
});

test('a missing record rejects, and a raw read tells whether a record exists', async () => {
  const { storage } = start();
  await expect(storage.load({ key: 'pkNoteIDs' })).rejects.toThrow();
  await expect(storage.load({ key: 'news', id: 1 })).rejects.toThrow();
  expect(await storage.getItem('pkNoteIDs')).toBeNull();
  await storage.save({ key: 'pkNoteIDs', data: [] });
  // An empty list is stored as the text "[]", which is truthy.
  expect(await storage.getItem('pkNoteIDs')).toBeTruthy();
  await storage.remove({ key: 'pkNoteIDs' });
  expect(await storage.getItem('pkNoteIDs')).toBeNull();
});

test('what a caller does with loaded data changes nothing in the store', async () => {
  const { storage } = start();
  const data = [1];
  await storage.save({ key: 'pkNoteIDs', data });
  await storage.save({ key: 'adKey', id: 1, data });
  data.push(2);
  (await storage.load({ key: 'adKey', id: 1 })).push(3);
  expect(await storage.load({ key: 'pkNoteIDs' })).toEqual([1]);
  expect(await storage.load({ key: 'adKey', id: 1 })).toEqual([1]);
});

test('the mark saved first makes room for number 5001; clearing spares all other entries', async () => {
  const { storage } = start();
  // Odd ids go to news and even ones to policy, 2500 each, which fills the capacity of 5000 that
  // both keys share.
  for (const id of range(1, 5000)) await storage.save({ key: id % 2 ? 'news' : 'policy', id, data: {} });
  // Saving a known record again needs no room and keeps its place in the order. So id 1 remains
  // the oldest and gives way to 5001, although that one has another key; policy then holds 2501.
  await storage.save({ key: 'news', id: 1, data: { again: true } });
  await storage.save({ key: 'uuid', data: 'device' });
  expect(await storage.getIdsForKey('news')).toContain(1);
  await storage.save({ key: 'policy', id: 5001, data: {} });

  const next = start().storage;
  expect(await next.getIdsForKey('news')).not.toContain(1);
  expect(await next.getIdsForKey('policy')).toHaveLength(2501);
  await next.clearMap();
  expect(await next.getIdsForKey('policy')).toEqual([]);
  expect(await start().storage.getIdsForKey('news')).toEqual([]);
  expect(await start().storage.load({ key: 'uuid' })).toBe('device');
});

test('a full disk loses nothing: the run keeps its values, the disk the old ones', async () => {
  const { storage, disk } = start();
  await storage.save({ key: 'fontSize', data: { size: 2 } });
  const full = () => Promise.reject(new Error('disk full'));
  // Just the next write and the next removal fail; later ones work again.
  for (const operation of ['setItem', 'removeItem']) disk[operation].mockImplementationOnce(full);
  await storage.save({ key: 'fontSize', data: { size: 6 } });
  expect(await storage.load({ key: 'fontSize' })).toEqual({ size: 6 });
  expect(await start().storage.load({ key: 'fontSize' })).toEqual({ size: 2 });
  await storage.remove({ key: 'fontSize' });
  await expect(storage.load({ key: 'fontSize' })).rejects.toThrow();

  // The record enters memory before it is written to the disk, so the failed write does not hide
  // it from this run.
  disk.setItem.mockImplementationOnce(full);
  await storage.save({ key: 'news', id: 3, data: {} });
  expect(await storage.getIdsForKey('news')).toEqual([3]);
});
