/*
 * Checks that refusing consent on Android closes nothing for good: the app is left, the question
 * stays open, and the waiting action runs only after the user agrees.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { globals } from '@/base/globals';
import { leaveApp } from '@/native/input/backKey';

import { PrivacyNotice } from './PrivacyNotice';

jest.mock('@/native/input/backKey', () => ({ onBackKey: () => jest.fn(), leaveApp: jest.fn() }));

test('who refuses and comes back to an Android app that the system kept alive is asked again', () => {
  globals.userPrivacyAgree = undefined;
  const notice = createRef<PrivacyNotice>();
  const afterAnswer = jest.fn();
  render(<PrivacyNotice ref={notice} navigation={{} as never} endsApp={() => true} />);
  act(() => notice.current!.ask());
  // Registered after `ask`, since with nothing left to answer the action would run at once.
  notice.current!.afterAnswer(afterAnswer);

  fireEvent.press(screen.getByText('不同意'));
  expect(leaveApp).toHaveBeenCalledTimes(1);
  expect(afterAnswer).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('同意'));
  expect(afterAnswer).toHaveBeenCalledTimes(1);
});
