import { Dimensions } from 'react-native';

import { globals } from '@/base/globals';

import { windowLeft, windowSize } from './device';

/**
 * In a wide window the page is a column as narrow as a phone (`public/index.html`), while the toolkit
 * measures the whole window. This corrects its measure before anyone else reads it.
 */
export function measurePhoneFrame(): void {
  const measure = () => {
    if (!windowLeft()) return;
    const { width, height } = windowSize();
    Dimensions.get('window').width = width;
    // A phone keeps its height, a window on a desk does not.
    globals.__ScreenHeight__ = height;
  };
  measure();
  Dimensions.addEventListener('change', measure);
}
