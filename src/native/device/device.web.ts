import type { DeviceFacts } from './device';

/** A browser plays an Android phone, or an iPhone with `?os=ios` in the address. */
const playsIos = new URLSearchParams(window.location.search).get('os') === 'ios';

export const device: DeviceFacts = {
  os: playsIos ? 'ios' : 'android',
  apiLevel: playsIos ? 0 : 34,
  statusBarHeight: 0,
  hasHomeIndicator: false,
  pixelRatio: window.devicePixelRatio,
};

/** Of the page, which in a wide window is a phone in its middle. */
export function windowSize(): { width: number; height: number } {
  return { width: document.documentElement.offsetWidth, height: window.innerHeight };
}

export const windowLeft = (): number => document.documentElement.getBoundingClientRect().left;
