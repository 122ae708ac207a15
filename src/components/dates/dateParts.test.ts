/*
 * Checks the choices and the clamping of dates against bounds that cross a year and end in a leap
 * year.
 */
import { dateChoices, startingDate, withPart } from './dateParts';

const bounds = { min: '2023-11-20', max: '2024-03-05' };

test('only days within the bounds can be chosen', () => {
  const choices = dateChoices('2023-11-25', bounds);
  expect([choices.year, choices.month]).toEqual([[2023, 2024], [11, 12]]);
  expect([choices.day[0], choices.day.at(-1)]).toEqual([20, 30]);
  expect(dateChoices('2024-02-01', bounds).day).toHaveLength(29);
  expect(dateChoices('2024-03-01', bounds).day).toEqual([1, 2, 3, 4, 5]);
});

test('a changed part keeps the date real and within the bounds', () => {
  expect(withPart('2024-01-31', 'month', 2, bounds)).toBe('2024-02-29');
  // The new year first gives 2024-12-31, which lies past max, so the result falls back to max.
  expect(withPart('2023-12-31', 'year', 2024, bounds)).toBe('2024-03-05');
  expect(startingDate('2020-01-01', bounds)).toBe('2023-11-20');
  expect(startingDate('bad', bounds)).toBe('2024-03-05');
});
