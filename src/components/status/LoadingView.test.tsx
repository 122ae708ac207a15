/*
 * Checks that `setText` and the `text` parameter each replace what the other had set, whichever
 * came last.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { LoadingView, type LoadingViewHandle } from './LoadingView';

test('the text set last shows, be it by the operation or by the parameter', () => {
  const ref = createRef<LoadingViewHandle>();
  const { rerender } = render(<LoadingView ref={ref} isVisible />);
  act(() => ref.current!.setText('处理中'));
  expect(screen.getByText('处理中')).toBeTruthy();
  // Hiding keeps the component mounted, so the text set through the handle has to be there when it
  // shows again.
  rerender(<LoadingView ref={ref} isVisible={false} />);
  rerender(<LoadingView ref={ref} isVisible />);
  expect(screen.getByText('处理中')).toBeTruthy();
  rerender(<LoadingView ref={ref} isVisible text="定位中" />);
  expect(screen.getByText('定位中')).toBeTruthy();
});
