import { backRoutes } from './backRoutes';
import type { BackRequest } from './navigationTypes';

const stack = (...names: string[]) => names.map((name, i) => ({ key: `${name}-${i}`, name }));

describe('back requests', () => {
  const cases: [string, string[], BackRequest, string[]][] = [
    ['no request closes the top', ['Tab', 'A', 'B'], undefined, ['Tab-0', 'A-1']],
    ['0 closes one', ['Tab', 'A', 'B'], 0, ['Tab-0', 'A-1']],
    ['-3 closes one', ['Tab', 'A', 'B'], -3, ['Tab-0', 'A-1']],
    ['2.9 closes two', ['Tab', 'A', 'B', 'C'], 2.9, ['Tab-0', 'A-1']],
    ['too many leave the bottom', ['Tab', 'A', 'B', 'C'], 9, ['Tab-0']],
    ['the bottom route stays', ['Tab'], 1, ['Tab-0']],
    ['a name returns to that screen', ['Tab', 'A', 'B', 'C'], 'A', ['Tab-0', 'A-1']],
    ['the lowest of two is meant', ['Tab', 'A', 'B', 'A'], 'B', ['Tab-0', 'A-1', 'B-2']],
    ['the name of the top changes nothing', ['Tab', 'A', 'B', 'A'], 'A', ['Tab-0', 'A-1', 'B-2', 'A-3']],
    ['an unknown name changes nothing', ['Tab', 'A'], 'X', ['Tab-0', 'A-1']],
    ['a key closes that screen and all above', ['Tab', 'A', 'B', 'C'], 'B-2', ['Tab-0', 'A-1']],
    ['the key of the bottom changes nothing', ['Tab', 'A'], 'Tab-0', ['Tab-0', 'A-1']],
    ['a list removes by name', ['Tab', 'A', 'B', 'C'], ['A', 'B'], ['Tab-0', 'C-3']],
    ['a list may remove the top', ['Tab', 'A', 'B'], ['B'], ['Tab-0', 'A-1']],
    ['a list cannot empty the stack', ['Tab', 'A'], ['Tab', 'A'], ['Tab-0']],
  ];
  test.each(cases)('%s', (_, names, request, keys) => {
    expect(backRoutes(stack(...names), request).map((route) => route.key)).toEqual(keys);
  });

  test('a top that stays after a list loses its transition, and only it', () => {
    const routes = [
      { key: 't', name: 'Tab' },
      { key: 'a', name: 'A', params: { transition: 'forVertical' as const } },
      { key: 'b', name: 'B' },
      { key: 'c', name: 'C', params: { transition: 'forVertical' as const, data: { id: 1 } } },
    ];
    const rest = backRoutes(routes, ['B']);
    expect(rest[1].params?.transition).toBe('forVertical');
    expect(rest[2].params).toEqual({ transition: 'null', data: { id: 1 } });
  });
});
