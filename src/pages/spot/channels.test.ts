import type { ChannelNavigation } from '@/services/quotes/markets';

import { openedChannel, presetFilter, soundNavigation } from './channels';

const column = (name: string, ...ids: number[]) => ({ name, values: ids.map((id) => ({ id, text: `${id}` })) });
const REPLY = {
  show: [null, { id: 21, text: '废钢', quoteList: [{ name: 'variety', values: [null, { id: 1716, text: '1716' }] }, null, { name: 'area' }] }, {}],
  more: [{ id: 22, text: '钢坯', quoteList: [column('variety', 0, 35), column('area', 0, 1)] }, { id: 98, text: '废纸' }],
} as unknown as ChannelNavigation;

test('damaged channels and filters are left out', () => {
  const { show, more } = soundNavigation(REPLY);
  expect(show).toEqual([{ id: 21, text: '废钢', quoteList: [column('variety', 1716)] }]);
  expect(more[1].quoteList).toEqual([]);
  expect(soundNavigation(null).show).toEqual([]);
});

test.each([
  [{ pid: 22, pName: '方坯行情', id: 35 }, 22, [1, 2], { variety: 35 }],
  [{ pid: 11, pName: '工程报价', id: 21 }, 11, [1], { variety: 461 }],
  [{ pid: 22, pName: '钢坯', variety: 35, area: 1 }, 22, [1, 2], { variety: 35, area: 1 }],
  [{ pid: 98, pName: '废纸', id: 5 }, 98, [], {}],
  [{ pid: 21, pName: '废钢', id: 1716 }, 21, [1], { variety: 1716 }],
  [{ pid: 22 }, 21, [1], {}],
])('%j opens the channel %p', (params, id, choices, filter) => {
  const channel = openedChannel(params, soundNavigation(REPLY));
  expect(channel.id).toBe(id);
  expect(channel.quoteList!.map(({ values }) => values.length)).toEqual(choices);
  expect(presetFilter(params, channel)).toEqual(filter);
});
