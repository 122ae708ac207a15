/*
 * Renders AreaCard with made-up summaries and checks the counts, the colours, the limit per
 * province and the link to the rest.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { AreaCard } from './AreaCard';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('an area shows the first adjustments of each province, and whether more mills raised or cut', () => {
  // The cuts add up to 3 + 1 = 4 against 1 rise. The last province has neither counts nor text and
  // must not disturb the sum.
  const provinces = [
    { province: '江苏', rise: 1, down: 3, factoryData: '香山+30,君山-20,淹城+10-10,栖霞岭平' },
    { province: '山东', down: 1, factoryData: '奎山平' },
    { province: '福建' },
  ];
  render(<AreaCard data={{ area: '华东', factorySummaryDTOS: provinces }} onPress={jest.fn()} />);
  expect(screen.getByText('1涨 4跌')).toBeTruthy();
  // A text with both signs, such as +10-10, is expected in red like a rise.
  expect(['香山+30', '君山-20', '淹城+10-10', '奎山平'].map((text) => styleOf(text).color)).toEqual(['red', 'green', 'red', '#333']);
  // It is the fourth of its province, one past the three that are shown.
  expect(screen.queryByText('栖霞岭平')).toBeNull();
  expect(screen.getByText('查看全部 >')).toBeTruthy();
});

test('an area without adjustments has nothing more to show', () => {
  render(<AreaCard data={{ area: '华东', factorySummaryDTOS: null }} onPress={jest.fn()} />);
  expect(screen.getByText('0涨 0跌')).toBeTruthy();
  expect(screen.queryByText('查看全部 >')).toBeNull();
});
