import { HeldDrag } from '@/native/input/HeldDrag';
import { ChannelOrderUtils } from '@/services/channels/ChannelOrderUtils';

import { reordered } from './SortableList';

test.each([
  [0, 2, [1, 2, 0, 3]],
  [3, 0, [3, 0, 1, 2]],
  [1, 1, [0, 1, 2, 3]],
])('item %d goes to place %d and the others make room', (item, to, order) => {
  expect(reordered([0, 1, 2, 3], item, to)).toEqual(order);
});

test('the places that a drag leaves become an order of channels', () => {
  const [scrap, paper] = [{ id: 21, text: '废钢' }, { id: 98, text: '废纸' }];
  expect(ChannelOrderUtils.toArray(['1', '0'], [scrap, paper])).toEqual({
    indexArray: [{ id: 98 }, { id: 21 }],
    dataArray: [paper, scrap],
  });
  expect(ChannelOrderUtils.toArray([], [scrap])).toBeNull();
  expect(ChannelOrderUtils.toArray(['1'], [scrap])).toBeNull();
});

test('only a finger that rests first drags; a mouse drags at once', () => {
  jest.useFakeTimers();
  const handlers = { onPickUp: jest.fn(), onDrag: jest.fn(), onDrop: jest.fn() };
  const drag = new HeldDrag(handlers);
  drag.begin({ x: 0, y: 100 });
  drag.move({ x: 0, y: 130 });
  jest.runAllTimers();
  drag.end();
  expect(handlers.onPickUp).not.toHaveBeenCalled();
  expect(handlers.onDrop).not.toHaveBeenCalled();

  drag.begin({ x: 0, y: 100 });
  jest.runAllTimers();
  drag.move({ x: 0, y: 130 });
  expect(handlers.onDrag).toHaveBeenLastCalledWith(30, 130);
  drag.end();
  expect(handlers.onDrop).toHaveBeenCalledTimes(1);

  drag.begin({ x: 0, y: 100 });
  drag.move({ x: 0, y: 90 }, true);
  expect(handlers.onDrag).toHaveBeenLastCalledWith(-10, 90);
  drag.end();
  jest.useRealTimers();
});
