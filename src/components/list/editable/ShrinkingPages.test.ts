import type { Deliver } from '@/services/http/paging';

import { Paging } from '../paging';
import { ShrinkingPages } from './ShrinkingPages';

const SIZE = 20;

/** A list of numbers on a server, of which the answers wait until they are let go. */
function setUp(count: number) {
  let rows = Array.from({ length: count }, (_, index) => index);
  let held: number[] = [];
  let place: unknown;
  const answers: (() => void)[] = [];
  const asked: number[] = [];
  const pages = new ShrinkingPages<number>({
    load: (page, done) => {
      asked.push(page);
      const reply = rows.slice((page - 1) * SIZE, page * SIZE);
      answers.push(() => done(reply));
    },
    idOf: (row) => row,
  });
  return {
    pages,
    asked,
    held: () => held,
    add: (row: number) => (rows = [row, ...rows]),
    read: (page: number) => {
      const take: Deliver = (fresh, end) => {
        held = [...(page > 1 ? held : []), ...(fresh as number[])];
        place = end?.place;
      };
      pages.fetch(page, take, () => {}, undefined, page > 1 ? place : undefined);
    },
    answer: () => answers.shift()?.(),
    deleteOnServer: (...ids: number[]) => (rows = rows.filter((row) => !ids.includes(row))),
    deleteHere: (...ids: number[]) => (held = held.filter((row) => !ids.includes(row))),
  };
}

const upTo = (end: number, ...without: number[]) =>
  Array.from({ length: end }, (_, index) => index).filter((row) => !without.includes(row));

test('after a deletion the next page begins where the rest ends', () => {
  const list = setUp(50);
  list.read(1);
  list.answer();
  list.pages.beginDeletion();
  list.deleteOnServer(1, 2, 3);
  list.deleteHere(1, 2, 3);
  list.pages.endDeletion(3);
  for (let page = 2; page < 5; page++) {
    list.read(page);
    list.answer();
  }
  expect(list.held()).toEqual(upTo(50, 1, 2, 3));
  expect(list.pages.hasMore).toBe(false);
});

test.each(['before the answer to the page', 'after it'])('a page under way while rows are deleted loses none: %s', (order) => {
  const list = setUp(50);
  list.read(1);
  list.answer();
  list.pages.beginDeletion();
  list.deleteOnServer(5, 6);
  list.read(2);
  expect(list.asked).toEqual([1]);
  list.deleteHere(5, 6);
  list.pages.endDeletion(2);
  list.answer();
  expect(list.held()).toEqual(upTo(22, 5, 6));

  list.read(3);
  list.pages.beginDeletion();
  list.deleteOnServer(7);
  const finish = () => {
    list.deleteHere(7);
    list.pages.endDeletion(1);
  };
  if (order.startsWith('before')) finish();
  list.answer();
  if (order.startsWith('after')) finish();
  list.answer();
  for (let page = 4; page < 6; page++) {
    list.read(page);
    list.answer();
  }
  expect(list.held()).toEqual(upTo(50, 5, 6, 7));
});

test('rows that moved down are not shown twice', () => {
  const list = setUp(30);
  list.read(1);
  list.answer();
  list.add(99);
  list.read(2);
  list.answer();
  expect(list.held()).toEqual(upTo(30));
});

test('a later page leaves out what was read, but no row without an id', () => {
  const replies = [1, 2].map((last) => [{ id: 1 }, { id: null }, { id: last }]);
  const pages = new ShrinkingPages<{ id: number | null }>({
    load: (_page, done) => done(replies.shift()),
    idOf: ({ id }) => id,
  });
  const deliver = jest.fn();
  pages.fetch(1, (_rows, end) => pages.fetch(2, deliver, () => {}, undefined, end?.place), () => {});
  expect(deliver).toHaveBeenCalledWith([{ id: null }, { id: 2 }], expect.anything());
});

test('a list goes on where its rows end after pages that were to replace them have failed', () => {
  let isBroken = false;
  const pages = new ShrinkingPages<number>({
    load: (page, done, failed) => {
      if (isBroken && page > 1) failed();
      else done(upTo(70).slice((page - 1) * SIZE, page * SIZE));
    },
    idOf: (row) => row,
  });
  const host = { draw: (then?: () => void) => then?.(), checkEnd: () => {}, showFooter: () => {} };
  const paging = new Paging<number>(SIZE, { ...host, source: () => pages.fetch });
  paging.start(true);
  paging.loadNext();
  paging.loadNext();
  isBroken = true;
  paging.refresh({}, () => 3);
  isBroken = false;
  paging.loadNext();
  expect(paging.shown).toEqual(upTo(70));
});
