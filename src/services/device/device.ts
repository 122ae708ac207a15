import { StatusBar } from 'react-native';

import { device } from '@/native/device/device';
import { globals } from '@/base/globals';

/** Screen sizes in pixels of the iPhones with a notch, by pixel ratio. */
const NOTCHED: Record<number, string[]> = {
  3: ['1125x2436', '1242x2688', '1170x2532', '1284x2778', '1080x2340'],
  2: ['828x1792'],
};

export function beyond43(): boolean {
  return device.os === 'android' && device.apiLevel > 19;
}

/** Whether screens must leave room for the status bar. */
export function statusBarSpace(): boolean {
  return device.os === 'ios' || beyond43();
}

/** Whether bars at the lower edge need some room below them. */
export function isIphoneX(): boolean {
  if (device.os === 'android') return beyond43() && device.statusBarHeight >= 40;
  if (device.hasHomeIndicator) return true;
  const ratio = device.pixelRatio;
  const size = [globals.__ScreenWidth__, globals.__ScreenHeight__].map((side) => side * ratio);
  return NOTCHED[ratio]?.includes(size.join('x')) ?? false;
}

export function isIos11(): boolean {
  return majorIosVersion() === 11;
}

export function isAboveIos11(): boolean {
  return majorIosVersion() >= 11;
}

/** The system version is known only after the user's consent; 0 until then and on Android. */
function majorIosVersion(): number {
  if (device.os !== 'ios' || globals.userPrivacyAgree !== true) return 0;
  return parseInt(globals.__SYSTEM_INFO__?.systemVersion ?? '0', 10) || 0;
}

export function compAPI24PlusBgStyle(): { backgroundColor?: string } {
  return device.os === 'ios' ? { backgroundColor: 'transparent' } : {};
}

export function setStatusBarHidden(): void {
  if (device.os === 'android') StatusBar.setTranslucent(true);
  StatusBar.setHidden(true);
}

export function setStatusBarShow(): void {
  showStatusBar('dark-content');
}

/** For screens with a dark background. */
export function setFutureStatusBarShow(): void {
  showStatusBar('light-content');
}

function showStatusBar(content: 'dark-content' | 'light-content'): void {
  if (device.os === 'android') {
    StatusBar.setBackgroundColor('transparent');
    StatusBar.setTranslucent(true);
  }
  StatusBar.setHidden(false);
  StatusBar.setBarStyle(content);
}
