import { categoriesIn, groupsOf, labelledOf, listOf, numberedOf } from './paging';

test.each<[string, (value: unknown) => unknown, unknown[], unknown[]]>([
  ['listOf', listOf, [null, { id: 1 }, undefined, 0], [{ id: 1 }, 0]],
  ['labelledOf', labelledOf, [null, { text: '废钢' }, { text: null }, { text: '' }, { text: {} }, {}], [{ text: '废钢' }]],
  ['groupsOf', groupsOf, [{ text: '废钢', values: null }, { values: [] }], [{ text: '废钢', values: [] }]],
  ['categoriesIn', categoriesIn, [{ category: '废钢', id: 1 }, { category: null }, { category: {} }, null], [{ category: '废钢', id: 1 }]],
  [
    'numberedOf',
    numberedOf,
    [null, { id: 0 }, { id: '20', text: '废有色' }, { id: null }, { id: '' }, { id: 'a' }, {}],
    [{ id: 0 }, { id: 20, text: '废有色' }],
  ],
])('%s leaves out the rows that can not be used, and takes anything else for an empty list', (_name, read, rows, sound) => {
  expect(read(rows)).toEqual(sound);
  for (const odd of [null, undefined, {}, 'text', 5]) expect(read(odd)).toEqual([]);
});
