import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { type EdgeInsets, initialWindowMetrics, type Rect } from 'react-native-safe-area-context';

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

type Size = Pick<Rect, 'width' | 'height'>;

let frame: Size = initialWindowMetrics?.frame ?? Dimensions.get('window');
let insets: Pick<EdgeInsets, 'top' | 'bottom'> = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };
const ios = Platform.OS === 'ios';

export const device: DeviceFacts = {
  os: ios ? 'ios' : 'android',
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  statusBarHeight: StatusBar.currentHeight || insets.top,
  hasHomeIndicator: ios && insets.bottom > 0,
  pixelRatio: PixelRatio.get(),
};

/** An Android phone tells the bars of a window only once it stands, which can be after this file was read. */
export function takeWindow(newFrame: Size, newInsets: EdgeInsets): void {
  frame = newFrame;
  insets = newInsets;
  // A status bar that is hidden comes back.
  device.statusBarHeight = Math.max(device.statusBarHeight, insets.top);
}

/** Without Android's navigation buttons, which lie over the window. */
export function windowSize(): Size {
  return ios ? Dimensions.get('window') : { width: frame.width, height: frame.height - insets.bottom };
}

/** Where `measureInWindow` finds the app's left edge. */
export const windowLeft = (): number => 0;
