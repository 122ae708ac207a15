import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const page = readFileSync(join(__dirname, 'README.md'), 'utf8');

test('the page names only pieces that there are', () => {
  const pieces = [...page.matchAll(/`(?!src\/)([a-z]\w*(?:\/\w+)+)`/g)].map(([, piece]) => piece);
  const homes = [__dirname, join(__dirname, '..')];
  const isThere = (piece: string) =>
    homes.some((home) => ['.tsx', '.ts'].some((ending) => existsSync(join(home, piece + ending))));
  expect(pieces.length).toBeGreaterThan(50);
  expect(pieces.filter((piece) => !isThere(piece))).toEqual([]);
});
