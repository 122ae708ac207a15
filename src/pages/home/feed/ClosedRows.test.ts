import { ClosedRows } from './ClosedRows';

const news = (id: number) => ({ id, type: 'news' });

test('the next page begins with the one that others have moved up to, once the server knows', async () => {
  const closed = new ClosedRows();
  expect(await closed.takeMoved(2)).toBe(Infinity);

  let answer = () => {};
  closed.add(news(1), 2, new Promise<void>((done) => (answer = done)));
  const start = jest.fn();
  const asked = closed.takeMoved(3).then(start);
  await Promise.resolve();
  expect(start).not.toHaveBeenCalled();
  answer();
  await asked;
  expect(start).toHaveBeenCalledWith(2);
  expect(await closed.takeMoved(4)).toBe(Infinity);
});

test('a page read again has new rows alone, even where the server sends closed ones still', () => {
  const closed = new ClosedRows();
  closed.add(news(1), 1);
  const lot = { id: 2, type: 'zichan' };
  expect(closed.newIn([news(1), news(2), news(3), lot], [news(2)])).toEqual([news(3), lot]);
});
