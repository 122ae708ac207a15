/*
 * Reads the phone's facts once, when the module is loaded, while `windowSize` asks anew at each
 * call and so follows a rotation.
 */
import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';

export type DeviceFacts = {
  os: 'android' | 'ios';
  /** The Android API level; 0 elsewhere. */
  apiLevel: number;
  /** The system's status-bar height on Android; 0 elsewhere. */
  statusBarHeight: number;
  pixelRatio: number;
};

/**
 * Whatever isn't iOS counts as Android in `os`, but `apiLevel` checks for Android itself.
 */
export const device: DeviceFacts = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  statusBarHeight: StatusBar.currentHeight ?? 0,
  pixelRatio: PixelRatio.get(),
};

export function windowSize(): { width: number; height: number } {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
