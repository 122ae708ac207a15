/*
 * Checks that an empty or missing number leads to no question and no call, and that a given one is
 * dialled only after the user accepts.
 */
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { openExternal } from '@/services/links/openExternal';

import { askToCall, callPhone } from './phone';

jest.mock('@/services/links/openExternal', () => ({ openExternal: jest.fn() }));

test('without a number nothing is asked and nothing dialled', () => {
  const alert = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation();
  callPhone('');
  askToCall('是否拨打?', null);
  expect(alert).not.toHaveBeenCalled();

  askToCall('是否拨打?', 13700000001);
  const [question, , accept] = alert.mock.lastCall!;
  expect(question).toBe('是否拨打?');
  // Covers callPhone with the empty text above as well as the question still unanswered.
  expect(openExternal).not.toHaveBeenCalled();
  accept?.();
  expect(openExternal).toHaveBeenCalledWith('tel:13700000001');
});
