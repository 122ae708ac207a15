import { type Gate, whenAllowed } from './whenAllowed';

type Row = { role?: boolean | null };

test.each<[string, (row: Row) => Gate, Row, boolean]>([
  ['asks for no right', () => ({}), {}, true],
  ['finds the right', ({ role: right }) => ({ right }), { role: true }, true],
  ['finds none', ({ role: right }) => ({ right }), { role: null }, false],
  ['finds no word of it', ({ role: right }) => ({ right }), {}, false],
])('a gate that %s', (_name, gateOf, row, isOpen) => {
  const [goOn, offer] = [jest.fn(), jest.fn()];
  whenAllowed({ ...gateOf(row), offer }, goOn);
  expect([goOn.mock.calls.length, offer.mock.calls.length]).toEqual(isOpen ? [1, 0] : [0, 1]);
});
