import { AlertUtils } from '@/services/alerts/AlertUtils';
import { openExternal } from '@/services/links/openExternal';

import { askToCall, callPhone } from './phone';

jest.mock('@/services/links/openExternal', () => ({ openExternal: jest.fn() }));

test('a call without a number says so, and asks nothing first', () => {
  const alert = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation();
  callPhone('');
  askToCall('是否拨打?', null);
  expect(alert.mock.calls).toEqual([['暂无电话'], ['暂无电话']]);

  askToCall('是否拨打?', 13700000001);
  const [question, , accept] = alert.mock.lastCall!;
  expect(question).toBe('是否拨打?');
  expect(openExternal).not.toHaveBeenCalled();
  accept?.();
  expect(openExternal).toHaveBeenCalledWith('tel:13700000001');
});
