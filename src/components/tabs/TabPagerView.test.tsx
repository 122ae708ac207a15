import { fireEvent, render, screen } from '@testing-library/react-native';

import { TabPage, TabPagerView } from './TabPagerView';

const pager = (stays: boolean) => (
  <TabPagerView autoResetCurrentPage={stays ? false : undefined}>
    <TabPage tabLabel="废钢" />
    <TabPage tabLabel="钢厂" />
  </TabPagerView>
);

test.each([
  ['goes back to its first page', false, '废钢_0'],
  ['stays where its owner wants that', true, '钢厂_1'],
])('a pager that is drawn again %s', (_, stays, expected) => {
  const { rerender } = render(pager(stays));
  fireEvent.press(screen.getByTestId('钢厂_1'));
  expect(screen.getByTestId('钢厂_1')).toBeSelected();
  rerender(pager(stays));
  expect(screen.getByTestId(expected)).toBeSelected();
});
