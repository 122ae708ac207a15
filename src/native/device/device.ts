import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export type DeviceFacts = {
  os: 'android' | 'ios';
  /** The Android API level; 0 elsewhere. */
  apiLevel: number;
  /** The height of the system's status bar; 0 in a browser. */
  statusBarHeight: number;
  /** Whether an iPhone has a line at its lower edge in place of a button. */
  hasHomeIndicator: boolean;
  pixelRatio: number;
};

const insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };
const ios = Platform.OS === 'ios';

export const device: DeviceFacts = {
  os: ios ? 'ios' : 'android',
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  statusBarHeight: StatusBar.currentHeight ?? insets.top,
  hasHomeIndicator: ios && insets.bottom > 0,
  pixelRatio: PixelRatio.get(),
};

/** Without Android's navigation buttons, which lie over the window. */
export function windowSize(): { width: number; height: number } {
  const { width, height } = Dimensions.get('window');
  return { width, height: ios ? height : height - insets.bottom };
}

/** Where `measureInWindow` finds the app's left edge. */
export const windowLeft = (): number => 0;
