/*
 * Drives `Polling` with fake timers, hand-given answers and a made-up app state, so that questions
 * and pauses can be counted.
 */
import { AppState, type AppStateStatus } from 'react-native';

import { Polling } from './Polling';

let become: (state: AppStateStatus) => void;
const answers: (() => void)[] = [];
const polling = () => new Polling((answered) => answers.push(answered), 3000);

beforeEach(() => {
  jest.useFakeTimers();
  answers.length = 0;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_name, listener) => {
    become = listener;
    // After `remove` the state changes reach nobody, as with a real subscription.
    return { remove: () => (become = () => {}) } as never;
  });
});

test('never asks twice at a time, and an answer to an older question changes nothing', () => {
  const quotes = polling();
  quotes.start();
  // Three turns of 3000 ms pass, all skipped, since the first question is still unanswered.
  jest.advanceTimersByTime(9000);
  expect(answers).toHaveLength(1);
  quotes.askAnew();
  // Answers the older question; the second is still open, so the next turn asks nothing.
  answers[0]();
  jest.advanceTimersByTime(3000);
  expect(answers).toHaveLength(2);
  answers[1]();
  jest.advanceTimersByTime(3000);
  expect(answers).toHaveLength(3);
});

test('rests in the background and once it is stopped', () => {
  const quotes = polling();
  quotes.start();
  answers[0]();
  become('background');
  jest.advanceTimersByTime(9000);
  expect(answers).toHaveLength(1);
  become('active');
  expect(answers).toHaveLength(2);
  answers[1]();
  quotes.stop();
  become('active');
  jest.advanceTimersByTime(9000);
  expect(answers).toHaveLength(2);
});
